/*
 * Answers the requests that operate appliances, signals, scenes and locks of the simulated home. A
 * handler first resolves the id within the caller's homes, then checks the hub, the button or the
 * value, and changes the world's records only after that. Commands go through commanded, which
 * combines the lookup with the type and online checks; editing signals or reading a lock's status
 * skips requireOnline. Results travel two ways: in the direct reply, and as events sent through
 * acknowledge or tell. The lock handlers share home.unlocked, which the command writes and the
 * status request reads.
 */
import type { ButtonLayout } from "@/model/appliance";
import type { JsonObject } from "@/model/json";

import type { Appliance } from "../world/records";
import { appliancesOf, type Home, newId, scenesOf } from "../world/world";
import { applianceOf, requireOnline } from "./access";
import { carryOut, moveCurtain, pressLight, requireButton, setAirConditioner } from "./carryOut";
import { requireSignal } from "./devices";
import {
  acknowledge,
  type Call,
  form,
  invalid,
  isRefused,
  list,
  notFound,
  type Operations,
  plain,
  tell,
  text,
} from "./operation";

/**
 * The lookups below rely on id; other members, such as the image, may be present as plain JSON.
 */
type Signal = JsonObject & { id: string; name: string };

/** Finds the appliance that a command is for, and refuses if its hub is offline. */
function commanded(call: Call, id: string, type: string): Appliance {
  const { appliance } = applianceOf(call, id);
  // A type mismatch is reported as a missing appliance, before the hub is looked at: an AC
  // addressed through the TV route is not found, even if its hub is offline.
  if (appliance.type !== type) throw notFound("The appliance");
  requireOnline(appliance.device);
  return appliance;
}

/**
 * Requests name a signal without its appliance, so the homes of the user are searched. The whole
 * list is returned too, because deletion filters it and sending needs the appliance's hub.
 */
function signalOf(call: Call, id: string): { appliance: Appliance; signals: Signal[]; signal: Signal } {
  for (const appliance of call.world.homesOf(call.user).flatMap(appliancesOf)) {
    const signals = (appliance.signals ?? []) as Signal[];
    const signal = signals.find((candidate) => candidate.id === id);
    if (signal) return { appliance, signals, signal };
  }
  throw notFound("The signal");
}

/**
 * The home comes back with the scene because carryOut needs it to run the actions.
 */
export function sceneOf(call: Call, id: string) {
  for (const home of call.world.homesOf(call.user)) {
    const scene = scenesOf(home).find((candidate) => candidate.id === id);
    if (scene) return { home, scene };
  }
  throw notFound("The scene");
}

/**
 * Flattens nested templates depth first, keeping their order: [A, {templates: [B, C]}] gives [A,
 * B, C]. A node counts as a group if it has the key "templates", otherwise as a button.
 */
const layoutButtons = ({ templates }: ButtonLayout): { name?: string }[] =>
  templates.flatMap((node) => ("templates" in node ? layoutButtons(node as ButtonLayout) : [node]));

/** This maps the form's fields to the air conditioner's settings. */
const SETTINGS: Record<string, string> = {
  temperature: "temp",
  operation_mode: "mode",
  air_volume: "vol",
  air_direction: "dir",
  air_direction_h: "dirh",
  button: "button",
  temperature_unit: "temp_unit",
};

const EXTRA = "extra.";

/**
 * An id that is absent from the set means locked, so a lock that was never opened needs no entry.
 */
const isUnlocked = (home: Home, id: string) => home.unlocked.has(id);
const LOCK_MOVES_IN = 1500;

