import { View } from "react-native";

import { Caption1Text } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

const useBadgeColor = () =>
  useTheme().currentTheme === "light" ? CommonColors.red.red400 : CommonColors.red.red800;

export function UpdateBadge() {
  const backgroundColor = useBadgeColor();
  return (
    <View
      style={{
        position: "absolute",
        top: 2,
        right: 2,
        width: 8,
        height: 8,
        borderRadius: 4,
        backgroundColor,
      }}
    />
  );
}

export function UpdateBadgeWithValue({ updateBadgeValue }: { updateBadgeValue?: string }) {
  const backgroundColor = useBadgeColor();
  return (
    <View
      style={{
        width: 24,
        height: 24,
        borderRadius: 12,
        alignItems: "center",
        justifyContent: "center",
        backgroundColor,
      }}
    >
      <Caption1Text style={{ color: CommonColors.monochrome.white }}>{updateBadgeValue}</Caption1Text>
    </View>
  );
}
