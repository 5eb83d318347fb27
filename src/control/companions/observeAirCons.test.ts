/*
 * Feeds sequences of home and count through observe and checks whether the introduction is pending
 * at the end. The cases cover the step from none to one, which counts, and jumps, further
 * additions and changes of home, which don't.
 */
import { expect, it } from "vitest";

import { FIRST_OBSERVATION, observe } from "./observeAirCons";

it.each<[string, [home: string | undefined, count: number][], boolean]>([
  ["a start with one air conditioner", [["a", 1]], false],
  [
    "the first one",
    [
      ["a", 0],
      ["a", 1],
    ],
    true,
  ],
  [
    "another one",
    [
      ["a", 1],
      ["a", 2],
    ],
    false,
  ],
  [
    "two at once",
    [
      ["a", 0],
      ["a", 2],
    ],
    false,
  ],
  [
    "one deleted and added again",
    [
      ["a", 1],
      ["a", 0],
      ["a", 1],
    ],
    true,
  ],
  [
    "the first one and a second before anybody looked",
    [
      ["a", 0],
      ["a", 1],
      ["a", 2],
    ],
    true,
  ],
  [
    "a change to a home with one",
    [
      ["a", 0],
      ["b", 1],
    ],
    false,
  ],
  [
    "a change of the home while it is pending",
    [
      ["a", 0],
      ["a", 1],
      ["b", 1],
      ["a", 1],
    ],
    false,
  ],
  [
    "no home yet",
    [
      [undefined, 0],
      ["a", 1],
    ],
    false,
  ],
])("after %s, the introduction is due: %3$s", (_, observations, isPending) => {
  // Each result is the next call's last observation, as in the component. For "the first one", the
  // call with 0 only records home "a", and the call with 1 then sees the same home go from 0 to 1.
  const last = observations.reduce((now, [home, count]) => observe(now, home, count), FIRST_OBSERVATION);
  expect(last.isPending).toBe(isPending);
});
