/*
 * Draws the square button used for air conditioner functions, with an optional caption below it.
 * The state flags select one of three colour sets, and inner text changes the arrangement inside
 * the square. Presses give haptic feedback before they reach the caller's handler.
 */
import { StyleSheet, View } from "react-native";

import type { IconName } from "@/model/iconNames";
import { TouchableButton } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { Caption2Text } from "@/ui/text";
import { type Palette, useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

interface SquaredControlButtonProps {
  icon: IconName;
  /**
   * This is the visible caption under the square. Screen readers get the separate accessibility
   * label, so the caption can be left out.
   */
  label?: string;
  accessibilityLabel: string;
  /** This text stands inside the square and pushes the glyph into a corner. */
  innerText?: string;
  /** The button's function is switched on. */
  enabled?: boolean;
  /** The function cannot be used now. */
  disabled?: boolean;
  onPress?: () => void;
}

/**
 * The looks are computed from the palette at each render, so they follow a change of theme. The
 * disabled look swaps the fill for a border in the colour that the plain look uses as its fill.
 */
const looks = ({ branding, elements, foreground, surface }: Palette) => ({
  disabled: {
    glyph: elements.primary.disabled,
    body: { backgroundColor: surface.background, borderWidth: 2, borderColor: foreground.primary },
  },
  enabled: { glyph: elements.secondary.highEmphasis, body: { backgroundColor: branding.highEmphasis } },
  plain: { glyph: branding.highEmphasis, body: { backgroundColor: foreground.primary } },
});

export function SquaredControlButton({
  icon,
  label,
  accessibilityLabel,
  innerText,
  enabled,
  disabled,
  onPress,
}: SquaredControlButtonProps) {
  const { themeColors } = useTheme();
  const { elements } = themeColors;
  // Disabled wins over enabled, so a function that is on but cannot be used now looks disabled,
  // although it is still announced as pressed.
  const look = looks(themeColors)[disabled ? "disabled" : enabled ? "enabled" : "plain"];
  const press = () => {
    hapticFeedback("impactMedium");
    onPress?.();
  };
  // Only undefined counts as having no inner text. With a text, the glyph shrinks from 26 to 16
  // and moves to the top right corner, and the text takes the disabled glyph colour or else the
  // secondary emphasis colour, whether or not the function is on.
  return (
    <TouchableButton
      aria-label={accessibilityLabel}
      aria-pressed={enabled}
      aria-valuetext={innerText}
      disabled={disabled}
      onPress={press}
      style={styles.frame}
    >
      <View style={[styles.body, look.body]}>
        <View style={innerText !== undefined && styles.corner}>
          <Icon color={look.glyph} name={icon} size={innerText === undefined ? 26 : 16} />
        </View>
        {innerText !== undefined && (
          <Caption2Text
            numberOfLines={2}
            style={[styles.innerText, { color: disabled ? look.glyph : elements.secondary.highEmphasis }]}
          >
            {innerText}
          </Caption2Text>
        )}
      </View>
      {label && (
        <Caption2Text numberOfLines={2} style={styles.caption} tone="secondary">
          {label}
        </Caption2Text>
      )}
    </TouchableButton>
  );
}

/**
 * Corner and inner text are positioned absolutely within the body: the 16 high glyph starts at 10
 * and ends at 26, so the text, which starts at 30, stays clear of it.
 */
const styles = StyleSheet.create({
  frame: { width: 65, alignItems: "center" },
  body: { width: 64, height: 64, borderRadius: 16, alignItems: "center", justifyContent: "center" },
  corner: { position: "absolute", top: 10, right: 10 },
  innerText: { position: "absolute", top: 30, right: 4, bottom: 8, left: 4, textAlign: "center" },
  caption: { marginTop: 5, fontSize: 12, lineHeight: 15, textAlign: "center" },
});
