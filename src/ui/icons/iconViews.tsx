/*
 * Turns the icon ids of appliances, scenes and rooms into drawn icons coloured by the theme. The
 * appliance and scene views look an id up and pass the result through warnOfUnknown, so a bad id
 * ends as a logged placeholder and not as a failed render. The room view takes its id apart itself
 * and falls back without logging.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { IconName } from "@/model/iconNames";
import { colors, DarkColors, LightColors, useTheme } from "@/ui/theme";

import { getApplianceIcon } from "./applianceIcons";
import { Icon } from "./Icon";

/** An id that no table knows is logged and gets the placeholder glyph. */
export function warnOfUnknown(id: string | undefined, glyph: IconName | undefined): IconName {
  // A table may itself answer with Unknown, as getApplianceIcon does when it gets no name, so that
  // value is logged like a missing one.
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

/**
 * A given color wins over disabled, which only picks between two theme colours.
 */
export function ApplianceIconView({ name, size, color, disabled }: ApplianceIconViewProps) {
  const { primary } = useTheme().themeColors.elements;
  const glyph = warnOfUnknown(name, getApplianceIcon(name)?.iconName);
  return (
    <Icon name={glyph} size={size} color={color ?? (disabled ? primary.disabled : primary.highEmphasis)} />
  );
}

const SceneIcons = {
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

/**
 * The key type admits undefined because a name that does not match the pattern leaves no parts to
 * look up.
 */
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
  /** The name is "ico_" with a room or direction, then a colour: "ico_bed_red". */
  name: string;
  size: number;
  /** The style applies to the coloured box around the glyph. */
  style?: StyleProp<ViewStyle>;
}

export function ZarovuRoruIconView({ name, size, style }: ZarovuRoruIconViewProps) {
  // The first group is greedy, so the split falls at the last underscore: "ico_bed_red" gives
  // "bed" and "red". A name such as "ico_bed" does not match, and the empty array then leads to
  // the Unknown glyph on a sunflower box.
  const [, sign, color] = /^ico_(.+)_(.+)$/.exec(name) ?? [];
  return (
    <View style={[styles.room, { backgroundColor: roomColors.get(color) ?? colors.sunflower }, style]}>
      <Icon name={roomGlyphs.get(sign) ?? IconName.Unknown} size={size} color={colors.white} />
    </View>
  );
}

const styles = StyleSheet.create({ room: { alignItems: "center", justifyContent: "center" } });
