import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { TouchableText } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { Screen, Spinner } from "@/ui/screen";
import { BodyText } from "@/ui/text";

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
      <TouchableText
        onPress={onPressManual}
        style={{ alignSelf: "center", marginTop: 12, paddingVertical: 12 }}
      >
        <BodyText style={{ textAlign: "center" }} tone="link">
          {i18n.t("Register using a infrared remote control")}
        </BodyText>
      </TouchableText>
    )}
  </Screen>
);
