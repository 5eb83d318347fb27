import { logFailure } from "@/api/errors";
import type { RequestFailureReport } from "@/api/http/createClient";
import { PostElectricityEnergyFlow } from "@/api/operations";
import { appState } from "@/platform/appState";
import { store } from "@/store/store";

import { whenInternetIsBack } from "./retryableDispatch";
import { prepareAccountDataIfNeed } from "./startup";

let isWaiting = false;

async function readAnew(): Promise<void> {
  try {
    await store.dispatch(prepareAccountDataIfNeed());
  } catch (failure) {
    logFailure("the home was not read anew:", "warn")(failure);
    if (isWaiting) return;
    isWaiting = true;
    whenInternetIsBack(() => {
      isWaiting = false;
      void readAnew();
    });
  }
}

/**
 * What was sent without a reply may have been carried out, and what the cloud no longer finds was deleted elsewhere.
 * The screens show the old home until it is read anew, and the next command would build on that.
 */
export function readAnewAfter({ verb, path, status, isUnanswered }: RequestFailureReport): void {
  // The Energy tab asks for this every few seconds, also during an outage.
  const mayChangeHome = verb === "POST" && path !== PostElectricityEnergyFlow.path;
  // A return to the application refreshes anyway.
  if (mayChangeHome && (isUnanswered || status === 404) && appState.current() === "active") void readAnew();
}
