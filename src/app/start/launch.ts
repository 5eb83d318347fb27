// The Japanese texts are fetched below, so the loader of code must be there already.
import "@/platform/sharedCode";

import { loadTexts } from "@/i18n";

import { setUp } from "../setUp";
import { retryableDispatch } from "./retryableDispatch";
import { startup } from "./startup";

export const { store, persistor } = setUp();

const texts = loadTexts().catch(() => console.warn("the texts were not loaded"));

/** The start-up for the gate. A phone can close the views and open them again later: that is a new start. */
export function start(): Promise<void> {
  const starting = texts.then(() => retryableDispatch(startup(), { message: "called from StartupGate" }));
  persistor.writeAfter(starting);
  return starting;
}
