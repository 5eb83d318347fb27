import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { TouchableTextButton } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { Screen, Spinner } from "@/ui/screen";

interface SelectApplianceUnderCategoryViewProps {
  loading?: boolean;
  items: { label: string; onPress: () => void }[];
  /** When this is given, a link under the list offers to learn the product's own remote control instead. */
  onPressManual?: () => void;
}

export const SelectApplianceUnderCategoryView = ({
  loading,
  items,
  onPressManual,
}: SelectApplianceUnderCategoryViewProps) => (
  <Screen>
    {loading && <Spinner />}
    <CellGroup style={{ marginTop: 24 }}>
      {items.map(({ label, onPress }, index) => (
        <OneLineTouchableCell
          itemId={GAScreenItemID.SelectApplianceUnderCategory_Item_Cell}
          key={index}
          label={label}
          onPress={onPress}
          rightElement={<ChevronIcon />}
        />
      ))}
    </CellGroup>
    {onPressManual && !loading && (
      <TouchableTextButton
        label={i18n.t("Register using a infrared remote control")}
        onPress={onPressManual}
        style={{ alignSelf: "center", marginTop: 12, paddingVertical: 12 }}
      />
    )}
  </Screen>
);
