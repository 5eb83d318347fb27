import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { ApplianceIconView } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { Caption1Text } from "@/ui/text";
import { colors, useTheme } from "@/ui/theme";

import { cardStyles } from "../cardStyles";

export interface GridItemProps {
  width: number;
  height: number;
  disabled?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

export function GridCard({ width, height, children, ...touch }: GridItemProps & { children: ReactNode }) {
  const { themeColors } = useTheme();
  return (
    <Touchable
      {...touch}
      style={[cardStyles(themeColors).itemBackground, { width, height }]}
      underlayColor={themeColors.surface.card.pressed}
    >
      <TileContent width={width}>{children}</TileContent>
    </Touchable>
  );
}

const NARROW_TILE = 100;

/** On the narrowest phones the content moves closer to the edges, or ordinary words would be cut. */
export const TileContent = ({ width, children }: { width: number; children: ReactNode }) =>
  width < NARROW_TILE ? <View style={styles.widened}>{children}</View> : children;

interface NameProps {
  children: string;
  /** The text leaves room for a dot in the corner. */
  besideDot?: boolean;
}

export function TileName({ children, besideDot }: NameProps) {
  return (
    <View style={[styles.name, besideDot && styles.nameBesideDot]}>
      <Caption1Text numberOfLines={2}>{children}</Caption1Text>
    </View>
  );
}

export const TileIcon = ({ image }: { image?: string }) => (
  <View style={styles.icon}>
    <ApplianceIconView name={image} size={24} />
  </View>
);

export const PowerIndicator = ({ isOn }: { isOn: boolean }) => (
  <View
    aria-label={i18n.t(isOn ? "On" : "Off")}
    role="img"
    style={[styles.dot, { backgroundColor: isOn ? colors.lightishGreen : colors.coolGreyTwo }]}
  />
);

/** A tile shows its state in the lower right corner. */
export const TileState = ({ children }: { children: ReactNode }) => (
  <View style={styles.state}>{children}</View>
);

const styles = StyleSheet.create({
  widened: { flex: 1, marginHorizontal: -5 },
  name: { position: "absolute", top: 16, left: 16, right: 16, bottom: 40, overflow: "hidden" },
  nameBesideDot: { right: 28 },
  dot: { position: "absolute", top: 16, right: 16, width: 8, height: 8, borderRadius: 4 },
  icon: { position: "absolute", bottom: 16, left: 16 },
  state: { position: "absolute", bottom: 16, right: 16, flexDirection: "row", alignItems: "center" },
});
