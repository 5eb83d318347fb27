/*
 * Builds the world of a household with two homes out of the shared samples. The samples are first
 * copied in one go, then the copied hubs are changed and dated relative to now, and only then are
 * users, homes and the world put together around them. Controls, widgets and automations go on
 * pointing at the same hub objects, so a change to a hub shows wherever it is held. One automation
 * is also registered under the name by which the recommendation refers to it. The guest household
 * borrows the dating step for its own hub.
 */
import type { JsonObject } from "@/model/json";

import type { Appliance, Control, Device } from "../records";
import {
  airConditioners,
  applianceGroup,
  automations,
  devices,
  energyAppliances,
  energyAutomations,
  partnerDevices,
  priceNotifications,
  recommendation,
  remotes,
  scenes,
} from "../samples";
import { type Channel, createHome, createUser, World } from "../world";

/**
 * A row's position decides its channel number: the living room air conditioner is channel 1 and
 * the washing machine channel 8. Inserting a row renumbers all that follow it.
 */
const BOARD: [room: string, appliance: string][] = [
  ["Living room", "Air conditioner"],
  ["Living room", "Sockets"],
  ["Kitchen", "Induction hob"],
  ["Kitchen", "Refrigerator"],
  ["Kids' room", "Air conditioner"],
  ["Bedroom", "Air conditioner"],
  ["Study", "Sockets"],
  ["Bathroom", "Washing machine"],
];

const boardChannels = (): Channel[] =>
  BOARD.map(([room_name, appliance_name], index) => ({ number: index + 1, room_name, appliance_name }));

const appliance = (payload: Appliance): Control => ({ type: "appliance", payload });

/**
 * Durations are in milliseconds, to be subtracted directly from Date.now().
 */
const HOUR = 3_600_000;
const YEAR = 365 * 24 * HOUR;

/** Makes the readings a few minutes old, and the hubs older than the year of energy data. */
export function bringUpToDate(hubs: Device[], now: number) {
  for (const device of hubs) {
    // The hub dates from 365 + 40 = 405 days before now, so a full year of data fits in with 40
    // days to spare.
    device.created_at = new Date(now - YEAR - 40 * 24 * HOUR).toISOString();
    device.updated_at = new Date(now).toISOString();
    for (const reading of Object.values(device.newest_events)) {
      // A twentieth of an hour is 180,000 ms, so each reading is three minutes old. A hub without
      // readings has an empty record here and the loop does nothing.
      reading.created_at = new Date(now - HOUR / 20).toISOString();
    }
  }
}

