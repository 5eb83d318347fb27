import { afterEach, describe, expect, it, vi } from "vitest";

import {
  allowEmptyActionAutomationTriggerType,
  AUTOMATION_THRESHOLD_CELSIUS_05DEGREE_PAIRS,
  AUTOMATION_THRESHOLD_CELSIUS_1DEGREE_PAIRS,
  AUTOMATION_THRESHOLD_FAHREINHEINT_PAIRS,
  AutomationTriggerDatetimeDays,
  automationTriggerTypeExample,
  automationTriggerTypeList,
  automationTriggerTypeName,
  convertMomentToUTCHhMmString,
  defaultDatetime,
  isAvailableAutomationTriggerType,
  roundTriggerLocationRadius,
  stringWeekdays,
  toAutomationTrigger,
  toWeekdayFlags,
  utcTimeOfDay,
} from ".";
import { Device } from "../device";
import type { JsonObject } from "../json";

const times = { created_at: "2024-03-15T09:05:00.000Z", updated_at: "2024-03-15T09:05:00.000Z" };
const firstGeneration = {
  id: "hub-1",
  ...times,
  firmware_version: "Ovra/1.0.0",
  serial_number: "0412345678901",
};
const thirdGeneration = { ...firstGeneration, serial_number: "7W312345678901" };
const place = { radius: 149, latitude: 35.6, longitude: 139.7, identifier: "fence-1", users: ["user-1"] };
const smartMeter = {
  id: "meter",
  device: thirdGeneration,
  nickname: "Meter",
  image: "",
  type: "EL_SMART_METER",
};

const nameOf = (type: string, trigger: JsonObject, user = {}) =>
  toAutomationTrigger({ type, trigger }).name({ temp_unit: "c", distance_unit: "metric", ...user });

afterEach(() => vi.unstubAllEnvs());

describe("names", () => {
  const imperial = { temp_unit: "f", distance_unit: "imperial" };

  it.each([
    ["location_enter", place, {}, "Arriving (100m)"],
    ["location_exit", { ...place, radius: 305 }, imperial, "Leaving (0.19mi)"],
    ["location_enter_home", {}, {}, "When first person arrives home "],
    ["temperature_over", { value: 20.5, device: firstGeneration }, {}, "Temperature higher than 20.5°"],
    ["temperature_under", { value: 5, device: firstGeneration }, imperial, "Temperature lower than 41°"],
    ["temperature_under", { value: 0.6, device: firstGeneration }, imperial, "Temperature lower than 33°"],
    ["temperature_under", { value: 20.5, device: firstGeneration }, imperial, "Temperature lower than 68.9°"],
    ["illumination_over", { value: 128, device: firstGeneration }, {}, "Low brightened room"],
    ["illumination_under", { value: 128, device: firstGeneration }, {}, "Low brightened room"],
    ["illumination_under", { value: 128, device: thirdGeneration }, {}, "Illumination lower than 128"],
    ["nonmovement", { duration: 60, device: thirdGeneration }, {}, "No motion detected while 1 minute"],
    ["nonmovement", { duration: 3300, device: thirdGeneration }, {}, "No motion detected while 55 minutes"],
    ["nonmovement", { duration: 3600, device: thirdGeneration }, {}, "No motion detected while 1 hour"],
    ["nonmovement", { duration: 7200, device: thirdGeneration }, {}, "No motion detected while 2 hours"],
    ["nonmovement", { device: thirdGeneration }, {}, "Motion"],
    ["nonmovement", { duration: 7200, device: firstGeneration }, {}, "Motion"],
    ["heatstroke_alert", { devices: [] }, {}, ""],
  ])("%s %j for %j", (type, trigger, user, name) => {
    expect(nameOf(type, trigger, user)).toBe(name);
  });

  it("tells the home's radius", () => {
    const trigger = toAutomationTrigger({ type: "location_exit_home" });
    expect(trigger.name({}, { location: { radius: 200 } })).toBe("When last person leaves home (200m)");
  });

  it("shows UTC times and weekdays as the phone's", () => {
    const fires = { fire_time: "23:00", monday: true };
    expect(nameOf("datetime", fires)).toBe("08:00, Tue");
    vi.stubEnv("TZ", "Etc/GMT+5");
    expect(nameOf("datetime", fires)).toBe("18:00, Mon");
    expect(nameOf("datetime", { fire_time: "23:00" })).toBe("18:00 (days are not selected)");
  });
});

it("rounds a radius in either unit", () => {
  const metric = [undefined, 0, 120, 150, 300].map((radius) => roundTriggerLocationRadius(radius, "metric"));
  expect(metric).toEqual(["", "100m", "100m", "200m", "300m"]);
  const imperial = [10, 100, 300, 305, 1609.35].map((radius) =>
    roundTriggerLocationRadius(radius, "imperial"),
  );
  expect(imperial).toEqual(["100ft", "300ft", "1000ft", "0.19mi", "1mi"]);
});

it("offers thresholds whose value is always in °C", () => {
  const ends = [
    AUTOMATION_THRESHOLD_CELSIUS_1DEGREE_PAIRS,
    AUTOMATION_THRESHOLD_CELSIUS_05DEGREE_PAIRS,
    AUTOMATION_THRESHOLD_FAHREINHEINT_PAIRS,
  ].map((pairs) => [pairs.length, pairs[0], pairs[3], pairs.at(-1)]);
  expect(ends).toEqual([
    [41, { label: "0°", value: "0" }, { label: "3°", value: "3" }, { label: "40°", value: "40" }],
    [81, { label: "0.0°", value: "0.0" }, { label: "1.5°", value: "1.5" }, { label: "40.0°", value: "40.0" }],
    [73, { label: "32°", value: "0.0" }, { label: "35°", value: "1.7" }, { label: "104°", value: "40.0" }],
  ]);
});

