/*
 * Checks how appliance types are sorted into the energy lists, and how detection reports become
 * candidates that can be compared. Small builders supply reports that differ in one field at a
 * time, so a failed comparison points at the field responsible.
 */
import { describe, expect, it, vi } from "vitest";

import {
  EchonetLiteApplianceTypeHelper as Helper,
  EchonetLiteSupportedDetectApplianceGroupResponse as GroupResponse,
  EchonetLiteSupportedDetectApplianceResponse as Response,
} from ".";

const scan = (instance: string, identifier = "node-1") => ({ payload: { instance, identifier, state: {} } });
const battery = { model_type: "EL_STORAGE_BATTERY", model: { id: "m1" }, version: 1, state: {} };

// The columns after the type are: ECHONET Lite at all, shown among the thumbnails, shown in the
// energy views. The distribution meter is the row where the last two differ.
it.each([
  ["EL_STORAGE_BATTERY", true, true, true],
  ["EL_POWER_DIST_METER", true, true, false],
  ["EL_ELECTRIC_WATER_HEATER", true, false, false],
  ["EL_ENE_FARM", true, false, false],
  ["AC", false, false, false],
])("%s", (type, isEchonetLite, isThumbnail, isEnergy) => {
  expect([
    Helper.isEchonetLiteAppliance(type),
    Helper.echonetliteAppliancesForEnergyThumbnailList(type),
    Helper.echonetliteAppliancesForEnergy(type),
  ]).toEqual([isEchonetLite, isThumbnail, isEnergy]);
});

describe("a detected node", () => {
  it("is a candidate, supported when the cloud knows its model", () => {
    const supported = Response.parse(battery, scan("1"));
    // The empty id replaces the whole `model` object, since the spread is shallow.
    const unsupported = Response.parse({ ...battery, model: { id: "" } }, scan("1"));
    expect([supported?.isSupported(), supported?.model?.id]).toEqual([true, "m1"]);
    expect([unsupported?.isSupported(), unsupported?.model]).toEqual([false, undefined]);
    expect(Response.parse({ ...battery, model_type: "" }, scan("1"))).toBeUndefined();
  });

  it.each([
    ["EL_FUEL_CELL", "Hide this model from scan results. model type: EL_FUEL_CELL"],
    ["EL_TOASTER", "unknown model type: EL_TOASTER"],
  ])("is refused as %s", (model_type, message) => {
    // The call is wrapped in a function so that `toThrow` can catch the error.
    expect(() => Response.parse({ ...battery, model_type }, scan("1"))).toThrow(message);
  });

  it("is the same by instance and identifier, whether supported or not", () => {
    const node = Response.parse(battery, scan("1"));
    const group = GroupResponse.parse({ model_type: "EL_ENE_FARM" }, {});
    // In order: the same node without a known model, another instance, another identifier, a
    // report with no payload, and a group.
    const others = [
      Response.parse({ ...battery, model: { id: "" } }, scan("1")),
      Response.parse(battery, scan("2")),
      Response.parse(battery, scan("1", "node-2")),
      Response.parse(battery, {}),
      group,
    ];
    // `parse` may return undefined, so `other &&` narrows the type; an undefined candidate would
    // show up in the list and fail the test.
    expect(others.map((other) => other && node?.isSame(other))).toEqual([true, false, false, false, false]);
    expect(node && group?.isSame(node)).toBe(false);
  });
});

it("compares groups by model, identifier and instances", () => {
  const group = (model_id: string, instance_list: string[]) =>
    GroupResponse.parse(
      { model_type: "EL_ENE_FARM", model_id, echonetlite: { identifier: "g", instance_list } },
      {},
    );
  const one = group("m", ["a", "b"]);
  // The last group has the same model and identifier but lacks instance `b`, which is enough to
  // make it a different one.
  const others = [group("m", ["a", "b"]), group("n", ["a", "b"]), group("m", ["a"])];
  expect(others.map((other) => other && one?.isSame(other))).toEqual([true, false, false]);

  const log = vi.spyOn(console, "log").mockReturnValue();
  // `EL_EVCD` is a valid appliance type but not a group, so the group parser turns it down.
  expect(GroupResponse.parse({ model_type: "EL_EVCD" }, {})).toBeUndefined();
  expect(log).toHaveBeenCalledWith("unknown model type: EL_EVCD");
});
