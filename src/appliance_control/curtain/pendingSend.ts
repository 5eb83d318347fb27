import type { ZarovuRoruControlParams } from "@/model/appliance";
import { type Clock, clock as realClock } from "@/platform/clock";

const QUIET = 1000;

/** Of rapid taps only the last is sent, after a quiet second. Leaving the screen does not cancel it. */
export function createPendingSend(
  send: (params: ZarovuRoruControlParams) => void,
  clock: Pick<Clock, "after"> = realClock,
) {
  let pending: { params: ZarovuRoruControlParams; cancel: () => void } | undefined;

  return (params: ZarovuRoruControlParams, isFromStore = false): void => {
    // The user's own change replaces a waiting command; a change that only echoes the cloud must not.
    if (isFromStore && pending?.params.command) return;
    pending?.cancel();
    const cancel = clock.after(QUIET, () => {
      pending = undefined;
      send(params);
    });
    pending = { params, cancel };
  };
}
