import type { StyleProp, ViewStyle } from "react-native";

import { IconName } from "@/model/iconNames";
import { colors, DarkColors, LightColors, useTheme } from "@/ui/theme";

import { getApplianceIcon } from "./applianceIcons";
import { Icon } from "./Icon";
import { getSignalIcon, type SignalIcon } from "./signalIcons";

function warnOfUnknown(id: string | undefined, glyph: IconName | undefined): IconName {
  if (glyph && glyph !== IconName.Unknown) return glyph;
  console.log(`unknown icon: "${id}" is used!`);
  return IconName.Unknown;
}

interface ApplianceIconViewProps {
  name?: string;
  size: number;
  color?: string;
  disabled?: boolean;
}

export function ApplianceIconView({ name, size, color, disabled }: ApplianceIconViewProps) {
  const { primary } = useTheme().themeColors.elements;
  const glyph = warnOfUnknown(name, getApplianceIcon(name)?.iconName);
  return (
    <Icon name={glyph} size={size} color={color ?? (disabled ? primary.disabled : primary.highEmphasis)} />
  );
}

interface SignalIconViewProps {
  name?: string;
  size?: number;
}

function SignalGlyph({ icon, glyph, size }: { icon?: SignalIcon; glyph: IconName; size?: number }) {
  const { currentTheme, themeColors } = useTheme();
  const color =
    currentTheme === "light"
      ? LightColors.elements.primary.highEmphasis
      : DarkColors.elements.sand.highEmphasis;
  // "Bright" is white and "dark" nearly black: the contour keeps them visible on a card of that colour.
  const contour = icon?.color && { stroke: themeColors.elements.primary.disabled, strokeWidth: 0.5 };
  return <Icon name={glyph} size={size || 32} color={icon?.color ?? color} {...contour} />;
}

export function SignalIconView({ name, size }: SignalIconViewProps) {
  const icon = getSignalIcon(name);
  return <SignalGlyph icon={icon} glyph={warnOfUnknown(name, icon?.iconName)} size={size} />;
}

/** On a drawn remote control a button without a known icon is an empty key. */
export function TVIconView({ name, size }: SignalIconViewProps) {
  const icon = getSignalIcon(name);
  return <SignalGlyph icon={icon} glyph={icon?.iconName ?? IconName.ControlRoundRectLine} size={size} />;
}

export const LightIconView = TVIconView;

export const SceneIcons = {
  ico_play: { name: "ico_play", iconName: IconName.ControlPlay },
} as const;

export function SceneIconView({ name, size }: { name?: string; size: number }) {
  const { primary } = useTheme().themeColors.elements;
  const glyph = name === SceneIcons.ico_play.name ? SceneIcons.ico_play.iconName : undefined;
  return <Icon name={warnOfUnknown(name, glyph)} size={size} color={primary.highEmphasis} />;
}

export function ArrowIcon() {
  const { currentTheme } = useTheme();
  const color = currentTheme === "light" ? LightColors.brand.blue.blue900 : DarkColors.brand.sand.sand100;
  return <Icon name={IconName.Arrow1} size={18} color={color} />;
}

const roomGlyphs = new Map<string | undefined, IconName>([
  ["bed", IconName.MorninBedRoom],
  ["living", IconName.MorninLiving],
  ["kids", IconName.MorninKidRoom],
  ["right", IconName.Chevron],
  ["left", IconName.Arrow],
  ["plus", IconName.MorninPlus],
]);

const roomColors = new Map<string | undefined, string>([
  ["yellow", colors.sunflower],
  ["blue", colors.azure],
  ["red", colors.shockingPink],
  ["purple", colors.cornflower],
]);

interface ZarovuRoruIconViewProps {
  /** "ico_" with a room or direction, then a colour: "ico_bed_red". */
  name: string;
  size: number;
  style?: StyleProp<ViewStyle>;
}

export function ZarovuRoruIconView({ name, size, style }: ZarovuRoruIconViewProps) {
  const [, sign, color] = /^ico_(.+)_(.+)$/.exec(name) ?? [];
  return (
    <Icon
      name={roomGlyphs.get(sign) ?? IconName.Unknown}
      size={size}
      color={colors.white}
      style={[{ backgroundColor: roomColors.get(color) ?? colors.sunflower }, style]}
    />
  );
}
