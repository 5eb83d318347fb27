/*
 * Starts the application in Japanese and checks its own texts, the way its lines break, and a
 * message that answers a refused deletion. The single test walks on through one running
 * application, so its steps depend on their order.
 */
import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import type { App } from "../support/start";
import { answer, leaveBy, press, told } from "../support/steps";

let app: App;

it("speaks Japanese from the first screen on, and breaks lines between phrases", async () => {
  app = await startApp({ lang: "ja" });
  const tab = app.page.getByRole("tab").first();
  expect(await tab.innerText()).toBe("コントロール");
  // The computed style is what the browser really applies: a value it doesn't know would be
  // dropped and not show up here.
  const breaks = await tab.getByText("コントロール").evaluate((text) => {
    const { wordBreak, lineBreak } = getComputedStyle(text);
    return [wordBreak, lineBreak];
  });
  expect(breaks).toEqual(["auto-phrase", "strict"]);
  await press(app.page, /^エアコン/);
  await told(app.page, "風量");

  // The cloud's refusals are in the user's language, too.
  await leaveBy(app.page, "閉じる");
  await press(app.page, "設定", /^東京の家/, "ホームを削除");
  await answer(app.page, "削除する");
  await told(app.page, /^先にホームのOvraを削除するか/);
});
