import { View } from "react-native";

import { LivingroomPicture } from "@/assets/pictures";
import { useSizeClasses } from "@/ui/layout";
import type { ShownTheme } from "@/ui/theme";

/** A living room at the foot of an empty grid. */
export function ControlBackgroundImage({ color }: { color: ShownTheme }) {
  const { isTablet } = useSizeClasses();
  return (
    <View
      aria-hidden
      pointerEvents="none"
      style={{ position: "absolute", right: 0, bottom: 40, left: 0, alignItems: "center" }}
    >
      <LivingroomPicture isTablet={isTablet} theme={color} />
    </View>
  );
}
