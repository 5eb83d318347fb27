import { createSelector } from "@reduxjs/toolkit";

import { emptyDashboard, getEmptyHome, type Home, type HomeDashboard, type User } from "@/model/home";

import { useAppSelector } from "../hooks";
import type { AccountState, RootState } from "../rootState";

export { DefaultElectricityArea } from "@/model/home";

const DefaultEmptyHomeDashboard = (): HomeDashboard => emptyDashboard(getEmptyHome());

// The empty dashboard is shared, so that a view without a home doesn't re-render at every change of the
// store.
const noHomeDashboard = DefaultEmptyHomeDashboard();

const entryOf = (homes: HomeDashboard[], homeId: string | undefined) =>
  homes.find(({ home }) => home.id === homeId);

/** Without an id this returns the first home; an unknown id gives an empty one. */
export function findHomeDashboard(homes: HomeDashboard[], homeId: string | undefined): HomeDashboard {
  return (homeId ? entryOf(homes, homeId) : homes[0]) ?? noHomeDashboard;
}

export const getHomeDashboard = (state: RootState, homeId: string | undefined): HomeDashboard =>
  findHomeDashboard(state.account.homes, homeId);

export const getAccountDashboard = (state: RootState): HomeDashboard["dashboard"] =>
  getHomeDashboard(state, state.account.home?.id).dashboard;

/** Nothing is known of an account until its first dashboard has come, which lists at least one home. */
export const knowsHomes = ({ account }: RootState): boolean => account.homes.length > 0;

export const getCountry = (user: Partial<User> | undefined): string => user?.country ?? "JP";
export const getUserCountry = ({ user }: Pick<AccountState, "user">): string => getCountry(user);
export const useCountry = (): string => useAppSelector(({ account }) => getUserCountry(account));
export const getUserDistanceUnit = ({ user }: Pick<AccountState, "user">): "metric" | "imperial" =>
  user?.distance_unit ?? "metric";

type Membership = Pick<AccountState, "user" | "settings">;

const memberOf = ({ user }: Membership, home: Home | undefined) =>
  home?.users.find(({ id }) => id === user?.id);

const settingsHome = ({ settings }: Membership, homeId: string | undefined) =>
  settings.homes.find(({ id }) => id === homeId);

export const getLoginUserHomeRole = (account: Membership, homeId: string | undefined): "owner" | "guest" =>
  memberOf(account, settingsHome(account, homeId))?.role || "guest";

export const useIsOwner = (homeId: string | undefined): boolean =>
  useAppSelector(({ account }) => getLoginUserHomeRole(account, homeId) === "owner");

/**
 * Returns the geofence that tells the cloud whether the user is at home. There is none when the home has no
 * location or the user doesn't share theirs.
 */
export function checkHomeGeofenceAvailable(home: Home | undefined, user: Partial<User> | undefined) {
  const member = home?.users.find(({ id }) => id === user?.id);
  if (!home?.location || !member || member.locationState === "no_permission") return undefined;
  return { identifier: home.id, ...home.location };
}

/**
 * Tells whether automations can use a home's location, and whether they know where the user is. Without an id
 * this is about the current home.
 */
export function getHomeLocationAccess(
  { homes, home: current, user }: Pick<AccountState, "homes" | "home" | "user">,
  homeId = current?.id,
) {
  const home = entryOf(homes, homeId)?.home;
  return {
    home,
    homeLocationAvailable: Boolean(home?.location),
    allowHomeLocation: Boolean(checkHomeGeofenceAvailable(home, user)),
  };
}

const selectAccountState = (state: RootState): AccountState => state.account;
const selectHomeId = (_state: RootState, homeId: string | undefined): string | undefined => homeId;

export const selectAccount = createSelector(
  [selectAccountState, (state: RootState) => state.auth],
  (account, auth) => {
    const { home, dashboard } = findHomeDashboard(account.homes, account.home?.id);
    return {
      ...account,
      home,
      dashboard,
      country: getUserCountry(account),
      distanceUnit: getUserDistanceUnit(account),
      role: getLoginUserHomeRole(account, account.home?.id),
      allowDeviceLocation: account.locationStatus === "granted",
      auth,
    };
  },
);

export const selectHome = createSelector([selectAccountState, selectHomeId], (account, homeId) => {
  const home = settingsHome(account, homeId);
  return {
    home,
    user: account.user,
    dashboard: entryOf(account.homes, homeId)?.dashboard,
    homeUser: memberOf(account, home),
    role: getLoginUserHomeRole(account, homeId),
  };
});
