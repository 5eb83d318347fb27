import { client } from "@/api/client";
import { describeError } from "@/api/errors";
import { getUserLocationStatus, updateHomeGeofence } from "@/automation/state/geofences";
import type { Home, HomeLocation, HomeUserLocationState } from "@/model/home";
import { position } from "@/platform/position";
import { asFormStep, refreshed } from "@/store/actions/failures";
import type { AppThunk } from "@/store/hooks";

import { fetchHome, storeHome } from "./homes";

export const updateHomeLocation = ({ id }: Home, location: HomeLocation) =>
  storeHome(() => asFormStep(client.UpdateHomeLocation(id, location)));

/** A geofence that stays behind does no harm, and goes with the next synchronisation. */
const removeGeofence =
  (homeId: string): AppThunk =>
  (_dispatch, _getState, services) =>
    refreshed(services.removeGeofence(homeId), "failed to remove the geofence:");

export const deleteHomeLocation =
  ({ id }: Home): AppThunk<Promise<Home>> =>
  async (dispatch) => {
    const home = await dispatch(storeHome(() => asFormStep(client.DeleteHomeLocation(id))));
    await dispatch(removeGeofence(id));
    return home;
  };

/** The phone watches the home's circle for as long as the user shares a location with that home. */
export const updateHomeUserLocationState =
  (state: HomeUserLocationState, home: Home): AppThunk =>
  async (dispatch) => {
    const isShared = state !== "no_permission";
    if (isShared) await updateHomeGeofence(home);
    await asFormStep(client.UpdateLocationState(home.id, state));
    if (!isShared) await dispatch(removeGeofence(home.id));
    await refreshed(dispatch(fetchHome(home.id)), "failed to fetch the home:");
  };

async function whereIsUser({ location }: Home): Promise<HomeUserLocationState> {
  if (!location) return "unavailable";
  try {
    return getUserLocationStatus(await position.current(), location);
  } catch (failure) {
    console.log("the position can't be read:", describeError(failure));
    return "unavailable";
  }
}

/** This resolves only when the cloud has the user's state, so that a failure can put the switch back. */
export const joinHomeLocation =
  (home: Home): AppThunk =>
  async (dispatch, getState) => {
    const userId = getState().account.user?.id;
    if (!home.users.some(({ id }) => id === userId)) return console.log("the user is no member of this home");
    await dispatch(updateHomeUserLocationState(await whereIsUser(home), home));
  };

export const disjoinHomeLocation = (home: Home) => updateHomeUserLocationState("no_permission", home);
