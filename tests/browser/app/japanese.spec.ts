import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import type { App } from "../support/start";
import { press, told } from "../support/steps";

let app: App;

it("speaks Japanese from the first screen on, and breaks lines between phrases", async () => {
  app = await startApp({ lang: "ja" });
  const tab = app.page.getByRole("tab").first();
  expect(await tab.innerText()).toBe("コントロール");
  const breaks = await tab.getByText("コントロール").evaluate((text) => {
    const { wordBreak, lineBreak } = getComputedStyle(text);
    return [wordBreak, lineBreak];
  });
  expect(breaks).toEqual(["auto-phrase", "strict"]);
  await press(app.page, /^エアコン/);
  await told(app.page, "風量");
});
