import type { JsonObject } from "@/model/json";
import type { DeviceEnergyFlowStorageBattery } from "@/model/values";
import { clock } from "@/platform/clock";
import { Actions } from "@/store/action";
import type { AppThunk } from "@/store/hooks";

// A live value is shown until it is too old to be true. All times here are milliseconds.

const UPDATES = {
  EL_SMART_METER: Actions.UpdateEchonetliteStateSmartMeter,
  EL_SOLAR_POWER: Actions.UpdateEchonetliteStateSolarPower,
  EL_FUEL_CELL: Actions.UpdateEchonetliteStateFuelCell,
  EL_EVCD: Actions.UpdateEchonetliteStateEVCD,
};

export const updateEchonetliteStateWithExpire =
  (applianceId: string, state: JsonObject, createdAt: number, lifetime: number): AppThunk<void> =>
  (dispatch) => {
    const update = Object.entries(UPDATES).find(([type]) => type === state.type)?.[1];
    const remaining = createdAt + lifetime - clock.now();
    if (!update || remaining <= 0) return;
    dispatch(update({ applianceId, state, createdAt }));
    clock.after(remaining, () => dispatch(Actions.ExpireEchonetliteState({ applianceId, createdAt })));
  };

export const updateEchonetliteDeviceEnergyFlowStorageBatteryWithExpire =
  (deviceId: string, battery: DeviceEnergyFlowStorageBattery, lifetime: number): AppThunk<void> =>
  (dispatch) => {
    const createdAt = battery.createdAt.getTime();
    const remaining = createdAt + lifetime - clock.now();
    if (remaining <= 0) return;
    const res = { watts: battery.watts, createdAt };
    dispatch(Actions.UpdateEchonetliteDeviceEnergyFlowStorageBattery({ deviceId, res }));
    clock.after(remaining, () =>
      dispatch(Actions.ExpireEchonetliteDeviceEnergyFlowStorageBattery({ deviceId, createdAt })),
    );
  };
