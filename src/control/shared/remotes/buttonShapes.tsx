/*
 * Provides the shapes that remote controls are put together from: round buttons, rockers with two
 * halves, and a pad of arrows around a centre. `RoundButton` is the plain circle, to which
 * `CircleButton` adds an icon and haptic feedback. Rocker and pad instead place several `Part`s in
 * one `Frame`, and each part is pressed and disabled by itself. The shapes know nothing of signals
 * and only call the handlers they are given. Their shared sizes let them stand side by side in one
 * row.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

import { i18n } from "@/i18n";
import type { SignalIconId } from "@/model/iconKeys";
import { IconName } from "@/model/iconNames";
import { TouchableButton } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { TVIconView } from "@/ui/icons/signals";
import { Caption2Text } from "@/ui/text";
import { DarkColors, LightColors, useTheme } from "@/ui/theme";
import { withHaptic } from "@/ui/utils";

import { CIRCLE } from "./buttonLayout";

/**
 * Any theme other than the light one gets the sand tone of the dark palette, so the colour is
 * taken from the palettes and not from `themeColors`.
 */
export const useGlyphColor = (): string =>
  useTheme().currentTheme === "light"
    ? LightColors.elements.primary.highEmphasis
    : DarkColors.elements.sand.highEmphasis;

/**
 * The caller's style comes last and can override colour and font. The height is fixed, so a label
 * without text takes as much room as one with text.
 */
export function Label({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <Caption2Text numberOfLines={1} style={[styles.label, { color: primary.mediumEmphasis }, style]}>
      {text}
    </Caption2Text>
  );
}

/**
 * Holds the width of a round button, so that its neighbours in a row spaced with `space-between`
 * stay where they are.
 */
export const EmptyCircleButton = () => <View style={styles.circleColumn} />;

interface RoundButtonProps {
  accessibilityLabel?: string;
  /** The circle has a card's colour unless it is given another. */
  color?: string;
  caption?: ReactNode;
  /**
   * This is called as it is given; whoever wants haptic feedback wraps the handler first, as
   * `CircleButton` does.
   */
  onPress: () => void;
  children: ReactNode;
}

/**
 * The caption lies inside the touchable area, so a tap on it counts as a press as well.
 */
export function RoundButton({ accessibilityLabel, color, caption, onPress, children }: RoundButtonProps) {
  const { card } = useTheme().themeColors.surface;
  return (
    <TouchableButton
      // A key can be named "Back", like the header's button, so screen readers say which of the two this is.
      accessibilityHint={i18n.t("A key of the remote control")}
      aria-label={accessibilityLabel}
      onPress={onPress}
      style={styles.circleColumn}
    >
      <View style={[styles.circle, { backgroundColor: color ?? card.default }]}>{children}</View>
      {caption}
    </TouchableButton>
  );
}

interface CircleButtonProps {
  image?: SignalIconId;
  label?: string;
  accessibilityLabel?: string;
  onPress: () => void;
}

/**
 * The caption and the name for screen readers are separate, so a button with an empty caption can
 * still be announced.
 */
export const CircleButton = ({ image, label, accessibilityLabel, onPress }: CircleButtonProps) => (
  <RoundButton
    accessibilityLabel={accessibilityLabel}
    caption={<Label text={label} />}
    onPress={withHaptic(onPress)}
  >
    <TVIconView name={image} size={32} />
  </RoundButton>
);

