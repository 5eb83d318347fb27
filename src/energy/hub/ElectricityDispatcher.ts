import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";

import { appState } from "@/platform/appState";
import { clock } from "@/platform/clock";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { holdOverlay } from "@/ui/sheets/overlay/busyOverlay";

import { logFetchFailure } from "../parts/logFetchFailure";
import { usePolling } from "../parts/usePolling";
import { energyGraphUISwitchMode, fetchEnergyGraphUI } from "../state/graph/fetching";

const REFRESH_PAUSE = 15 * 60_000;
const SPINNER_AFTER = 300;

/** The overlay comes late, because most loads finish at once and shouldn't make the screen flash. */
function useLoadingOverlay(): void {
  const isFocused = useIsFocused();
  const loading = useAppSelector((state) => state.energyGraphUI.loading);
  useEffect(() => {
    if (!loading || !isFocused) return;
    let release = () => {};
    const callOff = clock.after(SPINNER_AFTER, () => {
      release = holdOverlay("now");
    });
    return () => {
      callOff();
      release();
    };
  }, [loading, isFocused]);
}

/** Fetches the period on screen when the screen comes to the front, and every quarter of an hour after that. */
export function ElectricityDispatcher({ deviceId }: { deviceId: string }) {
  const dispatch = useAppDispatch();
  const mode = useAppSelector((state) => state.energyGraphUI.mode);
  usePolling(() => dispatch(fetchEnergyGraphUI(deviceId)), { deviceId, pause: REFRESH_PAUSE });
  useLoadingOverlay();
  useEffect(
    () =>
      appState.subscribe(() => void dispatch(energyGraphUISwitchMode(deviceId, mode)).catch(logFetchFailure)),
    [dispatch, deviceId, mode],
  );
  return null;
}
