import { IconName } from "@/model/iconNames";
import { DarkColors, LightColors, useTheme } from "@/ui/theme";

import { Icon } from "../Icon";
import { warnOfUnknown } from "../iconViews";
import { getSignalIcon, type SignalIcon } from "./signalIcons";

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
  const contour = icon?.color && { stroke: themeColors.elements.primary.mediumEmphasis, strokeWidth: 0.5 };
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
