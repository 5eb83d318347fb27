import { client } from "@/api/client";
import { isUnauthorizedError } from "@/api/errors";
import { GlobalNav } from "@/navigation/globalNav";
import { colorScheme } from "@/platform/colorScheme";
import { statusBar } from "@/platform/statusBar";
import { Actions } from "@/store/action";
import {
  checkOSPermissions,
  energyHubs,
  fetchDashboard,
  fetchDashboardWithAutomations,
  fetchDiscover,
  fetchSettings,
  fetchSettingsOfNewHomes,
  initEnergy,
  updateCurrentTheme,
  updateSelectedTheme,
} from "@/store/actions/fetching";
import { logout, stateExistsUser } from "@/store/actions/sign_in/session";
import type { AppThunk, RootState } from "@/store/hooks";
import { informWatch } from "@/store/informWatch";
import { services } from "@/store/services";

import { retryableDispatch } from "./retryableDispatch";

/** Fetches what belongs to the current home and is not in the dashboard. */
const fetchAroundHome = (): AppThunk => async (dispatch) => {
  await Promise.all([dispatch(fetchDiscover()), dispatch(initEnergy({ needTodayHomeEnergy: true }))]);
};

/** Nothing waits for the dashboard, unless that names another home or other energy hubs than the stored one. */
const fetchHomes =
  (withSettings?: boolean): AppThunk =>
  async (dispatch, getState) => {
    const { home } = getState().account;
    const askedAbout = () =>
      [getState().account.home, ...energyHubs(getState())].map((record) => record?.id).join();
    const stored = askedAbout();
    const early = home && dispatch(fetchAroundHome());
    // The cloud refuses requests about a home or hub that was deleted elsewhere, which must not end the start.
    early?.catch(() => {});
    await Promise.all([withSettings && dispatch(fetchSettings()), dispatch(fetchDashboardWithAutomations())]);
    await Promise.all([
      dispatch(fetchSettingsOfNewHomes()),
      askedAbout() === stored ? early : dispatch(fetchAroundHome()),
    ]);
  };

const unitOf = ({ account }: RootState) => account.user?.temp_unit ?? "c";

/** Fetches everything that the screens of an account show; the first failure ends it. */
export const prepareAccountData =
  (withSettings?: boolean): AppThunk =>
  async (dispatch, getState) => {
    client.SetTempUnitHeader(unitOf(getState()));
    await Promise.all([
      informWatch(getState()),
      dispatch(checkOSPermissions()),
      dispatch(fetchHomes(withSettings)),
    ]);
  };

/** With the third root route in front, a first set-up may be on the screen, and must not be disturbed. */
const THIRD = 2;
const frontRoute = (): number => GlobalNav.getState()?.index ?? 0;

let stopWaiting = () => {};

/** The third route may as well be the editor of a remote's button, and the remote below shows an old state. */
function refreshOnceClosed(): void {
  stopWaiting();
  stopWaiting = GlobalNav.navigationRef.addListener("state", () => {
    if (frontRoute() >= THIRD) return;
    stopWaiting();
    void retryableDispatch(prepareAccountDataIfNeed(), { message: "called from refreshOnceClosed" });
  });
}

/** With `dashboardFirst`, a cloud that is down gets one question instead of a dozen. */
export const prepareAccountDataIfNeed =
  ({ dashboardFirst = false } = {}): AppThunk =>
  async (dispatch, getState) => {
    if (!stateExistsUser(getState())) return;
    if (frontRoute() === THIRD) {
      console.log("first setting now...");
      return refreshOnceClosed();
    }
    try {
      if (dashboardFirst) await dispatch(fetchDashboard());
      // The open settings show members and links, which may have changed while the user was away.
      await dispatch(prepareAccountData(GlobalNav.getLeaves().includes("RootSettings")));
    } catch (error) {
      if (!isUnauthorizedError(error)) throw error;
      console.log("the login has ended");
      dispatch(logout());
    }
  };

/** The phone may have changed its colours since the last time. The first screen must not be drawn in the old ones. */
const takePhoneTheme = (): AppThunk<void> => (dispatch, getState) => {
  const scheme = colorScheme.current();
  if (scheme && getState().account.selectedTheme === "device_settings") dispatch(updateCurrentTheme(scheme));
};

/** In the browser, `?theme=` in the address sets the theme, and it outlasts a login or logout. */
export const takeAskedTheme = (): AppThunk<void> => (dispatch) => {
  if (colorScheme.asked) dispatch(updateSelectedTheme(colorScheme.asked));
};

export const startup = (): AppThunk => async (dispatch, getState) => {
  dispatch(Actions.UpdateStartup({ startupAt: services().now().getTime() }));
  void statusBar
    .getHeight()
    .then((statusBarHeight) => dispatch(Actions.UpdateStatusBarHeight({ statusBarHeight })));
  dispatch(takeAskedTheme());
  dispatch(takePhoneTheme());
  const unit = unitOf(getState());
  await dispatch(prepareAccountDataIfNeed());
  // The unit was changed on another phone, and the cloud has answered in the former one.
  if (unitOf(getState()) !== unit) await dispatch(prepareAccountDataIfNeed());
};
