/*
 * Checks that an empty text matches everything, that only a full address with colons filters by
 * address, and that letter case survives.
 */
import { expect, it } from "vitest";

import { toScanFilter } from "./foundDevices";

it.each([
  ["", { all: true }],
  ["d0:2A:5e:31:08:C4", { and: [{ addr: "d0:2A:5e:31:08:C4" }] }],
  ["d0-2a-5e-31-08-c4", { and: [{ local_name: "d0-2a-5e-31-08-c4" }] }],
  ["d0:2a:5e:31:08", { and: [{ local_name: "d0:2a:5e:31:08" }] }],
])("scans for %j as it was typed", (text, filter) => {
  expect(toScanFilter(text)).toEqual(filter);
});
