import { CommonActions, type NavigationAction } from "@react-navigation/native";

import { RouteName } from "@/navigation/routeNames";
import type { RootState } from "@/store/hooks";
import { getAccountDashboard, getHomeDashboard } from "@/store/selectors";

export const isLoggedIn = ({ auth }: Pick<RootState, "auth">): boolean =>
  Boolean(auth.accessToken && auth.email);

const PENDING_MAIL = {
  create_account: RouteName.CreateAccountEmailSent,
  login: RouteName.LoginEmailSent,
} as const;

/** Gives the route for the login state, or nothing when the sign-in's first screen is right. */
export function routeForAuth(
  state: RootState,
  { initial, openedByLink }: { initial: boolean; openedByLink: boolean },
): NavigationAction | undefined {
  const { auth, account } = state;
  if (!isLoggedIn(state)) {
    const { sentEmail, type } = auth;
    if (!sentEmail || !type || type === "update") return undefined;
    // The parameters are merged, since a login link may already have put its token there.
    const params = { screen: PENDING_MAIL[type], params: { email: sentEmail }, merge: true, initial: false };
    return CommonActions.navigate("SetupRoot", params);
  }
  if (auth.homeInvite) return CommonActions.navigate("RootJoinHome");
  if (initial && getAccountDashboard(state).devices.length === 0) {
    const { home } = getHomeDashboard(state, account.home?.id);
    return CommonActions.navigate("RootSelectOvra", {
      screen: RouteName.SelectOvraSeries,
      params: { home },
    });
  }
  const toPartner = initial && !openedByLink && account.splashScreen === "pelmoria";
  return CommonActions.navigate(toPartner ? "RootPelmoriaGlimmoraStartup" : "RootTab");
}
