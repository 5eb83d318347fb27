import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { Button } from "@/ui/buttons";
import { TaveloStoreLink } from "@/ui/links/TaveloStoreLink";
import { useTheme } from "@/ui/theme";
import { AppVersionText } from "@/ui/version/AppVersionText";

interface WelcomeFooterProps {
  onCreateAccount: () => void;
  onLogin: () => void;
  onTaveloStorePressed: () => void;
}

/** The footer is on dark blue in both themes. */
export const WelcomeFooter = ({ onCreateAccount, onLogin, onTaveloStorePressed }: WelcomeFooterProps) => (
  <View>
    <Button
      itemId="Welcome_CreateAccount_Button"
      label={i18n.t("Create Account")}
      onPress={onCreateAccount}
      style={styles.button}
      theme="dark"
    />
    <Button
      itemId="Welcome_Login_Button"
      label={i18n.t("Login")}
      onPress={onLogin}
      outlined
      style={styles.button}
      theme="dark"
    />
    <TaveloStoreLink
      color={useTheme().themeColors.elements.link}
      onPress={onTaveloStorePressed}
      style={styles.store}
    />
    <AppVersionText />
  </View>
);

const styles = StyleSheet.create({
  button: { marginBottom: 16 },
  store: { marginBottom: 22 },
});
