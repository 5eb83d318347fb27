/*
 * Compares the energy graph with the series that the simulated cloud holds, and walks through its
 * periods, views, filters and failures. Expected totals are summed from the stored answers and
 * matched with the figures read from the screen, within the error of rounding. Where a case needs
 * data that the cloud lacks, a fault replaces an answer, and it must be set before the press that
 * triggers the request. Each test starts a fresh app in the shared `app` and opens the graph,
 * which begins at today.
 */
import { expect, it } from "vitest";

import { refuseNext, stored } from "../support/cloud";
import { startApp } from "../support/journey";
import { pressBackKey } from "../support/phone";
import type { App } from "../support/start";
import { answer, button, press, told } from "../support/steps";
import { holdAnswer } from "../support/traffic";
import { DASHBOARD, HUB, openGraph, shown, stepBack, swipe, textOf, todayOf, worded } from "./steps";

let app: App;

const SHORT = { year: "numeric", month: "short", day: "numeric" } as const;

/**
 * Gives the start of a Japanese day in Unix seconds, nine hours before midnight UTC. The month
 * counts from 0, and days out of range roll over. For January 10, 1970 that is 777,600 - 32,400 =
 * 745,200.
 */
const japaneseMidnight = (year: number, month: number, day: number) =>
  Date.UTC(year, month, day) / 1000 - 9 * 3600;

/** Finds the numbers before "kWh" and "yen", each with the error that its rounding may have caused. */
const figuresOf = (text: string) =>
  [...text.matchAll(/([\d,.]+)(?:kWh|yen)/g)].map(([, figure = ""]) => ({
    value: Number(figure.replaceAll(",", "")),
    slack: figure.includes(".") ? 0.051 : 0.51,
  }));

/** Lists the figures that differ from the expected ones. `drift` allows for a period that is still running. */
async function wrongFigures(texts: Promise<string[]>, expected: number[], drift = 0) {
  // Figures and expected values are paired by position, so both must come in the same order.
  // "12.3kWh" passes for 12.34, as 0.04 is within 0.051. A figure that is absent gives "undefined
  // for 12.34", and an empty result means that all expected values were found.
  const figures = figuresOf((await texts).join(" "));
  return expected.flatMap((value, index) => {
    const figure = figures[index];
    return figure && Math.abs(figure.value - value) <= figure.slack + drift
      ? []
      : `${figure?.value} for ${value}`;
  });
}

// The periods start at Japanese midnight in both runs, whatever time zone the phone is set to.
it.each(["Asia/Tokyo", "UTC"])("tells what the cloud's series add up to, in %s", async (timezoneId) => {
  app = await startApp({ timezoneId });
  const { page } = app;
  await openGraph(page);
  const { year, month, day } = await todayOf(page);

  async function expectTotalsOf(request: string, drift = 0) {
    const { time_series, charges, scores } = await stored(app, `${DASHBOARD}/${request}`);
    // Each point is a pair of time and energy. A null energy counts as 0 in the addition, so gaps
    // do not spoil the sum.
    const sum = (name: string) =>
      (time_series[name] as number[][]).reduce((all, [, kWh = 0]) => all + kWh, 0);
    // Energy and then money, bought before sold: the order in which the two rows show them.
    const trade = [sum("from_grid"), charges.from_grid.charge, sum("to_grid"), charges.to_grid.charge];
    // The tab underneath has rows with the same test id, so the last two are the graph's.
    const rows = () =>
      page
        .getByTestId("energy-trade")
        .allTextContents()
        .then((all) => all.slice(-2));
    await expect.poll(() => wrongFigures(rows(), trade, drift)).toEqual([]);
    // Any other status must show a dash in place of the number, even if the cloud sends a value.
    const { status, value } = scores.self_consumption_score;
    await expect
      .poll(() => button(page, /^Tavelo Score/).textContent())
      .toContain(`${status === "maybe_valid" ? value : "-"}Pt`);

    // The names follow the order of the legend, because the figures are compared by position.
    for (const [view, names] of [
      ["Home", ["home_consumed"]],
      ["Solar", ["from_solar_power", "from_fuel_cell"]],
      ["EV/Battery", ["from_evcd", "to_evcd", "from_storage_battery", "to_storage_battery"]],
    ] as const) {
      await press(page, `Show ${view} graph`);
      const legend = () => page.getByTestId("energy-legend").allTextContents();
      await expect.poll(() => wrongFigures(legend(), names.map(sum), drift)).toEqual([]);
      // A path counts once it has something to draw, which an "M" at the start of its data shows.
      await expect.poll(() => shown(page, "energy-series").locator("path[d^=M]").count()).toBeGreaterThan(0);
    }
  }

  // Yesterday is complete, so its totals cannot grow between reading the cloud and reading the
  // screen.
  await stepBack(page).click();
  await expectTotalsOf(`hourly?from=${japaneseMidnight(year, month, day - 1)}`);
  await press(page, "1W");
  // The week still ends yesterday: on the 15th it runs from the 8th to the 14th.
  await expectTotalsOf(`daily?from=${japaneseMidnight(year, month, day - 7)}`);

  await press(page, "1M");
  await stepBack(page).click();
  // The month shown is the one that holds yesterday. On the 1st that is already the previous
  // month, so one step back leads two months before today's. On March 1 this gives 0, January.
  const earlier = day === 1 ? month - 2 : month - 1;
  // Day 0 of the following month is the last day of the wanted one, which also yields the number
  // of days. On January 1 the month is -2, and the date rolls back to November 30 of the year
  // before.
  const last = new Date(Date.UTC(year, earlier + 1, 0));
  await expectTotalsOf(`daily?from=${japaneseMidnight(year, earlier, 1)}&days=${last.getUTCDate()}`);
  await press(page, "1Y");
  // That year may still be running, so its totals may move a little during the comparison.
  await expectTotalsOf(`monthly?from=${japaneseMidnight(last.getUTCFullYear(), 0, 1)}`, 2);
});

