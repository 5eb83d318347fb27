/*
 * Imitates locks, button pushers and other Bluetooth devices that a hub reaches, from scanning and
 * adding them to running their commands. A command gets its reply at once, while its outcome
 * follows as a delayed event through tell, marked with the caller's tracking id where one was
 * sent. Private Bluetooth appliances keep their buttons in two places, macros by uuid and
 * templates in the layout, and the handlers that add, edit or delete a button update both.
 */
import type { JsonObject } from "@/model/json";

import { prototypeOf } from "../world/catalogue";
import type { Appliance } from "../world/records";
import { appliancesOf, newId } from "../world/world";
import { applianceOf, deviceOf, requireOnline } from "./access";
import { addAppliance } from "./appliances";
import { type Call, form, invalid, json, notFound, type Operations, plain, tell, text } from "./operation";

/**
 * The reply lists the units with empty addresses; the scan events bring an address for each id
 * afterwards.
 */
const MORNIN_UNITS = [
  { id: "mornin-unit-1", name: "Left", image: "ico_left_blue", bt_address: "" },
  { id: "mornin-unit-2", name: "Right", image: "ico_right_blue", bt_address: "" },
];

/**
 * What a scan can find. The last entry has no name, so a filter by name never matches it.
 */
const NEARBY = [
  { ble_addr: { addr: "d0:2a:5e:31:08:c4", type: 1 }, rssi: -52, local_name: "Desk lamp" },
  { ble_addr: { addr: "7c:9e:bd:44:12:0a", type: 0 }, rssi: -67, local_name: "Thermometer" },
  { ble_addr: { addr: "c8:47:8c:00:5f:b1", type: 1 }, rssi: -81 },
];

/**
 * Repeats the caller's tracking id so that a later event can be matched to the request that caused
 * it.
 */
const tracked = (call: Call, more: JsonObject = {}) => ({ tracking_id: text(call, "tracking_id"), ...more });

/** The hub carries Bluetooth commands out later, and answers under the caller's tracking id. */
function finish(call: Call, type: string, payload: JsonObject = {}, delay = 1200) {
  tell(call, { type, payload: { metadata: tracked(call), ...payload } }, delay);
}

/**
 * For commands addressed to a hub: the hub is checked for being online before an event is queued.
 */
function nearHub(call: Call, id: string) {
  const { device } = deviceOf(call, id);
  requireOnline(device);
  return device;
}

/**
 * The same check for commands addressed to an appliance, made on the hub it belongs to. The home
 * is returned as well, because operateLock needs it.
 */
function nearAppliance(call: Call, id: string) {
  const found = applianceOf(call, id);
  requireOnline(found.appliance.device);
  return found;
}

/**
 * Both parts describe the same buttons: the keys of macros are the uuids of the templates. A
 * button's id is that of its macro, not the uuid.
 */
interface BlePrivate {
  macros: Record<string, { id: string; url: string; macro?: string }>;
  layout: JsonObject & { templates: (JsonObject & { uuid?: string })[] };
}

/**
 * Gives the object held by the appliance, so changes to it are lasting. The cast fits the type
 * BLE_PRIVATE alone, which is created with macros and a layout.
 */
const bleOf = (appliance: Appliance) => appliance.ble as unknown as BlePrivate;

