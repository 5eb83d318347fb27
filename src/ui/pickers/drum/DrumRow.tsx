import { Animated, StyleSheet } from "react-native";

import { Touchable } from "@/ui/press";
import { Title3Text } from "@/ui/text";

interface DrumRowProps {
  label: string | undefined;
  row: number;
  count: number;
  height: number;
  isSelected: boolean;
  scrollY: Animated.Value;
  onPress: (row: number) => void;
}

export const DrumRow = ({ label, row, count, height, isSelected, scrollY, onPress }: DrumRowProps) => (
  <Touchable
    aria-posinset={row + 1}
    aria-selected={isSelected}
    aria-setsize={count}
    onPress={() => onPress(row)}
    role="option"
    style={{ position: "absolute", top: row * height, right: 0, left: 0, height }}
    tabIndex={-1}
  >
    <Animated.View style={[styles.row, rowLook(scrollY, row * height, height)]}>
      <Title3Text numberOfLines={1}>{label}</Title3Text>
    </Animated.View>
  </Touchable>
);

/** Rows turn away from the eye with their distance from the middle. */
function rowLook(scrollY: Animated.Value, place: number, rowHeight: number) {
  const by = (outputRange: number[]) =>
    scrollY.interpolate({
      inputRange: [-2, -1, 0, 1, 2].map((rows) => place + rows * rowHeight),
      outputRange,
      extrapolate: "clamp",
    });
  return { opacity: by([0.2, 0.45, 1, 0.45, 0.2]), transform: [{ scale: by([0.8, 0.92, 1, 0.92, 0.8]) }] };
}

const styles = StyleSheet.create({
  row: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 8 },
});
