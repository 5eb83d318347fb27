/*
 * Checks a hub's record from several sides: reading and writing it, the model found from its
 * serial number and firmware, the capability bits of that model, and the firmware that features
 * need. One JSON record is the base, and `hub` swaps in a serial number and a firmware version so
 * that a test can pick a model by name. The model found this way feeds the capability and support
 * lookups, so a change to the serial rules can fail those tests too.
 */
import { describe, expect, it, vi } from "vitest";

import type { JsonObject } from "../json";
import { Device } from "./Device";
import { applianceTypeRequirementDeviceCapability, DeviceCapability } from "./deviceCapability";
import { castDeviceModel, DeviceModel, DeviceModelDetail, getModelName } from "./deviceModel";
import { ExpectedDeviceVersion, getDeviceSupportStatus } from "./deviceSupport";

/**
 * Code that tested fields for truthiness would lose the offset of 0 and `online: false`, and the
 * round trip below would fail.
 */
const json: JsonObject = {
  name: "Living room",
  id: "hub-1",
  created_at: "2024-03-15T09:05:00.000Z",
  updated_at: "2024-03-16T09:05:00.000Z",
  firmware_version: "Ovra/1.14.6",
  temperature_offset: 0,
  humidity_offset: -2,
  newest_events: { te: { val: 0, created_at: "2024-03-16T09:05:00Z" } },
  mac_address: "10:52:1c:3b:4c:5d",
  bt_mac_address: "10:52:1c:3b:4c:5f",
  serial_number: "7W312345678901",
  online: false,
  zeel: { linked: true },
  commissionee_fabrics: [],
  commissionee_fabrics_limit: 5,
  bridged_devices_limit: 20,
  heatstroke_alert: { level: "none" },
};

/**
 * The rules for the E series and the nano look at the first three characters, so these serial
 * numbers can be short. The others must have their full length, such as 14 characters after a
 * start of `7W2`.
 */
const SERIALS: Record<Exclude<DeviceModel, "Unknown">, string> = {
  [DeviceModel.Ovra1stGen]: "0412345678901",
  [DeviceModel.Ovra2ndGen]: "7W212345678901",
  [DeviceModel.Ovra3rdGen]: "7W312345678901",
  [DeviceModel.OvraMini1stGen]: "8W1234567",
  [DeviceModel.OvraMini2ndGen]: "8W212345678901",
  [DeviceModel.OvraTivan1stGen]: "8W312345678901",
  [DeviceModel.OvraNano1stGen]: "0W1",
  [DeviceModel.OvraE]: "9W1",
  [DeviceModel.OvraE2]: "9W2",
  [DeviceModel.OvraELite]: "6W1",
};

/**
 * The spread must come first: the base record has both fields already, and later keys win.
 */
const hub = (model: keyof typeof SERIALS, firmware_version = "Ovra/1.0.0") =>
  new Device({ ...json, serial_number: SERIALS[model], firmware_version });

describe("a hub's record", () => {
  it("is written back as it came, in the same order", () => {
    // Comparing text makes the order of the keys count, which `toEqual` on objects would ignore.
    expect(JSON.stringify(new Device(json).toJson())).toBe(JSON.stringify(json));
  });

  it("leaves out what is absent and limits of 0, and takes the clock for a missing time", () => {
    const now = new Date("2024-01-01T00:00:00Z");
    const device = new Device(
      { id: "a", created_at: "", updated_at: "soon", commissionee_fabrics_limit: 0 },
      now,
    );
    // Neither the empty string nor `soon` is a date, so both times fall back to the `now` that was
    // passed in, and the expectation doesn't depend on the real clock.
    expect(device.toJson()).toEqual({
      id: "a",
      created_at: now.toISOString(),
      updated_at: now.toISOString(),
    });
  });

  it("shares the untouched parts with a changed copy", () => {
    const device = new Device(json);
    const renamed = device.with({ name: "Den" });
    expect(renamed.toJson()).toEqual({ ...json, name: "Den" });
    // `toBe` compares identity, so an equal copy would fail here. The last case changes the serial
    // number while the firmware stays `Ovra/1.14.6`, so the model has to be worked out again.
    expect(renamed.newest_events).toBe(device.newest_events);
    expect(renamed.modelDetail).toBe(device.modelDetail);
    expect(device.name).toBe("Living room");
    expect(device.with({ serial_number: "9W1" }).model()).toBe(DeviceModel.OvraE);
  });

  it("gives a reading of 0 as 0", () => {
    const device = new Device(json);
    // The record has a `te` event with the value 0 and no `hu` event, so a zero must stay distinct
    // from no reading.
    expect([device.newestTemperature(), device.newestHumidity()]).toEqual([0, undefined]);
  });

  // Each name ends in the last three bytes of `mac_address` in upper case; `bt_mac_address` would
  // give 5F at the end.
  it.each([
    [DeviceModel.OvraE, "Ovra-E3B4C5D"],
    [DeviceModel.OvraTivan1stGen, "Tavelo-8W33B4C5D"],
    [DeviceModel.Ovra3rdGen, "Ovra-3B4C5D"],
  ])("names %s over Bluetooth", (model, name) => {
    expect(hub(model).hostname()).toBe(name);
  });
});

