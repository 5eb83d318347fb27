import { APIClientUnknownError } from "@/api/errors";
import { fetchHome } from "@/homes/state/homes";
import { clock } from "@/platform/clock";
import type { GeofenceTransition } from "@/platform/geofences";
import { inTurn } from "@/platform/inTurn";
import {
  homeLocationAutomationInvokeAction,
  soloLocationAutomationInvokeAction,
} from "@/store/actions/automations";
import { causeOf, neverLeft, refreshed } from "@/store/actions/failures";
import { store } from "@/store/store";

type Transition = GeofenceTransition["transition"];

/** An automation that starts later than this would surprise. */
const IN_TIME = 60_000;

const isLate = (since: number) => clock.now() - since > IN_TIME;

/**
 * These fill a minute. A task must not wait much longer, since Android lets its timers run for ten minutes at most. The
 * tries are counted, and not the time: the phone may sleep for hours over a request, which fails on waking.
 */
const PAUSES = [5_000, 5_000, 10_000, 15_000, 20_000];

/** Who leaves home leaves its Wi-Fi, too, and requests get lost at that moment. */
async function repeatLost(request: () => Promise<void>, mayRepeat: (failure: unknown) => boolean) {
  for (const pause of PAUSES) {
    try {
      return await request();
    } catch (failure) {
      if (!mayRepeat(failure)) throw failure;
    }
    await new Promise<void>((resolve) => void clock.after(pause, resolve));
  }
  return request();
}

interface Line {
  take: ReturnType<typeof inTurn>;
  newest?: object;
}

const lines = new Map<string, Line>();

/** The cloud hears of a home's crossings in their order, and of none that a newer one has overtaken. */
export async function tellHome(id: string, transition: Transition, since = clock.now()): Promise<void> {
  const line: Line = lines.get(id) ?? { take: inTurn() };
  lines.set(id, line);
  const own = (line.newest = {});
  const tell = async () => {
    if (line.newest !== own) throw new Error("overtaken");
    await store.dispatch(homeLocationAutomationInvokeAction(id, transition, isLate(since)));
  };
  // Where somebody is can be told twice.
  await repeatLost(
    async () => {
      // Meanwhile the user may have stopped sharing the location on another phone.
      if (isLate(since)) await store.dispatch(fetchHome(id));
      await line.take(tell);
    },
    (failure) => causeOf(failure) instanceof APIClientUnknownError,
  );
  // The refresh at the opening of the application may have been faster.
  if (isLate(since)) await refreshed(store.dispatch(fetchHome(id)), "failed to fetch the home:");
}

/** An automation must not run twice. One that was reported before may have run then. */
export async function runAutomation(id: string, transition: Transition, since?: number): Promise<void> {
  if (since !== undefined) return;
  const begin = clock.now();
  await repeatLost(async () => {
    // The phone may have put the application to sleep for hours between two tries.
    if (isLate(begin)) throw new Error("too late");
    await store.dispatch(soloLocationAutomationInvokeAction(id, transition));
  }, neverLeft);
}
