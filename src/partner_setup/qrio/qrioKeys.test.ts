/*
 * Checks that findQrioAppliance takes a lock as registered when an address of the key, main or
 * second, equals either address of the appliance, and that blank addresses match nothing.
 */
import { expect, it } from "vitest";

import { ControlItemAppliance } from "@/model/home";
import { deviceJson } from "@/store/testing";

import { findQrioAppliance, type QrioKey } from "./qrioKeys";

const unit = (bd_address: string) => ({ id: bd_address, serial_no: "", bd_address });

/**
 * Without a second argument sub_lock stays undefined, as for a door with one lock.
 */
const key = (main: string, sub?: string): QrioKey => ({
  type: "master",
  lock: { ...unit(main), lock_setting: { id: "", lock_name: "", sub_lock: sub ? unit(sub) : undefined } },
});

// In the last case both sides hold an empty address, which must not count as a match.
it.each([
  [key("a"), { bd_address: "a" }, true],
  [key("b", "a"), { bd_address: "a" }, true],
  [key("b"), { bd_address: "a", sub_bd_address: "b" }, true],
  [key("c", "b"), { bd_address: "a", sub_bd_address: "b" }, true],
  [key("b"), { bd_address: "a" }, false],
  [key(""), { bd_address: "a", sub_bd_address: "" }, false],
])("knows a registered lock by either of its addresses, case %#", (wanted, qrio_lock, isFound) => {
  const payload = { id: "door", type: "QRIO_LOCK", device: deviceJson("hub"), qrio_lock };
  expect(findQrioAppliance([new ControlItemAppliance({ payload })], wanted) !== undefined).toBe(isFound);
});
