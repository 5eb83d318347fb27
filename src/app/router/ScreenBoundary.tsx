import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { TouchableTextButton } from "@/ui/buttons/touchables";
import { BodyText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { ErrorBoundary } from "../shared/ErrorBoundary";

/** Keeps a screen that fails, or whose code can't be fetched, from taking all others along. */
export function ScreenBoundary({ name, children }: { name: string; children: ReactNode }) {
  const [attempt, setAttempt] = useState(0);
  return (
    <ErrorBoundary
      key={attempt}
      name={name}
      fallback={<FailedScreen onRetry={() => setAttempt(attempt + 1)} />}
    >
      {children}
    </ErrorBoundary>
  );
}

function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  const { elements, surface } = useTheme().themeColors;
  return (
    <View style={[styles.page, { backgroundColor: surface.background }]}>
      <BodyText style={{ color: elements.primary.highEmphasis }}>
        {i18n.t("This screen can't be shown right now.")}
      </BodyText>
      <TouchableTextButton label={i18n.t("Retry")} onPress={onRetry} style={styles.button} />
      {navigation.canGoBack() && (
        <TouchableTextButton
          label={i18n.t("Close")}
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
