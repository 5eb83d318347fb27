import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";

import { HttpFailure, MyError } from "@/api/errors";
import { i18n } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import type { ScreenParams } from "@/navigation/params";
import { network } from "@/platform/network";
import { loginWithMagicLink } from "@/store/actions/sign_in/session";
import { store } from "@/store/store";
import { useIsForeground } from "@/ui/hooks";

import { tellRefusal } from "../email";

/** One tap on a link can be noticed several times, but its token can be spent only once. */
const underWay = new Set<string>();

/** Resolves with whether the link may have been used up without an answer. */
async function logIn(token: string): Promise<boolean> {
  if (underWay.has(token)) return false;
  underWay.add(token);
  const isOnline = await network.fetch().then(
    ({ isConnected }) => isConnected !== false,
    () => true,
  );
  try {
    await store.dispatch(loginWithMagicLink(token));
    return false;
  } catch (failure) {
    tellRefusal(failure, failure instanceof MyError ? failure.message : i18n.t("Login failed"));
    return isOnline && failure instanceof HttpFailure && !failure.response;
  } finally {
    underWay.delete(token);
  }
}

/**
 * Logs in with a link's token as soon as the user sees the screen. After a failure it tries again when the user
 * returns to the screen, unless the link may be spent: the cloud would only say that it has been used.
 */
export function useLinkLogin(params: ScreenParams["LoginEmailSent"]): void {
  const isFocused = useIsFocused();
  const navigation = useScreenNavigation();
  const isForeground = useIsForeground();
  useEffect(() => {
    // The effect depends on the whole `params` object, so that tapping the same link again runs it again.
    if (!isFocused || !isForeground || !params?.token) return;
    void logIn(params.token).then((mayBeSpent) => {
      if (mayBeSpent) navigation.setParams({ token: undefined });
    });
  }, [isFocused, isForeground, navigation, params]);
}
