import type { JsonObject } from "@/model/json";
import { clock } from "@/platform/clock";
import { ActionType } from "@/store/actionTypes";
import type { AppThunk } from "@/store/hooks";

const UPDATES: Record<string, ActionType> = {
  EL_SMART_METER: ActionType.UpdateEchonetliteStateSmartMeter,
  EL_SOLAR_POWER: ActionType.UpdateEchonetliteStateSolarPower,
  EL_FUEL_CELL: ActionType.UpdateEchonetliteStateFuelCell,
  EL_EVCD: ActionType.UpdateEchonetliteStateEVCD,
};

/** A live value is shown until it is too old to be true. Times are in milliseconds. */
export const updateEchonetliteStateWithExpire =
  (applianceId: string, state: JsonObject, createdAt: number, lifetime: number): AppThunk<void> =>
  (dispatch) => {
    const type = typeof state.type === "string" ? UPDATES[state.type] : undefined;
    const remaining = createdAt + lifetime - clock.now();
    if (!type || remaining <= 0) return;
    dispatch({ type, applianceId, state, createdAt });
    clock.after(remaining, () =>
      dispatch({ type: ActionType.ExpireEchonetliteState, applianceId, createdAt }),
    );
  };
