/*
 * Simulates ECHONET Lite appliances and the energy automations built around them. Property
 * requests are acknowledged first and answered later by an event, so a write returns nothing in
 * its reply and reports a refused value in the event instead. Writes pass through writeProperty,
 * which also applies side effects on related properties, while reads refresh the live power value
 * through measure beforehand. A scan announces made-up nodes, which the detection request then
 * matches by their instance code. The remaining handlers edit automations, price notifications and
 * eco modes that are kept on the home or the appliance, and the estimates compute a result without
 * saving it.
 */
import type { EchonetLiteData } from "@/model/appliance";
import type { JsonObject, JsonValue } from "@/model/json";

import { asText } from "../json";
import { prototypeOf } from "../world/catalogue";
import { equipmentOf, powerAt, startOfDay } from "../world/energy";
import type { Appliance } from "../world/records";
import { applianceGroup } from "../world/samples";
import { appliancesOf, type Home, newId } from "../world/world";
import { applianceOf, deviceOf, homeOf, requireOnline } from "./access";
import { now } from "./energyReport";
import { energyAutomation, toPriceDay } from "./energySummary";
import {
  type Call,
  form,
  invalid,
  json,
  list,
  notFound,
  number,
  type Operations,
  plain,
  tell,
  text,
} from "./operation";

/**
 * Delay of the events that answer property requests; they have to come after the reply, whose
 * header holds the id to wait for.
 */
const ANSWERS_AFTER = 800;

/**
 * The cast is unchecked, so callers must pass an appliance that has echonetlite data.
 */
const dataOf = (appliance: Appliance) => appliance.echonetlite as EchonetLiteData;

/** What changes with a written property, as the appliance itself would do it. */
const CONSEQUENCES: Record<string, (value: string) => JsonObject> = {
  automatic_bath_operation: (value) => ({
    bath_operation_status: value === "auto_on" ? "running_hot_water" : "off",
  }),
  // The status is the text "true" or "false", not a truth value.
  automatic_water_heating: (value) => ({ water_heating_status: String(value === "manual_heating") }),
  power_generation_setting: (value) => ({
    power_generation_status: value === "power_generation_on" ? "generating" : "stopped",
  }),
  // The written value is ignored, since the request merely asks the charger to look for a car.
  vehicle_connection_confirmation: () => ({
    vehicle_connection_and_chargeable_dischargeable_status: "chargeable_dischargeable",
  }),
};

/**
 * Replaces the state by a new object in which later spreads win: first the written value, then its
 * consequences, then the two special cases. A state object that was handed out earlier therefore
 * stays unchanged.
 */
function writeProperty(appliance: Appliance, name: string, value: string) {
  const data = dataOf(appliance);
  const before = data.state[name];
  // The present value decides the type. If it is the number 20, "25" is stored as 25; otherwise
  // the text is kept without a leading 0x, so "0x41" becomes "41". A property that had no value
  // yet is stored as text.
  const written = typeof before === "number" ? Number(value) : value.replace(/^0x/, "");
  // Setting a charger to idle makes the state of the car's connection unknown again, until a
  // connection confirmation is written.
  const unlocks = appliance.type === "EL_EVCD" && name === "operation_mode_setting" && value === "idle";
  // Appliances that report a working mode beside the set one get both changed together. The
  // property is not added to those that lack it.
  const followed = "working_operation_status" in data.state && name === "operation_mode_setting";
  data.state = {
    ...data.state,
    ...(name === "vehicle_connection_confirmation" ? {} : { [name]: written }),
    ...CONSEQUENCES[name]?.(value),
    ...(unlocks ? { vehicle_connection_and_chargeable_dischargeable_status: "undetermined" } : {}),
    ...(followed ? { working_operation_status: written } : {}),
  };
}

/**
 * Pairs an appliance type with the property that shows its live power and picks the matching share
 * of the home's flow. A type without an entry has no live value, and measure leaves it alone.
 */
