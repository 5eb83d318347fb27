import { client } from "@/api/client";
import type { Home } from "@/model/home";
import { Actions } from "@/store/action";
import { asFormStep, refreshed } from "@/store/actions/failures";
import { fetchSettings } from "@/store/actions/fetching";
import type { AppThunk } from "@/store/hooks";

export const createHomeInvite =
  (homeId: string): AppThunk<Promise<{ url?: string }>> =>
  () =>
    asFormStep(client.CreateHomeInvite(homeId));

export const removeGuestUserFromHome =
  (userId: string, homeId: string): AppThunk =>
  async (dispatch, getState) => {
    await asFormStep(client.KickHomeUserByOwner(homeId, userId));
    const home = getState().account.settings.homes.find(({ id }) => id === homeId);
    const users = home?.users.filter(({ id }) => id !== userId);
    if (home && users) dispatch(Actions.UpdateHome({ home: { ...home, users } }));
    await refreshed(dispatch(fetchSettings()), "failed to fetch the settings:");
  };

export const removeLoggedUserFromHome =
  (home: Home): AppThunk =>
  async (dispatch) => {
    await asFormStep(client.PartHomeByGuestSelf(home.id));
    const forgetHome = dispatch(fetchSettings()).then(() => dispatch(Actions.DeleteHome({ home })));
    await refreshed(forgetHome, "failed to fetch the settings:");
  };

export const transferHomeOwnershipTo =
  (homeId: string, userId: string): AppThunk =>
  async (dispatch) => {
    const home = await asFormStep(client.TransferOwnership(homeId, userId));
    // The former owner is a guest from now on, also if the settings can't be fetched.
    dispatch(Actions.UpdateHome({ home }));
    await refreshed(dispatch(fetchSettings()), "failed to fetch the settings:");
  };
