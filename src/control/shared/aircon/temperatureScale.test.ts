/*
 * Checks the conversions between temperatures and track levels, and the labels of temperatures and
 * directions. Tables of cases concentrate on the edges: ties between slots, values outside the
 * range, empty text and ranges with decimals or signs.
 */
import { describe, expect, it } from "vitest";

import { formatNumberAndCapitalizeText } from "./optionLabels";
import { indexAt, indexOfTemperature, levelAt, temperatureLabel } from "./temperatureScale";

/**
 * Holds "16" to "30", so a temperature's index is its number minus 16.
 */
const whole = Array.from({ length: 15 }, (_, index) => String(index + 16));
const relative = ["-2", "-1.5", "-1", "-0.5", "0", "0.5", "1", "1.5", "2"];
/**
 * With 15 temperatures a slot is 174 / 15 = 11.6 long. "23" has seven slots above it and stands at
 * 81.2.
 */
const LENGTH = 174;

describe("the level", () => {
  it("stands at the slot of its temperature", () => {
    expect(["30", "23", "16"].map((text) => levelAt(whole.indexOf(text), 15, LENGTH))).toEqual([
      0,
      expect.closeTo(81.2),
      expect.closeTo(162.4),
    ]);
  });

  // Half a slot is 5.8. At 87 the index comes to 6.5, a tie that goes to the earlier index 6,
  // "22"; levels off the track are clamped to an end.
  it.each([
    ["on the slot", 81.2, "23"],
    ["half a slot further down, between 22 and 23", 81.2 + 5.8, "22"],
    ["half a slot further up, between 23 and 24", 81.2 - 5.8, "23"],
    ["just above that", 81.2 - 5.9, "24"],
    ["above the track", -40, "30"],
    ["below the track", 400, "16"],
  ])("%s means the nearest temperature, the first of two", (_, level, temperature) => {
    expect(whole[indexAt(level, 15, LENGTH)]).toBe(temperature);
  });
});

// Empty text counts as 0 and so lands on the near end, "16". "warm" is not a number, its
// comparison fails, and the last entry is taken.
it.each([
  ["23", "23"],
  ["25.0", "25"],
  ["31", "30"],
  ["5", "16"],
  ["", "16"],
  ["warm", "30"],
])("looks for %j and finds %j", (temperature, found) => {
  expect(whole[indexOfTemperature(temperature, whole)]).toBe(found);
});

// The range decides the format: "17" gains a decimal because of "16.5", and zero gets "±" only
// where the range has negative values.
it.each([
  ["25", whole, "c", "25°"],
  ["25", whole, "", "25K"],
  ["17", ["16.5", "17"], "c", "17.0°"],
  ["-1.5", relative, "c", "-1.5°"],
  ["0", relative, "c", "±0.0°"],
  ["0.5", relative, "c", "+0.5°"],
  ["0", ["-1", "0", "1"], "f", "±0°"],
  ["", whole, "c", ""],
])("shows %j of %j as it reads in its range", (temperature, range, unit, label) => {
  expect(temperatureLabel(temperature, range, unit)).toBe(label);
});

// In the last case "3" is the only numbered position, so it is not named as an end.
it.each([
  ["dir", ["auto", "1", "2", "3", "swing"], ["Auto", "1 (Top)", "2", "3 (Bottom)", "Swing"]],
  ["dirh", ["1", "2", "3"], ["1 (Left)", "2", "3 (Right)"]],
  ["dir", ["auto", "3", "still", "wide"], ["Auto", "3", "Still", "Wide"]],
] as const)("names the ends of the directions %s %j", (type, values, labels) => {
  // The spread makes a mutable copy, since the constant cases are read-only and the function takes
  // an ordinary array.
  expect(values.map((value) => formatNumberAndCapitalizeText(value, type, [...values]))).toEqual(labels);
});