function macroOf(call: Call, id: string) {
  // Requests name a button without its appliance, so the caller's homes are searched for it. The
  // uuid is returned too, since it leads to the template.
  for (const appliance of call.world.homesOf(call.user).flatMap(appliancesOf)) {
    // Other types need not have macros, and Object.entries would throw on undefined.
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
  // Comes before the lock changes, so that a failed lookup or online check leaves its state alone.
  const { home } = nearAppliance(call, id);
  const control_type = text(call, "control_type");
  if (!["login", "lock", "unlock"].includes(control_type)) throw invalid("Unknown control type");
  // The home lists only unlocked locks; an id that is not in the set counts as locked.
  if (control_type === "lock") home.unlocked.delete(id);
  if (control_type === "unlock") home.unlocked.add(id);
  // Read after the change, so lock and unlock report their new state, while login reports the
  // state as it was.
  const lock_state = home.unlocked.has(id) ? "unlocked" : "locked";
  // The events are queued together with the delays 500, 1000 and 1500, so they arrive in the order
  // of the phases.
  for (let phase = 1; phase <= LAST_PHASE; phase += 1) {
    const metadata = tracked(call, { control_type, phase, max_phase: LAST_PHASE });
    // Only the third phase carries the state, and it does so for each of the three control types.
    const values = phase === LAST_PHASE ? { values: { door_lock: { lock_state } } } : {};
    tell(call, { type: SESAME5, payload: { metadata, ...values } }, 500 * phase);
  }
}

const withTracking = (done: (call: Call, id: string) => void, more = "") => json(`tracking_id ${more}`, done);

/**
 * Builds an operation that checks the appliance and reports completion. It does not look at what
 * the command says.
 */
const execute = (type = "ble_macro.exec.res") =>
  withTracking((call, id) => {
    nearAppliance(call, id);
    finish(call, type);
  });

/**
 * Serves both kinds of device and reports the first nearby entry whatever name was asked for.
 */
const scanForSesame = withTracking((call, id) => {
  nearHub(call, id);
  finish(call, "ble_macro.scan.res", { error: { code: 0 }, results: NEARBY.slice(0, 1) });
}, "local_name");

export const partners: Operations = {
  "POST /1/devices/{id}/zarovuroru/scan": form("integration_code", (call, id) => {
    nearHub(call, id);
    for (const [index, unit] of MORNIN_UNITS.entries()) {
      const payload = { id: unit.id, bt_address: `c0:84:7d:20:11:0${index}` };
      // The units are reported one after another, with delays of 1000 and 2000.
      tell(call, { type: "mornin_plus.scan.res", payload }, 1000 * (index + 1));
    }
    // One step after the last unit, so with two units the end of the scan is told at 3000.
    tell(call, { type: "mornin_plus.complete.res", payload: {} }, 1000 * (MORNIN_UNITS.length + 1));
    return { mornin_pluses: MORNIN_UNITS, sharing_version: 1 };
  }),

  "POST /1/zarovuroru_appliances": json("image nickname device mornin_pluses", (call) => {
    const { home, device } = deviceOf(call, text(call, "device"));
    const units = (call.body.mornin_pluses as JsonObject[]).map((unit) => ({ ...unit, active: true }));
    return addAppliance(home, prototypeOf("MORNIN_PLUS") as Appliance, {
      device,
      nickname: text(call, "nickname"),
      image: text(call, "image"),
      mornin_plus: { devices: units, hi_speed_mode: false },
    });
  }),

  "GET /1/qrio_auth_code_url": plain(({ origin }) => {
    const back = `tavelo-ovra://app/1/qrio?code=${newId()}&state=${newId()}`;
    // URLSearchParams encodes the link back, so its own question mark and ampersand stay inside
    // the one parameter.
    return {
      url: `${origin}/panel/partner?${new URLSearchParams({ partner: "Qrio Lock", back })}`,
      version: "2",
    };
  }),

  "POST /1/qrio/integration_code": form("integration_code state version", () => {
    const lock = (id: string, lock_name: string, more: JsonObject = {}) => ({
      id,
      serial_no: `Q${id}`,
      bd_address: `c4:be:84:0a:20:${id}`,
      lock_setting: { id: `setting-${id}`, lock_name, ...more },
    });
    const sub_lock = { id: "13", serial_no: "Q13", bd_address: "c4:be:84:0a:20:13" };
    // The three locks cover different cases: one with a sub-lock and a key of this user, one with
    // a key of another user, and one without a key.
    return {
      user: { id: "qrio-haruka" },
      has_other_account: false,
      data: [
        {
          lock: lock("11", "Front door", { sub_lock }),
          master_key: { id: "key-11", user: { id: "qrio-haruka" } },
        },
        { lock: lock("12", "Parents’ house"), master_key: { id: "key-12", user: { id: "qrio-kenji" } } },
        { lock: lock("14", "Office") },
      ],
    };
  }),

  "POST /1/qrio/appliance": json("device qrio_locks", (call) => {
    const { home, device } = deviceOf(call, text(call, "device"));
    const locks = call.body.qrio_locks as (JsonObject & { lock: JsonObject })[];
    // Each lock becomes an appliance of its own, and the reply keeps the order of the request.
    return locks.map(({ nickname, image, lock }) => {
      const sub = (lock.lock_setting as JsonObject).sub_lock as JsonObject | undefined;
      // The sub-lock's address is left out altogether when there is no sub-lock, rather than
      // stored as undefined.
      const qrio_lock = { bd_address: lock.bd_address, ...(sub ? { sub_bd_address: sub.bd_address } : {}) };
      return addAppliance(home, prototypeOf("QRIO_LOCK") as Appliance, {
        device,
        nickname,
        image,
        qrio_lock,
      });
    });
  }),

  "POST /1/ble/appliances": json("ble device nickname image model_type", (call) => {
    const { home, device } = deviceOf(call, text(call, "device"));
    const type = text(call, "model_type");
    const prototype = prototypeOf(type);
    // The prefix is needed besides the catalogue, which also knows types that are not added here,
    // such as QRIO_LOCK.
    if (!prototype || !type.startsWith("BLE_")) throw invalid(`Unknown appliance type: ${type}`);
    // Spread after the request's own members below, so a private appliance starts without buttons
    // even if the request brings some.
    const empty = type === "BLE_PRIVATE" ? { macros: {}, layout: { x_size: 3, templates: [] } } : {};
    return addAppliance(home, prototype, {
      device,
      nickname: text(call, "nickname"),
      image: text(call, "image"),
      ble: { ...(call.body.ble as JsonObject), ...empty },
    });
  }),

  "POST /1/devices/{id}/ble_macro/scan_raw": withTracking((call, id) => {
    nearHub(call, id);
    const { filter } = call.body.macro as { filter?: { and?: { addr?: string; local_name?: string }[] } };
    // Only the first condition of the filter is used; without one, the scan reports everything
    // nearby.
    const wanted = filter?.and?.[0];
    // A condition that is absent lets an entry pass. The wanted address is put in lower case to
    // match the list, while names must match exactly.
    const results = NEARBY.filter(
      ({ ble_addr, local_name }) =>
        (wanted?.addr === undefined || ble_addr.addr === wanted.addr.toLowerCase()) &&
        (wanted?.local_name === undefined || local_name === wanted.local_name),
    );
    finish(call, "ble_macro.scan.res", { error: { code: 0 }, results });
  }, "macro"),

  "POST /1/devices/{id}/ble_macro/scan/sesame_bot": scanForSesame,
  "POST /1/devices/{id}/ble_macro/scan/sesame5": scanForSesame,

  "POST /1/devices/{id}/ble_macro/exec/sesame_bot/verify": withTracking((call, id) => {
    nearHub(call, id);
    finish(call, "ble_macro.exec.res");
  }, "addr"),

  "POST /1/devices/{id}/ble_macro/exec/sesame5/verify": withTracking((call, id) => {
    nearHub(call, id);
    // A verification has a single phase, so it is reported as phase 1 of 1 and without a lock
    // state.
    const metadata = tracked(call, { control_type: "verify", phase: 1, max_phase: 1 });
    tell(call, { type: SESAME5, payload: { metadata } }, 1200);
  }, "addr"),

  "POST /1/appliances/{id}/ble_macro/exec": execute(),
  "POST /1/appliances/{id}/ble_macro/exec/sesame5": withTracking(operateLock, "control_type"),
  "POST /1/ble/appliances/{id}/exec_bond": execute(),
  "POST /1/ble/appliances/{id}/exec_unbond": execute(),
  "POST /1/ble/appliances/{id}/private_macros/exec_verify": execute(),

  "POST /1/ble/private_macros/{id}/exec": withTracking((call, id) => {
    // The path holds a button's id here, so the hub is reached through the appliance that has the
    // button.
    requireOnline(macroOf(call, id).appliance.device);
    finish(call, "ble_macro.exec.res");
  }),

  "POST /1/ble/appliances/{id}/private_macros": json("url macro template", (call, id) => {
    const { appliance } = applianceOf(call, id);
    const { macros, layout } = bleOf(appliance);
    const template = call.body.template as JsonObject & { uuid: string };
    const macro = { id: `macro-${newId()}`, url: text(call, "url"), macro: text(call, "macro") };
    // Stored under the template's uuid, which is how the button in the layout finds its macro.
    macros[template.uuid] = macro;
    layout.templates = [...layout.templates, template];
    return macro;
  }),

  "POST /1/ble/private_macros/{id}": json("url macro template", (call, id) => {
    const { appliance, uuid, macro } = macroOf(call, id);
    const { layout } = bleOf(appliance);
    const template = call.body.template as JsonObject;
    // The button keeps its place and its old uuid, whatever uuid the new template has; otherwise
    // its key in macros would no longer match.
    layout.templates = layout.templates.map((item) => (item.uuid === uuid ? { ...template, uuid } : item));
    // Changes the stored macro itself, so its id stays valid for later requests.
    return Object.assign(macro, { url: text(call, "url"), macro: text(call, "macro") }) as JsonObject;
  }),

  "POST /1/ble/private_macros/{id}/delete": plain((call, id) => {
    const { appliance, uuid } = macroOf(call, id);
    const { macros, layout } = bleOf(appliance);
    // The macro and its template go together, so no button without a macro stays in the layout.
    delete macros[uuid];
    layout.templates = layout.templates.filter((item) => item.uuid !== uuid);
  }),

  "POST /1/ble/appliances/{id}/layout": json("layout", (call, id) => {
    const { appliance } = applianceOf(call, id);
    // Replaces the layout as a whole and keeps the other members, the macros among them.
    appliance.ble = { ...(appliance.ble as JsonObject), layout: call.body.layout };
  }),
};
