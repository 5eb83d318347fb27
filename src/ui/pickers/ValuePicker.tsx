import { View } from "react-native";

import { HEIGHT, SinglePicker, type SinglePickerProps } from "./SinglePicker";

interface ValueItem<Value> {
  label: string;
  value: Value;
}

export const toNumberItems = (values: number[]): ValueItem<number>[] =>
  values.map((value) => ({ value, label: String(value) }));

/**
 * Finds the value's row. A number that no row has gets the nearest row, and any other unknown value the
 * first.
 */
function nearestRow<Value>(items: ValueItem<Value>[], value: Value | undefined): number {
  const distances = items.map((item) =>
    typeof value === "number" ? Math.abs(Number(item.value) - value) : Number(item.value !== value),
  );
  return Math.max(0, distances.indexOf(Math.min(...distances)));
}

/** Builds the props that make a drum work with values instead of row indexes. */
export const byValue = <Value,>(
  items: ValueItem<Value>[],
  value: Value | undefined,
  onValue: (value: Value) => void,
) => ({
  items,
  index: nearestRow(items, value),
  onIndex(row: number) {
    const item = items[row];
    if (item) onValue(item.value);
  },
});

interface ValuePickerProps<Value> extends Omit<SinglePickerProps, "items" | "index" | "onIndex"> {
  items: ValueItem<Value>[];
  value: Value | undefined;
  onValue: (value: Value) => void;
}

export const ValuePicker = <Value extends string | number>({
  items,
  value,
  onValue,
  style,
  ...props
}: ValuePickerProps<Value>) => (
  <View style={[{ height: HEIGHT, marginHorizontal: 16 }, style]}>
    <SinglePicker {...props} {...byValue(items, value, onValue)} />
  </View>
);
