/*
 * Checks that energy automations survive the way from JSON to records and back, that the written
 * JSON is independent of the record, and that the rules for saving and the labels hold. The
 * fixtures come first and are shared: the cases spread them or nest them in larger entries. Most
 * cases enter through the factory, as a whole entry would, while the market-price records and the
 * labels are tested directly.
 */
import { describe, expect, it } from "vitest";

import {
  AutomationEnergyFactory,
  AutomationJepxSem,
  getShiftAggressivenessText,
  JepxNotification,
  jepxThresholdLogicName,
} from ".";
import { toWeekdayFlags } from "../automationTrigger";
import type { JsonObject } from "../json";

const device = {
  id: "hub-1",
  created_at: "2024-03-15T09:05:00.000Z",
  updated_at: "2024-03-15T09:05:00.000Z",
  firmware_version: "Ovra-E/1.10.0",
  serial_number: "9W1",
};
const appliance = { id: "a", device, nickname: "Mine", image: "" };
const model = { id: "m", manufacturer: "", remote_name: "", series: "", name: "", image: "", country: "JP" };
/**
 * The weekdays stand last because the schedule's `toJson` spreads them last, and the first test
 * compares texts.
 */
const schedule = {
  is_active: true,
  invoke_start_time: "15:00",
  invoke_end_time: "20:00",
  notification: "never",
  ...toWeekdayFlags({ sunday: true }),
};
/**
 * The zeros check that a falsy number is written back and not taken for an absent one.
 */
const params = {
  is_active: true,
  shift_aggressiveness: 0,
  morning_use: 1,
  max_water: 4,
  half_shift_enabled: true,
  half_shift: {
    invoke_start_time: "00:00",
    invoke_end_time: "06:00",
    invoke_threshold: { value: 1000 },
    abort_threshold: { type: "buy", value: 0 },
  },
  seasonal_energy_use: { summer: 1, winter: 2 },
  noon_boil_start_time: "02:00",
  night_boil_start_time: "17:00",
  notification: "always",
};
const plan = { day: "today", can_change: false, cannot_change_reason: "", full_shift: true, energy_use: 900 };
/**
 * Unchanged, this passes `validate`; the test for saving overrides its trigger or its actions.
 */
const sem = {
  is_active: true,
  home: "h",
  trigger: { type: "manual", manual: { threshold: 20 } },
  actions: [{ appliance: { id: "ac-1" }, adjust_type: "adjust1" }],
  notification: "always",
};

