/*
 * Draws the frame that tiles share: a touchable card with the name at the top and places for an
 * icon, a dot and a state. `GridCard` handles touch and background and hands its children to
 * `TileContent`, which fits the name and holds them. The small parts are positioned absolutely in
 * that box, so none of them pushes another away.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { cardStyles } from "@/ui/cards/cardStyles";
import { ApplianceIconView } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { Caption1Text } from "@/ui/text";
import { colors, useTheme } from "@/ui/theme";

import { nameLines } from "./nameLines";

export interface GridItemProps {
  width: number;
  height: number;
  disabled?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

interface ContentProps {
  name: string;
  /** The name leaves room for a dot in the corner. */
  besideDot?: boolean;
  children?: ReactNode;
}

export function GridCard({
  width,
  height,
  name,
  besideDot,
  children,
  ...touch
}: GridItemProps & ContentProps) {
  const { themeColors } = useTheme();
  return (
    <Touchable
      {...touch}
      style={[cardStyles(themeColors).itemBackground, { width, height }]}
      underlayColor={themeColors.surface.card.pressed}
    >
      <TileContent besideDot={besideDot} name={name} width={width}>
        {children}
      </TileContent>
    </Touchable>
  );
}

const NARROW_TILE = 100;
const MARGIN = 16;

/**
 * On the narrowest phones the content moves closer to the edges. Otherwise ordinary words would be cut, and a name of
 * two lines would touch the button below it.
 */
export function TileContent({ width, name, besideDot, children }: ContentProps & { width: number }) {
  const widening = width < NARROW_TILE ? 5 : 0;
  // The negative margin makes the box 5 wider on each side, and the width given here must match
  // it. A tile of 98 leaves 98 - 2 * 11 = 76 for the name, one of 104 leaves 104 - 2 * 16 = 72.
  const { text, fontSize } = nameLines(name, width - 2 * (MARGIN - widening), besideDot);
  return (
    <View style={{ flex: 1, margin: -widening }}>
      <View style={styles.name}>
        <Caption1Text aria-label={name} numberOfLines={2} style={{ fontSize }}>
          {text}
        </Caption1Text>
      </View>
      {children}
    </View>
  );
}

export const TileIcon = ({ image }: { image?: string }) => (
  <View style={styles.icon}>
    <ApplianceIconView name={image} size={24} />
  </View>
);

/**
 * Colour alone tells the state, so the label says it too. A tile with this dot must set
 * `besideDot`, or its name can run under the dot.
 */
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

/**
 * The name ends 40 above the bottom, just where the icon begins: 16 of margin and 24 of height.
 */
const styles = StyleSheet.create({
  name: { position: "absolute", top: 16, left: MARGIN, right: MARGIN, bottom: 40, overflow: "hidden" },
  dot: { position: "absolute", top: 16, right: 16, width: 8, height: 8, borderRadius: 4 },
  icon: { position: "absolute", bottom: 16, left: 16 },
  state: { position: "absolute", bottom: 16, right: 16, flexDirection: "row", alignItems: "center" },
});
