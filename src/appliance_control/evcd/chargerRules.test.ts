/*
 * Checks readCharger with a table of connection statuses, one of them unknown to the rules, while
 * the battery values stay the same in each row.
 */
import { expect, it } from "vitest";

import { CONNECTION, readCharger } from "./chargerRules";

it.each([
  ["chargeable_dischargeable", false, { controllable: true, needsLock: false, percent: 50, kWh: "20.0" }],
  ["chargeable_dischargeable", true, { controllable: false, needsLock: false, percent: 0, kWh: "-" }],
  ["not_connected", false, { controllable: false, needsLock: true, percent: undefined, kWh: "-" }],
  ["undetermined", false, { controllable: false, needsLock: true, percent: 0, kWh: "-" }],
  ["something new", false, { controllable: false, needsLock: false, percent: 0, kWh: "-" }],
])("reads a charger that is %s (busy: %s)", (status, isBusy, expected) => {
  // Half of the 40,000 used capacity is 20,000, which the first row expects as 20.0 kWh.
  const vehicle = {
    remaining_stored_electricity_vehicle_mounted_battery: 50,
    used_capacity_vehicle_mounted_battery1: 40_000,
  };
  expect(readCharger({ ...vehicle, [CONNECTION]: status }, isBusy)).toEqual(expected);
});
