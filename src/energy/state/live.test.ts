import { afterEach, expect, it, vi } from "vitest";

import { DeviceEnergyFlowStorageBattery } from "@/model/values";
import { initialEchonetLiteState } from "@/store/slices/control";

import {
  updateEchonetliteDeviceEnergyFlowStorageBatteryWithExpire,
  updateEchonetliteStateWithExpire,
} from "./echonetliteExpiry";
import { sumMeasuredInstantaneous } from "./livePower";
import { createEnergyStore } from "./testing";

const METER = "EL_SMART_METER";
const SOLAR = "EL_SOLAR_POWER";
const BATTERY = "EL_STORAGE_BATTERY";
const TYPES = { meter: METER, roof: SOLAR, shed: SOLAR, cellar: BATTERY, garage: BATTERY };
const appliances = Object.entries(TYPES).map(([id, type]) => ({ id, type, device: { id: "hub" } }));

async function open() {
  const store = await createEnergyStore();
  const { dispatch } = store;
  vi.useFakeTimers();
  return {
    report: (id: string, type: string, watts: number, age = 0) =>
      dispatch(
        updateEchonetliteStateWithExpire(
          id,
          { type, measured_instantaneous: watts },
          Date.now() - age,
          20_000,
        ),
      ),
    reportBattery: (watts: number) => {
      const battery = new DeviceEnergyFlowStorageBattery({ watts, created_at: new Date().toISOString() });
      dispatch(updateEchonetliteDeviceEnergyFlowStorageBatteryWithExpire("hub", battery, 180_000));
    },
    power: () => sumMeasuredInstantaneous(store.getState().echonetLite, appliances),
  };
}

afterEach(() => void vi.useRealTimers());

it("works out what the home uses, never less than nothing", async () => {
  const { report, reportBattery, power } = await open();
  report("meter", METER, 0);
  report("shed", METER, 999);
  expect(power()).toEqual({ grid: 0 });

  report("meter", METER, 1200);
  report("roof", SOLAR, 500);
  report("shed", SOLAR, 300);
  reportBattery(300);
  expect(power()).toEqual({ grid: 1200, solar: 800, battery: 300, home: 1700 });

  report("meter", METER, -700);
  expect(power().home).toBe(0);
});

it.each([
  ["charges", 3000, 1500],
  ["feeds the home", -1000, 5500],
])("knows what the home uses while the car %s", (_, evcd, home) => {
  const states = [
    { type: METER, measured_instantaneous: 4000 },
    { type: "EL_FUEL_CELL", instantaneous_electric_power_of_generation: 500 },
    { type: "EL_EVCD", measured_instantaneous_charging_discharging_electric_energy: evcd },
  ];
  const stateResponse = Object.fromEntries(states.map((state) => [state.type, { createdAt: 0, state }]));
  const measuring = states.map(({ type }) => ({ id: type, type, device: { id: "hub" } }));
  const power = sumMeasuredInstantaneous({ ...initialEchonetLiteState, stateResponse }, measuring);
  expect(power).toEqual({ grid: 4000, fuelCell: 500, evcd, home });
});

it("forgets each value when its own time is up", async () => {
  const { report, reportBattery, power } = await open();
  report("meter", METER, 100, 25_000);
  report("roof", SOLAR, 1, 5000);
  reportBattery(-50);
  expect(power().grid).toBeUndefined();

  vi.advanceTimersByTime(10_000);
  report("roof", SOLAR, 2);
  vi.advanceTimersByTime(19_999);
  expect(power().solar).toBe(2);
  vi.advanceTimersByTime(1);
  // The meter and the roof are silent now, so nobody knows what the home uses.
  expect(power()).toEqual({ battery: -50 });
  vi.advanceTimersByTime(150_000);
  expect(power()).toEqual({});
});
