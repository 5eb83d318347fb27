import { expect, it } from "vitest";

import { refused } from "../support/cloud";
import { startWith } from "../support/journey";
import { answer, button, openTab, press, sent, told } from "../support/steps";

// The dearest two hours are 18:00 to 20:00, and around noon the price is below zero.
const today = Array.from({ length: 48 }, (_, half) => (half >= 36 && half < 40 ? 30 : half === 24 ? -3 : 10));

it("shows the prices of today and tomorrow on Japan's clock, also at UTC", async () => {
  const app = await startWith({ marketPrices: { today, tomorrow: null } }, { timezoneId: "UTC" });
  const { page } = app;
  await openTab(page, "Energy");
  const card = page.getByRole("group", { name: "Market Linked Automation for AC" });
  await card.getByText(/is during 18:00-20:00 in the Tokyo area/).waitFor();
  await card.getByText("-5", { exact: true }).waitFor();

  const plot = { left: 28, width: 390 - 32 - 60 };
  const hourAt = (x: string | null) => ((Number(x) - plot.left) / plot.width) * 24;
  expect(hourAt(await card.locator("rect").getAttribute("x"))).toBeCloseTo(18);
  const marker = hourAt(await card.getByTestId("time-marker").getAttribute("x1"));
  expect(marker).toBeGreaterThanOrEqual(0);
  expect(marker).toBeLessThan(24);

  await card.getByRole("tab", { name: "TOMORROW" }).click();
  await card.getByText("PRICE IS NOT AVAILABLE TO VIEW").waitFor();
  await card.getByText(/^Prices have not yet been made public/).waitFor();
  await expect.poll(() => card.getByTestId("time-marker").count()).toBe(0);

  const battery = page.getByRole("group", { name: "Market Linked Automation for battery" });
  await battery.getByText("Discharge").waitFor();
  await expect.poll(() => battery.getByText("PRICE IS NOT AVAILABLE TO VIEW").count()).toBe(0);

  await press(page, "Change mode from noon to night");
  await answer(page, "OK");
  await press(page, "Change mode from night to noon");
  await refused(app, "GET /1/homes/home-tokyo/energy", () => answer(page, "OK"));
  await button(page, "Change mode from noon to night").waitFor();
});

it("pages through the saved amounts, and asks for each month once", async () => {
  const months = [0, 1, 2].map((back) => {
    const now = new Date(Date.now() + 9 * 3_600_000);
    const first = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - back));
    const caption = `${first.toLocaleString("en", { month: "short", timeZone: "UTC" })}, ${first.getUTCFullYear()}`;
    const key = first.toISOString().slice(0, 7).replace("-", "");
    return { caption, request: `GET /1/homes/home-tokyo/save_ac_energy/saved_cost/${key}` };
  });
  const [current, last, third] = months as [(typeof months)[0], (typeof months)[0], (typeof months)[0]];
  const app = await startWith({ hub: { id: "hub-6w124050003678", zeel: { linked: true } } });
  const { page, panel } = app;
  await openTab(page, "Energy");
  await press(page, /Amount of energy saved/);
  await told(page, "2: Balance");
  await told(page, /^Amount \w+, \d{4}$/);
  await press(page, /Cumulative total: about 7,252 yen/);
  await told(page, "Activated 19 times");
  await expect.poll(() => button(page, "Next").isDisabled()).toBe(true);

  await refused(app, third.request, () => press(page, "Previous"));
  await told(page, last.caption);
  await refused(app, third.request, () => press(page, "Previous"));
  await told(page, third.caption);
  await press(page, "Reload");
  await told(page, "you have saved.");
  await press(page, "Next", "Next");
  await told(page, current.caption);
  const counts = await Promise.all(months.map(async ({ request }) => (await sent(panel, request)).length));
  expect(counts).toEqual([1, 1, 3]);
});
