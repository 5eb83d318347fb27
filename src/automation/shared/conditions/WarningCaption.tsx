import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Icon, IconName } from "@/ui/icons";
import { Caption1Text } from "@/ui/text";
import { CommonColors, useAlarmColor } from "@/ui/theme";

interface WarningCaptionProps {
  /** An error keeps the automation from working at all. */
  isError?: boolean;
  /** This colour replaces the warning sign's amber or red. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Without a text nothing is rendered. */
  children: ReactNode;
}

/** The caption follows a warning sign and stands under the section that it concerns. */
export function WarningCaption({ isError, color, style, children }: WarningCaptionProps) {
  const red = useAlarmColor();
  if (!children) return null;
  return (
    <View style={[styles.row, style]}>
      <Icon
        color={color ?? (isError ? red : CommonColors.amber.amber600)}
        name={isError ? IconName.Error : IconName.Warning}
        size={14}
      />
      <Caption1Text style={{ flex: 1 }} tone="secondary">
        {children}
      </Caption1Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 4, marginHorizontal: 16, marginTop: 8 },
});
