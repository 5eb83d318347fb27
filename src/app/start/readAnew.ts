import { APIClientUnsuccessfulResponseError, logFailure } from "@/api/errors";
import type { RequestFailureReport } from "@/api/http/createClient";
import {
  EstimateJepxNotification,
  EstimateJepxSem,
  GetEchonetlite,
  PostElectricityEnergyFlow,
} from "@/api/operations";
import { appState } from "@/platform/appState";
import { orLeaving } from "@/platform/appState/orLeaving";
import { clock } from "@/platform/clock";
import { holdLogin } from "@/store/actions/sign_in/login";
import { store } from "@/store/store";

import { whenInternetIsBack } from "./retryableDispatch";
import { prepareAccountDataIfNeed } from "./startup";

const FIRST_PAUSE = 5_000;
const LONGEST_PAUSE = 60_000;

/** A phone that has lost its signal for a moment often tells of no change of its network, so time counts as well. */
async function untilNextTry(pause: number): Promise<void> {
  let stops: (() => void)[] = [];
  await orLeaving((end) => (stops = [clock.after(pause, end), whenInternetIsBack(end)]));
  for (const stop of stops) stop();
}

let newestRun = 0;

/** Fetches the account, and tries again by itself until the cloud has answered. */
export async function readAnew(): Promise<void> {
  const run = (newestRun += 1);
  const isSameLogin = holdLogin(() => store.getState());
  // A return to the application refreshes anyway.
  const isWanted = () => run === newestRun && isSameLogin() && appState.current() === "active";
  for (let pause = FIRST_PAUSE; isWanted(); pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    try {
      return await store.dispatch(prepareAccountDataIfNeed({ dashboardFirst: true }));
    } catch (failure) {
      logFailure("the home was not read anew:", "warn")(failure);
      // The cloud would refuse the same again.
      if (failure instanceof APIClientUnsuccessfulResponseError) return;
    }
    await untilNextTry(pause);
  }
}

/** Screens ask these again and again, and they change nothing. */
const QUESTIONS: readonly string[] = [
  GetEchonetlite.path,
  EstimateJepxSem.path,
  EstimateJepxNotification.path,
];

/**
 * What was sent without a reply may have been carried out, and what the cloud no longer finds was deleted elsewhere.
 * The screens show the old home until it is read anew, and the next command would build on that.
 */
export function readAnewAfter({ verb, path, status, isUnanswered }: RequestFailureReport): void {
  // The Energy tab asks for this every few seconds, also during an outage.
  if (verb !== "POST" || path === PostElectricityEnergyFlow.path) return;
  if (status === 404 || (isUnanswered && !QUESTIONS.includes(path))) void readAnew();
}