describe("a hub's model", () => {
  // Length matters as well as the prefix: `04` needs 13 or 14 characters in all, so the 12 of
  // `041234567890` fall through to the firmware, and `8S12345678` is one too long for a mini. An
  // unlisted color letter such as `X` leaves the model intact.
  it.each([
    ...Object.entries(SERIALS).map(([model, serial]) => [serial, "", model, "white"]),
    ["04123456789012", "", DeviceModel.Ovra1stGen, "white"],
    ["041234567890", "Ovra-mini/1.0.0", DeviceModel.OvraMini1stGen, "white"],
    ["8N212345678901", "", DeviceModel.OvraMini2ndGen, "navy"],
    ["8B212345678901", "", DeviceModel.OvraMini2ndGen, "black"],
    ["8X212345678901", "", DeviceModel.OvraMini2ndGen, "white"],
    ["8S1234567", "", DeviceModel.OvraMini1stGen, "white"],
    ["8S12345678", "Ovra/1.0.0", DeviceModel.Ovra1stGen, "white"],
    ["", "Other/1.0.0", DeviceModel.Unknown, "white"],
  ])("reads %j with firmware %j", (serial, firmware, model, color) => {
    // An unlisted color letter and an unknown model are both logged, so the console is muted.
    vi.spyOn(console, "log").mockReturnValue();
    const detail = new DeviceModelDetail(serial, firmware);
    expect([detail.deviceModel, detail.color]).toEqual([model, color]);
  });

  it("takes no other text for a model", () => {
    // Plain objects inherit `toString`, so a lookup that accepted inherited keys would take it for
    // a model.
    expect([castDeviceModel("Ovra-E1"), castDeviceModel("toString"), castDeviceModel(undefined)]).toEqual([
      DeviceModel.OvraE,
      DeviceModel.Unknown,
      DeviceModel.Unknown,
    ]);
    expect([getModelName("Ovra-E1"), getModelName("Ovra-E9")]).toEqual(["Tavelo Ovra E", "-"]);
  });
});

describe("what a hub can do", () => {
  // Plain totals catch a bit that moves, which a sum of the same constants would miss. For
  // `OvraELite`, 32 + 512 = 544.
  it.each([
    [DeviceModel.Ovra1stGen, 79],
    [DeviceModel.Ovra2ndGen, 79],
    [DeviceModel.Ovra3rdGen, 23679],
    [DeviceModel.OvraMini1stGen, 65],
    [DeviceModel.OvraMini2ndGen, 20577],
    [DeviceModel.OvraTivan1stGen, 62563],
    [DeviceModel.OvraNano1stGen, 8288],
    [DeviceModel.OvraE, 800],
    [DeviceModel.OvraE2, 800],
    [DeviceModel.OvraELite, 544],
  ])("%s", (model, bits) => {
    expect(hub(model).capability()).toBe(bits);
  });

  it("asks for any bit of a union, over one hub or several", () => {
    const { CanAddAppliance, CanAddIRAppliance, CanAddWiSunSmartMeter } = DeviceCapability;
    const [mini, energy] = [hub(DeviceModel.OvraMini1stGen), hub(DeviceModel.OvraELite)];
    // The union is 17600. The mini's 65 shares bit 64 with it, while the lite's 544 shares none.
    expect([mini, energy].map((device) => device.capabilityIncludes(CanAddAppliance))).toEqual([true, false]);
    expect(Device.capabilityIncludes([energy, mini], CanAddIRAppliance)).toBe(true);
    expect(Device.capabilityIncludes([], CanAddIRAppliance)).toBe(false);
    expect(applianceTypeRequirementDeviceCapability("EL_SMART_METER")).toBe(CanAddWiSunSmartMeter);
    expect(applianceTypeRequirementDeviceCapability("TOASTER")).toBe(0);
  });

  // `1.9.0` is below `1.14.6` because 9 < 14 as numbers, though it would sort later as text. On
  // the second mini, the model that isn't listed is reported before the missing slash in `1.0.0`.
  it.each([
    ["toAddBleMacroAppliance", DeviceModel.Ovra3rdGen, "Ovra/1.14.6", { type: "supported" }],
    [
      "toAddBleMacroAppliance",
      DeviceModel.Ovra3rdGen,
      "Ovra/x/1.14.5",
      { type: "not_supported", expectedVersion: "1.14.6" },
    ],
    [
      "toAddBleMacroAppliance",
      DeviceModel.Ovra3rdGen,
      "Ovra/1.9.0",
      { type: "not_supported", expectedVersion: "1.14.6" },
    ],
    ["toAddEliiyPower", DeviceModel.OvraE, "Ovra-E/2.0", { type: "supported" }],
    ["toAddQrio", DeviceModel.OvraTivan1stGen, "Ovra/0.0.1", { type: "supported" }],
    ["toAddQrio", DeviceModel.OvraMini2ndGen, "1.0.0", { type: "unexpected" }],
    ["toAddQrio", DeviceModel.Ovra3rdGen, "1.20.0", { type: "invalid_device_firmware_version" }],
  ] as const)("%s on %s with %s", (feature, model, firmware, status) => {
    expect(getDeviceSupportStatus(hub(model, firmware), ExpectedDeviceVersion[feature])).toEqual(status);
  });
});
