import { shallowEqual } from "react-redux";

import { client } from "@/api/client";
import { type AppThunk, type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";

import { usePolling } from "../parts/usePolling";
import { updateEchonetliteDeviceEnergyFlowStorageBatteryWithExpire } from "../state/echonetliteExpiry";
import { selectHubAppliances } from "../state/livePower";
import { EnergyFlowView } from "./EnergyFlowView";
import { InstantaneousHeaders } from "./InstantaneousHeaders";

const POLL_PAUSE = 5000;
const BATTERY_LIFETIME = 180_000;

/** The reply holds the battery's power. The hub reports its other equipment on the event stream. */
const fetchEnergyFlow =
  (deviceId: string): AppThunk =>
  async (dispatch) => {
    const { storageBattery } = await client.PostElectricityEnergyFlow(deviceId);
    if (storageBattery)
      dispatch(
        updateEchonetliteDeviceEnergyFlowStorageBatteryWithExpire(deviceId, storageBattery, BATTERY_LIFETIME),
      );
  };

function EnergyFlowDispatcher({ deviceId }: { deviceId: string }) {
  const dispatch = useAppDispatch();
  usePolling(() => dispatch(fetchEnergyFlow(deviceId)), { deviceId, pause: POLL_PAUSE });
  return null;
}

function selectTypes(state: RootState, deviceId: string): string[] {
  const types = new Set<string>(selectHubAppliances(state, deviceId).map(({ type }) => type));
  return [...types].filter((type) => type !== "EL_ELECTRIC_WATER_HEATER" && type !== "EL_POWER_DIST_METER");
}

/**
 * Shows what a hub measures at this moment. The house needs a meter and something else, or there is no flow to
 * show.
 */
export function EnergyView({ deviceId, name }: { deviceId: string; name: string }) {
  const types = useAppSelector((state) => selectTypes(state, deviceId), shallowEqual);
  if (types.length === 0) return null;
  return (
    <>
      <EnergyFlowDispatcher deviceId={deviceId} />
      {types.length > 1 && types.includes("EL_SMART_METER") ? (
        <EnergyFlowView deviceId={deviceId} name={name} />
      ) : (
        <InstantaneousHeaders deviceId={deviceId} name={name} types={types} />
      )}
    </>
  );
}
