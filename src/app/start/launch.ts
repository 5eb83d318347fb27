// The Japanese texts are imported lazily below, so the code loader must be installed first.
import "@/platform/sharedCode";
import { loadTexts } from "@/i18n";

import { setUp } from "../setUp";
import { retryableDispatch } from "./retryableDispatch";
import { startup } from "./startup";

export const { store, persistor } = setUp();

const texts = loadTexts().catch(() => console.warn("the texts were not loaded"));

/**
 * The start-up gate calls this on every mount, since a phone can destroy the views and create them again
 * later.
 */
export function start(): Promise<void> {
  const starting = texts.then(() => retryableDispatch(startup(), { message: "called from StartupGate" }));
  persistor.writeAfter(starting);
  return starting;
}
