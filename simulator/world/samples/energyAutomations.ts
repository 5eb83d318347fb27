/*
 * Provides sample energy automations, keyed by type, and two price notifications. In each
 * automation the type name appears again as the key that holds its settings, so the map key, the
 * type and the inner key must agree. Air conditioners, charger and water heater are given through
 * referenceTo, while the storage battery is embedded as the whole shared record.
 */
import type { JsonObject } from "@/model/json";

import { referenceTo } from "./actions";
import { bedroomAirConditioner, livingRoomAirConditioner } from "./airConditioners";
import { carCharger, ecoCute, storageBattery } from "./energyAppliances";

/**
 * Both schedules of the car charger spread these flags, so each gets its own copy, and switching
 * off a day in one leaves the other as it is.
 */
const WEEK = {
  sunday: true,
  monday: true,
  tuesday: true,
  wednesday: true,
  thursday: true,
  friday: true,
  saturday: true,
};

/**
 * The sample scenes repeat this id as a literal, so the two have to change together.
 */
const home = "home-tokyo";

/** There is one energy automation of every type. Times of day are in UTC. */
export const energyAutomations = {
  jepx_sem: {
    type: "jepx_sem",
    jepx_sem: {
      is_active: true,
      home,
      trigger: { id: "trigger-jepx", type: "automatic", automatic: { logic: "max2h" } },
      actions: [
        { appliance: referenceTo(livingRoomAirConditioner), adjust_type: "adjust1" },
        { appliance: referenceTo(bedroomAirConditioner), adjust_type: "stop" },
      ],
      notification: "never",
    },
  },
  evcd: {
    type: "evcd",
    evcd: {
      appliance: referenceTo(carCharger),
      home,
      charging: {
        is_active: true,
        invoke_start_time: "14:00",
        invoke_end_time: "20:00",
        notification: "never",
        ...WEEK,
      },
      discharging: {
        is_active: false,
        invoke_start_time: "08:00",
        invoke_end_time: "12:00",
        notification: "never",
        ...WEEK,
      },
    },
  },
  ecocute: {
    type: "ecocute",
    ecocute: {
      is_saved: true,
      appliance: referenceTo(ecoCute),
      home,
      params: {
        is_active: true,
        shift_aggressiveness: 0,
        morning_use: 1,
        max_water: 5,
        half_shift_enabled: true,
        half_shift: {
          invoke_start_time: "01:00",
          invoke_end_time: "06:00",
          invoke_threshold: { value: 1500 },
          abort_threshold: { type: "buy", value: 500 },
        },
        seasonal_energy_use: { summer: 1000, winter: 1400 },
        noon_boil_start_time: "01:00",
        night_boil_start_time: "16:00",
        notification: "always",
      },
      plan: { day: "today", can_change: true, cannot_change_reason: "", full_shift: true, energy_use: 1200 },
    },
  },
  storage_battery: {
    type: "storage_battery",
    storage_battery: {
      is_saved: true,
      appliance: storageBattery,
      is_active: true,
      home,
      reserved_charging_rate: 30,
    },
  },
} satisfies Record<string, JsonObject>;

/**
 * The two differ in direction and in is_active, so a rise and a fall, and an active and an
 * inactive notification, are both covered. The threshold sits under a key equal to the type, as in
 * the automations.
 */
export const priceNotifications: JsonObject[] = [
  {
    id: "price-up",
    manual: { threshold: 20 },
    type: "manual",
    is_active: true,
    direction: "up",
    minutes_before: 60,
  },
  {
    id: "price-down",
    manual: { threshold: 5 },
    type: "manual",
    is_active: false,
    direction: "down",
    minutes_before: 30,
  },
];
