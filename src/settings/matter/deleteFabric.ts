/*
 * Deletes a pairing and settles once its fate is known. The store's listener, the timer and
 * `abandon` share `end`; the first to settle the promise wins, and `finally` then clears up.
 */
import { client } from "@/api/client";
import type { CommissioneeFabric, Device } from "@/model/device";
import { clock } from "@/platform/clock";
import type { ActionOf } from "@/store/action";
import { isGone } from "@/store/actions/failures";
import type { RootState } from "@/store/hooks";

import { matterCommissioneeFabricWillDelete } from "../state";

const TIME_OUT = 60_000;

interface Store {
  getState(): RootState;
  dispatch(action: ActionOf<"MatterCommissioneeFabricWillDelete">): unknown;
  subscribe(listener: () => void): () => void;
}

export type Outcome = "confirmed" | "timedOut" | "abandoned";

/** The cloud's reply only accepts the request. The hub's event confirms it, and may come before that reply. */
export function deleteFabric(store: Store, device: Device, { cfabric = "" }: CommissioneeFabric) {
  // Comes before the subscription, so that an event still held from an earlier change can't
  // confirm this deletion.
  store.dispatch(matterCommissioneeFabricWillDelete());
  let end: (outcome: Outcome) => void = () => {};
  let hasEnded = false;
  let callOff = () => {};

  const unsubscribe = store.subscribe(() => {
    if (store.getState().homeSetting.streamMatterCommissioneeFabricUpdatedDevice?.id === device.id)
      end("confirmed");
  });
  // The executor runs at once, so `end` is real before the function returns. A failure that
  // `isGone` recognises counts as "confirmed".
  const outcome = new Promise<Outcome>((resolve, reject) => {
    end = resolve;
    client.DeleteCommissioneeFabric(device, String(cfabric)).then(
      () => {
        // A reply may come after the end, when `finally` has already run and nobody would call off
        // a new timer.
        if (!hasEnded) callOff = clock.after(TIME_OUT, () => end("timedOut"));
      },
      (failure) => (isGone(failure) ? end("confirmed") : reject(failure)),
    );
  }).finally(() => {
    hasEnded = true;
    unsubscribe();
    callOff();
  });

  return { outcome, abandon: () => end("abandoned") };
}
