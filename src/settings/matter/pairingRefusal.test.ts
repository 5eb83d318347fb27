/*
 * Checks which obstacle to a new pairing is reported, and that a fit hub gets none.
 */
import { expect, it } from "vitest";

import { Device } from "@/model/device";
import { deviceJson } from "@/store/testing";

import { pairingRefusal } from "./pairingRefusal";

// A limit of 0 is treated like a missing one. The fourth row shows that this comes first, even for
// a hub that is online.
it.each([
  [1, 1, true, undefined],
  [1, 2, false, "paired with multiple devices"],
  [0, 0, false, "unexpected error"],
  [undefined, 0, true, "unexpected error"],
  [5, 0, false, "the hub nano is offline"],
])("with the limit %s, %i pairings and online %s", (limit, count, online, words) => {
  const commissionee_fabrics = Array.from({ length: count }, (_, index) => ({ cfabric: String(index) }));
  const hub = new Device(
    deviceJson("nano", { online, commissionee_fabrics, commissionee_fabrics_limit: limit }),
  );
  expect(pairingRefusal(hub)).toEqual(words && expect.stringContaining(words));
});
