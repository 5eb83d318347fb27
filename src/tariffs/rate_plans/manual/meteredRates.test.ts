import { expect, it } from "vitest";

import { DEFAULT_RATES, slotRanges, tierRanges, toBasicRate, withEnd, withNewSlot } from "./meteredRates";

const rates = (...starts: number[]) => starts.map((from) => ({ from, unit_price: 20 + from }));
const told = (ranges: ReturnType<typeof tierRanges>) =>
  ranges.map(({ start, end, ends }) => `${start}~${end ?? ""} ${ends[0] ?? ""}..${ends.at(-1) ?? ""}`);

it.each([
  [DEFAULT_RATES.usage, ["0~120 1..299", "121~300 121..999", "301~ .."]],
  [rates(0, 1, 2), ["0~1 1..1", "2~2 2..999", "3~ .."]],
])("keeps the tiers in their order", (tiers, expected) => {
  expect(told(tierRanges(tiers))).toEqual(expected);
});

it.each([
  [rates(6, 1), ["6~1 7..5", "1~6 2..0"]],
  [withEnd(rates(6, 1), 0, 22), ["6~22 7..5", "22~6 23..21"]],
  [withEnd(rates(6, 1), 1, 8), ["8~1 9..7", "1~8 2..0"]],
  [rates(6, 1, 2), ["6~1 7..1", "1~2 2..5", "2~6 3..0"]],
])("counts the slots' hours round the clock", (slots, expected) => {
  expect(told(slotRanges(slots))).toEqual(expected);
});

it.each([
  [rates(6, 1), { from: 2, unit_price: 21 }],
  [rates(6, 23), { from: 0, unit_price: 43 }],
  [rates(0, 23), undefined],
  [rates(6, 1, 5), undefined],
])("splits the last slot only when it lasts more than an hour", (slots, added) => {
  expect(withNewSlot(slots)).toEqual(added && [...slots, added]);
});

it("reads the basic rate from digits alone", () => {
  expect(["", "007", "12a", "-5", "abc"].map(toBasicRate)).toEqual([0, 7, 12, 5, 0]);
});
