import type { JsonObject } from "@/model/json";
import type { AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { type EchonetLiteSliceState as State, initialEchonetLiteState } from "@/store/rootState";

/** Times are milliseconds since the epoch. */
type Reading = { applianceId: string; state: JsonObject; createdAt: number };

declare module "@/store/action" {
  interface ActionPayloads {
    UpdateEchonetliteStateSmartMeter: Reading;
    UpdateEchonetliteStateSolarPower: Reading;
    UpdateEchonetliteStateFuelCell: Reading;
    UpdateEchonetliteStateEVCD: Reading;
    ExpireEchonetliteState: { applianceId: string; createdAt: number };
    UpdateEchonetliteDeviceEnergyFlowStorageBattery: {
      deviceId: string;
      res: { watts: number; createdAt: number };
    };
    ExpireEchonetliteDeviceEnergyFlowStorageBattery: { deviceId: string; createdAt: number };
  }
}

const NEWEST_EVENT_IDS = 30;

function withReading(slice: State, { applianceId, state, createdAt }: Reading): State {
  const reading = { createdAt, state: { ...slice.stateResponse[applianceId]?.state, ...state } };
  return { ...slice, stateResponse: { ...slice.stateResponse, [applianceId]: reading } };
}

/** The expiry of an older reading must not take a newer one with it. */
const hasExpired = (reading: { createdAt: number } | undefined, expiredAt: number) =>
  reading !== undefined && reading.createdAt <= expiredAt;

function withoutReading(slice: State, applianceId: string, createdAt: number): State {
  const { [applianceId]: reading, ...stateResponse } = slice.stateResponse;
  return hasExpired(reading, createdAt) ? { ...slice, stateResponse } : slice;
}

const withFlow = (slice: State, deviceId: string, flow: State["energyFlow"][string]): State => ({
  ...slice,
  energyFlow: { ...slice.energyFlow, [deviceId]: flow },
});

function withEventId(slice: State, applianceId: string, eventId: string): State {
  const ids = [eventId, ...(slice.elResEventIds[applianceId] ?? [])].slice(0, NEWEST_EVENT_IDS);
  return { ...slice, elResEventIds: { ...slice.elResEventIds, [applianceId]: ids } };
}

/** The slice keeps the short-lived readings that the live energy views show. */
export const echonetLiteReducer: AppReducer<State> = (slice = initialEchonetLiteState, action) => {
  switch (action.type) {
    case ActionType.UpdateEchonetliteStateSmartMeter:
    case ActionType.UpdateEchonetliteStateSolarPower:
    case ActionType.UpdateEchonetliteStateFuelCell:
    case ActionType.UpdateEchonetliteStateEVCD:
      return withReading(slice, action);
    case ActionType.ExpireEchonetliteState:
      return withoutReading(slice, action.applianceId, action.createdAt);
    case ActionType.UpdateEchonetliteDeviceEnergyFlowStorageBattery:
      return withFlow(slice, action.deviceId, { storageBattery: action.res });
    case ActionType.ExpireEchonetliteDeviceEnergyFlowStorageBattery:
      return hasExpired(slice.energyFlow[action.deviceId]?.storageBattery, action.createdAt)
        ? withFlow(slice, action.deviceId, {})
        : slice;
    case ActionType.AppendELResEventIDs:
      return action.eventID === undefined ? slice : withEventId(slice, action.applianceID, action.eventID);
    default:
      return slice;
  }
};
