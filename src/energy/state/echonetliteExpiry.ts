import type { JsonObject } from "@/model/json";
import type { DeviceEnergyFlowStorageBattery } from "@/model/values";
import { clock } from "@/platform/clock";
import { Actions } from "@/store/action";
import type { AppThunk } from "@/store/hooks";

import type { SelfMeasuringType } from "./livePower";

// A live value is shown until it is too old to be true. All times here are milliseconds.

const UPDATES = {
  EL_SMART_METER: Actions.UpdateEchonetliteStateSmartMeter,
  EL_SOLAR_POWER: Actions.UpdateEchonetliteStateSolarPower,
  EL_FUEL_CELL: Actions.UpdateEchonetliteStateFuelCell,
  EL_EVCD: Actions.UpdateEchonetliteStateEVCD,
} satisfies Record<SelfMeasuringType, unknown>;

const expiries = new Map<string, () => void>();

/** A newer reading takes over the timer of the one that it replaces, so that polling piles none up. */
function expireAfter(remaining: number, sourceId: string, expire: () => void): void {
  expiries.get(sourceId)?.();
  expiries.set(sourceId, clock.after(remaining, expire));
}

export const updateEchonetliteStateWithExpire =
  (applianceId: string, state: JsonObject, createdAt: number, lifetime: number): AppThunk<void> =>
  (dispatch) => {
    const update = Object.entries(UPDATES).find(([type]) => type === state.type)?.[1];
    const remaining = createdAt + lifetime - clock.now();
    if (!update || remaining <= 0) return;
    dispatch(update({ applianceId, state, createdAt }));
    expireAfter(remaining, applianceId, () =>
      dispatch(Actions.ExpireEchonetliteState({ applianceId, createdAt })),
    );
  };

export const updateEchonetliteDeviceEnergyFlowStorageBatteryWithExpire =
  (deviceId: string, battery: DeviceEnergyFlowStorageBattery, lifetime: number): AppThunk<void> =>
  (dispatch) => {
    const createdAt = battery.createdAt.getTime();
    const remaining = createdAt + lifetime - clock.now();
    if (remaining <= 0) return;
    const res = { watts: battery.watts, createdAt };
    dispatch(Actions.UpdateEchonetliteDeviceEnergyFlowStorageBattery({ deviceId, res }));
    expireAfter(remaining, deviceId, () =>
      dispatch(Actions.ExpireEchonetliteDeviceEnergyFlowStorageBattery({ deviceId, createdAt })),
    );
  };
