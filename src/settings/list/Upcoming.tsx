import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface UpcomingProps {
  isReady: boolean;
  /** This styles the placeholder that is shown in the meantime. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Out of sight until it is ready, but in its place, so that what stands below doesn't jump. */
export const Upcoming = ({ isReady, style, children }: UpcomingProps) => (
  <View style={style}>
    <View aria-hidden={!isReady} pointerEvents={isReady ? "auto" : "none"} style={!isReady && { opacity: 0 }}>
      {children}
    </View>
  </View>
);
