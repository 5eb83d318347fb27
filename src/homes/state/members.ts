import { client } from "@/api/client";
import { type Home, isOwnedBy } from "@/model/home";
import { Actions } from "@/store/action";
import { asFormStep, refreshed, unlessDone, unlessGone } from "@/store/actions/failures";
import { fetchSettings } from "@/store/actions/fetching";
import type { AppThunk } from "@/store/hooks";

export const createHomeInvite =
  (homeId: string): AppThunk<Promise<{ url?: string }>> =>
  () =>
    asFormStep(client.CreateHomeInvite(homeId));

export const removeGuestUserFromHome =
  (userId: string, homeId: string): AppThunk =>
  async (dispatch, getState) => {
    await asFormStep(unlessGone(client.KickHomeUserByOwner(homeId, userId)));
    const home = getState().account.settings.homes.find(({ id }) => id === homeId);
    const users = home?.users.filter(({ id }) => id !== userId);
    if (home && users) dispatch(Actions.UpdateHome({ home: { ...home, users } }));
    await refreshed(dispatch(fetchSettings()), "failed to fetch the settings:");
  };

export const removeLoggedUserFromHome =
  (home: Home): AppThunk =>
  async (dispatch) => {
    await asFormStep(unlessGone(client.PartHomeByGuestSelf(home.id)));
    const forgetHome = dispatch(fetchSettings()).then(() => dispatch(Actions.DeleteHome({ home })));
    await refreshed(forgetHome, "failed to fetch the settings:");
  };

export const transferHomeOwnershipTo =
  (homeId: string, userId: string): AppThunk =>
  async (dispatch) => {
    const isOwner = async () => {
      const { homes } = await dispatch(fetchSettings());
      return homes.some((one) => one.id === homeId && isOwnedBy(one, userId));
    };
    const home = await asFormStep(unlessDone(client.TransferOwnership(homeId, userId), isOwner));
    // The former owner is a guest from now on, also if the settings can't be fetched.
    if (home) dispatch(Actions.UpdateHome({ home }));
    await refreshed(dispatch(fetchSettings()), "failed to fetch the settings:");
  };
