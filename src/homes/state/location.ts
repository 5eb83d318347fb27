import { client } from "@/api/client";
import { describeError } from "@/api/errors";
import { getUserLocationStatus, updateHomeGeofence } from "@/automation/state/geofences";
import type { Home, HomeLocation, HomeUserLocationState } from "@/model/home";
import { position } from "@/platform/position";
import { Actions } from "@/store/action";
import { asFormStep } from "@/store/actions/failures";
import type { AppThunk } from "@/store/hooks";

import { fetchHome } from "./homes";

export const updateHomeLocation =
  ({ id }: Home, location: HomeLocation): AppThunk<Promise<Home>> =>
  async (dispatch) => {
    const home = await asFormStep(client.UpdateHomeLocation(id, location));
    await asFormStep(updateHomeGeofence(home));
    dispatch(Actions.UpdateHome({ home }));
    return home;
  };

export const deleteHomeLocation =
  ({ id }: Home): AppThunk<Promise<Home>> =>
  async (dispatch, _getState, services) => {
    const home = await asFormStep(client.DeleteHomeLocation(id));
    await asFormStep(services.removeGeofence(home.id));
    dispatch(Actions.UpdateHome({ home }));
    return home;
  };

/** The phone watches the home's circle for as long as the user shares a location with that home. */
export const updateHomeUserLocationState =
  (state: HomeUserLocationState, home: Home): AppThunk =>
  async (dispatch, _getState, services) => {
    await asFormStep(client.UpdateLocationState(home.id, state));
    await asFormStep(state === "no_permission" ? services.removeGeofence(home.id) : updateHomeGeofence(home));
    await asFormStep(dispatch(fetchHome(home.id)));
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
