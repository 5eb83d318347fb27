import { expect, it } from "vitest";

import { buildDecimalValue, toWheels } from "./decimalPrice";

it("writes every price of the wheels with at most two decimals, and reads it back", () => {
  const inexact = Array.from({ length: 10_000 }, (_, count) => ({
    whole: Math.floor(count / 100),
    hundredths: count % 100,
  })).filter(({ whole, hundredths }) => {
    const price = buildDecimalValue(whole, hundredths);
    const read = toWheels(price);
    return /\.\d{3}/.test(JSON.stringify(price)) || read.whole !== whole || read.hundredths !== hundredths;
  });
  expect(inexact).toEqual([]);
});

it("starts the left wheel at 0 for a price beyond it", () => {
  expect(toWheels(123.45)).toEqual({ whole: 0, hundredths: 45 });
});