it("moves through time by button, swipe and calendar", async () => {
  app = await startApp();
  const { page, panel } = app;
  await openGraph(page);
  const { year, month, day } = await todayOf(page);
  const daysAgo = (count: number) => worded(year, month, day - count, SHORT);
  await expect.poll(() => button(page, "Next").isDisabled()).toBe(true);

  await swipe(page, "energy-chart", 100, 180);
  await told(page, daysAgo(1));
  // Neither a short swipe nor one from the labels counts.
  await swipe(page, "energy-chart", 100, 115);
  await swipe(page, "energy-chart", 10, 150);
  // Had one of the two swipes counted, this step would land three days back instead of two.
  await stepBack(page).click();
  await told(page, daysAgo(2));
  await swipe(page, "energy-chart", 200, 100);
  await told(page, daysAgo(1));

  // The date label opens the calendar. The chosen day becomes the end of the week, so three days
  // ago gives the span from nine to three days ago.
  await press(page, daysAgo(1), worded(year, month, day - 3, { dateStyle: "long" }), "1W");
  await press(page, `${daysAgo(9)} - ${daysAgo(3)}`, "Today");
  await told(page, `${daysAgo(6)} - ${daysAgo(0)}`);

  // The calendar ends where the data ends, however far back that is.
  await page.getByRole("dialog").waitFor({ state: "detached" });
  const body = { time_series: {}, available_from: "1970-01-10T00:00:00+09:00" };
  // The replaced answer is for the week reached by the next step back, and it moves the start of
  // the data to 1970.
  await panel.fault({ method: "GET", path: `${DASHBOARD}/daily`, body });
  await stepBack(page).click();
  await press(page, `${daysAgo(13)} - ${daysAgo(7)}`);
  const calendar = page.getByRole("dialog");
  // The wheel turns whatever lies under the mouse, so the pointer has to rest on the calendar
  // first.
  await calendar.getByRole("button", { pressed: true }).hover();
  // Over fifty years of months are on offer, but just a few may be in the document at once.
  await expect.poll(() => calendar.getByRole("heading").count()).toBeLessThan(10);
  await page.mouse.wheel(0, -300_000);
  await expect.poll(() => button(page, "January 9, 1970").isDisabled()).toBe(true);
  await panel.fault({
    method: "GET",
    path: `${DASHBOARD}/daily`,
    status: 400,
    body: { code: 400_000, message: "Too long ago" },
  });
  await press(page, "January 10, 1970");
  await told(page, "Too long ago");
  await answer(page, "OK");
  // The chosen period stands although its load failed. It starts before the first day with data,
  // so there is no step further back.
  await told(page, "Jan 4, 1970 - Jan 10, 1970");
  await expect.poll(() => stepBack(page).isDisabled()).toBe(true);
});

it("says which period could not be loaded, and keeps the way back free while one loads", async () => {
  app = await startApp();
  const { page } = app;
  await openGraph(page);
  await refuseNext(app.panel, `GET ${DASHBOARD}/daily`);
  await press(page, "1W");
  await told(page, "This couldn't be loaded.");
  expect(await page.getByTestId("energy-legend").count()).toBe(0);
  await press(page, "Reload");
  await shown(page, "energy-series").waitFor({ state: "attached" });

  // The answer is held before "1Y" is pressed, which keeps the graph loading while the back key is
  // tried.
  const release = await holdAnswer(page, `**${DASHBOARD}/monthly*`);
  await press(page, "1Y");
  await page.getByRole("progressbar", { name: "Loading" }).last().waitFor();
  await pressBackKey(page);
  await shown(page, "energy-house").waitFor();
  release();
});

