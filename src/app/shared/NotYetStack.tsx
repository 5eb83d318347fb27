import { useNavigation } from "@react-navigation/native";
import { Pressable, StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { BodyText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

/** Stands behind a route whose screens come later; it can always be left again. */
export function NotYetStack() {
  const navigation = useNavigation();
  const { themeColors } = useTheme();
  return (
    <View style={[styles.page, { backgroundColor: themeColors.surface.background }]}>
      <BodyText>{i18n.t("This part of the application is not here yet.")}</BodyText>
      <Pressable accessibilityRole="button" onPress={() => navigation.goBack()} style={styles.close}>
        <BodyText>{i18n.t("Close")}</BodyText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24, gap: 16 },
  close: { padding: 12 },
});
