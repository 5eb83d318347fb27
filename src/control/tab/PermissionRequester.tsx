import { useEffect } from "react";

import { logFailure } from "@/api/errors";
import { i18n } from "@/i18n";
import { push } from "@/platform/push";
import { Actions } from "@/store/action";
import { useAppDispatch } from "@/store/hooks";

/** Asks for the permission to notify, and keeps the push token in the store. */
export function PermissionRequester() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const store = (token: string | undefined) => void dispatch(Actions.FcmToken({ token }));
    push
      .requestNotificationPermission({
        title: "",
        message: i18n.t(
          "Notifications allow us to notify you whenever an event occurs, such as when your automation is activated.",
        ),
        buttonPositive: i18n.t("OK"),
      })
      .then(store)
      .catch(logFailure("no push token:"));
    return push.onTokenRefresh(store);
  }, [dispatch]);
  return null;
}
