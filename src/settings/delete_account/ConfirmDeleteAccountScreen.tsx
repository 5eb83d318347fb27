import { useState } from "react";

import { client } from "@/api/client";
import { i18n } from "@/i18n";
import { Alert } from "@/platform/alert";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { logout } from "@/store/actions/session";
import { useAppDispatch } from "@/store/hooks";
import { SafeAreaView } from "@/ui/layout";
import { LoadingOverlay } from "@/ui/sheets";
import { useTheme } from "@/ui/theme";

import { ConfirmDeleteAccountView } from "./ConfirmDeleteAccountView";

export function ConfirmDeleteAccountScreen() {
  const dispatch = useAppDispatch();
  const { background } = useTheme().themeColors.surface;
  const [loading, setLoading] = useState(false);

  const deleteAccountPressed = async () => {
    setLoading(true);
    try {
      await client.DeleteAccount();
    } catch (failure) {
      return showAPIAlert(failure);
    } finally {
      setLoading(false);
    }
    dispatch(logout());
    Alert.alert(
      i18n.t("Account deleted"),
      i18n.t(
        "Thank you for using Tavelo Home. We are sorry to see you go! In order to live in harmony with tavelo, we will continue to improve everyday.",
      ),
      [{ text: i18n.t("OK") }],
      { cancelable: false },
    );
  };

  return (
    <SafeAreaView edges={["left", "right", "bottom"]} style={{ flex: 1, backgroundColor: background }}>
      <LoadingOverlay visible={loading} />
      <ConfirmDeleteAccountView deleteAccountPressed={() => void deleteAccountPressed()} />
    </SafeAreaView>
  );
}
