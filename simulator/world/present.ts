import type { JsonObject, JsonValue } from "@/model/json";

import { latestFirmwareOf } from "../hub/models";
import { asText } from "../json";
import type { Appliance, Device } from "./records";
import { referenceTo } from "./samples";
import { appliancesOf, groupsOf, type Home, scenesOf, type User, type World } from "./world";

// These functions write the world's records as the cloud's JSON.

export const toHomeJson = (home: Home): JsonObject => ({
  id: home.id,
  name: home.name,
  users: home.members.map(({ user, role, location_state, joined_at }) => ({
    id: user.id,
    nickname: user.nickname,
    role,
    location_state,
    joined_at,
  })),
  ...(home.location ? { location: home.location } : {}),
  town: home.town,
  area: home.area,
  features: home.features,
});

export const toUserJson = (user: User): JsonObject => ({ ...user, email: undefined });

/**
 * Saved actions, triggers and energy automations refer to hubs, appliances and scenes that may have changed
 * since. The returned function puts in the home's current records.
 */
export function currentNames(home: Home) {
  const appliances = new Map([...appliancesOf(home), ...groupsOf(home)].map((item) => [item.id, item]));
  const devices = new Map(home.devices.map((device) => [device.id, device]));
  const scenes = new Map(scenesOf(home).map((scene) => [scene.id, scene]));

  const replace = (name: string, held: JsonObject): JsonObject | undefined => {
    const id = asText(held.id);
    if (name === "device") return devices.get(id);
    if (name === "appliance") return currentAppliance(held, appliances.get(id));
    const scene = name === "scene" ? scenes.get(id) : undefined;
    return scene && { ...scene, actions: undefined };
  };
  const walk = (item: JsonValue | undefined, name = ""): JsonValue | undefined => {
    if (Array.isArray(item)) return item.map((entry) => walk(entry) ?? null);
    if (typeof item !== "object" || item === null) return item;
    return (
      replace(name, item) ??
      Object.fromEntries(Object.entries(item).map(([member, held]) => [member, walk(held, member)]))
    );
  };
  return <T extends JsonValue>(saved: T) => walk(saved) as T;
}

/** An appliance that was saved whole, as in smart-meter triggers, stays whole. Others are short references. */
const currentAppliance = (held: JsonObject, current: Appliance | undefined) =>
  current && (held.echonetlite ? current : referenceTo(current));

/** The list of updatable hubs names the version that is on offer. */
function withNewestFirmware(device: Device): Device {
  const [product = ""] = device.firmware_version.split("/");
  return { ...device, firmware_version: `${product}/${latestFirmwareOf(product)}` };
}

export function toDashboardJson(home: Home): JsonObject {
  const current = currentNames(home);
  return {
    devices: home.devices,
    updatable_devices: home.devices.filter(({ id }) => home.updatable.has(id)).map(withNewestFirmware),
    controls: home.controls.map((control) =>
      control.type === "scene"
        ? { ...control, payload: { ...control.payload, actions: current(control.payload.actions) } }
        : control,
    ),
    widgets: home.widgets,
  };
}

export const toLoginJson = (world: World, user: User): JsonObject => ({
  account: { id: user.id, ...(user.email ? { email: user.email } : {}) },
  session: { access_token: world.startSession(user) },
  dashboard: { user: toUserJson(user), devices: world.homesOf(user).flatMap((home) => home.devices) },
});
