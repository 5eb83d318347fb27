/*
 * Checks the texts that wording.ts builds for connection failures and for refused device codes.
 * The rows cover the boundaries: a missing reason, a number without a meaning, reason 0, and codes
 * on both sides of the range that shows an error code.
 */
import { expect, it } from "vitest";

import type { BlufiDeviceStatus } from "@/store/slices/blufi";

import { blufiConnectingErrorMsg, blufiRegisteringErrorMsg } from "./wording";

it.each<[string | undefined, number | undefined, RegExp]>([
  [undefined, undefined, /^$/],
  [undefined, 5, /^$/],
  [undefined, 0, /^Please activate Bluetooth on your phone\.\nError code: 40000$/],
  [undefined, 124, /^Please allow Bluetooth .*\nError code: 40124$/],
  ["9W225020001187", 8, /^Please restart Tavelo Ovra E and .* your smartphone\.\nError code: 40008$/],
  ["7W223010093312", 123, /^Please restart the device and .* Home app\.\nError code: 40123$/],
])("words the failure of hub %s for reason %s", (sn, reason, words) => {
  // The cast is enough because the name lookup reads only the serial number and version.
  const status = sn ? ({ sn, version: "" } as BlufiDeviceStatus) : undefined;
  expect(blufiConnectingErrorMsg(status, reason).msgWithErrorCode).toMatch(words);
});

// Codes 0 and 8 lie outside the numbered range, while 7 has advice of its own.
it.each([
  [0, "Failed to register Hub."],
  [6, "Failed to register Hub. Error code: 20006"],
  [7, "Failed to register Hub.  Please try again after resetting Hub."],
  [8, "Failed to register Hub."],
])("words the refusal %i of a device code", (code, words) => {
  expect(blufiRegisteringErrorMsg("Hub", code)).toBe(words);
});
