import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useOnRecovery } from "@/ui/hooks";

import { logFetchFailure } from "../parts/logFetchFailure";
import { usePolling } from "../parts/usePolling";
import { energyGraphUISwitchMode, fetchEnergyGraphUI } from "../state/graph/fetching";

const REFRESH_PAUSE = 15 * 60_000;

/** Fetches the period on screen when the screen comes to the front, and every quarter of an hour after that. */
export function ElectricityDispatcher({ deviceId }: { deviceId: string }) {
  const dispatch = useAppDispatch();
  const mode = useAppSelector((state) => state.energyGraphUI.mode);
  usePolling(() => dispatch(fetchEnergyGraphUI(deviceId)), { deviceId, pause: REFRESH_PAUSE });
  useOnRecovery(() => void dispatch(energyGraphUISwitchMode(deviceId, mode)).catch(logFetchFailure));
  return null;
}
