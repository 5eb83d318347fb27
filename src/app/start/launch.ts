import { setUp } from "../setUp";
import { retryableDispatch } from "./retryableDispatch";
import { startup } from "./startup";

export const { store, persistor } = setUp();

function begin(): Promise<void> {
  const starting = retryableDispatch(startup(), { message: "called from StartupGate" });
  persistor.writeAfter(starting);
  return starting;
}

let begun: Promise<void> | undefined;

/** The start-up for the gate. A phone can close the views and open them again later: that is a new start. */
export function start(): Promise<void> {
  const current = begun ?? begin();
  begun = undefined;
  return current;
}

/** Shows the views once the stored state is read and the start-up has begun: they are loaded while the cloud answers. */
function startAhead(show: () => void): void {
  const unsubscribe = persistor.subscribe(() => {
    unsubscribe();
    begun = begin();
    setTimeout(show);
  });
}

/**
 * Called by the entry file on every platform, since the set-up above runs only then.
 * A phone shows the views at once, or never: it may have started the process for a geofence alone.
 */
export function launch(show: () => void): void {
  if (globalThis.document) startAhead(show);
  else show();
}
