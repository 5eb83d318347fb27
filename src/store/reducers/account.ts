import type { AccountSettings, Home, HomeDashboard, User } from "@/model/home";
import { emptyDashboard } from "@/model/home";

import type { ActionOf, AppReducer } from "../action";
import { ActionType } from "../actionTypes";
import { type AccountState, type EchonetLiteStateError, initialAccountState } from "../rootState";
import {
  applySensorEvent,
  changeAppliance,
  changeDevices,
  convertTemperatures,
  keepNewerControls,
  keepNewerReadings,
  updateEchonetLiteState,
} from "./dashboards";
import { mapChanged } from "./mapChanged";

const hasId =
  (id: string) =>
  (home: { id: string }): boolean =>
    home.id === id;

const newestIn =
  (homes: Home[]) =>
  (home: Home): Home =>
    homes.find(hasId(home.id)) ?? home;

function restore(state: AccountState): AccountState {
  const isComplete = Object.keys(initialAccountState).every((field) => field in state);
  return isComplete ? state : { ...initialAccountState, ...state };
}

function takeDashboard(state: AccountState, action: ActionOf<"Dashboard">): AccountState {
  const { home, user, news, dev, splashScreen } = action.dashboard;
  const isSameUnit = user?.temp_unit === state.user?.temp_unit;
  const fetched = isSameUnit
    ? keepNewerReadings(action.dashboard.homes, state.homes)
    : action.dashboard.homes;
  const homes = action.known ? keepNewerControls(fetched, state.homes, action.known) : fetched;
  const received = { homes, home: action.home ?? home, user, news, dev, splashScreen };
  const newest = newestIn(homes.map((entry) => entry.home));
  return {
    ...state,
    ...received,
    // Forms and roles come from the settings' homes, which are fetched only while the settings are open.
    settings: { ...state.settings, homes: state.settings.homes.map(newest) },
    rules: { ...state.rules, ...action.automations },
    geofenceAutomationsFromEachHome:
      action.geofenceAutomationsFromEachHome ?? state.geofenceAutomationsFromEachHome,
  };
}

/** A refresh may have brought the home before the answer to its creation. */
function createHome(state: AccountState, created: Home): AccountState {
  const { homes, settings } = state;
  const isCreated = hasId(created.id);
  return {
    ...state,
    homes: homes.some(({ home }) => isCreated(home)) ? homes : [...homes, emptyDashboard(created)],
    settings: settings.homes.some(isCreated)
      ? settings
      : { ...settings, homes: [...settings.homes, created] },
  };
}

function updateHome(state: AccountState, home: Home): AccountState {
  const isChanged = hasId(home.id);
  return {
    ...state,
    homes: state.homes.map((entry) => (isChanged(entry.home) ? { ...entry, home } : entry)),
    home: state.home && isChanged(state.home) ? home : state.home,
    settings: {
      ...state.settings,
      homes: state.settings.homes.map((old) => (isChanged(old) ? home : old)),
    },
  };
}

function deleteHome(state: AccountState, { id }: Home): AccountState {
  const stays = (home: { id: string }) => home.id !== id;
  const { alexa, google } = state.settings.smartspeakers;
  return {
    ...state,
    homes: state.homes.filter(({ home }) => stays(home)),
    settings: {
      ...state.settings,
      homes: state.settings.homes.filter(stays),
      smartspeakers: {
        ...state.settings.smartspeakers,
        alexa: { ...alexa, homes: alexa.homes.filter(stays) },
        google: { ...google, homes: google.homes.filter(stays) },
      },
    },
  };
}

function takeSettings(state: AccountState, settings: AccountSettings): AccountState {
  const newest = newestIn(settings.homes);
  return {
    ...state,
    settings,
    home: state.home && newest(state.home),
    homes: mapChanged(state.homes, (entry) => {
      const home = newest(entry.home);
      return home === entry.home ? entry : { ...entry, home };
    }),
  };
}

