import { i18n } from "@/i18n";
import { Alert } from "@/platform/alert";
import { logout } from "@/store/actions/sign_in/session";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import { ConfirmDeleteAccountView } from "./ConfirmDeleteAccountView";
import { deleteAccount } from "./deleteAccount";

export function ConfirmDeleteAccountScreen() {
  const dispatch = useAppDispatch();
  const { run } = useRequest();

  const deleteAccountPressed = async () => {
    if (!(await run({ write: () => dispatch(deleteAccount()) }))) return;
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

  return <ConfirmDeleteAccountView deleteAccountPressed={() => void deleteAccountPressed()} />;
}
