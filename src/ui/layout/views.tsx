/*
 * Provides a centred container with a margin of 16 at each side, and an empty view that fills free
 * space.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

export const HorizontalMarginContainer = ({ children }: { children?: ReactNode }) => (
  <View style={styles.container}>{children}</View>
);

export const Spacer = () => <View style={styles.spacer} />;

const styles = StyleSheet.create({
  container: { flex: 1, marginHorizontal: 16, alignItems: "center" },
  spacer: { flex: 1 },
});
