import type { AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { fotaUpdatableDevices } from "@/store/selectors/devices";
import { type FotaState, initialFotaState, initialSetupState, type SetupState } from "@/store/slices/setup";

/** Nothing clears this slice when a set-up ends: the next one starts with what the last one left. */
export const setupReducer: AppReducer<SetupState> = (state = initialSetupState, action) => {
  switch (action.type) {
    case ActionType.DeviceCode:
      return { ...state, deviceCode: action.code };
    case ActionType.OvraStatus:
      return { ...state, ovraStatus: action.status, ovraStatusLastUpdated: action.at };
    case ActionType.ConnectedToOvra:
      return { ...state, connectedToOvra: action.connected };
    case ActionType.ScanNetworks:
      return { ...state, networks: action.networks };
    case ActionType.SelectNetwork:
      return { ...state, selectedNetwork: { ssid: action.ssid, password: "" } };
    case ActionType.SetNetworkPassword:
      return { ...state, selectedNetwork: { ...state.selectedNetwork, password: action.password } };
    case ActionType.SetOvraSetupType:
      return { ...state, ovraSetupType: action.setupType };
    case ActionType.OvraESetupConnectingStep:
      return { ...state, ovraESetupConnectingStep: action.step };
    case ActionType.SetupDeviceDisplayName:
      return { ...state, deviceDisplayName: action.deviceDisplayName };
    case ActionType.SetupSelectDeviceModel:
      return { ...state, selectDeviceModel: action.deviceModel };
    case ActionType.SetupAdvertisingParsedData:
      return { ...state, advertisingParsedData: action.advertisingParsedData };
    default:
      return state;
  }
};

/** The slice lists the hubs for which the last dashboard offered a firmware update. */
export const fotaReducer: AppReducer<FotaState> = (state = initialFotaState, action) => {
  if (action.type !== ActionType.Dashboard) return state;
  const homes = action.dashboard.homes.map(
    ({ home, dashboard: { updatableDevices } }) =>
      [home.id, updatableDevices && fotaUpdatableDevices(updatableDevices)] as const,
  );
  return {
    homeUpdatableDevices: Object.fromEntries(homes),
    updatableDeviceCount: homes.flatMap(([, devices]) => Object.keys(devices ?? {})).length,
  };
};
