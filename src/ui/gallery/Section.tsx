/*
 * Supplies the layout shared by the gallery's pages: a titled block, a padded card and a wrapping
 * row.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { CellGroup, SectionTitle } from "@/ui/cells";

interface SectionProps {
  title: string;
  children: ReactNode;
  /**
   * Applied after the default gap of 12, so a caller can override it, as the CellGroupRow sample
   * does with a gap of 0 to join its rows.
   */
  style?: StyleProp<ViewStyle>;
}

export const Section = ({ title, children, style }: SectionProps) => (
  <View>
    <SectionTitle isLabelMarginLeftIgnored label={title} />
    <View style={[{ gap: 12 }, style]}>{children}</View>
  </View>
);

/** A card for controls that are no cells. */
export const Card = ({ children, style }: Omit<SectionProps, "title">) => (
  <CellGroup>
    <View style={[{ padding: 16, gap: 16 }, style]}>{children}</View>
  </CellGroup>
);

export const Line = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 16 }}>{children}</View>
);
