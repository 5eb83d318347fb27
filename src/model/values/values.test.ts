/*
 * Tests the small value helpers through the folder's index: temperature conversion and text, names
 * for sensor readings, contract sizes, the battery's energy flow, and carrying an edit over to a
 * newer record. Most cases sit on a boundary, where a changed comparison or rounding would show
 * first.
 */
import { describe, expect, it } from "vitest";

import {
  carryOver,
  DeviceEnergyFlow,
  formatHumidity,
  illuminationValue,
  PLAN_TYPE_LABELS,
  Temperature,
  withTry,
} from ".";

describe("temperatures", () => {
  it.each([
    [25, "c", "absolute", "f", 77],
    [77, "f", "absolute", "c", 25],
    [-40, "f", "absolute", "c", -40],
    [1, "c", "relative", "f", 1.8],
    [1.8, "f", "relative", "c", 1],
  ] as const)("%s %s %s in %s", (v, unit, mode, other, expected) => {
    // toBe allows no rounding error, so the order of multiplying and dividing in `to` matters. The
    // relative cases leave out the offset of 32: a difference of 1 °C is 1.8 °F.
    expect(new Temperature(v, unit, mode).to(other).raw()).toBe(expected);
  });

  // The sign is chosen before rounding, so a relative 0.04 reads "+0.0°" and -0.04 keeps its
  // minus. 1.005 gives "1.00°" because the stored binary number lies slightly below 1.005.
  it.each([
    [0.5, "relative", 1, "+0.5°"],
    [-0.5, "relative", 1, "-0.5°"],
    [0, "relative", 1, "0.0°"],
    [0.04, "relative", 1, "+0.0°"],
    [-0.04, "absolute", 1, "-0.0°"],
    [22.5, "absolute", 0, "23°"],
    [-22.5, "absolute", 0, "-23°"],
    [1.005, "absolute", 2, "1.00°"],
  ] as const)("%s %s with %s decimals", (v, mode, decimals, text) => {
    expect(new Temperature(v, "c", mode).stringWithUnit(decimals)).toBe(text);
  });
});

it("names readings at the edges of their ranges", () => {
  expect([undefined, 19.5, 20, 21, 79.9, 80].map(formatHumidity)).toEqual([
    "--",
    "<20%",
    "<20%",
    "21%",
    "79.9%",
    ">80%",
  ]);
  // 50.5 lies between two listed ranges. The first range whose upper end reaches it is 51 to 127,
  // hence "Low dark". 0 and 300 lie outside all ranges and take the nearest one.
  expect([0, 50, 50.5, 51, 255, 300].map((level) => illuminationValue(level).name)).toEqual([
    "Dark",
    "Dark",
    "Low dark",
    "Low dark",
    "Bright",
    "Bright",
  ]);
});

it("offers whole contract sizes", () => {
  const { items } = PLAN_TYPE_LABELS.main_switch;
  expect([items.length, items[0], items.at(-1)]).toEqual([
    15,
    { value: 6, label: "6" },
    { value: 20, label: "20" },
  ]);
});

it("reads the energy flow with and without a battery", () => {
  // Negative watts must be kept as they are.
  const flow = new DeviceEnergyFlow({ storage_battery: { watts: -300, created_at: "2024-03-15T09:05:00Z" } });
  expect(flow.storageBattery).toEqual({ watts: -300, createdAt: new Date("2024-03-15T09:05:00Z") });
  expect(new DeviceEnergyFlow({ storage_battery: null }).storageBattery).toBeUndefined();
});

describe("an edit carried over to a newer record", () => {
  const opened = {
    on: true,
    days: [1, 2],
    plan: { type: "price", limit: 20, end: 5 },
    hubs: { a: true, b: true },
  };
  // The columns are the case's name, the user's edit, what changed in the cloud meanwhile, and the
  // fields expected to differ from `opened`. In "a part of a part" the user switched a off while
  // the cloud switched b off and gained c, and all three survive.
  it.each([
    ["nothing", {}, { on: false, days: [3] }, { on: false, days: [3] }],
    ["another field", { on: false }, { days: [3] }, { on: false, days: [3] }],
    ["the same field", { on: false }, { on: true }, { on: false }],
    ["a list", { days: [1] }, { days: [1, 2, 3] }, { days: [1] }],
    [
      "a part of a part",
      { hubs: { a: false, b: true } },
      { hubs: { a: true, b: false, c: true } },
      { hubs: { a: false, b: false, c: true } },
    ],
    [
      "a part that has become another kind of thing",
      { plan: { type: "price", limit: 30, end: 5 } },
      { plan: { type: "hours", count: 2 } },
      { plan: { type: "price", limit: 30, end: 5 } },
    ],
    ["a value that the record lacked", { note: "x" }, { on: false }, { on: false, note: "x" }],
  ])("changes %s", (_, edit, news, expected) => {
    const edited = { ...opened, ...edit };
    expect(carryOver<object>({ opened, edited }, { ...opened, ...news })).toEqual({ ...opened, ...expected });
  });

  it("takes back whatever one of several tries may have stored", () => {
    const asked = { name: "Tokyo", unit: "c", zone: 1 };
    const tries = [{ name: "Kyoto" }, { unit: "f" }, {}].map((changes) => ({ ...asked, ...changes }));
    // After the tries, `tried` is { name: "Kyoto", unit: "f", zone: 1 }: the second and third
    // tries went back to "Tokyo", but the first may have stored "Kyoto". Name and unit therefore
    // count as touched and return to what was asked, while zone was never tried and takes the
    // newest value, 2.
    const tried = tries.reduce((before, edited) => withTry({ opened: asked, edited, tried: before }), asked);
    const newest = { name: "Kyoto", unit: "f", zone: 2 };
    expect(carryOver({ opened: asked, edited: asked, tried }, newest)).toEqual({ ...asked, zone: 2 });
  });
});
