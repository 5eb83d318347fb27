import { expect, test } from "vitest";

import { getAppVersionNumberOnly } from "./getAppVersionNumberOnly";

test.each([
  ["3.12.0", "3.12.0"],
  ["3.12.0(beta)", "3.12.0"],
  ["v3.12.0()", "3.12.0"],
  ["3.12.0 (beta)", "3.12.0 (beta)"],
  ["3(beta)", "3(beta)"],
])("%s is shown as %s", (version, shown) => {
  expect(getAppVersionNumberOnly(version)).toBe(shown);
});
