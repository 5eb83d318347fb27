/*
 * Checks which trigger types a home's hubs and appliances lead to; whole lists are compared, so
 * their order counts too.
 */
import { expect, it } from "vitest";

import { applianceItem, homeDashboard } from "@/store/testing";

import { appliances, devices, energyAppliances } from "../../../simulator/world/samples";
import { offeredTriggerTypes } from "./offeredTriggerTypes";

/**
 * The "_under" types are left out, because one row stands for both directions.
 */
const SENSORS = ["temperature_over", "humidity_over", "illumination_over"];

// The two hub rows show that "nonmovement" gives way as soon as "movement" is available.
it.each([
  [
    "a meter alone",
    [],
    [energyAppliances.smartMeter],
    ["smartmeter_instantaneous_energy_over", "smartmeter_instantaneous_sell_over"],
  ],
  ["a TV alone", [], [appliances.TV], ["location_enter_home", "location_enter", "datetime"]],
  ["an older hub", [devices.Ovra2], [], [...SENSORS, "nonmovement"]],
  ["an older and a newer hub", [devices.Ovra2, devices.Ovra3], [], [...SENSORS, "movement"]],
])("offers what %s can do", (_, hubs, things, types) => {
  const { dashboard } = homeDashboard("home", { devices: hubs, controls: things.map(applianceItem) });
  expect(offeredTriggerTypes(dashboard)).toEqual(types);
});
