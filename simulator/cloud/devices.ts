/*
 * Answers the requests about hubs: pairing codes, names, sensor offsets, bridging, firmware and
 * removal. Handlers find the device through deviceOf and change the record in place, so whatever
 * refers to the same object sees the new values. Simple edits go through change, which also stamps
 * updated_at. Slow processes such as a firmware update alter the record immediately and describe
 * their course in events with growing delays. requireSignal is shared with the handler that adds
 * signals to appliances.
 */
import { latestFirmwareOf } from "../hub/models";
import type { Device } from "../world/records";
import { appliancesOf, type Home, newId } from "../world/world";
import { deviceOf, homeOf, requireOnline } from "./access";
import {
  type Call,
  form,
  invalid,
  list,
  notFound,
  number,
  type Operations,
  plain,
  tell,
  text,
} from "./operation";
import { removeControls } from "./removal";

function change(call: Call, id: string, members: Partial<Device>): Device {
  const { device } = deviceOf(call, id);
  return Object.assign(device, members, { updated_at: new Date().toISOString() });
}

function updateFirmware(call: Call, home: Home, device: Device) {
  const created_at = new Date().toISOString();
  // The steps get the delays 500, 1000 and so on up to 3000 for 100 percent. The final event
  // follows at 5000, so it must stay later than the last step if steps are added.
  for (const [step, progress] of [0, 20, 45, 70, 90, 100].entries()) {
    tell(call, { type: "sys.fotaprogress", created_at, device, progress }, 500 * (step + 1));
  }
  const [product = "Ovra"] = device.firmware_version.split("/");
  // Keeps the part before the slash and replaces the version after it. This happens during the
  // request, before the delayed events are due.
  device.firmware_version = `${product}/${latestFirmwareOf(product)}`;
  home.updatable.delete(device.id);
  tell(call, { type: "sys.firmwareupdated", created_at, device }, 5000);
}

/** The application sends a captured signal as JSON in the field "message". */
export function requireSignal(call: Call) {
  // The try also covers a message that is valid JSON but null, since destructuring it throws.
  // Either way the caller gets the same refusal.
  try {
    const { data, freq, format } = JSON.parse(text(call, "message")) as Record<string, unknown>;
    // The elements of data are not examined, but freq must be a real number: "38" in quotes is
    // refused.
    if (Array.isArray(data) && typeof freq === "number" && typeof format === "string")
      return { data, freq, format };
  } catch {
    // A malformed value is refused below.
  }
  throw invalid("The message is not an infrared signal");
}

export const devices: Operations = {
  "POST /1/device_codes": form(["home"], (call) => {
    const code = newId();
    call.world.deviceCodes.set(code, homeOf(call, text(call, "home")));
    return { device_code: code };
  }),

  "POST /1/devices/{id}": form(["name"], (call, id) => {
    // Trimming comes before the check, so a name of blanks is refused and " Den " is stored as
    // "Den".
    const name = text(call, "name").trim();
    if (name === "") throw invalid("The name must not be empty");
    return change(call, id, { name });
  }),

  "POST /1/devices/{id}/humidity_offset": form(["offset"], (call, id) =>
    change(call, id, { humidity_offset: number(call, "offset", -50, 50) }),
  ),

  "POST /1/devices/{id}/temperature_offset": form(["offset"], (call, id) =>
    change(call, id, { temperature_offset: number(call, "offset", -20, 20) }),
  ),

  "POST /1/devices/{id}/commissioning_window/open": plain((call, id) => {
    const { device } = deviceOf(call, id);
    requireOnline(device);
    call.world.openToPairing.add(device);
  }),

  "POST /1/devices/{id}/commissionee_fabrics/{fabric}/delete": plain((call, id, fabric) => {
    const { device } = deviceOf(call, id);
    const fabrics = (device.commissionee_fabrics ?? []) as { cfabric: string }[];
    const left = fabrics.filter(({ cfabric }) => cfabric !== fabric);
    // Equal lengths mean that the filter removed nothing, so the fabric was not linked to this
    // hub.
    if (left.length === fabrics.length) throw notFound("The linked device");
    device.commissionee_fabrics = left;
    tell(call, { type: "matter.commissionee.fabric.updated", device }, 1000);
  }),

  "POST /1/devices/{id}/appliances/matter_bridged_devices": form(["appliances"], (call, id) => {
    const { home, device } = deviceOf(call, id);
    const exposed = list(call, "appliances");
    const limit = Number(device.bridged_devices_limit ?? 3);
    // Checked before the loop, so a list that is too long changes nothing. Without a limit of its
    // own a hub takes 3, and a fourth id is refused.
    if (exposed.length > limit) throw invalid(`This Ovra bridges ${limit} appliances at most`, 400_030);
    for (const appliance of appliancesOf(home)) {
      // The list replaces the earlier choice: bridgeable appliances of this hub that it leaves out
      // become "not_exposed". Those of other hubs, or without a state, are skipped.
      if (appliance.device !== device || !appliance.matter_bridged_device_state) continue;
      appliance.matter_bridged_device_state = exposed.includes(appliance.id) ? "exposed" : "not_exposed";
    }
  }),

  "POST /1/devices/{id}/send": form(["message"], (call, id) => {
    // Sending has no effect on the world; the handler just checks the hub and the shape of the
    // message.
    requireOnline(deviceOf(call, id).device);
    requireSignal(call);
  }),

  "POST /1/devices/{id}/delete": plain((call, id) => {
    const { home, device } = deviceOf(call, id);
    removeControls(home, (control) => control.type !== "scene" && control.payload.device === device);
    home.devices = home.devices.filter((candidate) => candidate !== device);
    home.widgets = home.widgets.filter(
      (widget) => widget.type !== "ovra" || widget.payload.device !== device,
    );
    // The first trigger alone decides. An automation without triggers, or whose first trigger has
    // no device, yields undefined here and is kept.
    home.automations = home.automations.filter(
      ({ triggers }) => (triggers[0]?.trigger as { device?: Device } | undefined)?.device?.id !== device.id,
    );
  }),

  "GET /1/devices/{id}/ble_auth_token": plain((call, id) => {
    deviceOf(call, id);
    return { token: newId() };
  }),

  "POST /1/devices/{id}/fota_to_latest": plain((call, id) => {
    const { home, device } = deviceOf(call, id);
    requireOnline(device);
    updateFirmware(call, home, device);
  }),

  "GET /1/firmware/latest_info": plain(({ query, origin }) => {
    const product = query.get("model") ?? "";
    const latest = latestFirmwareOf(product);
    // This is an exact comparison of texts, not an ordering: a missing or even a higher version
    // counts as outdated and gets a host to download from.
    const upToDate = query.get("version") === latest;
    const { host } = new URL(origin);
    return {
      host: upToDate ? "" : host,
      ssl: false,
      path: `/panel/firmware/${product}-${latest}.bin`,
      checksum: "0".repeat(64),
      checksum_alg: "sha256",
    };
  }),
};
