import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Title3BoldText } from "@/ui/text";

interface SectionHeaderProps {
  title: string;
  marginHorizontal: number;
  children?: ReactNode;
}

export function SectionHeader({ title, marginHorizontal, children }: SectionHeaderProps) {
  return (
    <View style={[styles.row, { marginHorizontal }]}>
      <Title3BoldText aria-level={2} role="heading">
        {title}
      </Title3BoldText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginTop: 32,
    marginBottom: 16,
  },
});
