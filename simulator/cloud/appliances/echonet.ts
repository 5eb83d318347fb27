import type { EchonetLiteData } from "@/model/appliance";
import type { JsonObject } from "@/model/json";

import { asText } from "../../json";
import { equipmentOf, powerAt } from "../../world/energy";
import { translate } from "../../world/languages/language";
import type { Appliance } from "../../world/records";
import { type Home, newId } from "../../world/world";
import { applianceOf, requireOnline } from "../access";
import { now } from "../energy/energyReport";
import {
  type Call,
  form,
  invalid,
  isRefused,
  list,
  notFound,
  number,
  type Operations,
  plain,
  tell,
  text,
} from "../operation";

const ANSWERS_AFTER = 800;

const dataOf = (appliance: Appliance) => appliance.echonetlite as EchonetLiteData;

/** Writing a property changes these others, as the appliance itself would. */
const CONSEQUENCES: Record<string, (value: string) => JsonObject> = {
  automatic_bath_operation: (value) => ({
    bath_operation_status: value === "auto_on" ? "running_hot_water" : "off",
  }),
  automatic_water_heating: (value) => ({ water_heating_status: String(value === "manual_heating") }),
  power_generation_setting: (value) => ({
    power_generation_status: value === "power_generation_on" ? "generating" : "stopped",
  }),
  vehicle_connection_confirmation: () => ({
    vehicle_connection_and_chargeable_dischargeable_status: "chargeable_dischargeable",
  }),
};

function writeProperty(appliance: Appliance, name: string, value: string) {
  const data = dataOf(appliance);
  const before = data.state[name];
  const written = typeof before === "number" ? Number(value) : value.replace(/^0x/, "");
  const unlocks = appliance.type === "EL_EVCD" && name === "operation_mode_setting" && value === "idle";
  const followed = "working_operation_status" in data.state && name === "operation_mode_setting";
  data.state = {
    ...data.state,
    ...(name === "vehicle_connection_confirmation" ? {} : { [name]: written }),
    ...CONSEQUENCES[name]?.(value),
    ...(unlocks ? { vehicle_connection_and_chargeable_dischargeable_status: "undetermined" } : {}),
    ...(followed ? { working_operation_status: value === "other" ? "standby" : written } : {}),
  };
}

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
  data.state = { ...data.state, [reading[0]]: Math.round(reading[1] * 1000) };
}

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
  const [[name, raw] = [], ...others] = Object.entries(call.body);
  if (name === undefined || others.length > 0) throw invalid("Name one property and its value");
  const value = asText(raw);
  const offered = dataOf(appliance).set_properties[name]?.enum;
  const event_id = newId();
  call.headers["x-tavelo-event-id"] = event_id;
  const event = `el.${type}.res`;
  if (isRefused(call) || (offered && !offered.includes(value))) {
    const error = { props: [name], type: "set" };
    tell(call, answer(event, appliance, { event_id, state: {}, error }), ANSWERS_AFTER);
    return;
  }
  writeProperty(appliance, name, value);
  const state: JsonObject = type === "setget" ? { ...dataOf(appliance).state } : {};
  tell(call, answer(event, appliance, { event_id, state }), ANSWERS_AFTER);
}

const board = (home: Home, id: string) => home.channels.get(id) ?? [];

export const echonet: Operations = {
  "POST /1/appliances/{id}/echonetlite/set": form([], (call, id) => write(call, id, "set")),
  "POST /1/appliances/{id}/echonetlite/setget": form([], (call, id) => write(call, id, "setget")),

  "POST /1/appliances/{id}/echonetlite/get": form(["properties"], (call, id) => {
    const { home, appliance } = applianceOf(call, id);
    requireOnline(appliance.device);
    measure(home, appliance);
    const { state } = dataOf(appliance);
    const asked = Object.fromEntries(list(call, "properties").map((name) => [name, state[name]]));
    tell(call, answer("el.get.res", appliance, { state: asked }), ANSWERS_AFTER);
  }),

  "GET /1/appliances/{id}/power_dist_board": plain((call, id) => {
    const { home } = applianceOf(call, id);
    const offered = (names: string[]) => names.map((name) => translate({ name }, call.world.language).name);
    return {
      power_dist_board: { channels: board(home, id) },
      options: {
        room_names: offered([
          "Living room",
          "Kitchen",
          "Bedroom",
          "Kids' room",
          "Study",
          "Bathroom",
          "Entrance",
        ]),
        appliance_names: offered([
          "Air conditioner",
          "Lights",
          "Sockets",
          "Refrigerator",
          "Induction hob",
          "Dishwasher",
        ]),
      },
    };
  }),

  "POST /1/appliances/{id}/power_dist_board/channel": form(
    ["number", "room_name", "appliance_name"],
    (call, id) => {
      const channel = board(applianceOf(call, id).home, id).find(
        (item) => item.number === number(call, "number"),
      );
      if (!channel) throw notFound("The channel");
      const names = { room_name: text(call, "room_name"), appliance_name: text(call, "appliance_name") };
      return Object.assign(channel, names);
    },
  ),
};
