import { clock } from "@/platform/clock";

/** After this delay the first tiles are on the screen, but the user is unlikely to have tapped one yet. */
const AFTER_FIRST_SCREEN = 1500;

let begin = () => {};
const hasBegun = new Promise<void>((resolve) => (begin = resolve));

/**
 * The router calls this once its first screen is shown, so that prefetching never competes with a slow start.
 */
export const beginFetchingAhead = (): void => begin();

/** Fetches code before it is asked for. A failure is dropped: whoever needs the code fetches it again. */
export function fetchAhead(fetchCode: () => Promise<unknown>): void {
  void hasBegun.then(() => clock.after(AFTER_FIRST_SCREEN, () => void fetchCode().catch(() => {})));
}