interface PartProps {
  accessibilityLabel?: string;
  /** Without a handler the part is shown but disabled. */
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A missing handler decides three things together: the part is disabled, it is dimmed, and
 * `withHaptic` is not applied, since it would otherwise wrap undefined in a function.
 */
function Part({ accessibilityLabel, onPress, style, children }: PartProps) {
  const { card } = useTheme().themeColors.surface;
  return (
    <TouchableButton
      aria-label={accessibilityLabel}
      disabled={!onPress}
      onPress={onPress && withHaptic(onPress)}
      style={[styles.part, style, !onPress && styles.dead]}
      underlayColor={card.pressed}
    >
      {children}
    </TouchableButton>
  );
}

/**
 * Returns a fragment, so the frame and its label become direct children of the caller's column,
 * which centres both. The label is there even without text: a pad thus takes up the same height as
 * a rocker with a caption, 152 + 5 + 15 = 172.
 */
function Frame({ label, style, children }: { label?: string; style: ViewStyle; children: ReactNode }) {
  const { card } = useTheme().themeColors.surface;
  return (
    <>
      <View style={[styles.frame, { backgroundColor: card.default }, style]}>{children}</View>
      <Label text={label} />
    </>
  );
}

interface RectangleButtonProps {
  top: { image?: SignalIconId };
  bottom: { image?: SignalIconId };
  label?: string;
  onTopPressed?: () => void;
  onBottomPressed?: () => void;
  topAccessibilityLabel?: string;
  bottomAccessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** This button is a rocker with an upper and a lower half. */
export const RectangleButton = ({
  top,
  bottom,
  label,
  onTopPressed,
  onBottomPressed,
  topAccessibilityLabel,
  bottomAccessibilityLabel,
  style,
}: RectangleButtonProps) => (
  <View style={[styles.circleColumn, style]}>
    <Frame label={label} style={styles.rocker}>
      <Part accessibilityLabel={topAccessibilityLabel} onPress={onTopPressed} style={styles.rockerEnd}>
        <TVIconView name={top.image} size={24} />
      </Part>
      <Part accessibilityLabel={bottomAccessibilityLabel} onPress={onBottomPressed} style={styles.rockerEnd}>
        <TVIconView name={bottom.image} size={24} />
      </Part>
    </Frame>
  </View>
);

interface ControlButtonProps {
  onTopPressed?: () => void;
  onLeftPressed?: () => void;
  onCenterPressed?: () => void;
  onRightPressed?: () => void;
  onBottomPressed?: () => void;
  topAccessibilityLabel?: string;
  leftAccessibilityLabel?: string;
  centerAccessibilityLabel?: string;
  rightAccessibilityLabel?: string;
  bottomAccessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** The pad has four arrows around a centre. */
export function ControlButton(props: ControlButtonProps) {
  const color = useGlyphColor();
  // This is a function that is called and not a component. A component defined in here would be a
  // new type on each render, and React would mount its parts afresh each time.
  const part = (name: IconName, size: number, accessibilityLabel?: string, onPress?: () => void) => (
    <Part accessibilityLabel={accessibilityLabel} onPress={onPress} style={styles.padPart}>
      <Icon color={color} name={name} size={size} />
    </Part>
  );
  // The pad is a square of 152 with three parts of 48 along each direction. These take up 144, and
  // `space-between` splits the remaining 8 into two gaps of 4.
  return (
    <View style={[styles.padColumn, props.style]}>
      <Frame style={styles.pad}>
        {part(IconName.ControlArrowTop, 24, props.topAccessibilityLabel, props.onTopPressed)}
        <View style={styles.padMiddle}>
          {part(IconName.ControlArrowLeft, 24, props.leftAccessibilityLabel, props.onLeftPressed)}
          {part(IconName.ControlOval, 48, props.centerAccessibilityLabel, props.onCenterPressed)}
          {part(IconName.ControlArrowRight, 24, props.rightAccessibilityLabel, props.onRightPressed)}
        </View>
        {part(IconName.ControlArrowBottom, 24, props.bottomAccessibilityLabel, props.onBottomPressed)}
      </Frame>
    </View>
  );
}

/** Rockers and pads are as tall as two round buttons with one caption between them. */
const TALL = 152;

/**
 * The height of 152 is the sum of a circle of 64, its caption of 5 + 15, the column's margin of 4
 * and a second circle of 64. A change to one of these has to be carried over to `TALL`, or rockers
 * no longer line up with two round buttons beside them. Within a rocker the two halves of 64 leave
 * 24 between them.
 */
const styles = StyleSheet.create({
  // The label is wider than the button, since in a browser a single line otherwise ends at its parent's edge.
  label: {
    width: 89,
    maxWidth: 89,
    height: 15,
    marginTop: 5,
    fontSize: 12,
    lineHeight: 15,
    textAlign: "center",
  },
  circleColumn: { width: CIRCLE, marginBottom: 4, alignItems: "center", overflow: "visible" },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  frame: { height: TALL, borderRadius: 18, justifyContent: "space-between", alignItems: "center" },
  part: { alignItems: "center", justifyContent: "center" },
  dead: { opacity: 0.3 },
  rocker: { width: CIRCLE },
  rockerEnd: { width: 64, height: 64, borderRadius: 18 },
  padColumn: { width: TALL, marginBottom: 4, alignItems: "center" },
  pad: { width: TALL },
  padMiddle: { alignSelf: "stretch", flexDirection: "row", justifyContent: "space-between" },
  padPart: { width: 48, height: 48, borderRadius: 24 },
});
