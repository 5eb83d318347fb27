import { expect, it } from "vitest";

import { abbreviateName } from "./wording";

it.each([
  ["Living room", undefined, "Living ..."],
  ["Living room", 12, "Living room"],
  ["Living room", -3, "Living ..."],
  ["Kitchen", undefined, "Kitchen"],
  [undefined, undefined, ""],
])("shortens %s to %s: %s", (name, maxLength, result) => {
  expect(abbreviateName(name, maxLength)).toBe(result);
});