describe("weekdays", () => {
  const of = (...days: string[]) =>
    AutomationTriggerDatetimeDays.buildFrom(
      toWeekdayFlags(Object.fromEntries(days.map((day) => [day, true]))),
    );
  const lateInUTC = utcTimeOfDay("23:00");
  const noonInUTC = utcTimeOfDay("02:00");

  it("move with the calendar and wrap at the week's end", () => {
    expect(of("saturday", "monday").convertUTCToLocalZone(lateInUTC)).toEqual(of("sunday", "tuesday"));
    expect(of("sunday", "friday").convertLocalToUTCZone(lateInUTC)).toEqual(of("saturday", "thursday"));
    expect(of("monday").convertLocalToUTCZone(noonInUTC)).toEqual(of("monday"));
    vi.stubEnv("TZ", "Etc/GMT+5");
    expect(of("sunday").convertUTCToLocalZone(noonInUTC)).toEqual(of("saturday"));
  });

  it.each([
    [of("sunday", "monday", "tuesday", "wednesday", "thursday", "friday", "saturday"), "Every day"],
    [of("monday", "tuesday", "wednesday", "thursday", "friday"), "Weekdays"],
    [of("saturday", "sunday"), "Weekends"],
    [of("sunday", "monday"), "Mon, Sun"],
    [of(), ""],
  ])("read in words: %j", (days, words) => {
    expect(stringWeekdays(days)).toBe(words);
  });
});

it("writes times of day in UTC, past midnight too", () => {
  expect(convertMomentToUTCHhMmString(new Date("2024-03-15T23:30:00Z"), { addHours: 1 })).toBe("00:30");
  expect(defaultDatetime()).toBe("23:00");
});

describe("trigger types", () => {
  const available = (serial_number: string, types: string[]) =>
    automationTriggerTypeList.filter(
      isAvailableAutomationTriggerType(
        new Device({ serial_number }),
        types.map((type) => ({ type })),
      ),
    );

  it("need a sensor, a smart meter or something to act on", () => {
    const timeAndPlace = [
      "location_enter_home",
      "location_exit_home",
      "location_enter",
      "location_exit",
      "datetime",
    ];
    expect(available("8W1234567", ["AC"])).toEqual([
      ...timeAndPlace,
      "temperature_over",
      "temperature_under",
    ]);
    expect(available("0412345678901", ["QRIO_LOCK"]).slice(4)).toEqual([
      "illumination_over",
      "illumination_under",
      "nonmovement",
    ]);
    expect(available("9W1", ["EL_SMART_METER"])).toHaveLength(4);
  });

  it("may go without an action when they tell something new", () => {
    expect(automationTriggerTypeList.filter((type) => !allowEmptyActionAutomationTriggerType(type))).toEqual([
      "location_enter_home",
      "location_exit_home",
      "location_enter",
      "location_exit",
      "datetime",
    ]);
    expect(allowEmptyActionAutomationTriggerType("toString")).toBe(false);
  });

  it("have names and examples, but for the heatstroke alert", () => {
    expect(automationTriggerTypeName("smartmeter_instantaneous_sell_over")).toBe("Sell Power");
    expect(automationTriggerTypeExample("temperature_over", { temp_unit: "f" })).toContain("above 86°");
    expect(automationTriggerTypeExample("temperature_under", { temp_unit: "c" })).toContain("below 15°");
    expect([
      automationTriggerTypeName("heatstroke_alert"),
      automationTriggerTypeExample("heatstroke_alert", {}),
    ]).toEqual(["", ""]);
    expect([automationTriggerTypeName("new"), automationTriggerTypeExample("new", {})]).toEqual([
      "new",
      "new",
    ]);
  });
});

describe("a trigger's record", () => {
  it.each([
    { id: "1", type: "location_enter", trigger: place },
    { id: "1", type: "location_exit_home", trigger: {} },
    { id: "1", type: "datetime", trigger: { ...toWeekdayFlags({ friday: true }), fire_time: "23:00" } },
    { id: "1", type: "humidity_over", trigger: { value: 60, device: thirdGeneration } },
    { id: "1", type: "movement", trigger: { device: thirdGeneration, duration: 600 } },
    {
      id: "1",
      type: "heatstroke_alert",
      trigger: { devices: [{ device: thirdGeneration, is_active: true, level: "none" }] },
    },
  ])("is written back as it came: $type", (json) => {
    expect(JSON.stringify(toAutomationTrigger(json).toJson())).toBe(JSON.stringify(json));
  });

  it("keeps the smart meter", () => {
    const model = {
      id: "m",
      manufacturer: "",
      remote_name: "",
      series: "",
      name: "",
      image: "",
      country: "JP",
    };
    const json = {
      type: "smartmeter_instantaneous_energy_over",
      trigger: { value: 500, appliance: { ...smartMeter, model, echonetlite: { state: {} } } },
    };
    const trigger = toAutomationTrigger(json);
    expect(trigger.toJson()).toMatchObject(json);
    expect(trigger.name({})).toBe("Buying power is higher than 500W");
  });

  it.each([
    [{ type: "toString", trigger: {} }, "not support trigger"],
    [{ type: "datetime" }, "trigger is not an object"],
    [{ type: "humidity_over", trigger: { value: 60 } }, "device is not an object"],
    [{ type: "heatstroke_alert", trigger: {} }, "devices is not a list"],
  ])("is refused: %j", (json, message) => {
    expect(() => toAutomationTrigger(json)).toThrow(message);
  });
});
