import { onTestFinished } from "vitest";

import { type App, type Options, start } from "./start";

/** Starts the application for the running test. After `prepare` has changed the household, it starts anew. */
export async function startApp(options?: Options, prepare?: (app: App) => Promise<unknown>): Promise<App> {
  const app = await start(options);
  onTestFinished(() => app.close());
  if (prepare) {
    await prepare(app);
    await app.restart();
  }
  return app;
}

/** Starts the application in a household that the panel has changed in these ways. */
export const startWith = (changes?: object, options?: Options) =>
  startApp(options, changes && (({ panel }) => panel.household(changes)));
