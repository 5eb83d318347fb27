import type { JsonObject } from "@/model/json";

import { type KnownModel, prototypeOf, remoteModels } from "../../world/catalogue";
import type { Appliance, ApplianceGroup, Device } from "../../world/records";
import { energyAppliances, energyAutomations, referenceTo } from "../../world/samples";
import { appliancesOf, type Home, newId } from "../../world/world";
import { applianceOf, deviceOf, groupOf, requireOnline } from "../access";
import { requireSignal } from "../devices";
import { type Call, form, invalid, json, notFound, number, type Operations, plain, text } from "../operation";
import { removeControls } from "../removal";

/** Shorter signals are noise that no remote control sends. */
const SHORTEST_SIGNAL = 10;

function candidates(call: Call, type: string): KnownModel[] {
  deviceOf(call, text(call, "device"));
  const { data } = requireSignal(call);
  return data.length < SHORTEST_SIGNAL ? [] : (remoteModels[type] ?? []).slice(0, 3);
}

const models = (type: string) => (remoteModels[type] ?? []).map(({ model }) => model);

/** These operations try a remote control out before its appliance exists. */
const trial = (field: string) =>
  form(["appliance_model", field], (call, id) => requireOnline(deviceOf(call, id).device));

/** A Matter hub exposes a new appliance to other smart homes as long as it has room. */
function bridgeState(home: Home, device: Device): JsonObject {
  if (device.bridged_devices_limit === undefined) return {};
  const exposed = appliancesOf(home).filter(
    (other) => other.device === device && other.matter_bridged_device_state === "exposed",
  );
  const hasRoom = exposed.length < Number(device.bridged_devices_limit);
  return { matter_bridged_device_state: hasRoom ? "exposed" : "not_exposed" };
}

const unnamedChannels = () =>
  Array.from({ length: 8 }, (_, index) => ({ number: index + 1, room_name: "", appliance_name: "" }));

const nothingSavedYet = () => ({ current_month_saved_cost: 0, yesterday_saved_cost: 0, recent_history: [] });

const ENERGY_AUTOMATIONS: Record<string, keyof typeof energyAutomations> = {
  EL_EVCD: "evcd",
  EL_ELECTRIC_WATER_HEATER: "ecocute",
  EL_STORAGE_BATTERY: "storage_battery",
};

export function addAppliance(
  home: Home,
  prototype: Appliance,
  members: JsonObject & { device: Device },
): Appliance {
  const { matter_bridged_device_state: _, ...copy } = structuredClone(prototype);
  const appliance = { ...copy, ...members, id: `appliance-${newId()}` } as Appliance;
  home.controls.push({ type: "appliance", payload: appliance });
  if (appliance.auto_sem) Object.assign(appliance.auto_sem, nothingSavedYet());
  if (appliance.type === "EL_POWER_DIST_METER") home.channels.set(appliance.id, unnamedChannels());
  const automation = ENERGY_AUTOMATIONS[appliance.type];
  if (automation) {
    const settings = structuredClone(energyAutomations[automation]) as JsonObject;
    const held = settings[automation] as JsonObject;
    const reference = automation === "storage_battery" ? appliance : referenceTo(appliance);
    Object.assign(held, { appliance: reference, home: home.id, is_saved: false });
    home.energyAutomations.push(settings);
  }
  return appliance;
}

function createAppliance(call: Call): Appliance {
  const { home, device } = deviceOf(call, text(call, "device"));
  const type = text(call, "model_type");
  const common = { device, nickname: text(call, "nickname"), image: text(call, "image") };
  const modelId = text(call, "model");
  const { eliiyPowerBattery } = energyAppliances;
  const prototype =
    modelId === (eliiyPowerBattery.model as JsonObject).id ? eliiyPowerBattery : prototypeOf(type);
  if (!prototype) throw invalid(`Unknown appliance type: ${type}`);
  if (type === "IR") return addAppliance(home, prototype, { ...common, signals: [] });
  if (type.startsWith("EL_")) {
    const { identifier, instance } = call.body;
    const echonetlite = { ...(prototype.echonetlite as JsonObject), identifier, instance };
    return addAppliance(home, prototype, { ...common, echonetlite });
  }
  const known = remoteModels[type]?.find(({ model }) => model.id === modelId);
  if (!known) throw notFound("The remote control");
  return addAppliance(home, known.prototype, {
    ...common,
    model: known.model,
    ...(type === "AC" ? {} : { signals: [] }),
    ...bridgeState(home, device),
  });
}

