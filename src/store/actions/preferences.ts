import { colorScheme } from "@/platform/colorScheme";
import { type PermissionName, permissions } from "@/platform/permissions";
import { phone } from "@/platform/phone";

import { ActionType } from "../actionTypes";
import type { AccountAction } from "../reducers/account";
import type { AppThunk, LocationStatus, SelectedTheme, ShownTheme } from "../rootState";

export function getCurrentTheme(selectedTheme: SelectedTheme): ShownTheme {
  return selectedTheme === "device_settings" ? (colorScheme.current() ?? "light") : selectedTheme;
}

export const updateSelectedTheme = (selectedTheme: SelectedTheme) =>
  ({
    type: ActionType.UpdateSelectedTheme,
    selectedTheme,
    currentTheme: getCurrentTheme(selectedTheme),
  }) satisfies AccountAction;

export const updateCurrentTheme = (currentTheme: ShownTheme) =>
  ({ type: ActionType.UpdateCurrentTheme, currentTheme }) satisfies AccountAction;

/** Remembers that the user has seen a hint that is shown only once. */
export const updateItemViewed = (id: string) =>
  ({ type: ActionType.UpdateItemViewed, id }) satisfies AccountAction;

/** Best first. */
export const PermissionStatusOrder = [
  "granted",
  "limited",
  "denied",
  "blocked",
  "unavailable",
] as const satisfies LocationStatus[];

const ANDROID10 = 29;
const ANDROID12 = 31;

export function locationPermissions({
  os,
  apiLevel,
}: Pick<typeof phone, "os" | "apiLevel">): PermissionName[] {
  if (os === "ios") return ["LOCATION_ALWAYS"];
  return [
    "ACCESS_FINE_LOCATION",
    ...(apiLevel >= ANDROID10 ? (["ACCESS_BACKGROUND_LOCATION"] as const) : []),
    ...(apiLevel >= ANDROID12 ? (["ACCESS_COARSE_LOCATION"] as const) : []),
  ];
}

/** Stores the worst status of the location permissions that this phone has. */
export const checkOSPermissions = (): AppThunk => async (dispatch) => {
  const statuses = Object.values(await permissions.checkMultiple(locationPermissions(phone)));
  const locationStatus = PermissionStatusOrder.findLast((status) => statuses.includes(status));
  dispatch<AccountAction>({ type: ActionType.UpdateOSPermission, locationStatus });
};