describe("an energy automation", () => {
  it.each<JsonObject>([
    { evcd: { appliance, home: "h", charging: schedule, discharging: schedule }, type: "evcd" },
    { jepx_sem: sem, type: "jepx_sem" },
    { ecocute: { is_saved: true, appliance, home: "h", params, plan }, type: "ecocute" },
    {
      ecocute: { is_saved: true, appliance, home: "h", params: { is_active: false }, plan },
      type: "ecocute",
    },
    { type: "evcd" },
  ])("is written back as it came: $type", (json) => {
    // Editors detect changes by comparing JSON strings, so the order of the fields matters too.
    expect(JSON.stringify(AutomationEnergyFactory.create(json)?.toJson())).toBe(JSON.stringify(json));
  });

  it.each<JsonObject>([
    {
      type: "jepx_sem",
      jepx_sem: { trigger: { manual: { threshold: 30 } }, actions: [{ appliance: { id: "a" } }] },
    },
    {
      type: "ecocute",
      ecocute: {
        appliance,
        params: { half_shift: { invoke_threshold: { value: 1 } }, seasonal_energy_use: { summer: 1 } },
        plan,
      },
    },
  ])("shares nothing with what it writes: $type", (json) => {
    const record = AutomationEnergyFactory.create(json);
    const before = JSON.stringify(record?.toJson());
    // Puts a mark on each nested object, the innermost first. Null and plain values end the walk.
    const spoil = (value: unknown): void => {
      if (typeof value !== "object" || value === null) return;
      Object.values(value).forEach(spoil);
      Object.assign(value, { spoilt: true });
    };
    // If the record had handed out one of its own nested objects, such as the one that holds the
    // threshold of 30, the mark would show in the next writing.
    spoil(record?.toJson());
    expect(JSON.stringify(record?.toJson())).toBe(before);
  });

  it("gives a schedule no weekdays that it lacked", () => {
    const schedules = { charging: { is_active: true }, discharging: { monday: false } };
    const { evcd } =
      AutomationEnergyFactory.create({ type: "evcd", evcd: { appliance, ...schedules } })?.toJson() ?? {};
    // `toEqual` passes over undefined fields, so this rules out a day filled in with true or
    // false. Monday's false was given and has to stay.
    expect(evcd).toEqual({ appliance, ...schedules });
  });

  it("keeps a storage battery through a second writing", () => {
    const battery = { ...appliance, type: "EL_STORAGE_BATTERY", model, echonetlite: { state: {} } };
    const storage_battery = {
      is_saved: false,
      appliance: battery,
      is_active: true,
      home: "h",
      reserved_charging_rate: 0,
    };
    // The second writing is compared with this first one and not with the input, so the appliance
    // may change its form once but has to be stable from then on.
    const written = AutomationEnergyFactory.create({ type: "storage_battery", storage_battery })?.toJson();
    expect(written).toMatchObject({ storage_battery: { reserved_charging_rate: 0, appliance: { id: "a" } } });
    expect(AutomationEnergyFactory.create(written ?? {})?.toJson()).toEqual(written);
  });

  it("is nothing for an unknown type, and fails without its required parts", () => {
    expect(AutomationEnergyFactory.create({ type: "wind", wind: {} })).toBeUndefined();
    // The appliance is there, so the constructor gets as far as the schedules. `toThrow` looks for
    // its text within the message, which has to name the missing part.
    expect(() => AutomationEnergyFactory.create({ type: "evcd", evcd: { appliance } })).toThrow("charging");
  });
});

// The spread is shallow, so a changed trigger replaces the whole of the old one: `{ type:
// "automatic" }` keeps no threshold from `sem`. An empty list of actions passes, a threshold of 0
// counts as none, and an appliance used twice fails even when the two adjust types differ.
it.each([
  [{}, true],
  [{ trigger: { type: "automatic", automatic: { logic: "max2h" } }, actions: [] }, true],
  [{ trigger: {} }, false],
  [{ trigger: { type: "automatic" } }, false],
  [{ trigger: { type: "manual", manual: { threshold: 0 } } }, false],
  [{ actions: [{ appliance: {} }] }, false],
  [{ actions: [{ appliance: { id: "ac-1" } }, { appliance: { id: "ac-1" }, adjust_type: "stop" }] }, false],
])("may be saved with %j: %s", (change, isValid) => {
  expect(new AutomationJepxSem({ ...sem, ...change }).validate()).toBe(isValid);
});

it("writes no half of a price notification that it lacks", () => {
  const json = {
    id: "n",
    manual: { threshold: 20 },
    type: "manual",
    is_active: true,
    direction: "up",
    minutes_before: 30,
  };
  // The constructor reads null as absent, so a null that came back in the output would fail this
  // comparison.
  expect(new JepxNotification({ ...json, automatic: null }).toJson()).toEqual(json);
});

it("prompts for what is absent and keeps quiet about the unknown", () => {
  // "toString" stands for the names that plain objects inherit; a lookup in a bare object would
  // find a function there.
  expect([undefined, "max2h", "max9h", "toString"].map(jepxThresholdLogicName)).toEqual([
    "+ Period",
    "2 hours",
    "",
    "",
  ]);
  // 0 is a real choice and needs its label, while undefined gives no prompt because this function
  // was made without one.
  expect([0, 1, undefined].map(getShiftAggressivenessText)).toEqual([
    "Moderate shift",
    "Aggressive shift",
    "",
  ]);
});
