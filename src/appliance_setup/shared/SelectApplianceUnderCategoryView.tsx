/*
 * Renders one step of choosing an appliance: a list of labelled rows, with a loading or failure
 * notice in place of missing rows and an optional link below. The parent supplies the rows and
 * what each press does; nothing is kept here.
 */
import type { ComponentProps } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { TouchableText } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { NotLoaded, Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";

interface SelectApplianceUnderCategoryViewProps {
  /** While there are no items, the load tells why. */
  load?: ComponentProps<typeof NotLoaded>;
  /**
   * Rows are keyed by position, so two items may carry the same label.
   */
  items: { label: string; onPress: () => void }[];
  /** When this is given, a link under the list offers to learn the product's own remote control instead. */
  onPressManual?: () => void;
}

/**
 * Once there are items, `load` no longer shows a notice, even if it reports a failure. The manual
 * link is hidden during loading but appears after a failed load, so the user still has a way on.
 */
export const SelectApplianceUnderCategoryView = ({
  load,
  items,
  onPressManual,
}: SelectApplianceUnderCategoryViewProps) => (
  <Screen>
    {load && items.length === 0 && <NotLoaded {...load} />}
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
    {onPressManual && !load?.isLoading && (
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
