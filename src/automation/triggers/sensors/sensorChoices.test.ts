/*
 * Checks how stored sensor triggers become choices and how choices become triggers again, without
 * drawing any screen. The cases use two sample hubs of different abilities, because the hub
 * decides the steps of a threshold and whether movement can be chosen. Several cases go from a
 * stored trigger to a choice and back, to show what is kept and what moves to an offered value.
 */
import { describe, expect, it } from "vitest";

import { ApplianceBase } from "@/model/appliance";
import {
  AutomationTriggerInstantaneousEnergy,
  AutomationTriggerNonmovement,
  AutomationTriggerThreshold,
} from "@/model/automationTrigger";
import { Device } from "@/model/device";

import { devices, energyAppliances } from "../../../../simulator/world/samples";
import { describeDuration, toMotionChoice, toMotionTrigger, withMotionDevice } from "./motionChoice";
import { toPowerChoice, toPowerTrigger } from "./powerChoice";
import { type Scale, startOn, thresholdItems, toThresholdTrigger, withDirection } from "./thresholdChoice";

/** The older hub has whole degrees, four levels of brightness and the first motion sensor. */
const older = new Device(devices.Ovra2);
const newer = new Device(devices.Ovra3);

describe("a threshold", () => {
  // Each row of the first table replaces only the members that it names, so an empty row means the
  // older hub, rising, in °C.
  const warm: Scale = { sensor: "temperature", device: older, isRisesAbove: true, tempUnit: "c" };
  // The stored trigger names the older hub, as the scale above does, so a round trip can give
  // equal JSON.
  const stored = (type: string, value: number) =>
    new AutomationTriggerThreshold({ id: "stored", type, trigger: { value, device: devices.Ovra2 } });

  // The start index is half the count, rounded down. The 41 whole degrees start at index 20, which
  // is 20°, and the 73 Fahrenheit rows at index 36, which reads 68° but still has the value 20 in
  // °C. With two levels the index is 1: "Bright" compares with its lowest value, 206, and "Low
  // dark" with its highest, 127.
  it.each<[Partial<Scale>, count: number, label: string, value: number]>([
    [{}, 41, "20°", 20],
    [{ device: newer }, 81, "20.0°", 20],
    [{ tempUnit: "f" }, 73, "68°", 20],
    [{ sensor: "humidity" }, 41, "50%", 50],
    [{ sensor: "illumination", device: newer }, 19, "100", 100],
    [{ sensor: "illumination" }, 2, "Bright (206-255)", 206],
    [{ sensor: "illumination", isRisesAbove: false }, 2, "Low dark (51-127)", 127],
  ])("starts in the middle of its scale (%#)", (scale, count, label, value) => {
    const choice = startOn({ ...warm, ...scale });
    expect(thresholdItems(choice)).toHaveLength(count);
    expect(thresholdItems(choice)[choice.index]?.label).toBe(label);
    expect(toThresholdTrigger(choice).trigger.value).toBe(value);
  });

  // Values beyond the scale go to its nearer end, and 25.5, which is as near to 25 as to 26, goes
  // to the lower one.
  it.each([
    [25.5, 25],
    [25.6, 26],
    [-5, 0],
    [45, 40],
  ])("takes a stored %d for %d", (value, nearest) => {
    const loaded = stored("temperature_over", value);
    expect(toThresholdTrigger(startOn(warm, loaded), loaded).trigger.value).toBe(nearest);
  });

  // Turning the direction swaps the levels. The stored 127 is then nearest to 128, the lowest
  // value of the upper levels, and the id is lost. Turning back finds 127 again, and the id
  // returns because the type matches the stored one.
  it("is another trigger while its direction differs from the stored one", () => {
    const loaded = stored("illumination_under", 127);
    const rising = withDirection(
      startOn({ ...warm, sensor: "illumination", isRisesAbove: false }, loaded),
      true,
      loaded,
    );
    const [turned, back] = [rising, withDirection(rising, false, loaded)].map((one) =>
      toThresholdTrigger(one, loaded),
    );
    expect(turned).toMatchObject({ id: undefined, type: "illumination_over", trigger: { value: 128 } });
    expect(back?.toJson()).toEqual(loaded.toJson());
  });
});

describe("a motion trigger", () => {
  it("waits for motion where the hub can tell of it, else for its absence", () => {
    const choice = toMotionChoice(newer);
    expect(toMotionTrigger(choice)).toMatchObject({ type: "movement", trigger: { duration: 60 } });
    // A choice made on the older hub and one moved there from the newer hub must end alike.
    for (const onOlder of [toMotionChoice(older), withMotionDevice(choice, older)])
      expect(toMotionTrigger(onOlder)).toMatchObject({
        type: "nonmovement",
        trigger: { duration: undefined },
      });
  });

  it("keeps and shows a stored duration that the drum lacks", () => {
    // The drum goes from 3600 straight to 7200. The choice holds the seconds and not an index, so
    // 5400 survives the round trip.
    const json = { id: "stored", type: "nonmovement", trigger: { device: devices.Ovra3, duration: 5400 } };
    const loaded = new AutomationTriggerNonmovement(json);
    expect(toMotionTrigger(toMotionChoice(newer, loaded), loaded).toJson()).toEqual(loaded.toJson());
    expect([5400, 7200].map((seconds) => describeDuration(seconds).label)).toEqual(["90 min", "2 hrs"]);
  });
});

it("a power trigger keeps its id when it is turned, and moves onto the drum's steps", () => {
  const type = "smartmeter_instantaneous_sell_under";
  const { smartMeter } = energyAppliances;
  const loaded = new AutomationTriggerInstantaneousEnergy({
    id: "stored",
    type,
    trigger: { value: 1540, appliance: smartMeter },
  });
  const choice = { ...toPowerChoice(type, ApplianceBase.parse(smartMeter), loaded), isRisesAbove: true };
  expect(toPowerTrigger(choice, loaded)).toMatchObject({
    id: "stored",
    type: "smartmeter_instantaneous_sell_over",
    trigger: { value: 1500 },
  });
});
