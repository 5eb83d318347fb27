/*
 * Provides sample automations keyed by the type of trigger that starts them, and a recommendation
 * that points to a shared one. A helper turns trigger type, name, payload and actions into a full
 * record with defaults. The payloads hold hub and meter objects from the other samples, and the
 * actions come from the common set, so whoever copies these has to copy the hubs in the same call
 * to keep them linked. The check at the end of the table makes the compiler demand an entry for
 * each trigger type.
 */
import type { AutomationTriggerType } from "@/model/automationTrigger";
import type { JsonObject } from "@/model/json";

import type { Action, Automation } from "../records";
import { automationActions } from "./actions";
import { devices } from "./devices";
import { smartMeter } from "./energyAppliances";

/**
 * The days go with times in UTC. A fire time of 21:30 on Sunday is 06:30 on Monday in Japan, and a
 * filter from 23:00 to 13:00 crosses midnight in UTC but covers 08:00 to 22:00 there.
 */
const EVERY_DAY = {
  sunday: true,
  monday: true,
  tuesday: true,
  wednesday: true,
  thursday: true,
  friday: true,
  saturday: true,
};

/** 22:00 UTC is the next morning in Japan, so these are the nights before its working days. */
const BEFORE_WORKING_DAYS = { ...EVERY_DAY, friday: false, saturday: false };

/**
 * Ids come from the trigger type with dashes for underscores: "humidity_over" gives
 * "automation-humidity-over" and "trigger-humidity-over", while the type itself keeps its
 * underscores. They stay unique as long as each type is used once. Members in more are spread last
 * and so override defaults such as is_active and notification.
 */
const automation = (
  trigger: string,
  name: string,
  payload: JsonObject,
  actions: Action[],
  more: Partial<Automation> = {},
): Automation => ({
  id: `automation-${trigger.replaceAll("_", "-")}`,
  name,
  home: "home-tokyo",
  is_active: true,
  triggers: [{ id: `trigger-${trigger.replaceAll("_", "-")}`, type: trigger, trigger: payload }],
  actions,
  filters: [],
  filter_datetime: null,
  interval_level: 1,
  notification: "never",
  ...more,
});

/**
 * The user id has to match the one that the family household gives Haruka.
 */
const station = (identifier: string) => ({
  radius: 300,
  latitude: 35.6812,
  longitude: 139.7671,
  identifier,
  users: ["user-haruka"],
});

/**
 * Several automations hold the same action object, so changing one in place would show in all of
 * them. The action that turns the light off is therefore spread into new objects, with its own id,
 * before its button is changed.
 */
const { aircon, slowstart_aircon, signal, tv, light, light_signal, sesame_bot, mornin_plus, scene } =
  automationActions;

/**
 * The trigger holds the meter's whole record, not the short reference that actions use.
 */
const power = (value: number) => ({ value, appliance: smartMeter });

/** There is one automation for every type of trigger. */
export const automations = {
  location_enter_home: automation("location_enter_home", "Welcome home", {}, [light, aircon]),
  location_exit_home: automation("location_exit_home", "Everybody out", {}, [
    { ...light, id: "action-light-off", action: { ...light.action, params: { button: "off" } } },
    mornin_plus,
  ]),
  location_enter: automation(
    "location_enter",
    "Haruka near the station",
    station("7c0f1f0e-6a0b-4a57-8f5f-2f6f0c8a1d01"),
    [slowstart_aircon],
  ),
  location_exit: automation(
    "location_exit",
    "Haruka leaves the office",
    station("7c0f1f0e-6a0b-4a57-8f5f-2f6f0c8a1d02"),
    [scene],
    { is_active: false },
  ),
  datetime: automation(
    "datetime",
    "Weekday mornings",
    { ...BEFORE_WORKING_DAYS, fire_time: "21:30" },
    [slowstart_aircon, scene, sesame_bot],
    { filters: [{ type: "location_at_least_one_in" }] },
  ),
  temperature_over: automation(
    "temperature_over",
    "Too warm in the living room",
    { value: 28, device: devices.Ovra3 },
    [signal],
    {
      filter_datetime: { all_day: false, ...EVERY_DAY, start_time: "23:00", end_time: "13:00" },
    },
  ),
  temperature_under: automation(
    "temperature_under",
    "Cold kids' room",
    { value: 17.5, device: devices["Ovra-Tivan1"] },
    [aircon],
    { notification: "always" },
  ),
  humidity_over: automation("humidity_over", "Damp air", { value: 65, device: devices.Ovra3 }, [signal]),
  humidity_under: automation("humidity_under", "Dry air", { value: 40, device: devices.Ovra3 }, [], {
    notification: "always",
  }),
  illumination_over: automation("illumination_over", "Bright enough", { value: 128, device: devices.Ovra2 }, [
    light_signal,
  ]),
  illumination_under: automation("illumination_under", "It gets dark", { value: 60, device: devices.Ovra3 }, [
    light,
  ]),
  movement: automation(
    "movement",
    "Someone in the living room",
    { device: devices.Ovra3, duration: 600 },
    [tv],
    {
      is_active: false,
    },
  ),
  nonmovement: automation("nonmovement", "Nobody there", { device: devices.Ovra3, duration: 3600 }, [
    tv,
    light,
  ]),
  smartmeter_instantaneous_energy_over: automation(
    "smartmeter_instantaneous_energy_over",
    "Using a lot of power",
    power(4500),
    [],
    { notification: "always" },
  ),
  smartmeter_instantaneous_energy_under: automation(
    "smartmeter_instantaneous_energy_under",
    "Hardly any power used",
    power(150),
    [scene],
    { is_active: false },
  ),
  smartmeter_instantaneous_sell_over: automation(
    "smartmeter_instantaneous_sell_over",
    "Sunshine to spare",
    power(2000),
    [aircon],
  ),
  smartmeter_instantaneous_sell_under: automation(
    "smartmeter_instantaneous_sell_under",
    "Sunshine fades",
    power(300),
    [],
    { is_active: false, notification: "always" },
  ),
  heatstroke_alert: automation(
    "heatstroke_alert",
    "Heatstroke alert",
    { devices: [{ device: devices["Ovra-Tivan1"], is_active: true, level: "warning" }] },
    [],
    { notification: "always", interval_level: 0 },
  ),
} satisfies Record<AutomationTriggerType, unknown>;

/**
 * The shared automation id is the key under which the family household registers its welcome
 * automation. If one is renamed, the other has to follow.
 */
export const recommendation = {
  id: "recommendation-cool-welcome",
  type: "shared_automation",
  shared_automation_id: "cool-welcome",
  title: "Come home to a comfortable room",
  image: {
    url: "/panel/pictures/welcome.svg",
    width: 327,
    height: 160,
    background_color: "#DCEBE4",
    underlay_color: "#C8DED3",
  },
  click_analytics_event: { name: "click_recommendation", parameters: { id: "cool-welcome" } },
};
