import type { JsonObject } from "@/model/json";

import type { Appliance } from "../../world/records";
import { appliancesOf, newId } from "../../world/world";
import { applianceOf, requireOnline } from "../access";
import {
  type Call,
  invalid,
  isRefused,
  json,
  notFound,
  type Operations,
  plain,
  tell,
  text,
} from "../operation";

const OUT_OF_REACH = { code: 13, msg: "connection failed" };

const tracked = (call: Call, more: JsonObject = {}) => ({ tracking_id: text(call, "tracking_id"), ...more });

/** The hub carries Bluetooth commands out later, and answers under the caller's tracking id. */
function finish(call: Call) {
  const outcome = isRefused(call) ? { error: OUT_OF_REACH } : {};
  tell(call, { type: "ble_macro.exec.res", payload: { metadata: tracked(call), ...outcome } }, 1200);
}

function nearAppliance(call: Call, id: string) {
  const found = applianceOf(call, id);
  requireOnline(found.appliance.device);
  return found;
}

interface BlePrivate {
  macros: Record<string, { id: string; url: string; macro?: string }>;
  layout: JsonObject & { templates: (JsonObject & { uuid?: string })[] };
}

const bleOf = (appliance: Appliance) => appliance.ble as unknown as BlePrivate;

function macroOf(call: Call, id: string) {
  for (const appliance of call.world.homesOf(call.user).flatMap(appliancesOf)) {
    if (appliance.type !== "BLE_PRIVATE") continue;
    const entry = Object.entries(bleOf(appliance).macros).find(([, macro]) => macro.id === id);
    if (entry) return { appliance, uuid: entry[0], macro: entry[1] };
  }
  throw notFound("The button");
}

const SESAME5 = "ble_macro.sesame5.exec.res";
const LAST_PHASE = 3;

/** A SESAME 5 reports each phase of its command; the last phase of a login tells whether the door is locked. */
function operateLock(call: Call, id: string) {
  const { home } = nearAppliance(call, id);
  const control_type = text(call, "control_type");
  if (!["login", "lock", "unlock"].includes(control_type)) throw invalid("Unknown control type");
  if (isRefused(call)) {
    const metadata = tracked(call, { control_type, phase: 1, max_phase: LAST_PHASE });
    return tell(call, { type: SESAME5, payload: { metadata, error: OUT_OF_REACH } }, 500);
  }
  if (control_type === "lock") home.unlocked.delete(id);
  if (control_type === "unlock") home.unlocked.add(id);
  const lock_state = home.unlocked.has(id) ? "unlocked" : "locked";
  for (let phase = 1; phase <= LAST_PHASE; phase += 1) {
    const metadata = tracked(call, { control_type, phase, max_phase: LAST_PHASE });
    const values = phase === LAST_PHASE ? { values: { door_lock: { lock_state } } } : {};
    tell(call, { type: SESAME5, payload: { metadata, ...values } }, 500 * phase);
  }
}

const execute = json(["tracking_id"], (call, id) => {
  nearAppliance(call, id);
  finish(call);
});

export const partners: Operations = {
  "POST /1/appliances/{id}/ble_macro/exec": execute,
  "POST /1/appliances/{id}/ble_macro/exec/sesame5": json(["tracking_id", "control_type"], operateLock),
  "POST /1/ble/appliances/{id}/private_macros/exec_verify": execute,

  "POST /1/ble/private_macros/{id}/exec": json(["tracking_id"], (call, id) => {
    requireOnline(macroOf(call, id).appliance.device);
    finish(call);
  }),

  "POST /1/ble/appliances/{id}/private_macros": json(["url", "macro", "template"], (call, id) => {
    const { appliance } = applianceOf(call, id);
    const { macros, layout } = bleOf(appliance);
    const template = call.body.template as JsonObject & { uuid: string };
    const macro = { id: `macro-${newId()}`, url: text(call, "url"), macro: text(call, "macro") };
    macros[template.uuid] = macro;
    layout.templates = [...layout.templates, template];
    return macro;
  }),

  "POST /1/ble/private_macros/{id}": json(["url", "macro", "template"], (call, id) => {
    const { appliance, uuid, macro } = macroOf(call, id);
    const { layout } = bleOf(appliance);
    const template = call.body.template as JsonObject;
    layout.templates = layout.templates.map((item) => (item.uuid === uuid ? { ...template, uuid } : item));
    return Object.assign(macro, { url: text(call, "url"), macro: text(call, "macro") }) as JsonObject;
  }),

  "POST /1/ble/private_macros/{id}/delete": plain((call, id) => {
    const { appliance, uuid } = macroOf(call, id);
    const { macros, layout } = bleOf(appliance);
    delete macros[uuid];
    layout.templates = layout.templates.filter((item) => item.uuid !== uuid);
  }),

  "POST /1/ble/appliances/{id}/layout": json(["layout"], (call, id) => {
    const { appliance } = applianceOf(call, id);
    appliance.ble = { ...(appliance.ble as JsonObject), layout: call.body.layout };
  }),
};
