import { View } from "react-native";

import { CommonColors, useTheme } from "@/ui/theme";

export const CellSeparator = ({ isFullWidth }: { isFullWidth?: boolean }) => (
  <View
    style={{ height: 1, marginHorizontal: isFullWidth ? 0 : 16, backgroundColor: CommonColors.divider }}
  />
);

/**
 * This separator stands between rows that are separate views: its free ends have the cells' colour, not the
 * screen's.
 */
export function CellSeparatorWithBackground() {
  const { surface } = useTheme().themeColors;
  return (
    <View style={{ backgroundColor: surface.default }}>
      <CellSeparator />
    </View>
  );
}
