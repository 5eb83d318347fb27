/*
 * Checks the calculations behind the whole-home chart against one small set of hourly values:
 * summing them into bars, noticing missing data, choosing the first selection, laying out the bars
 * and wording the labels.
 */
import { afterEach, expect, it } from "vitest";

import { i18n } from "@/i18n";
import { dayjs } from "@/i18n/dates";

import { chartTerm } from "../hub/chartTerm";
import { axisTop, createEnergyAllRectChart, nearestBar } from "./bars";
import { barLabel } from "./labels";
import { defaultBar, lacksData, summarizeByMode } from "./summary";

/**
 * The keys are year, month, day and hour, so 2024030502 is 2 o'clock on 5 March. The null is an
 * hour without a measurement, and 29 February lies just outside the month under test.
 */
const values = { 2024030502: 2, 2024030501: 1, 2024030503: null, 2024030423: 7, 2024022923: 9 };
const column = { title: "", payload: {}, unit: { symbol: "kWh", exponent: -3 }, values };
const entries = (...all: number[]) => all.map((value, index) => ({ key: String(index), value }));
const march5 = dayjs("2024-03-05T02:30");

// The locale is shared by the whole module, so a test that sets it would otherwise pass it on to
// the next.
afterEach(() => {
  i18n.locale = "en";
});

it("adds a month's days up from their hours", () => {
  // The null hour counts as 0, so 5 March comes to 1 + 2 + 0 = 3 in the month.
  expect(summarizeByMode("DAY", march5, column).map(({ value }) => value)).toEqual([1, 2, 0]);
  expect(summarizeByMode("MONTH", march5, column)).toEqual([
    { key: "20240304", value: 7 },
    { key: "20240305", value: 3 },
  ]);
});

it("is content with any hour of a day, but wants every day of a month", () => {
  expect(lacksData("DAY", march5, [column])).toBe(false);
  expect(lacksData("DAY", march5.add(1, "day"), [column])).toBe(true);
  expect(lacksData("MONTH", march5, [column])).toBe(true);
  expect(lacksData("YEAR", march5, [])).toBe(true);
});

// The present is 02:30 on 5 March, so the bar for 3 o'clock is passed over and index 1 is
// selected.
it.each([
  ["DAY", "2024-03-05", { index: 1, value: 2 }],
  ["DAY", "2024-03-04", { index: 0, value: 7 }],
  ["MONTH", "2024-03-01", { index: 1, value: 3 }],
  ["MONTH", "2024-02-10", { index: 0, value: 9 }],
] as const)("selects the latest bar of the %s of %s", (mode, day, bar) => {
  const date = dayjs(day);
  expect(defaultBar(mode, date, summarizeByMode(mode, date, column), march5)).toMatchObject(bar);
});

it("spreads the bars over the width, and finds the one under a finger", () => {
  // Three bars and two equal gaps share 100, which gives 20 each. A negative value has height 0,
  // and a lone bar takes half the width, centred.
  expect(createEnergyAllRectChart(entries(5, -1, 10), 10, 100, 50)).toEqual([
    { x: 0, width: 20, height: 25 },
    { x: 40, width: 20, height: 0 },
    { x: 80, width: 20, height: 50 },
  ]);
  expect(createEnergyAllRectChart(entries(0), 0, 100, 50)).toEqual([{ x: 25, width: 50, height: 0 }]);
  // Positions beyond either end go to the outer bars. 20 is midway between the left edges 0 and 40
  // and goes to the first.
  expect([-30, 20, 21, 500].map((x) => nearestBar(x, 3, 100))).toEqual([0, 0, 1, 2]);
  expect(axisTop(entries(40), column.unit)).toBe(0.1);
  expect(axisTop(entries(150), { symbol: "L", exponent: 0 })).toBe(200);
});

it.each([
  ["en", "12PM", "5th", "Mar 1 - 31, 2024"],
  ["ja", "午後0時", "5日", "2024年3月1日 - 31日"],
])("words times in %s", (locale, noon, day, month) => {
  i18n.locale = locale;
  expect([barLabel("DAY", march5.hour(12)), barLabel("MONTH", march5)]).toEqual([noon, day]);
  expect(chartTerm("MONTH", march5.date(1).unix(), march5.date(31).unix())).toBe(month);
});
