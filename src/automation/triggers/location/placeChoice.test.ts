/*
 * Checks how a map region and its centre circle convert into each other, when a shown region
 * counts as a move, and what a trigger keeps of its stored version.
 */
import { expect, it } from "vitest";

import { calcRadius, makeRegion } from "@/automation/shared/map/geometry";
import { AutomationTriggerLocation } from "@/model/automationTrigger";

import { followMap, toPlacedTrigger, toTurnedTrigger } from "./placeChoice";

const circle = { latitude: 35, longitude: 139, radius: 300 };

it("makes the region in which the centre circle spans the radius", () => {
  const region = makeRegion(35, 139, 300, 343, 343);
  expect([region.latitudeDelta, region.longitudeDelta]).toEqual([
    expect.closeTo(0.0120047, 7),
    expect.closeTo(0.014655, 6),
  ]);
  expect(calcRadius(region, 343)).toBeCloseTo(300);
});

it("follows a map that has moved, but not its rounding", () => {
  // The limit is 300 * 2e-7 = 0.00006 degrees, so a shift of 0.000001 is ignored and one of 0.001
  // is followed. A radius of 301 is 0.3% off, under the 2% limit, so 300 stays.
  expect(followMap(circle, { latitude: 35.000001, longitude: 139, radius: 301 })).toBe(circle);
  expect(followMap(circle, { latitude: 35.001, longitude: 139, radius: 301 })).toEqual({
    ...circle,
    latitude: 35.001,
  });
  // 50 is far from 300, so it is taken over, then raised to the lower bound.
  expect(followMap(circle, { ...circle, radius: 50 }).radius).toBe(100);
});

it("keeps a stored trigger's id and geofence over a turn, but not over a move after it", () => {
  const trigger = { ...circle, identifier: "old", users: ["haruka"] };
  const loaded = new AutomationTriggerLocation({ id: "stored", type: "location_enter", trigger });
  expect(toTurnedTrigger(circle, false, loaded).toJson()).toEqual({
    id: "stored",
    type: "location_exit",
    trigger,
  });
  expect(toPlacedTrigger(circle, false, "new", loaded).toJson()).toEqual({
    type: "location_exit",
    trigger: { ...trigger, identifier: "new" },
  });
  // Placed with its stored type, the trigger does keep its id.
  expect(toPlacedTrigger(circle, true, "new", loaded).id).toBe("stored");
});
