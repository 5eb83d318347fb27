import type { JsonObject } from "@/model/json";

import { prototypeOf } from "../../world/catalogue";
import { translate } from "../../world/languages/language";
import type { Appliance } from "../../world/records";
import { deviceOf, requireOnline } from "../access";
import { addAppliance } from "../appliances/appliances";
import { form, json, type Operations, tell, text } from "../operation";

const UNITS = [
  { id: "mornin-unit-1", name: "Left", image: "ico_left_blue" },
  { id: "mornin-unit-2", name: "Right", image: "ico_right_blue" },
];

const UNIT_EVERY = 600;
const AUTHENTICATION_FAILED = 31;

export const curtains: Operations = {
  "POST /1/devices/{id}/zarovuroru/scan": form(["integration_code"], (call, id) => {
    requireOnline(deviceOf(call, id).device);
    const ending = call.world.endings.curtainScan ?? "found";
    const reached = { found: UNITS, oneMissing: UNITS.slice(0, 1), refused: [], silent: [] }[ending];
    for (const [index, unit] of reached.entries()) {
      const payload = { id: unit.id, bt_address: `c0:84:7d:20:11:0${index}` };
      tell(call, { type: "mornin_plus.scan.res", payload }, UNIT_EVERY * (index + 1));
    }
    if (ending !== "silent") {
      const payload = ending === "refused" ? { errors: [{ error_code: AUTHENTICATION_FAILED }] } : {};
      tell(call, { type: "mornin_plus.complete.res", payload }, UNIT_EVERY * (reached.length + 1));
    }
    return { mornin_pluses: translate(structuredClone(UNITS), call.world.language), sharing_version: 1 };
  }),

  "POST /1/zarovuroru_appliances": json(
    ["image", "nickname", "device", "integration_code", "mornin_pluses"],
    (call) => {
      const { home, device } = deviceOf(call, text(call, "device"));
      const units = (call.body.mornin_pluses as JsonObject[]).map((unit) => ({ ...unit, active: true }));
      return addAppliance(home, prototypeOf("MORNIN_PLUS") as Appliance, {
        device,
        nickname: text(call, "nickname"),
        image: text(call, "image"),
        mornin_plus: { devices: units, hi_speed_mode: false },
      });
    },
  ),
};
