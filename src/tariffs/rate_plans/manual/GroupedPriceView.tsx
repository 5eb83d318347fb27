import { useState } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import { IconButton } from "@/ui/buttons";
import { CellGroup, OneLineWithRightValueTextTouchableCell, SectionTitle } from "@/ui/cells";
import { IconName } from "@/ui/icons";
import { toNumberItems, ValuePicker } from "@/ui/pickers";
import { guardLastTap } from "@/ui/press";
import { Title3Text } from "@/ui/text";
import { useAlarmColor } from "@/ui/theme";

import { PriceCell } from "../price/PriceCell";
import type { RateRange } from "./meteredRates";

interface GroupedPriceViewProps {
  title: string;
  label: string;
  unit: string;
  range: RateRange;
  onEndUpdate: (end: number) => void;
  price: number;
  onPriceUpdate: (price: number) => void;
  onRemove?: () => void;
}

/** The group edits one tier or time slot: how far it reaches, and its price. */
export function GroupedPriceView(props: GroupedPriceViewProps) {
  const { title, label, unit, range, onEndUpdate, price, onPriceUpdate, onRemove } = props;
  const { start, end, ends } = range;
  const [open, setOpen] = useState<"range" | "price">();
  const togglePrice = () => {
    // The picker above closes, and the row moves up.
    if (open === "range") guardLastTap();
    setOpen(open === "price" ? undefined : "price");
  };
  return (
    <View aria-label={title} role="group">
      <SectionTitle label={title} rightComponent={onRemove && <RemoveButton onPress={onRemove} />} />
      <CellGroup>
        <OneLineWithRightValueTextTouchableCell
          elementBeforeRightValue={
            <Title3Text style={{ marginRight: 4 }}>{`${start.toFixed(0)} ~ `}</Title3Text>
          }
          isRightValueEdited={open === "range"}
          itemId="EnergyPriceManualSetting_GroupedPrice_Cell"
          label={label}
          onRightValuePress={() => setOpen(open !== "range" && ends.length > 0 ? "range" : undefined)}
          rightText={unit}
          rightValue={end?.toFixed(0)}
        />
        {open === "range" && (
          <ValuePicker
            accessibilityLabel={title}
            itemId="GroupedPrice_Unit_Drum"
            items={toNumberItems(ends)}
            // Editing a neighbour changes this picker's rows. Android's picker doesn't follow, so the key remounts it.
            key={`${ends[0]} ${ends.length}`}
            onValue={onEndUpdate}
            value={end}
          />
        )}
        <PriceCell
          decimalItemId="GroupedPrice_Decimal_Drum"
          integerItemId="GroupedPrice_Integer_Drum"
          isOpen={open === "price"}
          itemId="GroupedPrice_Rate_Cell"
          onToggle={togglePrice}
          onUpdate={onPriceUpdate}
          price={price}
        />
      </CellGroup>
    </View>
  );
}

function RemoveButton({ onPress }: { onPress: () => void }) {
  return (
    <IconButton
      accessibilityLabel={i18n.t("Remove time slot")}
      iconColor={useAlarmColor()}
      iconName={IconName.Trash}
      size={20}
      onPress={onPress}
    />
  );
}
