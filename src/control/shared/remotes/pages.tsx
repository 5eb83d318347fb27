import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { SteadyScrollView } from "@/ui/press";

/** The page scrolls, because a remote control may be longer than the screen. */
export const RemotePage = ({ children }: { children: ReactNode }) => (
  <ScrollView
    contentContainerStyle={styles.remote}
    contentInsetAdjustmentBehavior="automatic"
    style={styles.page}
  >
    {children}
  </ScrollView>
);

/** The page centres the grid of learned signals. */
export const SignalsPage = ({ children }: { children: ReactNode }) => (
  <SteadyScrollView contentContainerStyle={styles.signals} style={styles.page}>
    {children}
  </SteadyScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  remote: { flexGrow: 1, paddingTop: 12 },
  signals: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingVertical: 24 },
});