export const control: Operations = {
  "POST /2/appliances/{id}/aircon_settings": form([], (call, id) => {
    const appliance = commanded(call, id, "AC");
    const fields = Object.entries(call.body);
    // Fields without an entry in SETTINGS are dropped here; those that start with "extra." are
    // collected next and lose the prefix, so "extra.x" arrives as "x".
    const settings = fields.flatMap(([field, value]) => (SETTINGS[field] ? [[SETTINGS[field], value]] : []));
    const extras = fields.filter(([field]) => field.startsWith(EXTRA));
    setAirConditioner(
      appliance,
      Object.fromEntries(settings) as JsonObject,
      Object.fromEntries(extras.map(([field, value]) => [field.slice(EXTRA.length), value])),
    );
    acknowledge(call);
    return appliance;
  }),

  "POST /1/appliances/{id}/tv": form(["button"], (call, id) => {
    const { tv } = commanded(call, id, "TV") as Appliance & { tv: { buttons: { name: string }[] } };
    requireButton(tv.buttons, text(call, "button"));
    acknowledge(call);
    return { state: { input: "t" } };
  }),

  "POST /1/appliances/{id}/light": form(["button"], (call, id) => {
    const state = pressLight(commanded(call, id, "LIGHT"), text(call, "button"));
    acknowledge(call);
    return state;
  }),

  "POST /1/appliances/{id}/light_projector": form(["button"], (call, id) => {
    const { layout } = commanded(call, id, "LIGHT_PROJECTOR").light_projector as { layout: ButtonLayout };
    requireButton(layoutButtons(layout), text(call, "button"));
    acknowledge(call);
  }),

  "POST /1/signals/{id}/send": plain((call, id) => {
    requireOnline(signalOf(call, id).appliance.device);
    acknowledge(call);
  }),

  "POST /1/scenes/{id}/send": plain((call, id) => {
    const { home, scene } = sceneOf(call, id);
    // The actions are started in their stored order, and one acknowledgement covers the whole
    // scene.
    for (const action of scene.actions) carryOut(home, action);
    acknowledge(call);
  }),

  "POST /1/appliances/{id}/mornin_plus": form(["hi_speed_mode", "mornin_plus_ids"], (call, id) => {
    const state = moveCurtain(commanded(call, id, "MORNIN_PLUS"), call.body);
    // An error can be reported only if the form carries a command; without one the event's payload
    // is empty, even if the call is marked as refused.
    const payload = call.body.command && isRefused(call) ? { errors: [{ error_code: 30 }] } : {};
    acknowledge(call, (event_id) => ({ type: "mornin_plus.control.res", event_id, payload }));
    return state;
  }),

  "POST /1/appliances/{id}/qrio": form(["command"], (call, id) => {
    // commanded returns just the appliance, so the home that holds the unlocked set is looked up
    // separately.
    const { home } = applianceOf(call, id);
    const { qrio_lock } = commanded(call, id, "QRIO_LOCK") as Appliance & { qrio_lock: JsonObject };
    const command = text(call, "command");
    if (command !== "open" && command !== "close") throw invalid("The command must be open or close");
    const done = { error: isRefused(call) ? "error_motor_jammed" : "success" };
    // A jammed motor leaves the set as it was. On success the state changes at once, while the
    // event is sent with the delay LOCK_MOVES_IN.
    if (done.error === "success" && command === "open") home.unlocked.add(id);
    if (done.error === "success" && command === "close") home.unlocked.delete(id);
    const payload = {
      appliance_id: id,
      command_type: command,
      main_lock: done,
      ...(qrio_lock.sub_bd_address ? { sub_lock: done } : {}),
    };
    call.headers["x-tavelo-event-id"] = newId();
    tell(call, { type: "qrio.control.res", payload }, LOCK_MOVES_IN);
  }),

  "GET /1/qrio/{id}/status": plain((call, id) => {
    const { home, appliance } = applianceOf(call, id);
    const state = isUnlocked(home, id) ? 1 : 2;
    const { sub_bd_address } = appliance.qrio_lock as JsonObject;
    return { status: { main_lock: state, ...(sub_bd_address ? { sub_lock: state } : {}) } };
  }),

  "POST /1/appliances/{id}/signals": form(["name", "image", "message"], (call, id) => {
    const { appliance } = applianceOf(call, id);
    // Called for its refusal alone: the parsed signal is not stored, and a malformed message
    // leaves the list untouched.
    requireSignal(call);
    const signal = { id: `signal-${newId()}`, name: text(call, "name"), image: text(call, "image") };
    appliance.signals = [...((appliance.signals ?? []) as Signal[]), signal];
    return signal;
  }),

  "POST /1/signals/{id}": form(["name", "image"], (call, id) =>
    Object.assign(signalOf(call, id).signal, { name: text(call, "name"), image: text(call, "image") }),
  ),

  "POST /1/appliances/{id}/signal_orders": form(["signals"], (call, id) => {
    const { appliance } = applianceOf(call, id);
    const signals = (appliance.signals ?? []) as Signal[];
    const order = list(call, "signals");
    // With unique signal ids, equal lengths plus the presence of each id make the order a
    // permutation. For signals a and b, the order a, a has the right length but fails because b is
    // missing.
    if (order.length !== signals.length || !signals.every((signal) => order.includes(signal.id))) {
      throw invalid("The order must name every signal once");
    }
    appliance.signals = signals.toSorted((one, other) => order.indexOf(one.id) - order.indexOf(other.id));
  }),

  "POST /1/signals/{id}/delete": plain((call, id) => {
    const { appliance, signals, signal } = signalOf(call, id);
    appliance.signals = signals.filter((other) => other !== signal);
  }),
};