function updateProfile(state: AccountState, action: ActionOf<"UpdateProfile">): AccountState {
  if (!state.user) return state;
  const { nickname, temp_unit, distance_unit, country } = action;
  return {
    ...state,
    user: { ...state.user, nickname, temp_unit, distance_unit, country } as User,
    homes: convertTemperatures(state.homes, state.user.temp_unit ?? "c", temp_unit ?? "c"),
  };
}

/** The state object is reused when the homes have not changed. */
const withHomes = (state: AccountState, homes: HomeDashboard[]): AccountState =>
  homes === state.homes ? state : { ...state, homes };

export const accountReducer: AppReducer<AccountState> = (state = initialAccountState, action) => {
  switch (action.type) {
    case ActionType.Restore:
      return restore(state);
    case ActionType.LoginDone:
      return { ...state, user: action.res.dashboard?.user };
    case ActionType.Dashboard:
      return takeDashboard(state, action);
    case ActionType.CreateHome:
      return createHome(state, action.home);
    case ActionType.SwitchHome:
      return { ...state, home: action.home };
    case ActionType.UpdateHome:
      return updateHome(state, action.home);
    case ActionType.DeleteHome:
      return deleteHome(state, action.home);
    case ActionType.Devices: {
      const { homeId, devices } = action;
      const homes = state.homes.map((entry) =>
        entry.home.id === homeId ? { ...entry, dashboard: { ...entry.dashboard, devices } } : entry,
      );
      return { ...state, homes: keepNewerReadings(homes, state.homes) };
    }
    case ActionType.Device: {
      const { device } = action;
      const homes = changeDevices(state.homes, (old) => (old.id === device.id ? device : old));
      return withHomes(state, keepNewerReadings(homes, state.homes));
    }
    case ActionType.StreamSensor:
      return withHomes(state, applySensorEvent(state.homes, action));
    case ActionType.AirConSettings: {
      const { type: _type, applianceId, ...changes } = action;
      return withHomes(
        state,
        changeAppliance(state.homes, "AC", applianceId, (appliance) => appliance.with(changes)),
      );
    }
    case ActionType.LightState:
      return withHomes(
        state,
        changeAppliance(state.homes, "LIGHT", action.applianceId, (appliance) =>
          appliance.with({ light: { ...appliance.light, state: action.state } }),
        ),
      );
    case ActionType.ZarovuRoruState:
      return withHomes(
        state,
        changeAppliance(state.homes, "MORNIN_PLUS", action.applianceId, (appliance) =>
          appliance.with({ mornin_plus: action.state }),
        ),
      );
    case ActionType.EchonetLiteState:
      return withError(withHomes(state, updateEchonetLiteState(state.homes, action)), action.error);
    case ActionType.EchonetLiteSetError:
      return withError(state, action.error);
    case ActionType.UpdateProfile:
      return updateProfile(state, action);
    case ActionType.Automations: {
      const { automations: rules, geofenceAutomationsFromEachHome } = action;
      return { ...state, rules, geofenceAutomationsFromEachHome };
    }
    case ActionType.Discover:
      return { ...state, discover: action.discover };
    case ActionType.UpdateSettings:
      return takeSettings(state, action.settings);
    case ActionType.UpdateSelectedTheme: {
      const { selectedTheme, currentTheme } = action;
      return { ...state, selectedTheme, currentTheme };
    }
    case ActionType.UpdateCurrentTheme:
      return { ...state, currentTheme: action.currentTheme };
    case ActionType.UpdateItemViewed:
      return { ...state, itemViewed: { ...state.itemViewed, [action.id]: true } };
    case ActionType.UpdateOSPermission:
      return { ...state, locationStatus: action.locationStatus };
    default:
      return state;
  }
};

const withError = (state: AccountState, error: EchonetLiteStateError | undefined): AccountState =>
  error === state.echonetLiteStateError ? state : { ...state, echonetLiteStateError: error };
