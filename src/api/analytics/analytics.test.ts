/*
 * Checks the numbers and parameters that analytics events carry, and which events reach the
 * phone's log. The event creators are pure and are compared by value, while the logging test reads
 * what the simulated phone recorded.
 */
import { expect, test } from "vitest";

import type { Device } from "@/model/device";

import {
  bannerLogEvent,
  errorCodeWithPrefix,
  errorEncounteredEventBlufiConnecting,
  errorEncounteredEventELScan,
  GAScreenItemID,
} from ".";

// "toString" is a name that plain objects inherit. Only a check for own properties sends it to the
// general offset, 99000 + 7 = 99007.
test.each([
  [3, "echonetlite_scan", 10003],
  [1, "echonetlite_scan_app", 10101],
  [32, "mornin_plus", 41032],
  [7, "toString", 99007],
])("error %i of %s is number %i", (code, kind, number) => {
  expect(errorCodeWithPrefix(code, kind)).toBe(number);
});

const device = { id: "hub-1", firmware_version: "Ovra/1.0.62", model: () => "Ovra3" } as unknown as Device;

// Only a numeric code gets a number, here 40000 + 4; text and a missing code leave just the
// detail.
test.each([
  [errorEncounteredEventBlufiConnecting, 4, { error_detail: "4", error_code: 40004 }],
  [errorEncounteredEventBlufiConnecting, "not_found", { error_detail: "not_found" }],
  [errorEncounteredEventELScan, undefined, { error_detail: "" }],
])("%o tells code %o as %o", (build, code, told) => {
  // The type is taken out because it differs between the two creators.
  const { error_type: _, ...parameters } = build(code, "setup_smartmeter", "Scan", device).parameters;
  expect(parameters).toEqual({
    ...told,
    error_location: "setup_smartmeter",
    screen_name: "Scan",
    device_id: "hub-1",
    device_fw: "Ovra/1.0.62",
    device_model: "Ovra3",
  });
});

test("the three legal links are counted as one", () => {
  const { SettingsPrivacyPolicyLink, SettingsTermOfUseLink, SettingsNoticeLink, Device_Cell } =
    GAScreenItemID;
  expect(new Set([SettingsPrivacyPolicyLink, SettingsTermOfUseLink, SettingsNoticeLink])).toEqual(
    new Set(["SettingsNoticeLink"]),
  );
  expect(Device_Cell).toBe("Device_Cell");
});

test("of the server's events only complete ones are logged", async () => {
  // Earlier records may exist, so only those added from here on are compared.
  const before = globalThis.__phone?.records.length ?? 0;
  await bannerLogEvent(undefined);
  await bannerLogEvent({ name: "banner" });
  await bannerLogEvent({ name: "banner", parameters: { id: "1" } });
  expect(globalThis.__phone?.records.slice(before)).toEqual([
    { facility: "analytics", name: "logEvent", data: { name: "banner", parameters: { id: "1" } } },
  ]);
});
