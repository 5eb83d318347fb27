import { beforeEach, expect, it } from "vitest";

import { leap } from "../support/clock";
import { changeElsewhere } from "../support/cloud";
import { startApp } from "../support/journey";
import { middleOf } from "../support/pointer";
import type { App } from "../support/start";
import { button, press, sent } from "../support/steps";

const QUARTER = 16 * 60_000;

let app: App;

beforeEach(async () => {
  app = await startApp({ clock: true });
});

it("learns within a quarter of an hour what the phones have changed, and says nothing about an outage", async () => {
  const { page, panel } = app;
  const energy = async () => (await sent(panel, "GET /1/homes/home-tokyo/energy")).length;
  const before = await energy();
  await changeElsewhere(app, "/1/appliances/tv-living-room", { nickname: "Big screen", image: "ico_tv" });
  // A request that fails is repeated once.
  await panel.fault({ method: "GET", path: "/3/dashboard", status: 500, times: 2 });
  await leap(page, QUARTER);
  await leap(page, 1000);
  expect(await page.getByRole("alertdialog").count()).toBe(0);
  expect(await button(page, /^Big screen/).count()).toBe(0);
  // A cloud that is down isn't asked for the rest.
  expect(await energy()).toBe(before);
  await leap(page, QUARTER);
  await button(page, /^Big screen/).waitFor();
  expect(await energy()).toBeGreaterThan(before);
});

it("leaves the finger the temperature that it holds", async () => {
  const { page, panel } = app;
  await press(page, /^Air conditioner/);
  const slider = page.getByRole("slider", { name: "Target temp" });
  const reads = (temperature: string) =>
    slider.and(page.locator(`[aria-valuetext="${temperature}°"]`)).waitFor();
  const settings = "/2/appliances/aircon-living-room/aircon_settings";
  const refreshTo = async (temperature: string) => {
    await changeElsewhere(app, settings, { temperature, operation_mode: "warm", air_volume: "3" });
    const refreshed = page.waitForResponse("**/api/3/dashboard?*");
    await leap(page, QUARTER);
    await refreshed;
    await leap(page, 1000);
  };
  const { x, y } = await middleOf(slider);
  await page.mouse.move(x, y);
  await page.mouse.down();
  // A finger that only rests on the column lets the level go, and then moves it from there.
  await refreshTo("20.5");
  await reads("20.5");
  await page.mouse.move(x, y - 40, { steps: 8 });
  await reads("24.0");

  await refreshTo("19");
  await page.mouse.up();
  await expect
    .poll(() => sent(panel, `POST ${settings}`))
    .toMatchObject([{}, {}, { temperature: "24", air_volume: "3" }]);
});
