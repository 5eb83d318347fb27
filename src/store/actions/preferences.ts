import { colorScheme } from "@/platform/colorScheme";
import { type PermissionName, permissions } from "@/platform/permissions";
import { phone } from "@/platform/phone";

import { Actions } from "../action";
import type { AppThunk, LocationStatus, SelectedTheme, ShownTheme } from "../rootState";

function getCurrentTheme(selectedTheme: SelectedTheme): ShownTheme {
  return selectedTheme === "device_settings" ? (colorScheme.current() ?? "light") : selectedTheme;
}

export const updateSelectedTheme = (selectedTheme: SelectedTheme) =>
  Actions.UpdateSelectedTheme({
    selectedTheme,
    currentTheme: getCurrentTheme(selectedTheme),
  });

export const updateCurrentTheme = (currentTheme: ShownTheme) => Actions.UpdateCurrentTheme({ currentTheme });

/** Remembers that the user has seen a hint that is shown only once. */
export const updateItemViewed = (id: string) => Actions.UpdateItemViewed({ id });

/** The statuses are ordered from best to worst. */
const PermissionStatusOrder = [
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
  dispatch(Actions.UpdateOSPermission({ locationStatus }));
};
