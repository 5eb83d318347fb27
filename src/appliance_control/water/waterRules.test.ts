/*
 * Pins down how heater properties turn into what the screens show, with emphasis on unknown,
 * missing and extreme values. The tables cover the electric heater's modes and the gas heater's
 * activity and disabled buttons, and the last test covers the tank glyphs.
 */
import { expect, it } from "vitest";

import { IconName } from "@/model/iconNames";

import { StatusHelper } from "../shared/waterHeater/StatusHelper";
import { readElectricHeater, tankIconOfAmount, tankIconOfLevel } from "./waterRules";

// An unknown mode counts as auto, but "semi_auto" contains a known name and is kept as reported,
// so its next mode is auto. The amount of 0 must come back as 0 and not as missing.
it.each([
  ["auto", "Heating", false, "manual_heating"],
  ["manual_heating", "Heating", true, "auto"],
  ["manual_no_heating", "Inactive", false, "auto"],
  ["something new", "Heating", false, "manual_heating"],
  ["semi_auto", "Heating", false, "auto"],
])("reads the heating mode %s", (automatic_water_heating, status, isHeatingOnDemand, nextMode) => {
  expect(
    readElectricHeater({ automatic_water_heating, water_heating_status: "true", remaining_water: 0 }),
  ).toEqual({
    status,
    isHeatingOnDemand,
    nextMode,
    mayHeatByDay: false,
    litres: 0,
  });
});

// A power of 49 gives shutdown even with a running bath, though the bath still disables both
// buttons. Reheating wins over running hot water.
it.each([
  [null, "off", "not_reheating", "shutdown", false, false],
  [49, "running_hot_water", "not_reheating", "shutdown", true, true],
  [48, "running_hot_water", "reheating", "reheating", true, true],
  [48, "something new", "not_reheating", "off", false, false],
  [48, "keeping_temperature", "not_reheating", "keeping_temperature", false, true],
])("reads a gas heater with power %s, bath %s and %s", (power, bath, reheating, ...expected) => {
  const state = {
    operation_status: power,
    bath_operation_status: bath,
    target_bath_additional_boilup_operation: reheating,
  };
  expect([
    StatusHelper.getActivity(state),
    StatusHelper.isBathFillButtonDisabled(state),
    StatusHelper.isReheatingButtonDisabled(state),
  ]).toEqual(expected);
});

it("fills the tank glyph in fifths", () => {
  const { Tank0, Tank1, Tank2, Tank3, Tank5 } = IconName;
  // Of 180, 30 is still in the first fifth and 36 starts the second; 200 is more than full and
  // stays at Tank5.
  expect([0, 30, 36, 90, 180, 200].map((amount) => tankIconOfAmount(amount, 180))).toEqual([
    Tank0,
    Tank1,
    Tank2,
    Tank3,
    Tank5,
    Tank5,
  ]);
  expect(tankIconOfAmount(90, undefined)).toBe(Tank0);
  expect([undefined, -1, 3, 7].map((level) => tankIconOfLevel(level))).toEqual([Tank0, Tank0, Tank3, Tank5]);
});
