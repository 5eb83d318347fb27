import { prototypeOf } from "../../world/catalogue";
import { applianceGroup, energyAppliances } from "../../world/samples";
import { newId } from "../../world/world";
import { deviceOf, requireOnline } from "../access";
import { type Call, form, invalid, json, type Operations, tell, text } from "../operation";

const node = (type: string, instance: string, number: number, model = prototypeOf(type)?.model) => ({
  type,
  model: model ?? { id: "" },
  address: { instance, identifier: `fe0000a${number}`, ip: `192.168.1.6${number}` },
});

/** These nodes answer on the home's network. The family has registered the solar power already. */
const NODES = [
  node("EL_STORAGE_BATTERY", "027d01", 1),
  node("EL_SOLAR_POWER", "027901", 2),
  node("EL_ELECTRIC_WATER_HEATER", "026b01", 3),
  node("EL_EVCD", "027e01", 4),
  // The cloud knows this node's kind, but does not support its model.
  node("EL_POWER_DIST_METER", "028701", 6, { id: "" }),
  node("EL_STORAGE_BATTERY", "027d02", 7, energyAppliances.eliiyPowerBattery.model),
  node("EL_FUEL_CELL", "027c01", 8),
  // This node is an air cleaner, which the cloud doesn't recognise.
  node("", "013501", 9),
];

/** A hub reaches the meter over Route B, never on the home's network. */
const SMART_METER = node("EL_SMART_METER", "028801", 5);

const NODE_EVERY = 200;

function scan(call: Call, id: string) {
  const { device } = deviceOf(call, id);
  requireOnline(device);
  const ending = call.world.endings.echonetScan ?? "found";
  if (ending === "silent") return;
  const ip = text(call, "ip");
  const found = ending === "nothing" ? [] : NODES.filter(({ address }) => ip === "" || address.ip === ip);
  const tracking_id = newId();
  const from = { created_at: new Date().toISOString(), device };
  const progress = (event: string, percent: number, delay: number) =>
    tell(call, { type: "el.scan.progress", ...from, tracking_id, event, progress: percent }, delay);

  progress("scan_start", 0, 100);
  progress("node_scan_start", 20, 300);
  // As on a real network, the first node answers twice.
  for (const [index, { address }] of [...found, ...found.slice(0, 1)].entries()) {
    const payload = { ...address, state: { "80": "30" } };
    tell(call, { type: "el.scan.res", ...from, payload }, 500 + NODE_EVERY * index);
  }
  if (found.some(({ type }) => type === "EL_FUEL_CELL")) {
    const payload = { identifier: "fe00000b01", instance_list: ["027c01", "027201"] };
    tell(call, { type: "el.detect.node", ...from, payload }, 500 + NODE_EVERY * found.length);
  }
  progress("state_scan_end", 100, 900 + NODE_EVERY * found.length);
}

function readInstance(call: Call) {
  try {
    return (JSON.parse(text(call, "message")) as { instance?: string }).instance;
  } catch {
    throw invalid("The message is not a scan result");
  }
}

export const echonetScan: Operations = {
  "POST /1/devices/{id}/echonetlite/scan": form([], scan),

  "POST /1/detectappliance/echonetlite": form(["message", "device"], (call) => {
    deviceOf(call, text(call, "device"));
    const instance = readInstance(call);
    const known = [...NODES, SMART_METER].find(({ address }) => address.instance === instance);
    return { model_type: known?.type ?? "", model: known?.model ?? { id: "" }, version: "1.0", state: {} };
  }),

  "POST /1/devices/{id}/detect_appliance_group/echonetlite": json([], (call, id) => {
    deviceOf(call, id);
    const model = applianceGroup.model as { id: string };
    return { model_type: "EL_ENE_FARM", model_id: model.id, echonetlite: call.body };
  }),
};