const WATTS: Record<string, (power: ReturnType<typeof powerAt>) => [property: string, kilowatts: number]> = {
  EL_SMART_METER: ({ grid }) => ["measured_instantaneous", grid],
  EL_SOLAR_POWER: ({ solar }) => ["instantaneous_electric_power_of_generation", solar],
  EL_FUEL_CELL: ({ fuelCell }) => ["instantaneous_electric_power_of_generation", fuelCell],
  EL_STORAGE_BATTERY: ({ battery }) => [
    "measured_instantaneous_charging_discharging_electric_energy",
    battery,
  ],
  EL_EVCD: ({ car }) => ["measured_instantaneous_charging_discharging_electric_energy", car],
};

/** Live values follow the home's energy of this moment. */
function measure(home: Home, appliance: Appliance) {
  const reading = WATTS[appliance.type]?.(powerAt(now(), equipmentOf(home, appliance.device.id)));
  if (!reading) return;
  const data = dataOf(appliance);
  // Converts kilowatts to whole watts: 0.4567 is stored as 457.
  data.state = { ...data.state, [reading[0]]: Math.round(reading[1] * 1000) };
}

/**
 * The members are spread last, so an event_id among them replaces the fresh one. write depends on
 * this to send the id that it put in the header; a get keeps the generated one.
 */
const answer = (type: string, appliance: Appliance, members: JsonObject) => ({
  type,
  created_at: new Date().toISOString(),
  device: appliance.device,
  appliance,
  event_id: newId(),
  ...members,
});

/** The form names one property; the appliance refuses a value that it does not offer. */
function write(call: Call, id: string, type: "set" | "setget") {
  const { appliance } = applianceOf(call, id);
  requireOnline(appliance.device);
  // The defaults let an empty form through the destructuring, so that it reaches the refusal below
  // with an undefined name. A second field is refused as well.
  const [[name, raw] = [], ...others] = Object.entries(call.body);
  if (name === undefined || others.length > 0) throw invalid("Name one property and its value");
  const value = asText(raw);
  // Properties that are not listed, or are listed without an enum, accept whatever value is sent.
  const offered = dataOf(appliance).set_properties[name]?.enum;
  const event_id = newId();
  // The same id goes into the header and the event, which lets the client match the late answer to
  // its request.
  call.headers["x-tavelo-event-id"] = event_id;
  const event = `el.${type}.res`;
  // The request itself still succeeds here. The event names the refused property and carries an
  // empty state, and the appliance keeps its old value.
  if (offered && !offered.includes(value)) {
    const error = { props: [name], type: "set" };
    tell(call, answer(event, appliance, { event_id, state: {}, error }), ANSWERS_AFTER);
    return;
  }
  writeProperty(appliance, name, value);
  // Copied after the write, so setget reports the new value together with its side effects; set
  // answers with an empty state.
  const state: JsonObject = type === "setget" ? { ...dataOf(appliance).state } : {};
  tell(call, answer(event, appliance, { event_id, state }), ANSWERS_AFTER);
}

/** Nodes on the home's network that no appliance stands for yet. */
const NODES = [
  { type: "EL_STORAGE_BATTERY", instance: "027d01", identifier: "fe0000a1", ip: "192.168.1.61" },
  { type: "EL_SOLAR_POWER", instance: "027901", identifier: "fe0000a2", ip: "192.168.1.62" },
  { type: "EL_ELECTRIC_WATER_HEATER", instance: "026b01", identifier: "fe0000a3", ip: "192.168.1.63" },
  { type: "EL_EVCD", instance: "027e01", identifier: "fe0000a4", ip: "192.168.1.64" },
  { type: "EL_SMART_METER", instance: "028801", identifier: "fe0000a5", ip: "" },
];
/** Of a known kind, but of a model that the cloud does not support. */
const UNSUPPORTED = {
  type: "EL_POWER_DIST_METER",
  instance: "028701",
  identifier: "fe0000a6",
  ip: "192.168.1.66",
};

