import { View } from "react-native";

import { i18n } from "@/i18n";
import { yenPerKWh } from "@/tariffs/shared/market/days";
import { CellSeparator, OneLineWithRightValueTextTouchableCell } from "@/ui/cells";
import { range, toNumberItems, useJointChange, ValuePicker } from "@/ui/pickers";

import { buildDecimalValue, toWheels } from "./decimalPrice";

const WHOLE_YEN = toNumberItems(range(0, 99, 1));
const HUNDREDTHS = WHOLE_YEN.map(({ value, label }) => ({ value, label: label.padStart(2, "0") }));

interface DecimalPricePickerProps {
  /** The price is in yen per kWh. */
  price: number;
  onUpdate: (price: number) => void;
  integerItemId: string;
  decimalItemId: string;
}

function DecimalPricePicker({ price, onUpdate, integerItemId, decimalItemId }: DecimalPricePickerProps) {
  const wheels = toWheels(price);
  const change = useJointChange(wheels, ({ whole, hundredths }) =>
    onUpdate(buildDecimalValue(whole, hundredths)),
  );
  const half = { flex: 1, marginHorizontal: 0 };
  return (
    <View style={{ flexDirection: "row", marginHorizontal: 16 }}>
      <ValuePicker
        accessibilityLabel={i18n.t("yen")}
        itemId={integerItemId}
        items={WHOLE_YEN}
        onValue={(whole) => change((now) => ({ ...now, whole }))}
        style={half}
        value={wheels.whole}
      />
      <ValuePicker
        accessibilityLabel={i18n.t("Hundredths")}
        itemId={decimalItemId}
        items={HUNDREDTHS}
        onValue={(hundredths) => change((now) => ({ ...now, hundredths }))}
        style={half}
        value={wheels.hundredths}
      />
    </View>
  );
}

interface PriceCellProps extends DecimalPricePickerProps {
  isOpen: boolean;
  onToggle: () => void;
  itemId: string;
}

/** A press on the price opens its two wheels under the cell. */
export const PriceCell = ({ isOpen, onToggle, itemId, ...picker }: PriceCellProps) => (
  <View>
    <OneLineWithRightValueTextTouchableCell
      isRightValueEdited={isOpen}
      itemId={itemId}
      label={i18n.t("PER_KWH_Rate")}
      onRightValuePress={onToggle}
      rightText={yenPerKWh()}
      rightValue={picker.price.toFixed(2)}
    />
    {isOpen && <CellSeparator />}
    {isOpen && <DecimalPricePicker {...picker} />}
  </View>
);
