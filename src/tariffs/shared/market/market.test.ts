/*
 * Checks the path from a day's prices to the plot, its line and the footers' words. Most cases use
 * the fallback's prices with a fixed date, so the results don't depend on the day of the run.
 */
import { afterEach, expect, it, vi } from "vitest";

import type { JepxDay } from "@/model/energy";
import { toSeconds } from "@/tariffs/shared/charts/japanClock";
import { ticksOf } from "@/ui/charts/scales";

import { getFallbackJepx, getSampleJepxStorageBatteryResponse } from "./days";
import { createLineChart, createLineChartsByRanges, thresholdY, toPricePlot } from "./pricePlot";
import { notificationFooter, semFooter } from "./status";

// Without this, the last stubbed time zone would leak into later tests.
afterEach(() => vi.unstubAllEnvs());

const { prices } = getFallbackJepx();
const day = "2026-03-14T00:00:00+09:00";
const at = (time: string, date = 14) => `2026-03-${date}T${time}:00+09:00`;

// Each half hour is 10 wide on this card.
const WIDTH = 60 + 480;
/**
 * The x of each move or line command is read from the path; the default covers a piece that wasn't
 * drawn.
 */
const xsOf = (path = "") => [...path.matchAll(/[ML]([\d.]+)/g)].map(([, x]) => Number(x));

it.each(["Asia/Tokyo", "UTC", "America/New_York"])("draws Japan's day on a phone in %s", (zone) => {
  vi.stubEnv("TZ", zone);
  const plot = toPricePlot({ day, prices }, WIDTH);
  const line = xsOf(createLineChart(plot));
  expect([line.length, line[0], line.at(-1)]).toEqual([48, 28, 28 + 470]);
  // The first period starts inside the half hour of 15:30, so its piece begins at index 31 and
  // ends at index 43, which is 21:30. The second lies two days later, holds no points and yields
  // no piece.
  const [piece, ...others] = createLineChartsByRanges(plot, [
    { from: at("15:40"), to: at("21:30") },
    { from: at("10:00", 16), to: at("11:00", 16) },
  ]);
  expect(xsOf(piece)).toEqual(line.slice(31, 44));
  expect(others).toEqual([]);
  const peaks = [
    { from: at("09:30"), to: at("11:00") },
    { from: at("22:00"), to: at("00:00", 15) },
  ];
  expect(semFooter({ day, prices, peaks, is_active: true }, 3)).toContain(
    "9:30-11:00&22:00-24:00 in the Tokyo",
  );
  expect(notificationFooter("within", [at("00:00"), at("14:30")].map(toSeconds))).toBe(
    "We notify you at 0:00 and 14:30",
  );
  expect(notificationFooter("no_data", [])).toContain("not yet been made public");
});

it.each([
  [prices, [10, 12, 14, 16, 18]],
  [getSampleJepxStorageBatteryResponse().prices, [5, 10, 15, 20]],
  [
    [12, 12],
    [11, 11.5, 12, 12.5, 13],
  ],
  [
    [-3, null as never, 8],
    [-4, -2, 0, 2, 4, 6, 8],
  ],
])("gives every day an axis with some height", (values, ticks) => {
  // Equal prices are widened by 1 on both sides, and a null price is skipped and not drawn as
  // zero.
  const plot = toPricePlot({ day, prices: values }, WIDTH);
  expect(ticksOf(plot.yScale)).toEqual(ticks);
  expect(createLineChart(plot)).not.toContain("NaN");
});

it("keeps the threshold's line on the plot", () => {
  // The axis runs from 10 to 18 over a height of 156 below a top of 28, so 14 lands halfway at 28
  // + 78 = 106. The other two lie beyond the axis and stop at its ends.
  const plot = toPricePlot({ day, prices }, WIDTH);
  expect([5, 14, 99].map((threshold) => thresholdY(plot, threshold))).toEqual([184, 106, 28]);
});

it.each<[Partial<JepxDay>, string]>([
  [{ prices: undefined, is_active: false }, "not yet been made public"],
  [{ prices: [] }, "not yet been made public"],
  [{ is_active: false }, "is turned OFF"],
  [{ peaks: undefined }, "no activation time"],
  [{ threshold: 0 }, "there will be no active period"],
  [{ threshold: 11.71 }, "there will be no active period"],
  [{ threshold: 11 }, "lower than today's lowest"],
  [{ threshold: 17 }, "higher than today's peak"],
])("explains a day with %j", (changes, words) => {
  // The lowest price is 11.71, so a threshold equal to it still counts as within.
  expect(semFooter({ day, prices, is_active: true, peaks: [], ...changes }, 3)).toContain(words);
});
