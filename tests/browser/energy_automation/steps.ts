/*
 * Opens the energy automation list of a started app, waiting until its content is shown, and reads
 * an automation back from the cloud.
 */
import { stored } from "../support/cloud";
import { startWith } from "../support/journey";
import type { App } from "../support/start";
import { openTab, told } from "../support/steps";

export async function startOnList(...how: Parameters<typeof startWith>): Promise<App> {
  const app = await startWith(...how);
  await openTab(app.page, "Automation");
  await openTab(app.page, "ENERGY");
  await told(app.page, "Market linked notifications");
  return app;
}

export async function storedAutomation(app: App, type: string) {
  type Entry = { type: string } & Record<string, Record<string, unknown>>;
  const { energy }: { energy: Entry[] } = await stored(app, "/2/rules?home=home-tokyo");
  // An entry keeps its settings under a key named after its own type; without such an entry the
  // result is undefined.
  return energy.find((entry) => entry.type === type)?.[type];
}
