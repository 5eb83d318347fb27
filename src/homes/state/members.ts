import { client } from "@/api/client";
import { type Home, isOwnedBy } from "@/model/home";
import { Actions } from "@/store/action";
import { asFormStep, refreshed, unlessDone, unlessGone } from "@/store/actions/failures";
import { fetchDashboard, fetchSettings } from "@/store/actions/fetching";
import type { AppThunk } from "@/store/hooks";
import type { HomeInvite } from "@/store/rootState";

export const createHomeInvite =
  (homeId: string): AppThunk<Promise<{ url?: string }>> =>
  () =>
    asFormStep(client.CreateHomeInvite(homeId));

/** An invitation that an earlier try has used up is refused, but then the user is in the home. */
export const acceptHomeInvite =
  ({ token, home: { id } }: HomeInvite): AppThunk<Promise<Home | undefined>> =>
  async (dispatch, getState) => {
    const findHome = () => getState().account.homes.find(({ home }) => home.id === id)?.home;
    const hasJoined = () => dispatch(fetchDashboard()).then(() => findHome() !== undefined);
    return (await unlessDone(client.AcceptHomeInvite(token), hasJoined)) ?? findHome();
  };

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
