/*
 * Checks the radius steps, the comparison of circles and the pan threshold, with one table for
 * each.
 */
import { expect, it } from "vitest";

import { hasMoved, isSameCircle, nextRadius } from "./circle";

/**
 * The ninth decimal is 4, so an ending of 781 rounds to the same eight places, while 786 rounds up
 * to another value.
 */
const saved = { latitude: 35.123456784, longitude: 139, radius: 200 };

it.each([
  [100, undefined, 200],
  [200, 100, 300],
  [250, 200, 300],
  [600, 500, 800],
  [2000, 1800, undefined],
])("steps from %i metres to %s and %s", (radius, smaller, larger) => {
  expect([nextRadius(radius, "in"), nextRadius(radius, "out")]).toEqual([smaller, larger]);
});

it.each([
  [{ latitude: 35.123456781 }, saved, true],
  [{ latitude: 35.123456786 }, saved, false],
  [{ longitude: 139.00000001 }, saved, false],
  [{ radius: 300 }, saved, false],
  [{}, undefined, false],
])("compares the change %j with the saved circle", (change, circle, isSame) => {
  expect(isSameCircle({ ...saved, ...change }, circle)).toBe(isSame);
});

it.each([
  [1, false],
  [5, true],
])("judges a centre that lies %i points aside", (points, isMove) => {
  // Each 0.0001 degrees is 0.0001 / 0.03 * 300 = 1 point, so 1 stays under the limit of 2 and 5
  // exceeds it.
  const region = { ...saved, longitude: 139 + points * 0.0001, latitudeDelta: 0.03, longitudeDelta: 0.03 };
  expect(hasMoved(saved, region, { width: 300, height: 300 })).toBe(isMove);
});
