import { clock } from "@/platform/clock";

import { HttpFailure, NETWORK_ERROR } from "../errors/HttpFailure";

const REPEAT_DELAY = 1000;

const wait = (delay: number): Promise<void> => new Promise((resolve) => clock.after(delay, resolve));

const mayRepeat = (failure: unknown): boolean =>
  failure instanceof HttpFailure &&
  (failure.response ? failure.response.status >= 500 && failure.response.status < 600 : !failure.code);

/** A request that changes nothing is repeated once, a second later, unless the first try timed out. */
export async function repeatedOnce<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  try {
    return await send();
  } catch (failure) {
    if (!mayRepeat(failure)) throw failure;
    console.log("retrying once after 1sec");
    await wait(REPEAT_DELAY);
    return send();
  }
}

/**
 * Retries once, immediately, when the first try did not get through at all. Links in e-mails need this,
 * because they open the application before the phone's network is awake.
 */
export async function repeatedOnNetworkError<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  try {
    return await send();
  } catch (failure) {
    console.log("retrying once");
    const lost =
      failure instanceof HttpFailure &&
      !failure.response &&
      !failure.code &&
      failure.message === NETWORK_ERROR;
    if (!lost) throw failure;
    return send().catch((refusal: unknown) => {
      // The first try may have used the link up, so what the cloud says of the second one misleads.
      throw refusal instanceof HttpFailure && refusal.response ? failure : refusal;
    });
  }
}
