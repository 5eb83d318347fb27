import type { ReactNode } from "react";
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from "react-native";

import { CommonColors } from "@/ui/theme";

import { onKeys } from "./onKeys";

export interface TouchableProps extends Omit<PressableProps, "children" | "hitSlop" | "style"> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The whole control has this opacity while it is held down. */
  pressedOpacity?: number;
  /** This colour shows beneath the content while the control is held down. */
  underlayColor?: string;
  /** The control can be touched this far beyond its edges. */
  hitSlop?: number;
  /** The control is switched on, or chosen. */
  "aria-pressed"?: boolean;
}

// react-native-web's default delay of 50 ms makes a control feel slow.
const answerAtOnce: object = { delayPressIn: 0 };

// Browsers show the focus ring to keyboard users only. It is inset, so that a rounded group cannot clip it.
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
    // Phones know no pressed state.
    accessibilityState={{ selected: props["aria-pressed"] }}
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
    {/* Browsers ignore `hitSlop`, so an invisible child reaches beyond the edges instead. */}
    {hitSlop > 0 && (
      <View
        style={{ position: "absolute", top: -hitSlop, right: -hitSlop, bottom: -hitSlop, left: -hitSlop }}
      />
    )}
  </Pressable>
);
