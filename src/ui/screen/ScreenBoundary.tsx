import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { TouchableTextButton } from "@/ui/buttons/touchables";
import { BodyText } from "@/ui/text/texts";
import { useTheme } from "@/ui/theme";

import { ErrorBoundary, retryFailedViews } from "./ErrorBoundary";

/** A screen that fails, or whose code cannot be fetched, doesn't take the other screens down with it. */
export const ScreenBoundary = ({ name, children }: { name: string; children: ReactNode }) => (
  <ErrorBoundary fallback={<FailedScreen />} name={name}>
    {children}
  </ErrorBoundary>
);

function FailedScreen() {
  const navigation = useNavigation();
  const { surface } = useTheme().themeColors;
  return (
    <View style={[styles.page, { backgroundColor: surface.background }]}>
      <BodyText style={{ textAlign: "center" }}>{i18n.t("This screen can't be shown right now.")}</BodyText>
      <TouchableTextButton label={i18n.t("Retry")} onPress={retryFailedViews} style={styles.button} />
      {navigation.canGoBack() && (
        <TouchableTextButton
          label={i18n.t("Go back")}
          onPress={() => navigation.goBack()}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24, gap: 8 },
  button: { padding: 12 },
});
