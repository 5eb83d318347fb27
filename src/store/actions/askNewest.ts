import type { RootState } from "../rootState";
import { holdLogin } from "./sign_in/login";

/** An answer replaces one or more of these parts of the account. */
type Part = "dashboard" | "automations" | "settings";

const MOST_TRIES = 4;

let newestRequest = 0;
/** Each part was last stored from the request with this number. */
const storedFrom: Record<Part, number> = { dashboard: 0, automations: 0, settings: 0 };

/**
 * Runs `ask`, which fetches a part of the account and stores it if `mayStore` allows it. What was stored after
 * the question stays: of two answers the one that was asked for last, and always the outcome of a command or a
 * write. An answer that may lack such an outcome is asked for again.
 */
export async function askNewest<Answer>(
  getState: () => RootState,
  ask: (mayStore: (part: Part) => boolean) => Promise<Answer>,
): Promise<Answer> {
  const isSameLogin = holdLogin(getState);
  for (let tries = 1; ; tries += 1) {
    const request = (newestRequest += 1);
    const { accountWrites } = getState();
    const isOutdated = () => getState().accountWrites !== accountWrites;
    const answer = await ask((part) => {
      if (!isSameLogin() || isOutdated() || storedFrom[part] > request) return false;
      storedFrom[part] = request;
      return true;
    });
    if (!isOutdated() || !isSameLogin() || tries === MOST_TRIES) return answer;
  }
}
