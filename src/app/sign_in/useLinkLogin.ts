import { useIsFocused } from "@react-navigation/native";
import { useEffect, useSyncExternalStore } from "react";

import { MyError } from "@/api/errors";
import { i18n } from "@/i18n";
import type { ScreenParams } from "@/navigation/params";
import { appState } from "@/platform/appState";
import { loginWithMagicLink } from "@/store/actions/sign_in/session";
import { store } from "@/store/store";

import { tellRefusal } from "../email";

/** One tap on a link can be noticed several times, but its token can be spent only once. */
const underWay = new Set<string>();

async function logIn(token: string): Promise<void> {
  if (underWay.has(token)) return;
  underWay.add(token);
  try {
    await store.dispatch(loginWithMagicLink(token));
  } catch (failure) {
    tellRefusal(failure, failure instanceof MyError ? failure.message : i18n.t("Login failed"));
  } finally {
    underWay.delete(token);
  }
}

const watchAppState = (onChange: () => void) => appState.subscribe(onChange);
const isInForeground = () => appState.current() === "active";

/**
 * Logs in with a link's token as soon as the user sees the screen. After a failure it tries again when the
 * user returns to the screen.
 */
export function useLinkLogin(params: ScreenParams["LoginEmailSent"]): void {
  const isFocused = useIsFocused();
  const isForeground = useSyncExternalStore(watchAppState, isInForeground);
  useEffect(() => {
    // The effect depends on the whole `params` object, so that tapping the same link again runs it again.
    if (isFocused && isForeground && params?.token) void logIn(params.token);
  }, [isFocused, isForeground, params]);
}
