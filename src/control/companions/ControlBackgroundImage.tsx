import { View } from "react-native";

import { LivingroomPicture } from "@/assets/pictures";
import { useSizeClasses } from "@/ui/layout";
import type { ShownTheme } from "@/ui/theme";

/** In a lower window the picture reaches up behind the grid's heading, so it fades. */
const LOW_WINDOW = 640;

/** This picture of a living room stands at the foot of an empty grid. */
export function ControlBackgroundImage({ color }: { color: ShownTheme }) {
  const { isTablet, window } = useSizeClasses();
  const opacity = window.height < LOW_WINDOW ? 0.2 : 1;
  return (
    <View
      aria-hidden
      pointerEvents="none"
      style={{ position: "absolute", right: 0, bottom: 40, left: 0, alignItems: "center", opacity }}
    >
      <LivingroomPicture isTablet={isTablet} theme={color} />
    </View>
  );
}
