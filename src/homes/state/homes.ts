import { client } from "@/api/client";
import { FormSubmissionError, MyError } from "@/api/errors";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { Actions } from "@/store/action";
import { askNewest } from "@/store/actions/askNewest";
import { createOnce } from "@/store/actions/createOnce";
import { asFormStep, refreshed, unlessDone, unlessGone } from "@/store/actions/failures";
import { fetchDashboard, fetchDiscover, fetchSettings, switchHome } from "@/store/actions/fetching";
import type { AppThunk } from "@/store/hooks";
import { getHomeDashboard } from "@/store/selectors";

/** The cloud answers with the whole home as it now stands. */
export const storeHome =
  (request: () => Promise<Home>): AppThunk<Promise<Home>> =>
  async (dispatch) => {
    const home = await request();
    dispatch(Actions.UpdateHome({ home }));
    return home;
  };

export const fetchHome =
  (id: string): AppThunk =>
  (dispatch, getState) =>
    askNewest(getState, async (claim) => {
      const home = await client.GetHome(id);
      if (claim(`home ${id}`)) dispatch(Actions.UpdateHome({ home }));
    });

export const updateHome = (home: Pick<Home, "id">, name: string) =>
  storeHome(() => asFormStep(client.UpdateHome(home.id, name)));

export const updateHomeArea = (homeId: string, area: number) =>
  storeHome(() => asFormStep(client.UpdateHomeArea(homeId, area)));

export const createHome =
  (name: string): AppThunk<Promise<Home>> =>
  async (dispatch) => {
    const home = await asFormStep(client.CreateHome(name));
    dispatch(Actions.CreateHome({ home }));
    return home;
  };

export const fetchHomes = (): AppThunk<Promise<unknown>> => (dispatch) =>
  Promise.all([dispatch(fetchSettings()), dispatch(fetchDashboard())]);

export function createHomeOnce() {
  const once = createOnce<Pick<Home, "name">, Home>({
    fetch: fetchHomes,
    select: ({ account }) => account.settings.homes,
    contentOf: ({ name }) => name,
  });
  return (name: string) => once({ name }, createHome(name), (made) => updateHome(made, name));
}

/** A deleted home stays the current one until the caller switches. */
export const deleteHome =
  (home: Home): AppThunk =>
  async (dispatch) => {
    await asFormStep(unlessGone(client.DeleteHome(home.id)));
    dispatch(Actions.DeleteHome({ home }));
  };

/** Makes another home the current one, if the current one is the home that the user has just lost. */
export const switchAwayFrom =
  (removed: Home): AppThunk =>
  async (dispatch, getState) => {
    const { home, settings } = getState().account;
    if (home?.id !== removed.id) return;
    const next = settings.homes.find(({ id }) => id !== removed.id);
    if (next) return dispatch(switchHome(next));
    // The first home of the cloud's reply becomes the current one.
    await dispatch(fetchDashboard());
    await dispatch(fetchDiscover());
  };

export const moveOvras =
  (from: Home, to: Home, deviceIds: string[]): AppThunk =>
  async (dispatch, getState) => {
    const haveMoved = async () => {
      await dispatch(fetchDashboard());
      const { devices } = getHomeDashboard(getState(), to.id).dashboard;
      return deviceIds.every((id) => devices.some((device) => device.id === id));
    };
    try {
      await unlessDone(client.MoveOvrasBetweenHomes(from.id, to.id, deviceIds), haveMoved);
    } catch (failure) {
      throw failure instanceof FormSubmissionError ? failure : new MyError(i18n.t("Network Error"));
    }
    await refreshed(dispatch(fetchDashboard()), "failed to fetch the dashboard:");
  };
