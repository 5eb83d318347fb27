import { client } from "@/api/client";
import { describeError } from "@/api/errors";
import type { Automation } from "@/model/automation";
import type { Device } from "@/model/device";
import type { AccountSettings, Dashboard, Home, User } from "@/model/home";

import { Actions } from "../action";
import { type AppThunk, emptyRules, type RootState, type Rules } from "../rootState";
import { filterAutomationsByUser, getHomeDashboard } from "../selectors";
import type { Services } from "../services";
import { toLocalDay } from "../toLocalDay";
import { askNewest } from "./askNewest";
import { refreshed } from "./failures";
import { checkServerStatusShowModalIfTrouble } from "./serverStatus";
import { stateHaveToken } from "./sign_in/login";

export * from "./preferences";

/**
 * Syncs the phone's geofences and returns the automations. Without the location permission, active ones come
 * back inactive.
 */
async function syncGeofences(
  services: Services,
  automations: Automation[],
  homes: Home[],
  user: Partial<User>,
): Promise<Automation[]> {
  const own = filterAutomationsByUser(automations, user);
  const synced = await services.syncGeofences(own, homes, user);
  return automations.map((automation) => synced[own.indexOf(automation)] ?? automation);
}

/**
 * The returned function finds the home that the user switched to during a request, if any, so that it can
 * stay the current one.
 */
function holdHome(getState: () => RootState): (dashboard: Dashboard) => Home | undefined {
  const idOf = () => getState().account.home?.id;
  const asked = idOf();
  return ({ homes }) =>
    idOf() === asked ? undefined : homes.find((entry) => entry.home.id === idOf())?.home;
}

const homesOf = ({ homes }: Pick<Dashboard, "homes">): Home[] => homes.map(({ home }) => home);

/** Everything arrives in one change of the store, so that no screen sees new homes beside old automations. */
export const fetchDashboardWithAutomations =
  (homeId?: string): AppThunk =>
  async (dispatch, getState, services) => {
    if (!stateHaveToken(getState())) return;
    await askNewest(getState, async (claim, known) => {
      const homeGoneTo = holdHome(getState);
      const wanted = homeId || getState().account.home?.id || "";
      // The stored home may have been deleted elsewhere, and then its automations can't be fetched.
      const rulesOfWanted = wanted ? client.GetAutomations(wanted) : undefined;
      rulesOfWanted?.catch(() => {});
      const [dashboard, located] = await Promise.all([
        client.GetDashboard(wanted),
        client.GetGeofenceAutomationsFromEachHome(),
      ]);
      const { home: shown, user = {} } = dashboard;
      const rules = await ((shown.id === wanted && rulesOfWanted) || client.GetAutomations(shown.id));
      const synced =
        claim("automations") && (await syncGeofences(services, located, homesOf(dashboard), user));
      const home = homeGoneTo(dashboard);
      const fetched = synced &&
        claim("automations") && {
          // The fetched automations belong to the requested home, so they are dropped if the user has switched
          // homes.
          automations: home ? getState().account.rules : rules,
          geofenceAutomationsFromEachHome: synced,
        };
      if (claim("dashboard")) dispatch(Actions.Dashboard({ dashboard, home, known: known(), ...fetched }));
      else if (fetched) dispatch(Actions.Automations({ ...fetched, isFetched: true }));
    });
  };

export const fetchDashboard = (): AppThunk<Promise<Dashboard | undefined>> => async (dispatch, getState) => {
  if (!stateHaveToken(getState())) return undefined;
  return askNewest(getState, async (claim, known) => {
    const homeGoneTo = holdHome(getState);
    const dashboard = await client.GetDashboard(getState().account.home?.id ?? "");
    if (claim("dashboard"))
      dispatch(Actions.Dashboard({ dashboard, home: homeGoneTo(dashboard), known: known() }));
    return dashboard;
  });
};

export const fetchAutomations = (): AppThunk<Promise<Rules>> => async (dispatch, getState, services) => {
  console.log("fetch automations");
  if (!stateHaveToken(getState())) return emptyRules();
  return askNewest(getState, async (claim) => {
    const homeId = getState().account.home?.id;
    const [automations, located] = await Promise.all([
      client.GetAutomations(homeId ?? ""),
      client.GetGeofenceAutomationsFromEachHome(),
    ]);
    // A late answer for a home that the user has left would take the place of the new home's.
    const isWanted = () => getState().account.home?.id === homeId && claim("automations");
    if (!isWanted()) return automations;
    const { user } = getState().account;
    const geofenceAutomationsFromEachHome = user
      ? await syncGeofences(services, located, homesOf(getState().account), user)
      : located;
    if (isWanted())
      dispatch(Actions.Automations({ automations, geofenceAutomationsFromEachHome, isFetched: true }));
    return automations;
  });
};

export const fetchSettings = (): AppThunk<Promise<AccountSettings>> => async (dispatch, getState) => {
  try {
    return await askNewest(getState, async (claim) => {
      const settings = await client.FetchSettings();
      if (claim("settings")) dispatch(Actions.UpdateSettings({ settings }));
      return settings;
    });
  } catch (failure) {
    console.error("Fetch Settings:", describeError(failure));
    void dispatch(checkServerStatusShowModalIfTrouble());
    throw failure;
  }
};

/**
 * Only the settings hold the members' roles, so without them the owner of a new home would count as a guest.
 */
export const fetchSettingsOfNewHomes = (): AppThunk => async (dispatch, getState) => {
  const { homes, settings } = getState().account;
  const isKnown = ({ home }: { home: Home }) => settings.homes.some(({ id }) => id === home.id);
  if (!homes.every(isKnown)) await refreshed(dispatch(fetchSettings()), "failed to fetch the settings:");
};

export const fetchDiscover = (): AppThunk => async (dispatch, getState) => {
  if (!stateHaveToken(getState())) return;
  await askNewest(getState, async (claim) => {
    const { home } = getState().account;
    if (!home?.id) return;
    const discover = await client.GetDiscover(home.id);
    if (getState().account.home?.id === home.id && claim("discover"))
      dispatch(Actions.Discover({ discover }));
  });
};

export const switchHome =
  (home: Home): AppThunk =>
  async (dispatch) => {
    dispatch(Actions.SwitchHome({ home }));
    await dispatch(fetchDashboard());
    await dispatch(fetchDiscover());
  };

export const readNews = (): AppThunk => async (dispatch) => {
  try {
    await client.UpdateNewsRead();
  } catch (failure) {
    console.log("failed to update news read:", describeError(failure));
    throw failure;
  }
  await dispatch(fetchDashboard());
};

export const energyHubs = (state: RootState): Device[] =>
  getHomeDashboard(state, state.account.home?.id).dashboard.devices.filter((device) =>
    device.isPowerManagement(),
  );

interface EnergyOptions {
  force?: boolean;
  needTodayHomeEnergy?: boolean;
}

/** Fetches the graphs of the current home's energy hubs and, on request, today's energy of the whole home. */
export const initEnergy =
  ({ force = false, needTodayHomeEnergy = false }: EnergyOptions = {}): AppThunk =>
  async (_dispatch, getState, services) => {
    const day = toLocalDay(services.now());
    const fetches = energyHubs(getState()).map(({ id }) =>
      services.energyGraphUIFetch(id, "HOURLY", day, { force }),
    );
    if (needTodayHomeEnergy) fetches.push(services.fetchTodaysHomeEnergy());
    await Promise.all(fetches);
  };
