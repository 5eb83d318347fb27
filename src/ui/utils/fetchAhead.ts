import { clock } from "@/platform/clock";

/** By then the first tiles stand, and nobody has chosen one yet. */
const AFTER_FIRST_SCREEN = 1500;

let begin = () => {};
const hasBegun = new Promise<void>((resolve) => (begin = resolve));

/** The router calls this with its first screen, so that nothing competes with a slow start. */
export const beginFetchingAhead = (): void => begin();

/** Fetches code before it is asked for. A failure is dropped: whoever needs the code fetches it again. */
export function fetchAhead(fetchCode: () => Promise<unknown>): void {
  void hasBegun.then(() => clock.after(AFTER_FIRST_SCREEN, () => void fetchCode().catch(() => {})));
}
