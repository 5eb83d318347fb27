import { setUp } from "../setUp";
import { retryableDispatch } from "./retryableDispatch";
import { startup } from "./startup";

export const { store, persistor } = setUp();

let starting: Promise<void> | undefined;

/** Runs once, as soon as the stored state is read: the cloud answers while the first view is being built. */
export const start = () =>
  (starting ??= retryableDispatch(startup(), { message: "called from StartupGate" }));

/** Completes when the start-up has begun. */
export const started = new Promise<void>((resolve) => {
  persistor.subscribe(() => {
    persistor.writeAfter(start());
    resolve();
  });
});
