import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";

import { UpdateGeofenceFailError } from "@/api/errors";
import { Automation } from "@/model/automation";
import { toHome } from "@/model/home";
import { geofences } from "@/platform/geofences";
import { permissions } from "@/platform/permissions";
import { phone } from "@/platform/phone";
import { set } from "@/platform/recorder.web";
import { homeJson, locationAutomationJson } from "@/store/testing";

import { distance, getUserLocationStatus, latLngValueApp2Svr, syncGeofences, updateGeofence } from ".";
import { automations as samples } from "../../../../simulator/world/samples";

const ARRIVING = "7c0f1f0e-6a0b-4a57-8f5f-2f6f0c8a1d01";
const LEAVING = "7c0f1f0e-6a0b-4a57-8f5f-2f6f0c8a1d02";

// The second one is switched off.
const automations = [samples.location_enter, samples.location_exit, samples.location_enter_home].map(
  (json) => new Automation(json),
);
const placeOf = (member: string) => new Automation(locationAutomationJson("", [member])).triggers[0]!;
const location = { latitude: 35, longitude: 139, radius: 200 };
const homes = [
  homeJson("joined", { location }),
  homeJson("left", { location, users: [{ id: "user", location_state: "no_permission" }] }),
  homeJson("nowhere"),
].map(toHome);

const fence = (identifier: string) => ({ identifier, ...location, notifyOnEntry: true, notifyOnExit: true });
const watched = async () => (await geofences.getGeofences()).map(({ identifier }) => identifier);
const user = { id: "user" };
const sync = () => syncGeofences(automations, homes, user);

beforeEach(async () => geofences.removeGeofenceList(await watched()));
afterEach(() => {
  set("permissions", undefined);
  set("refusals", undefined);
  vi.restoreAllMocks();
  phone.os = "android";
});

describe.each(["android", "ios"] as const)("the synchronisation on %s", (os) => {
  beforeEach(() => void (phone.os = os));

  it("watches active places and joined homes; only iOS sweeps what it doesn't know", async () => {
    await geofences.addGeofenceList([LEAVING, "left", "nowhere", "zombie"].map(fence));
    await sync();
    expect(await watched()).toEqual([...(os === "ios" ? [] : ["zombie"]), ARRIVING, "joined"]);
    expect(await geofences.getGeofences()).toContainEqual(
      expect.objectContaining({
        identifier: ARRIVING,
        radius: 300,
        notifyOnEntry: true,
        notifyOnExit: false,
      }),
    );
  });

  it("follows a home that was moved on another phone", async () => {
    await geofences.addGeofenceList([{ ...fence("joined"), latitude: 36 }]);
    await sync();
    expect(await geofences.getGeofences()).toContainEqual(fence("joined"));
  });

  it("switches personal places off without the permission, and keeps the homes", async () => {
    await sync();
    set("permissions", { ACCESS_BACKGROUND_LOCATION: "denied", LOCATION_ALWAYS: "blocked" });
    expect((await sync()).map(({ isActive }) => isActive)).toEqual([false, false, true]);
    expect(await watched()).toEqual(["joined"]);
  });

  it("outlives a phone that refuses geofences, which a save does not", async () => {
    set("refusals", ["geofences"]);
    expect(await sync()).toEqual(automations);
    const own = automations[0]!.with({ triggers: [placeOf("user")] });
    const others = own.with({ triggers: [placeOf("other")] });
    await expect(updateGeofence(own, user)).rejects.toBeInstanceOf(UpdateGeofenceFailError);
    for (const automation of [others, own.with({ isActive: false }), ...automations.slice(1)])
      await updateGeofence(automation, user);
  });
});

it.each([
  ["no automation", false, []],
  ["an own place", true, [automations[0]!]],
  ["an own place that is switched off", false, [automations[1]!]],
  ["a home whose location the user shares", true, [automations[2]!.with({ home: "joined" })]],
  ["a home whose location the user doesn't share", false, [automations[2]!.with({ home: "left" })]],
])("with %s the synchronisation asks an undecided user: %s", async (_, isAsked, given) => {
  phone.os = "ios";
  set("permissions", { LOCATION_ALWAYS: "denied" });
  const request = vi.spyOn(permissions, "request");
  await syncGeofences(given, homes, user);
  expect(request).toHaveBeenCalledTimes(isAsked ? 1 : 0);
});

it("sends iOS nothing that it already watches, and fails when iOS can't tell what that is", async () => {
  phone.os = "ios";
  await sync();
  const add = vi.spyOn(geofences, "addGeofenceList");
  await sync();
  expect(add).not.toHaveBeenCalled();
  vi.spyOn(geofences, "getGeofences").mockRejectedValueOnce(new Error("busy"));
  await expect(sync()).rejects.toThrow("busy");
});

it("measures distances, also between opposite points", () => {
  const at = (latitude: number, longitude: number) => ({ latitude, longitude });
  expect(distance(at(35.6812, 139.7671), at(34.7025, 135.4959))).toBeCloseTo(403, 0);
  expect(distance(at(0, 0), at(0, 1), "N")).toBeCloseTo(60, 1);
  for (let latitude = 1; latitude < 90; latitude++)
    expect(distance(at(latitude, 10), at(-latitude, -170))).toBeCloseTo(20_014, 0);
  expect(
    [111, 112].map((radius) => getUserLocationStatus(at(35.001, 139), { ...at(35, 139), radius })),
  ).toEqual(["away_from_home", "at_home"]);
  expect([undefined, 35.123456789].map(latLngValueApp2Svr)).toEqual([0, 35.12345679]);
});
