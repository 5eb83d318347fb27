import type { AppAction } from "../action";
import { ActionType } from "../actionTypes";
import type { AccountState } from "../rootState";

/**
 * Readings are among these. A hub's carry a time, by which the newer one is found, and a refresh keeps the controls
 * that equipment has reported on meanwhile.
 */
const FETCHED: ReadonlySet<string> = new Set([
  ActionType.Dashboard,
  ActionType.UpdateSettings,
  ActionType.StreamSensor,
  ActionType.EchonetLiteState,
]);

const isFetched = (action: AppAction): boolean =>
  FETCHED.has(action.type) || (action.type === ActionType.Automations && action.isFetched === true);

/** Tells the outcome of a command or a write from what was merely fetched. */
export const isWrite = (action: AppAction, before: AccountState, after: AccountState): boolean =>
  !isFetched(action) &&
  (["homes", "user", "rules", "geofenceAutomationsFromEachHome"] as const).some(
    (part) => before[part] !== after[part],
  );
