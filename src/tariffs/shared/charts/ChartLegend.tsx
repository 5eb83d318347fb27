/*
 * Draws the unit at the left and a swatch with a label for each item at the right. Its absolute
 * position takes it out of the layout, so it doesn't push the chart down.
 */
import { StyleSheet, View } from "react-native";

import { Caption2Text } from "@/ui/text";

export interface LegendItem {
  label: string;
  color: string;
  /**
   * A line gets a swatch 2 high, other items a square of 10.
   */
  isLine?: boolean;
}

interface ChartLegendProps {
  unit: string;
  /**
   * False entries are skipped, so a caller can write `condition && item`. Labels are the React
   * keys and must differ within a legend.
   */
  items: (LegendItem | false)[];
  top?: number;
}

/** The legend lies over the strip that a chart keeps free above its plot. */
export const ChartLegend = ({ unit, items, top = 4 }: ChartLegendProps) => (
  <View style={[styles.legend, { top }]}>
    <Caption2Text tone="secondary">{unit}</Caption2Text>
    <View style={styles.items}>
      {items.map(
        (item) =>
          item && (
            <View key={item.label} style={styles.item}>
              <View style={{ width: 10, height: item.isLine ? 2 : 10, backgroundColor: item.color }} />
              <Caption2Text>{item.label}</Caption2Text>
            </View>
          ),
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  legend: { position: "absolute", right: 0, left: 0, flexDirection: "row", gap: 8 },
  items: { flex: 1, flexDirection: "row", flexWrap: "wrap", justifyContent: "flex-end", columnGap: 8 },
  item: { flexDirection: "row", alignItems: "center", gap: 4 },
});
