import type { Page } from "playwright-core";
import { expect, it } from "vitest";

import { askCloud, refused } from "../support/cloud";
import { saveAtSecondTry } from "../support/flows";
import { startWith } from "../support/journey";
import type { App } from "../support/start";
import {
  answer,
  button,
  choose,
  flickDrum,
  gone,
  leaveBy,
  openTab,
  press,
  sent,
  stands,
  toggle,
  told,
  turnDrum,
} from "../support/steps";
import { holdAnswer } from "../support/traffic";

const SETTINGS = /^POST .*plan_settings$/;

async function openRateSetting() {
  const app = await startWith();
  await openTab(app.page, "Energy");
  await press(app.page, /^Utility room/, "1W", "Select Rate Plan");
  await told(app.page, "Setting up buying power");
  const path = (await app.panel.requests()).findLast((request) =>
    request.path.endsWith("plan_settings"),
  )?.path;
  return { app, page: app.page, path: path?.replace(/^\/api/, "") };
}

const lastSent = async ({ panel }: App) => (await sent(panel, SETTINGS)).at(-1);

const tradeRow = (page: Page, trade: "Buy" | "Sell") =>
  page.getByTestId("energy-trade").filter({ hasText: trade }).last();

/** Waits until the week's graph, which lies under the rate screens, charges that price for each kWh. */
async function expectCharges(page: Page, trade: "Buy" | "Sell", price: number) {
  const error = async () => {
    const figures = (await tradeRow(page, trade).textContent())?.match(/[\d,.]+/g) ?? [];
    const [kWh = 0, yen = 0] = figures.map((figure) => Number(figure.replaceAll(",", "")));
    return kWh > 0 ? Math.abs(yen - kWh * price) : Infinity;
  };
  // The row rounds to whole kWh and whole yen.
  await expect.poll(error).toBeLessThanOrEqual(price / 2 + 0.5);
}

async function pick(page: Page, cell: string, entry: string) {
  await press(page, cell);
  await choose(page, entry);
  await page.getByRole("radio").first().waitFor({ state: "detached" });
}

it("chooses a plan from the catalogue of another area, and the graph's charges follow", async () => {
  const { app, page, path } = await openRateSetting();
  await expectCharges(page, "Buy", 28.4);
  await press(page, "Setting up buying power");
  // The list of companies fills although it opens before the catalogue has come.
  const release = await holdAnswer(page, "**/electricity_charges/plans*");
  await pick(page, "Tokyo", "Kansai");
  await expect.poll(() => button(page, "Save").isDisabled()).toBe(true);
  await press(page, "Unselected");
  await told(page, "Naniwa Power");
  await expect.poll(() => page.getByRole("radio").allTextContents()).toEqual(["Naniwa Power", "Voltiq"]);
  release();
  await leaveBy(page, "Back");
  await pick(page, "Unselected", "Naniwa Power");
  await pick(page, "Unselected", "Household B");
  await press(page, /^Capacity/);
  await turnDrum(page, "Capacity", 2);
  await press(page, /^Every month/);
  await turnDrum(page, "Every month", 19);
  await press(page, "Back");
  await answer(page, "Keep editing");

  await saveAtSecondTry(app, `POST ${path}`);
  const plan = { plan_slug: "household-b", plan_type: "main_switch", retailer_slug: "naniwa" };
  const buy = { area: 6, setting_type: "retailer", simple_kenshin_day: 20 };
  expect(await lastSent(app)).toEqual({ buy: { ...buy, retailer_plan_setting: { ...plan, capacity: 8 } } });
  await expectCharges(page, "Buy", 23.2);
  await press(page, "Setting up buying power");
  await told(page, "Household B");
  await button(page, /^Capacity ?8 ?kVA/).waitFor();

  await press(page, /^Every month/);
  await turnDrum(page, "Every month", 4);
  const larger = { ...plan, capacity: 9 };
  await askCloud(app, path!, { buy: { ...buy, retailer_plan_setting: larger } });
  await leaveBy(page, "Save");
  expect(await lastSent(app)).toEqual({
    buy: { ...buy, simple_kenshin_day: 5, retailer_plan_setting: larger },
  });
});

it("takes a plan by hand, with tiers and then with time slots", async () => {
  const { app, page } = await openRateSetting();
  const group = (name: string) => page.getByRole("group", { name });
  const manualSetting = async () =>
    ((await lastSent(app)) as { buy: { manual_plan_setting: object } }).buy.manual_plan_setting;

  await press(page, "Setting up buying power", "Standard S", "Set up manually");
  await told(page, "YOUR RATE PLAN");
  await expect.poll(() => button(page, "Save").isDisabled()).toBe(true);
  await page.getByRole("textbox", { name: "Plan name" }).fill("Family");
  await page.getByRole("textbox", { name: "Rate" }).fill("09x");
  await group("SECOND LEVEL RATE").getByRole("button").first().click();
  await turnDrum(page, "SECOND LEVEL RATE", 878);
  await leaveBy(page, "Save");
  await told(page, "Miyako Electric(Set up manually)");
  await leaveBy(page, "Save");
  const names = { retailer_name: "Miyako Electric", plan_name: "Family" };
  const tiers = [
    { from: 0, unit_price: 19.88 },
    { from: 120, unit_price: 26.46 },
    { from: 999, unit_price: 30.57 },
  ];
  expect(await manualSetting()).toEqual({
    ...names,
    pricing_type: "usage",
    pricing_table: { basic: 9, metered_rates: tiers },
  });

  await press(page, "Setting up buying power", "Family(Set up manually)", "Set up manually");
  await group("THIRD LEVEL RATE").getByText("1000 ~").waitFor();
  await choose(page, "Time plan");
  await press(page, "Add time slot");
  await group("TIME SLOT 2").getByRole("button").first().click();
  await turnDrum(page, "TIME SLOT 2", 3);
  await press(page, "Add time slot");
  await told(page, "Time slot can't be added");
  await answer(page, "OK");
  await leaveBy(page, "Save");
  await leaveBy(page, "Save");
  const slots = [
    { from: 6, unit_price: 25.8 },
    { from: 1, unit_price: 17.78 },
    { from: 5, unit_price: 17.78 },
  ];
  expect(await manualSetting()).toEqual({
    ...names,
    pricing_type: "time",
    pricing_table: { basic: 9, metered_rates: slots },
  });
});

it("sets the selling rate exactly, and the graph's charges follow it and the switch", async () => {
  const { app, page, path } = await openRateSetting();
  await refused(app, `GET ${path}`, () => press(page, "Setting up selling power"));
  await press(page, "Reload", /^Rate/);
  await Promise.all([flickDrum(page, "yen", 7), flickDrum(page, "Hundredths", 56)]);
  await button(page, /^Rate ?7.56/).waitFor();
  await saveAtSecondTry(app, `POST ${path}`);
  expect(await lastSent(app)).toEqual({ sell: { unit_price: 7.56 } });
  await expectCharges(page, "Sell", 7.56);
  await press(page, "Setting up selling power");
  await told(page, "7.56");
  await leaveBy(page, "Back");

  await refused(app, `POST ${path}`, () => toggle(page, "Show Estimated Rates").click());
  await stands(page, "Show Estimated Rates", true);
  await toggle(page, "Show Estimated Rates").click();
  await gone(page, "Show Estimated Rates");
  expect(await lastSent(app)).toEqual({ enable: false });
  await expect.poll(() => tradeRow(page, "Sell").textContent()).toMatch(/kWh\s*-\s*yen$/);
});
