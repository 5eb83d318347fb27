import { clock } from "@/platform/clock";
import type { AppDispatch } from "@/store/rootState";

import { logged } from "../kit/logged";
import { connectedToOvra, fetchOvraStatus } from "../state/requests";
import { leaveAccessPoint, looksLikeConnectedToOvra } from "./ConnectivityManager";

const PAUSE = 1000;

/** The poll tells the store whether the phone is on a hub's access point, and what that hub reports. */
export function createPoll(dispatch: AppDispatch) {
  let isRunning = false;
  let isConnected = false;
  let stopTimer = () => {};

  async function cycle() {
    const looksConnected = await looksLikeConnectedToOvra();
    if (!isRunning) return;
    isConnected = looksConnected;
    dispatch(connectedToOvra(isConnected));
    if (isConnected) await logged(dispatch(fetchOvraStatus()), "reading the hub's status");
    stopTimer();
    if (isRunning) stopTimer = clock.after(PAUSE, () => void cycle());
  }

  return {
    /** Completes after one cycle; the next ones follow by themselves. */
    start() {
      isRunning = true;
      return cycle();
    },
    /** Stopping also reports the hub as disconnected, or the event stream would stay paused for good. */
    stop() {
      isRunning = false;
      stopTimer();
      dispatch(connectedToOvra(false));
      if (isConnected) leaveAccessPoint();
    },
  };
}