it("compares, filters, explains the score and changes the hub", async () => {
  app = await startApp();
  const { page } = app;
  await openGraph(page);
  await press(page, "1W");
  // Resolved at each use, so the same locator counts the layers of whichever view is open.
  const layers = shown(page, "energy-series").locator("path");
  await expect.poll(() => layers.count()).toBe(3);
  await expect.poll(() => page.getByRole("switch").count()).toBe(0);

  await press(page, "Show Solar graph");
  await page.getByRole("switch", { name: "Prev week" }).click();
  await expect.poll(() => page.getByTestId("energy-previous").locator("path[d^=M]").count()).toBe(2);
  await press(page, "Filter");
  await page.getByRole("checkbox", { name: "EneFarm", exact: true }).click();
  await press(page, "Close");
  // Each source accounts for two paths: two remain for solar power alone, and four are there once
  // EneFarm is back.
  await expect.poll(() => layers.count()).toBe(2);
  // The legend offers the same filter, and finding its box unchecked shows that it follows the
  // dialog.
  await page.getByRole("checkbox", { name: /^EneFarm:/, checked: false }).click();
  await expect.poll(() => layers.count()).toBe(4);

  // Summary does not carry over to a month, so Home gets selected. The comparison is still
  // switched on, now under the name for months.
  await press(page, "Show Summary graph", "1M");
  await page.getByRole("button", { name: "Show Home graph", pressed: true }).waitFor();
  await page.getByRole("switch", { name: "Prev month", checked: true }).waitFor();

  await press(page, /^Tavelo Score/);
  await told(page, "What's Tavelo score?");
  await press(page, "Close", "Switch Device", "Garage");
  await page.getByRole("button", { name: "Show Solar graph" }).waitFor({ state: "detached" });
  await expect.poll(() => page.getByRole("button", { name: "Select Rate Plan" }).count()).toBe(0);
  await press(page, "Switch Device", "Annexe");
  await told(page, "Let's collect data");

  await press(page, "Switch Device", "Utility room", "1D");
  // Just the name of the weather's place is needed from this answer.
  const { weather } = await stored(app, `${DASHBOARD}/hourly?from=1`);
  await press(page, weather.metadata.point_name);
  await shown(page, "energy-chart").waitFor({ state: "hidden" });
});

it("draws a sensible chart of series that are empty, zero, full of gaps, negative or huge", async () => {
  app = await startApp();
  const { page, panel } = app;
  const complaints: string[] = [];
  // Attached before the graph opens, so errors from its first drawing are caught too.
  page.on("console", (message) => message.type() === "error" && complaints.push(message.text()));
  await openGraph(page);
  const { year, month, day } = await todayOf(page);

  const cases: [values: (number | null)[], total: string][] = [
    [[], ""],
    [[0, 0, 0], "Home:0kWh"],
    [[null, 2, null], "Home:2kWh"],
    [[-1, -2], "Home:-3kWh"],
    [[3e9, 1], "Home:3,000,000,001kWh"],
  ];
  await press(page, "Show Home graph");
  for (const [index, [values, total]] of cases.entries()) {
    // Each case takes a day further back, starting with yesterday, so that every step asks for a
    // day not yet loaded.
    const from = japaneseMidnight(year, month, day - 1 - index);
    const home_consumed = values.map((value, hour) => [from + hour * 3600, value]);
    const dashboard = {
      time_series: { home_consumed, to_grid: null },
      available_from: "2000-01-01T00:00:00Z",
    };
    await panel.fault({ method: "GET", path: `${DASHBOARD}/hourly`, body: dashboard });
    const power = `/1/devices/${HUB}/electricity/time_series/instantaneous`;
    // The day view draws on this second series as well, so both answers are replaced before the
    // step back.
    await panel.fault({ method: "GET", path: power, body: { home_consumed, grid: null } });
    await stepBack(page).click();
    await told(page, worded(year, month, day - 1 - index, SHORT));
    await page.getByTestId("energy-series").waitFor({ state: "attached" });
    await expect.poll(() => textOf(page, "energy-legend")).toBe(total);
    expect(await page.locator("body").innerHTML()).not.toMatch(/NaN|Infinity/);
  }
  // The last case is still on the screen here, and its axis must shorten the huge values.
  await expect.poll(() => textOf(page, "energy-chart")).toContain("1G2G3G");
  expect(complaints).toEqual([]);
});
