/*
 * Describes three sample air conditioners that differ in what they can do, from half degrees and
 * many extras down to whole degrees and fixed buttons. Small helpers build the temperature lists,
 * the modes and the settings, each filling in defaults that a model overrides. Every appliance
 * holds the hub object from the device samples itself, so copies have to be made of both together
 * to keep that link. The current settings are chosen to fit the ranges their model offers.
 */
import type { AirConCapability, AirConModeRange } from "@/model/aircon";
import type { SmartEcoMode } from "@/model/appliance";
import type { JsonObject } from "@/model/json";

import type { Appliance } from "../records";
import { devices } from "./devices";

/**
 * Both ends are included, hence the + 1: degrees(18, 30, 0.5) has 12 / 0.5 + 1 = 25 entries, "18",
 * "18.5" and so on to "30". Whole degrees come out without a decimal part. Rounding keeps the
 * length a whole number should the division be slightly off.
 */
const degrees = (from: number, to: number, step = 1) =>
  Array.from({ length: Math.round((to - from) / step) + 1 }, (_, index) => String(from + index * step));

const speeds = ["auto", "1", "2", "3", "4", "5"];
const vertical = ["auto", "1", "2", "3", "4", "5", "swing"];
const horizontal = ["auto", "1", "2", "3", "4", "5", "swing"];

/**
 * Members in more replace the default lists entirely; they are not merged with them. Modes that
 * keep a default share one array, so changing it in place would change them all.
 */
const mode = (temp: string[], more: Partial<AirConModeRange> = {}): AirConModeRange => ({
  temp,
  vol: speeds,
  dir: vertical,
  dirh: horizontal,
  ...more,
});

/** This top model has relative temperatures for drying, and every kind of extra function. */
const fullRange = {
  range: {
    modes: {
      cool: mode(degrees(18, 30, 0.5)),
      warm: mode(degrees(16, 30, 0.5)),
      dry: mode(["-2", "-1.5", "-1", "-0.5", "0", "0.5", "1", "1.5", "2"], { vol: ["auto"] }),
      blow: mode([""]),
      auto: mode(["-2", "-1", "0", "1", "2"], { vol: ["auto"] }),
    },
    fixedButtons: [],
    extras: [
      { id: "powerful", availability: "available", text: "Powerful" },
      { id: "save_energy", availability: "available", text: "Eco" },
      {
        id: "humid",
        availability: "available",
        text: "Humidify",
        description: "Works while the air conditioner is heating.",
        options: [
          { value: "off", text: "Off" },
          { value: "low", text: "Low" },
          { value: "standard", text: "Standard" },
          { value: "high", text: "High" },
        ],
      },
      {
        id: "dehumid",
        availability: "available",
        text: "Dehumidify",
        options: [
          { value: "off", text: "Off" },
          { value: "low", text: "Low" },
          { value: "high", text: "High" },
        ],
      },
      {
        id: "new_sleep",
        availability: "available",
        text: "Sleep",
        description: "Adjusts the temperature until you wake up.",
        defaultTime: "22:00",
      },
      { id: "autoclean", availability: "available", text: "Self-cleaning" },
      { id: "voice", availability: "hidden", text: "Voice" },
    ],
  },
} satisfies AirConCapability;

/** This plain model has whole degrees, no horizontal vanes, and one-shot buttons for the vertical ones. */
const plainRange = {
  range: {
    modes: {
      cool: mode(degrees(18, 32), { vol: ["auto", "1", "2", "3"], dir: [""], dirh: [""] }),
      dry: mode(degrees(18, 32), { vol: ["auto"], dir: [""], dirh: [""] }),
      warm: mode(degrees(14, 30), { vol: ["auto", "1", "2", "3"], dir: [""], dirh: [""] }),
    },
    fixedButtons: ["airdir-swing", "airdir-tilt"],
    extras: [],
  },
} satisfies AirConCapability;

/**
 * The check against a partial type lets members be left out but still rejects one that the type
 * does not know.
 */
const campaign = {
  enabled: true,
  area: 3,
  contract_areas: [3, 4],
  campaign_slug: "winter-2026",
  campaign_vars: { campaign_name: "Winter Saving Programme" },
  adjust_type: "adjust1",
  apply_all: false,
  show_detail_screen: true,
  active_label: "",
} satisfies Partial<SmartEcoMode>;

/**
 * Members that are passed in win because they are spread last. Temperature and mode have no usable
 * default, so each appliance gives its own.
 */
