import { expect, it } from "vitest";

import { offeredModes, pieSlice, storedEnergy } from "./batteryRules";

it.each([
  [9800, 55, "5.4"],
  ["9800", "0", "0.0"],
  [undefined, 55, "-"],
  [9800, null, "-"],
])("shows %s Wh at %s percent as %s", (capacity, level, text) =>
  expect(storedEnergy(capacity, level)).toBe(text),
);

it("leaves out a mode without a label, and keeps the others with their own values", () => {
  const echonetlite = {
    set_properties: { operation_mode_setting: { enum: ["standby", "test", "charging"] } },
    localize: {
      properties: {
        operation_mode_setting: { enum: { charging: { label: "In" }, standby: { label: "Rest" } } },
      },
    },
  };
  expect(offeredModes({ id: "battery", echonetlite })).toEqual([
    { value: "standby", label: "Rest" },
    { value: "charging", label: "In" },
  ]);
});

it.each([
  [25, "0,1 232,116"],
  [75, "1,1 0,116"],
])("ends the slice of %s percent clockwise from the top", (percent, end) => {
  const rounded = pieSlice(116, percent).replace(/\d+\.\d+/g, (number) => String(Math.round(Number(number))));
  expect(rounded).toBe(`M116,116 L116,0 A116,116 0 ${end}`);
});
