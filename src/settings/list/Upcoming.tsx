import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface UpcomingProps {
  isReady: boolean;
  /** This styles the placeholder that is shown in the meantime. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The content is invisible until it is ready but keeps its place, so that nothing below it jumps. */
export const Upcoming = ({ isReady, style, children }: UpcomingProps) => (
  <View style={style}>
    <View aria-hidden={!isReady} pointerEvents={isReady ? "auto" : "none"} style={!isReady && { opacity: 0 }}>
      {children}
    </View>
  </View>
);
