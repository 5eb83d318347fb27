import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { SectionTitle } from "@/ui/cells";
import { useTheme } from "@/ui/theme";

interface SectionProps {
  title: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const Section = ({ title, children, style }: SectionProps) => (
  <View>
    <SectionTitle isLabelMarginLeftIgnored label={title} />
    <View style={[{ gap: 12 }, style]}>{children}</View>
  </View>
);

/** A group draws its cells as one rounded block. */
export const Group = ({ children, style }: Omit<SectionProps, "title">) => (
  <View style={[useTheme().themeCellStyle.roundRect, style]}>{children}</View>
);

export const Line = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 16 }}>{children}</View>
);
