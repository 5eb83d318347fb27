import type { ReactNode } from "react";
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from "react-native";

import { CommonColors } from "@/ui/theme";

import { onKeys } from "./onKeys";

export interface TouchableProps extends Omit<PressableProps, "children" | "hitSlop" | "style"> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Opacity of the whole control while it is held down. */
  pressedOpacity?: number;
  /** Colour beneath the content while it is held down. */
  underlayColor?: string;
  /** The control can be touched this far beyond its edges. */
  hitSlop?: number;
}

// The browser's own delay of 50 ms makes a control feel slow.
const answerAtOnce: object = { delayPressIn: 0 };

// Browsers draw the ring for keyboard users only; inside the edge no rounded group can cut it off.
export const focusRing: ViewStyle = { outlineColor: CommonColors.action, outlineOffset: -2 };

/**
 * Every touchable control of the kit is built on this button, which shows at once that it is held down. The
 * browser presses a button by the space bar; for tabs, switches and check boxes that is done here.
 */
export const Touchable = ({
  style,
  pressedOpacity,
  underlayColor,
  hitSlop = 0,
  children,
  role = "button",
  ...props
}: TouchableProps) => (
  <Pressable
    role={role}
    {...answerAtOnce}
    {...(role !== "button" && !props.disabled && onKeys({ " ": props.onPress ?? undefined }))}
    {...props}
    hitSlop={hitSlop}
    style={({ pressed }) => [
      focusRing,
      style,
      pressed && pressedOpacity !== undefined && { opacity: pressedOpacity },
      pressed && underlayColor !== undefined && { backgroundColor: underlayColor },
    ]}
  >
    {children}
    {/* Browsers know no touch beyond the edges, but a child that reaches there counts. */}
    {hitSlop > 0 && (
      <View
        style={{ position: "absolute", top: -hitSlop, right: -hitSlop, bottom: -hitSlop, left: -hitSlop }}
      />
    )}
  </Pressable>
);