const rename = (call: Call, item: Appliance) =>
  Object.assign(item, { nickname: text(call, "nickname"), image: text(call, "image") });

export const appliances: Operations = {
  "POST /1/detectappliance": form(["message", "device"], (call) =>
    candidates(call, "AC").map(({ model, prototype }) => ({ model, params: prototype.settings })),
  ),
  "POST /1/detectappliance/tv": form(["message", "device"], (call) =>
    candidates(call, "TV").map(({ model }) => model),
  ),
  "POST /1/detectappliance/light": form(["message", "device"], (call) =>
    candidates(call, "LIGHT").map(({ model }) => model),
  ),

  "POST /1/devices/{id}/actions/acpower": form(["appliance_model", "power"], (call, id) => {
    number(call, "power", 0, 1);
    requireOnline(deviceOf(call, id).device);
  }),
  "POST /1/devices/{id}/actions/tv": trial("button"),
  "POST /1/devices/{id}/actions/light": trial("button"),
  "POST /1/devices/{id}/actions/light_projector": trial("button"),

  "GET /1/appliance_models/aircon": plain(() => models("AC")),
  "GET /1/appliance_models/tv": plain(() => models("TV")),
  "GET /1/appliance_models/light": plain(() => models("LIGHT")),
  "GET /1/appliance_models/light_projector": plain(() => models("LIGHT_PROJECTOR")),

  "POST /1/appliances": form(["nickname", "image", "device", "model", "model_type"], createAppliance),

  "POST /1/devices/{id}/appliance_groups": json(
    ["nickname", "image", "model_type", "echonetlite"],
    (call, id) => {
      const { home, device } = deviceOf(call, id);
      const { nickname, image, model_type, model_id, echonetlite } = call.body;
      const member = (type: string, name: string) => {
        const { matter_bridged_device_state: _, ...copy } = structuredClone(prototypeOf(type) as Appliance);
        return { ...copy, id: `appliance-${newId()}`, device, nickname: name } as Appliance;
      };
      const group = {
        id: `group-${newId()}`,
        device,
        nickname,
        image,
        type: model_type,
        model: { id: model_id, name: "ENE-FARM" },
        echonetlite,
        appliances: [
          member("EL_FUEL_CELL", "Fuel cell"),
          member("EL_INSTANTANEOUS_WATER_HEATER", "Water heater"),
        ],
      } as ApplianceGroup;
      home.controls.push({ type: "appliance_group", payload: group });
      return group;
    },
  ),

  "GET /1/appliances": plain(({ world, user }) => world.homesOf(user).flatMap(appliancesOf)),

  "POST /1/appliances/{id}": form(["nickname", "image"], (call, id) =>
    rename(call, applianceOf(call, id).appliance),
  ),
  "POST /1/appliance_groups/{id}": json(["nickname", "image"], (call, id) =>
    rename(call, groupOf(call, id).group),
  ),

  "POST /1/appliances/{id}/transfer_device/{deviceId}": plain((call, id, deviceId) => {
    const { home, appliance } = applianceOf(call, id);
    const target = deviceOf(call, deviceId);
    if (target.home !== home) throw invalid("The Ovra belongs to another home");
    delete appliance.matter_bridged_device_state;
    // A bond belongs to the hub that made it.
    if (appliance.type === "BLE_PRIVATE") appliance.ble = { ...(appliance.ble as JsonObject), bonded: false };
    return Object.assign(appliance, { device: target.device, ...bridgeState(home, target.device) });
  }),

  "POST /1/appliances/{id}/delete": plain((call, id) => {
    const { home, appliance } = applianceOf(call, id);
    removeControls(home, ({ payload }) => payload === appliance);
  }),

  "POST /1/appliance_groups/{id}/delete": plain((call, id) => {
    const { home, group } = groupOf(call, id);
    removeControls(home, ({ payload }) => payload === group);
  }),
};