const settings = (members: JsonObject) => ({
  temp: "",
  mode: "",
  vol: "auto",
  dir: "auto",
  dirh: "auto",
  button: "",
  temp_unit: "c",
  ...members,
});

/**
 * In daysAgo, nine of these hours move the clock to Japan's offset before toISOString, which
 * writes UTC, is cut to its date. At 20:00 UTC on 10 March it is already 11 March in Japan, so
 * daysAgo(1, "19:30") gives 10 March at 19:30+09:00.
 */
const HOUR = 3_600_000;

/** Gives a moment some days ago, at this time of day in Japan. */
const daysAgo = (days: number, time: string) =>
  `${new Date(Date.now() + (9 - 24 * days) * HOUR).toISOString().slice(0, 10)}T${time}:00+09:00`;

/**
 * The dates are worked out once, when the module loads, and do not move on while the process runs.
 * The saved cost of 412 also appears in the family's energy-saving widget, so change both
 * together. The second entry has no result, so readers have to cope without one.
 */
const autoSaving = {
  enable: true,
  level: 2,
  notification: "always",
  adjusting: false,
  current_month_saved_cost: 412,
  yesterday_saved_cost: 31,
  recent_history: [
    {
      id: "saving-1",
      adjusted_at: daysAgo(1, "19:30"),
      params: settings({ temp: "21", mode: "warm" }),
      result: "comfortable",
    },
    {
      id: "saving-2",
      adjusted_at: daysAgo(2, "07:10"),
      params: settings({ temp: "20.5", mode: "warm" }),
    },
  ],
};

/**
 * The extra settings hold a value for each extra in the full range, including the hidden one. The
 * 22.5 degrees are valid because heating goes in half steps here.
 */
export const livingRoomAirConditioner: Appliance = {
  id: "aircon-living-room",
  device: devices.Ovra3,
  nickname: "Air conditioner",
  image: "ico_ac_1",
  type: "AC",
  model: {
    id: "model-kazenami-a400",
    manufacturer: "Kazenami",
    remote_name: "KN-A400R",
    series: "A series",
    name: "Kazenami A 001",
    image: "ico_ac_1",
    country: "JP",
  },
  settings: settings({
    temp: "22.5",
    mode: "warm",
    extra: {
      powerful: "off",
      save_energy: "off",
      humid: "standard",
      dehumid: "off",
      new_sleep: "off",
      autoclean: "on",
      voice: "on",
    },
  }),
  aircon: fullRange,
};

/**
 * The range is written out here because no other model shares it: whole degrees from 16 to 31, and
 * an automatic mode that keeps all fan speeds, where the full range allows just "auto".
 */
export const kidsRoomAirConditioner: Appliance = {
  id: "aircon-kids-room",
  device: devices["Ovra-Tivan1"],
  nickname: "Kids' AC",
  image: "ico_ac_1",
  type: "AC",
  matter_bridged_device_state: "exposed",
  model: {
    id: "model-kazenami-s22",
    manufacturer: "Kazenami",
    remote_name: "KN-S22",
    series: "S series",
    name: "Kazenami S 003",
    image: "ico_ac_1",
    country: "JP",
  },
  settings: settings({ temp: "21", mode: "warm" }),
  aircon: {
    range: {
      modes: {
        cool: mode(degrees(16, 31)),
        warm: mode(degrees(16, 31)),
        dry: mode(["-2", "-1", "0", "1", "2"], { vol: ["auto"] }),
        auto: mode(["-2", "-1", "0", "1", "2"]),
      },
      fixedButtons: [],
      extras: [{ id: "powerful", availability: "available", text: "Powerful" }],
    },
  } satisfies AirConCapability,
  auto_sem: autoSaving,
};

/**
 * Both vane directions are set to empty text because the plain range offers nothing else for them;
 * the default "auto" would not be in its lists.
 */
export const bedroomAirConditioner: Appliance = {
  id: "aircon-bedroom",
  device: devices["Ovra-mini2"],
  nickname: "Bedroom AC",
  image: "ico_ac_0",
  type: "AC",
  model: {
    id: "model-yukihana-e2",
    manufacturer: "Yukihana",
    remote_name: "YH-E2",
    series: "E series",
    name: "Yukihana E 002",
    image: "ico_ac_1",
    country: "JP",
  },
  settings: settings({ temp: "24", mode: "cool", dir: "", dirh: "", button: "power-off" }),
  aircon: plainRange,
  jepx_sem: { adjusting: false },
  aircon_smart_eco_mode: campaign,
};
