import type { HomeDashboard } from "@/model/home";

import type { RootState } from "../rootState";
import { holdLogin } from "./sign_in/login";

/** An answer replaces one or more of these parts of what the store holds of the account. */
type Part = "dashboard" | "automations" | "settings" | "discover" | "energy" | `home ${string}`;

const MOST_TRIES = 4;

let newestRequest = 0;
/** Each part was last stored from the request with this number. */
const storedFrom: Partial<Record<Part, number>> = {};

/** The returned function tells whether the homes have been asked for since, and stored. */
export function watchHomes(): () => boolean {
  const before = newestRequest;
  return () => (storedFrom.dashboard ?? 0) > before;
}

/**
 * Runs `ask`, which fetches a part of the account and stores it if `claim` gives it the place. What was stored after
 * the question stays: of two answers the one that was asked for last, and always the outcome of a command or a
 * write. An answer that may lack such an outcome is asked for again. In a home that never rests the last answer
 * is stored all the same. Controls that differ from those in `known` have changed since the question, as by a
 * reading, and stay.
 */
export async function askNewest<Answer>(
  getState: () => RootState,
  ask: (claim: (part: Part) => boolean, known: () => HomeDashboard[] | undefined) => Promise<Answer>,
): Promise<Answer> {
  const isSameLogin = holdLogin(getState);
  for (let tries = 1; ; tries += 1) {
    const request = (newestRequest += 1);
    const { account, accountWrites } = getState();
    const isLast = tries === MOST_TRIES;
    const shown = storedFrom.dashboard;
    let isOutdated = false;
    let known: HomeDashboard[] | undefined = account.homes;
    const claim = (part: Part) => {
      isOutdated = !isLast && getState().accountWrites !== accountWrites;
      if (isOutdated || !isSameLogin() || (storedFrom[part] ?? 0) > request) return false;
      // Another refresh has replaced all controls, so a difference no longer tells what is new.
      if (part === "dashboard" && storedFrom.dashboard !== shown && !isLast) known = undefined;
      storedFrom[part] = request;
      return true;
    };
    const answer = await ask(claim, () => known);
    if (!isOutdated || !isSameLogin()) return answer;
  }
}
