import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";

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

interface SignalsPageProps {
  /** Scrolling is off while a button is dragged. */
  scrollEnabled?: boolean;
  children: ReactNode;
}

/** The page centres the grid of learned signals. */
export const SignalsPage = ({ scrollEnabled, children }: SignalsPageProps) => (
  <ScrollView contentContainerStyle={styles.signals} scrollEnabled={scrollEnabled} style={styles.page}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  remote: { flexGrow: 1, paddingTop: 12 },
  signals: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingVertical: 24 },
});
