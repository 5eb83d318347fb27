import { afterEach, expect, it, vi } from "vitest";

import {
  convertElectricityDashboardDataByTimezone,
  convertRFC3339FormatStringToDate,
  getJSTUnixTime,
} from "./japanTime";

const phoneAt = (hoursEast: number) =>
  vi.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(-hoursEast * 60);

afterEach(() => {
  vi.restoreAllMocks();
});

it.each([
  [9, 0],
  [0, -32400],
  [-5, -50400],
  [10, 3600],
])("moves Japan's buckets to a clock %i hours east of UTC and back", (hoursEast, shift) => {
  phoneAt(hoursEast);
  const body = {
    charges: 1,
    time_series: { home_consumed: [[100_000, 2]], to_grid: [], other: [[100_000, 3]] },
  } as unknown as Parameters<typeof convertElectricityDashboardDataByTimezone>[0];
  const moved = convertElectricityDashboardDataByTimezone(body);
  expect(getJSTUnixTime(100_000)).toBe(100_000 + shift);
  expect(moved).toEqual({
    charges: 1,
    time_series: { home_consumed: [[100_000 - shift, 2]], to_grid: [], other: [[100_000, 3]] },
  });
  expect(moved === body).toBe(shift === 0);
});

it.each([
  [9, "7/4 09:05"],
  [2, "7/4 02:05"],
  [5.5, "7/4 05:35"],
  [-5, "7/3 19:05"],
])("shows a moment on a clock %d hours east of UTC as %s", (hoursEast, label) => {
  phoneAt(hoursEast);
  expect(convertRFC3339FormatStringToDate("2024-07-04T09:05:00+09:00")).toEqual({
    instant: new Date("2024-07-04T00:05:00Z"),
    utcOffset: hoursEast * 60,
    label,
  });
});
