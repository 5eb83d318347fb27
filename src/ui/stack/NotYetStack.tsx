import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { openScreen } from "@/navigation/go";
import { Button } from "@/ui/buttons/Button";
import { Icon, IconName } from "@/ui/icons";
import { BodyText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

/** Stands behind a route whose screens come later; it can always be left again. */
export function NotYetStack() {
  const navigation = useNavigation();
  const { elements, surface } = useTheme().themeColors;
  const isTab = navigation.getState()?.type === "tab";
  const leave = () =>
    navigation.canGoBack() ? navigation.goBack() : openScreen("RootTab", { screen: "BottomTabControl" });
  return (
    <View style={[styles.page, { backgroundColor: surface.background }]}>
      <View style={[styles.sign, { backgroundColor: surface.default }]}>
        <Icon color={elements.primary.mediumEmphasis} name={IconName.ControlTool} size={40} />
      </View>
      <BodyText style={{ textAlign: "center", color: elements.primary.highEmphasis }}>
        {i18n.t("This part of the application is not here yet.")}
      </BodyText>
      <Button label={i18n.t(isTab ? "Back" : "Close")} onPress={leave} outlined style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", padding: 32, gap: 24 },
  sign: { width: 88, height: 88, borderRadius: 44, alignItems: "center", justifyContent: "center" },
  button: { minWidth: 160 },
});
