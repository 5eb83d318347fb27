import type { ZarovuRoruControlParams } from "@/model/appliance";
import { appState } from "@/platform/appState";
import { type Clock, clock as realClock } from "@/platform/clock";

const QUIET = 1000;

/**
 * Of rapid taps only the last is sent, after a quiet second. Leaving the application sends it at once: Android stops
 * timers in the background, and the curtain would move hours later. So does `sendNow`.
 */
export function createPendingSend(
  send: (params: ZarovuRoruControlParams) => void,
  clock: Pick<Clock, "after"> = realClock,
) {
  let pending: { params: ZarovuRoruControlParams; stops: (() => void)[] } | undefined;

  function take(): ZarovuRoruControlParams | undefined {
    const { params, stops = [] } = pending ?? {};
    pending = undefined;
    for (const stop of stops) stop();
    return params;
  }

  function sendNow(): void {
    const params = take();
    if (params) send(params);
  }

  const sendSoon = (params: ZarovuRoruControlParams, isFromStore = false): void => {
    // The user's own change replaces a waiting command; a change that only echoes the cloud must not.
    if (isFromStore && pending?.params.command) return;
    take();
    const stopListening = appState.subscribe((state) => {
      if (state !== "active") sendNow();
    });
    pending = { params, stops: [stopListening, clock.after(QUIET, sendNow)] };
  };

  return { sendSoon, sendNow };
}
