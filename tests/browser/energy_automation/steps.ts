import type { App } from "../support/start";
import { told } from "../support/steps";
import { openTab, startWith, stored } from "../tariffs/steps";

export async function startOnList(...how: Parameters<typeof startWith>): Promise<App> {
  const app = await startWith(...how);
  await openTab(app.page, "Automation");
  await openTab(app.page, "ENERGY");
  await told(app.page, "Market linked notifications");
  return app;
}

/** The cloud's record of the family's automation of that type. */
export async function storedAutomation(app: App, type: string) {
  type Entry = { type: string } & Record<string, Record<string, unknown>>;
  const { energy } = await stored<{ energy: Entry[] }>(app, "/2/rules?home=home-tokyo");
  return energy.find((entry) => entry.type === type)?.[type];
}