/**
 * Schedules the whole course of a scan up front. An empty ip searches the whole network, any other
 * keeps just the node with that address.
 */
function scan(call: Call, id: string) {
  const { device } = deviceOf(call, id);
  requireOnline(device);
  const ip = text(call, "ip");
  // The smart meter is left out because it has no address to be found at; it stays in NODES so
  // that the detection request can recognise it.
  const found = [...NODES.filter(({ type }) => type !== "EL_SMART_METER"), UNSUPPORTED].filter(
    (node) => ip === "" || node.ip === ip,
  );
  const tracking_id = newId();
  const created_at = new Date().toISOString();
  // Binds the members that the progress events of one scan share, above all tracking_id, which
  // ties them together.
  const progress = (event: string, percent: number, delay: number) =>
    tell(
      call,
      { type: "el.scan.progress", created_at, device, tracking_id, event, progress: percent },
      delay,
    );
  progress("scan_start", 0, 200);
  progress("node_scan_start", 20, 600);
  // Results are spaced by 500, starting at 1000. A full scan finds five nodes, the last at 3000,
  // and the end follows at 4000. With no match the end comes at 1500.
  for (const [index, node] of found.entries()) {
    // The type is taken out of the result, which carries the instance code instead; the detection
    // request turns that code into a type.
    const { type: _, ...address } = node;
    const payload = { ...address, state: { "80": "30" } };
    tell(call, { type: "el.scan.res", created_at, device, payload }, 1000 + 500 * index);
  }
  if (ip === "") {
    const payload = { identifier: "fe00000b01", instance_list: ["027c01", "027201"] };
    tell(call, { type: "el.detect.node", created_at, device, payload }, 1200);
  }
  progress("state_scan_end", 100, 1500 + 500 * found.length);
}

/**
 * Merges the changes into one member of the appliance and returns the stored object. A member that
 * does not exist yet is created from the changes alone.
 */
const changeAppliance = (call: Call, id: string, member: string, changes: JsonObject) => {
  const { appliance } = applianceOf(call, id);
  appliance[member] = { ...(appliance[member] as JsonObject | undefined), ...changes };
  return appliance[member] as JsonObject;
};

/**
 * An entry keeps its settings under a key named after its type, so entries of other types give
 * undefined and are passed over. The result is the stored object itself, and callers update it in
 * place.
 */
function energyAutomationOf(call: Call, id: string, type: string): JsonObject {
  const { home } = applianceOf(call, id);
  const held = home.energyAutomations
    .map((entry) => entry[type] as JsonObject | undefined)
    .find((entry) => (entry?.appliance as { id: string } | undefined)?.id === id);
  if (!held) throw notFound("The automation");
  return held;
}

/**
 * Forms deliver texts and JSON bodies deliver truth values; both are understood. Anything else,
 * such as "1" or a missing field, counts as false.
 */
const isTrue = (value: JsonValue | undefined) => value === true || value === "true";

/** Smart eco mode: forms carry texts, the appliance holds numbers and truth values. */
function joinCampaign(call: Call, id: string, member: string, type: string) {
  const { home } = applianceOf(call, id);
  const changes: JsonObject = { enabled: isTrue(call.body.enabled), area: number(call, "area", 1, 10) };
  // Optional fields are copied only if they were sent, so that the merge keeps the stored values
  // of the others.
  if (call.body.adjust_type !== undefined) changes.adjust_type = text(call, "adjust_type");
  if (call.body.safe_minimum !== undefined) changes.safe_minimum = number(call, "safe_minimum", 0, 100);
  if (call.body.apply_all !== undefined) changes.apply_all = isTrue(call.body.apply_all);
  // The addressed appliance is included even if it has no such settings yet. With apply_all, the
  // home's other appliances of this type join only if they already have them.
  const concerned = appliancesOf(home).filter(
    (appliance) => appliance.id === id || (changes.apply_all && appliance.type === type && appliance[member]),
  );
  for (const appliance of concerned) changeAppliance(call, appliance.id, member, changes);
}

