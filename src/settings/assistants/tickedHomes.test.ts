import { expect, it } from "vitest";

import { tickedHomes, type Ticks, withTick } from "./tickedHomes";

const homes = (ids: string[]) => ids.map((id) => ({ id }));

/** Taps on these homes, one after the other. */
const tap = (linked: string[], taps: string[]) =>
  taps.reduce<Ticks>(
    (ticks, id) => withTick(ticks, id, !tickedHomes(homes(linked), ticks).includes(id)),
    new Map(),
  );

it.each<[string, linked: string[], taps: string[], newest: string[], expected: string[]]>([
  ["untouched", ["b", "a"], [], ["b", "a"], ["b", "a"]],
  ["ticked anew", ["a"], ["b", "a", "a"], ["a"], ["b", "a"]],
  ["ids that look like numbers", ["30"], ["20", "10"], ["30"], ["30", "20", "10"]],
  ["unticked", ["a", "b"], ["a"], ["a", "b"], ["b"]],
  ["linked elsewhere meanwhile", ["a"], ["b"], ["a", "c"], ["a", "c", "b"]],
])("%s", (_, linked, taps, newest, expected) => {
  expect(tickedHomes(homes(newest), tap(linked, taps))).toEqual(expected);
});
