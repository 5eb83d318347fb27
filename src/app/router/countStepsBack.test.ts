import { expect, it } from "vitest";

import { countStepsBack } from "./countStepsBack";

const stack = (index: number, state?: object) => ({
  type: "stack",
  index,
  routes: Array.from({ length: index + 1 }, () => ({ state })),
});
const tabs = (index: number, state?: object) => ({ type: "tab", index, routes: Array(4).fill({ state }) });

it.each([
  ["the first screen", stack(0, tabs(0, stack(0))), 0],
  ["the last tab", stack(0, tabs(3, stack(0))), 1],
  ["a screen within a tab", stack(0, tabs(3, stack(1))), 2],
  ["the third screen of a sheet", stack(1, stack(2)), 3],
  ["a stack not drawn yet", stack(1, { routes: [{}, {}] }), 2],
])("from %s", (_, state, steps) => {
  expect(countStepsBack(state as never)).toBe(steps);
});