/**
 * The fallback list is not stored, so a home without a board shows no channels and renaming one
 * ends in "not found".
 */
const board = (home: Home, id: string) => home.channels.get(id) ?? [];

export const echonet: Operations = {
  "POST /1/devices/{id}/echonetlite/scan": form("", scan),

  "POST /1/detectappliance/echonetlite": form("message device", (call) => {
    deviceOf(call, text(call, "device"));
    let payload: { instance?: string; identifier?: string };
    try {
      payload = JSON.parse(text(call, "message")) as typeof payload;
    } catch {
      throw invalid("The message is not a scan result");
    }
    // There are three outcomes: an unknown instance gives neither type nor model, the unsupported
    // node gives its type with an empty model id, and a known node gets the model from the
    // catalogue.
    const node = [...NODES, UNSUPPORTED].find(({ instance }) => instance === payload.instance);
    if (!node) return { model_type: "", model: { id: "" } };
    const model = node === UNSUPPORTED ? { id: "" } : (prototypeOf(node.type)?.model ?? { id: "" });
    return { model_type: node.type, model, version: "1.0", state: {} };
  }),

  "POST /1/devices/{id}/detect_appliance_group/echonetlite": json("", (call, id) => {
    deviceOf(call, id);
    const model = applianceGroup.model as { id: string };
    return { model_type: "EL_ENE_FARM", model_id: model.id, echonetlite: call.body };
  }),

  "POST /1/appliances/{id}/echonetlite/set": form("", (call, id) => write(call, id, "set")),
  "POST /1/appliances/{id}/echonetlite/setget": form("", (call, id) => write(call, id, "setget")),

  "POST /1/appliances/{id}/echonetlite/get": form("properties", (call, id) => {
    const { home, appliance } = applianceOf(call, id);
    requireOnline(appliance.device);
    // Must run before the state is read, because it replaces the state object with one that holds
    // the current power.
    measure(home, appliance);
    const { state } = dataOf(appliance);
    const asked = Object.fromEntries(list(call, "properties").map((name) => [name, state[name]]));
    tell(call, answer("el.get.res", appliance, { state: asked }), ANSWERS_AFTER);
  }),

  "GET /1/appliances/{id}/power_dist_board": plain((call, id) => {
    const { home } = applianceOf(call, id);
    return {
      power_dist_board: { channels: board(home, id) },
      options: {
        room_names: ["Living room", "Kitchen", "Bedroom", "Kids' room", "Study", "Bathroom", "Entrance"],
        appliance_names: [
          "Air conditioner",
          "Lights",
          "Sockets",
          "Refrigerator",
          "Induction hob",
          "Dishwasher",
        ],
      },
    };
  }),

  "POST /1/appliances/{id}/power_dist_board/channel": form("number room_name appliance_name", (call, id) => {
    // number is parsed while searching, so the channel is compared as a number and not as the
    // form's text.
    const channel = board(applianceOf(call, id).home, id).find(
      (item) => item.number === number(call, "number"),
    );
    if (!channel) throw notFound("The channel");
    const names = { room_name: text(call, "room_name"), appliance_name: text(call, "appliance_name") };
    return Object.assign(channel, names);
  }),

  "POST /1/appliances/{id}/aircon/auto_sem": json("is_active level notification", (call, id) =>
    changeAppliance(call, id, "auto_sem", {
      recent_history: [],
      current_month_saved_cost: 0,
      yesterday_saved_cost: 0,
      ...(applianceOf(call, id).appliance.auto_sem as JsonObject | undefined),
      enable: isTrue(call.body.is_active),
      level: number(call, "level", 1, 3),
      notification: text(call, "notification"),
    }),
  ),

  "POST /1/auto_sem_history/{id}/result": json("result", (call, id) => {
    // The path names just the history entry, so the histories of the appliances in all the user's
    // homes are searched. An appliance without auto_sem contributes an empty list.
    const entry = call.world
      .homesOf(call.user)
      .flatMap(appliancesOf)
      .flatMap(({ auto_sem }) => ((auto_sem as JsonObject | undefined)?.recent_history ?? []) as JsonObject[])
      .find((candidate) => candidate.id === id);
    if (!entry) throw notFound("The operation");
    return Object.assign(entry, { result: text(call, "result") });
  }),

  "POST /1/homes/{id}/jepx_sem": json("trigger actions", (call, id) => {
    const home = homeOf(call, id);
    const saved = { ...call.body, home: id };
    // Any earlier entry of this type is dropped and the new one goes first, so a home holds one
    // such automation at most.
    home.energyAutomations = [
      { type: "jepx_sem", jepx_sem: saved },
      ...home.energyAutomations.filter(({ type }) => type !== "jepx_sem"),
    ];
    return saved;
  }),

  "POST /1/homes/{id}/jepx_sem/estimate": json("trigger actions", (call, id) => {
    homeOf(call, id);
    // is_active is forced on for the calculation, whatever the body says, and nothing is saved.
    const today = toPriceDay(startOfDay(now()), { ...call.body, is_active: true });
    const actions = call.body.actions as JsonValue[];
    // Each pair of peak and action counts 9.4: 4 peaks with 2 actions give 75.2, rounded to 75.
    // The month is 30 times the rounded day, here 2250.
    const day = Math.round((today.peaks as JsonValue[]).length * actions.length * 9.4);
    return { today, estimate: { day, month: day * 30 } };
  }),

  "GET /1/homes/{id}/notifications/jepx": plain((call, id) => homeOf(call, id).priceNotifications),

  "POST /1/homes/{id}/notifications/jepx": json("direction", (call, id) => {
    const home = homeOf(call, id);
    const notification = home.priceNotifications.find(({ direction }) => direction === call.body.direction);
    if (!notification) throw notFound("The notification");
    // The id is restated last, so an id in the body cannot replace the stored one.
    return Object.assign(notification, call.body, { id: notification.id });
  }),

  "POST /1/homes/{id}/notifications/jepx/estimate": json("direction", (call, id) => {
    const home = homeOf(call, id);
    const trigger = { type: "manual", manual: call.body.manual ?? {} };
    // Starts from the saved automation and swaps its trigger for the one being tried, which leaves
    // the saved settings as they are.
    return { today: toPriceDay(startOfDay(now()), { ...energyAutomation(home, "jepx_sem"), trigger }) };
  }),

  "POST /2/appliances/{id}/electric_water_heater/automation": json("is_active", (call, id) =>
    Object.assign(energyAutomationOf(call, id, "ecocute"), { params: call.body, is_saved: true }),
  ),

  "POST /2/appliances/{id}/electric_water_heater/plan": json("full_shift", (call, id) => {
    const automation = energyAutomationOf(call, id, "ecocute");
    // The other members of the plan are carried over, since the request sends nothing but
    // full_shift.
    automation.plan = { ...(automation.plan as JsonObject), full_shift: isTrue(call.body.full_shift) };
    return automation;
  }),

  "POST /1/appliances/{id}/evcd/automation": json("charging discharging", (call, id) =>
    Object.assign(energyAutomationOf(call, id, "evcd"), call.body),
  ),

  "POST /1/appliances/{id}/battery/automation": json("is_active reserved_charging_rate", (call, id) =>
    Object.assign(energyAutomationOf(call, id, "storage_battery"), {
      is_active: isTrue(call.body.is_active),
      reserved_charging_rate: number(call, "reserved_charging_rate", 0, 100),
      is_saved: true,
    }),
  ),

  "POST /1/appliances/{id}/aircon/dr_smart_eco_mode": form("enabled area", (call, id) =>
    joinCampaign(call, id, "aircon_smart_eco_mode", "AC"),
  ),

  "POST /1/appliances/{id}/battery/dr_smart_eco_mode": form("enabled area", (call, id) =>
    joinCampaign(call, id, "battery_smart_eco_mode", "EL_STORAGE_BATTERY"),
  ),
};
