import { useEffect, useRef } from "react";

import { client } from "@/api/client";
import { logFailure } from "@/api/errors";
import { analytics } from "@/platform/analytics";
import { colorScheme } from "@/platform/colorScheme";
import { crashReporter } from "@/platform/crashReporter";
import { phone } from "@/platform/phone";
import { push } from "@/platform/push";
import { updateCurrentTheme } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { informWatch } from "@/store/informWatch";
import { store } from "@/store/store";
import { useLatest } from "@/ui/hooks/useLatest";
import { useOnChange } from "@/ui/hooks/useOnChange";
import { useOnRecovery } from "@/ui/hooks/useOnRecovery";

import { prepareAccountData } from "../start/startup";

const STYLE = { device_settings: 0, light: 1, dark: 2 } as const;

const refresh = () =>
  store.dispatch(prepareAccountData()).catch(logFailure("the account was not refreshed:", "warn"));

/** The cloud answers in the user's temperature unit, so the data is fetched again when the unit changes. */
export function UserUnitChanged() {
  const unit = useAppSelector(({ account }) => account.user?.temp_unit ?? "c");
  useOnChange(unit, () => void refresh());
  return null;
}

export function UserIdChanged() {
  const id = useAppSelector(({ account }) => account.user?.id);
  useEffect(() => {
    crashReporter.setUser(id ? { id } : null);
    void analytics.setUserID(id).catch(() => {});
  }, [id]);
  return null;
}

/** The user doesn't see this fail, so it is tried again when the application or the network comes back. */
function useUntilDone(cause: string | boolean, task: () => Promise<unknown>, complaint: string): void {
  const hasFailed = useRef(false);
  const run = useLatest(() => {
    hasFailed.current = false;
    task().catch((failure: unknown) => {
      hasFailed.current = true;
      logFailure(complaint, "warn")(failure);
    });
  });
  useEffect(() => {
    if (cause) run();
  }, [cause, run]);
  useOnRecovery(() => {
    if (cause && hasFailed.current) run();
  });
}

export function FcmTokenChanged() {
  const token = useAppSelector(({ fcm }) => fcm.token ?? "");
  useUntilDone(token, () => client.FcmTokens(token, phone.os), "the push token was not sent:");
  return null;
}

/**
 * Without a login the phone gets no notifications of a home, and the watch no access to one. Every start
 * without a login sees to it again, since a logout can lack the network.
 */
export function LoginEnded() {
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.email));
  useUntilDone(!isSignedIn, () => push.deleteToken(), "the push token was not deleted:");
  useEffect(() => {
    if (isSignedIn) return;
    informWatch(store.getState()).catch(logFailure("the watch was not informed:", "warn"));
  }, [isSignedIn]);
  return null;
}

export function FCMMessageReceived() {
  useEffect(() => push.onMessage((message) => void (message === "update" && refresh())), []);
  return null;
}

/** The system's own parts (dialogs, keyboards) follow the chosen theme. */
export function ThemeChanged() {
  const selected = useAppSelector(({ account }) => account.selectedTheme);
  useEffect(() => colorScheme.setStyle(STYLE[selected] ?? 0), [selected]);
  return null;
}

export function ColorSchemeChanged() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(({ account }) => account.selectedTheme);
  useEffect(() => {
    if (selected !== "device_settings") return undefined;
    const follow = (scheme: ReturnType<typeof colorScheme.current>) => {
      if (scheme) dispatch(updateCurrentTheme(scheme));
    };
    follow(colorScheme.current());
    return colorScheme.subscribe(follow);
  }, [dispatch, selected]);
  return null;
}