/** The Satos have two homes and every kind of hub and appliance. Their second home has no hub yet. */
export function family(now = Date.now()): World {
  // Everything is copied at once, so that appliances and hubs still refer to the same objects.
  const own = structuredClone({
    hubs: devices,
    controls: [
      appliance(airConditioners.livingRoomAirConditioner),
      appliance(remotes.livingRoomLight),
      appliance(remotes.livingRoomTv),
      { type: "scene", payload: scenes.morning },
      { type: "scene", payload: scenes.movieNight },
      appliance(partnerDevices.curtain),
      appliance(airConditioners.kidsRoomAirConditioner),
      appliance(airConditioners.bedroomAirConditioner),
      appliance(remotes.bedroomProjector),
      appliance(partnerDevices.frontDoor),
      appliance(partnerDevices.backDoor),
      appliance(partnerDevices.coffeeMachine),
      appliance(partnerDevices.deskLamp),
      appliance(remotes.livingRoomFan),
      appliance(remotes.studyLight),
      appliance(remotes.kitchenPurifier),
      appliance(remotes.guestRoomStereo),
      { type: "scene", payload: scenes.everything },
      ...Object.values(energyAppliances)
        .filter(({ type }) => type !== "EL_ENE_FARM" && type !== "EL_FUEL_CELL")
        .map(appliance),
      { type: "appliance_group", payload: applianceGroup },
    ] as Control[],
    automations: Object.values(automations),
    energyAutomations: Object.values(energyAutomations) as JsonObject[],
    priceNotifications,
    recommendations: [recommendation],
  });
  // The list is new but its hubs are the very objects in own.hubs, so the changes below also reach
  // the appliances and triggers that hold them.
  const hubs = Object.values(own.hubs);
  // A hub that is not linked with the partner retailer would keep its banner on the Control tab.
  delete own.hubs["Ovra-E-lite1"].zeel;
  // This writes in place and therefore has to follow the copying. Run on the samples themselves,
  // it would alter the records that other households start from.
  bringUpToDate(hubs, now);

  const haruka = createUser("user-haruka", { nickname: "Haruka", email: "haruka@example.com" });
  const kenji = createUser("user-kenji", { nickname: "Kenji", email: "kenji@example.com" });
  const yui = createUser("user-yui", { nickname: "Yui", email: "yui@example.com" });
  // A month counts as 30 days here, so joined(13) lies 390 days before now.
  const joined = (months: number) => new Date(now - months * 30 * 24 * HOUR).toISOString();

  // The sample automations name "home-tokyo" as their home, so this id has to change together with
  // theirs. Updatable hubs and rate plans are looked up by hub id, whereas widgets hold the hub
  // object itself.
  const tokyo = createHome("home-tokyo", "Tokyo", haruka, {
    members: [
      {
        user: haruka,
        role: "owner",
        location_state: "at_home",
        joined_at: joined(13),
        assistants: { google: true },
      },
      { user: kenji, role: "guest", location_state: "away_from_home", joined_at: joined(12) },
      { user: yui, role: "guest", location_state: "no_permission", joined_at: joined(3) },
    ],
    location: { latitude: 35.6466, longitude: 139.6532, radius: 200 },
    features: ["jepx_notification", "jepx_sem"],
    devices: hubs,
    updatable: new Set([own.hubs.Ovra2.id]),
    controls: own.controls,
    widgets: [
      { type: "ovra", payload: { device: own.hubs.Ovra3 } },
      { type: "ovra", payload: { device: own.hubs["Ovra-Tivan1"] } },
      { type: "ovra", payload: { device: own.hubs["Ovra-mini2"] } },
      { type: "save_ac_energy", payload: { current_month_saved_cost: 412 } },
      { type: "ovra", payload: { device: own.hubs.Ovra1 } },
    ],
    automations: own.automations,
    energyAutomations: own.energyAutomations,
    priceNotifications: own.priceNotifications,
    recommendations: own.recommendations,
    channels: new Map([["distribution-board", boardChannels()]]),
    ratePlans: new Map([
      [
        own.hubs["Ovra-E2"].id,
        {
          enable: true,
          buy: {
            area: 3,
            setting_type: "retailer",
            simple_kenshin_day: 12,
            retailer_plan_setting: {
              capacity: 50,
              plan_slug: "standard-s",
              plan_type: "ampere_breaker",
              retailer_slug: "miyako",
              retailer_name: "Miyako Electric",
              plan_name: "Standard S",
            },
          },
          sell: { unit_price: 17 },
        },
      ],
    ]),
  });
  const cabin = createHome("home-karuizawa", "Cabin", haruka, {
    members: [{ user: haruka, role: "owner", location_state: "away_from_home", joined_at: joined(2) }],
    area: 4,
  });

  const world = new World("family", haruka, { users: [haruka, kenji, yui], homes: [tokyo, cabin] });
  // The shared version is the welcome automation without its id and home, as these belong to the
  // original alone. It is a shallow copy, so its triggers and actions are still the objects of the
  // Tokyo home. If no automation starts with that trigger, the result is an empty object.
  const {
    id: _,
    home: __,
    ...shared
  } = own.automations.find(({ triggers }) => triggers[0]?.type === "location_enter_home") ?? {};
  // The key has to equal shared_automation_id in the sample recommendation, which is how the two
  // are matched.
  world.shared.set("cool-welcome", shared);
  return world;
}
