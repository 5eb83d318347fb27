import type { AirConCapability } from "@/model/aircon";
import type { JsonObject } from "@/model/json";

import { asText } from "../json";
import type { Action, Appliance } from "../world/records";
import { appliancesOf, type Home, scenesOf } from "../world/world";
import { invalid } from "./operation";
import { inCelsius } from "./temperatures";

// These functions apply commands, scenes and automations to the appliances of a home.

const sameNumber = (one: string, other: string) =>
  one === other || (one !== "" && Number(one) === Number(other));

/**
 * Takes over the settings that the air conditioner knows; a mode or temperature that it lacks is refused. A
 * one-shot direction button only moves the louver: the remote control sends that key and none of the settings.
 */
export function setAirConditioner(appliance: Appliance, changes: JsonObject, extras: JsonObject = {}) {
  const { range } = appliance.aircon as AirConCapability;
  if (range?.fixedButtons?.includes(asText(changes.button))) return;
  const settings = { ...(appliance.settings as JsonObject), ...inCelsius(changes) };
  const mode = range?.modes?.[asText(settings.mode)];
  if (!mode) throw invalid(`${appliance.nickname} has no mode “${asText(settings.mode)}”`, 400_040);
  const temp = mode.temp?.find((value) => sameNumber(value, asText(settings.temp)));
  if (temp === undefined) {
    throw invalid(`${appliance.nickname} cannot be set to ${asText(settings.temp)}° in this mode`, 400_041);
  }
  const extra = { ...(settings.extra as JsonObject | undefined), ...extras };
  appliance.settings = { ...settings, temp, ...(Object.keys(extra).length ? { extra } : {}) };
}

type Button = { name?: string };

export function requireButton(buttons: Button[] | undefined, name: string) {
  if (!buttons?.some((button) => button.name === name))
    throw invalid(`There is no button “${name}”`, 400_042);
}

export function pressLight(appliance: Appliance, button: string): JsonObject {
  const light = appliance.light as JsonObject & { buttons: Button[] };
  requireButton(light.buttons, button);
  const power = button === "off" ? "off" : "on";
  const state = { ...(light.state as JsonObject), power, last_button: button };
  appliance.light = { ...light, state };
  return state;
}

export function moveCurtain(appliance: Appliance, params: JsonObject): JsonObject {
  const state = appliance.mornin_plus as {
    devices: { id: string; active: boolean }[];
    hi_speed_mode: boolean;
  };
  const chosen = asText(params.mornin_plus_ids ?? "").split(",");
  appliance.mornin_plus = {
    ...state,
    devices: state.devices.map((unit) => ({ ...unit, active: chosen.includes(unit.id) })),
    hi_speed_mode: params.hi_speed_mode === "on",
  };
  return appliance.mornin_plus as JsonObject;
}

export function carryOut(home: Home, { type, action }: Action) {
  if (type === "scene") {
    const { id } = action.scene as { id: string };
    for (const step of scenesOf(home).find((scene) => scene.id === id)?.actions ?? []) carryOut(home, step);
    return;
  }
  const { id } = (action.appliance ?? {}) as { id?: string };
  const appliance = appliancesOf(home).find((candidate) => candidate.id === id);
  if (!appliance?.device.online) return;
  const params = (action.params ?? {}) as JsonObject;
  if (type === "aircon") setAirConditioner(appliance, params);
  if (type === "slowstart_aircon")
    setAirConditioner(appliance, (action.payload as { params: JsonObject }).params);
  if (type === "light") pressLight(appliance, asText(params.button));
  if (type === "mornin_plus") moveCurtain(appliance, params);
}
