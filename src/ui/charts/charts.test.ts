import { expect, it } from "vitest";

import { formatter, roundNumber, tickText } from "./numbers";
import { ticksOf, valueScale } from "./scales";

it.each([
  [0, 1.23, "0.00 0.50 1.00 1.50"],
  [-1.23, 1.23, "-1.50 -1.00 -0.50 0.00 0.50 1.00 1.50"],
  [0, 0.1, "0.00 0.05 0.10"],
  [0, 12.3, "0.0 5.0 10.0 15.0"],
  [0, 5000, "0 2000 4000 6000"],
  [0, 1_400_000, "0 0.5M 1M 1.5M"],
])("an axis from %d to %d has the ticks %s", (low, high, texts) => {
  const scale = valueScale([low, high], 236);
  const ticks = ticksOf(scale);
  expect(ticks.map((tick) => tickText(tick, high)).join(" ")).toBe(texts);
  expect([ticks[0], ticks.at(-1)].map((tick) => scale(tick ?? NaN))).toEqual([264, 28]);
});

it("writes numbers with fewer decimals as they grow", () => {
  expect([0.1234, 12.345, 123.45, 1234.5].map((value) => roundNumber(value, 3))).toEqual([
    "0.123",
    "12.35",
    "123.5",
    "1235",
  ]);
  expect([1234.5678, 2000, -3, -0].map(formatter.format)).toEqual(["1,234.568", "2,000", "-3", "0"]);
});
