import { checkOSPermissions } from "../actions/preferences";
import type { AppThunk } from "../rootState";
import { checkLocationPermissionOnDevice } from "./locationCheck";

/** Asks for what geofences need, and stores the outcome, so that the warnings on the screens follow at once. */
export const askForLocationAlways = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const isGranted = await checkLocationPermissionOnDevice("always");
  await dispatch(checkOSPermissions());
  return isGranted;
};
