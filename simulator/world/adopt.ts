import type { Sensor } from "@/model/device";
import type { JsonObject } from "@/model/json";

import { asText } from "../json";
import { type Language, translate } from "./languages/language";
import type { Action } from "./records";
import { referenceTo } from "./samples";
import { appliancesOf, type Home, scenesOf } from "./world";

// The cloud adapts a shared automation, so that it fits the home of whoever opens it.

const SENSORS: Record<string, string> = {
  temperature: "te",
  humidity: "hu",
  illumination: "il",
  movement: "mo",
  nonmovement: "mo",
} satisfies Record<Sensor | "movement" | "nonmovement", string>;

/** These commands mean the same to every appliance of a kind; signals, macros and curtains are one appliance's own. */
const PORTABLE = new Set(["aircon", "slowstart_aircon", "tv", "light", "light_projector", "sesame_bot"]);

const idOf = (record: unknown) => (record as { id?: string } | undefined)?.id;

/** Picks the same record if the home has it, or else the first that could stand in for it. */
const sameOrFirst = <T extends { id: string }>(candidates: T[], wanted: unknown) =>
  candidates.find(({ id }) => id === idOf(wanted)) ?? candidates[0];

function adoptPayload(home: Home, type: string, payload: JsonObject): JsonObject | undefined {
  // The place is the sender's private matter.
  if (type === "location_enter" || type === "location_exit") return undefined;
  if (type.startsWith("location_")) return home.location && payload;
  if (payload.appliance) {
    const meters = appliancesOf(home).filter((appliance) => appliance.type === "EL_SMART_METER");
    const appliance = sameOrFirst(meters, payload.appliance);
    return appliance && { ...payload, appliance };
  }
  const sensor = SENSORS[type.split("_")[0] ?? ""];
  if (!sensor) return payload;
  const able = home.devices.filter(
    ({ id, newest_events }) => sensor in newest_events || id === idOf(payload.device),
  );
  const device = sameOrFirst(able, payload.device);
  return device && { ...payload, device };
}

function adoptAction(home: Home, { type, action }: Action): Action[] {
  if (type === "scene")
    return scenesOf(home).some(({ id }) => id === idOf(action.scene)) ? [{ id: "", type, action }] : [];
  const wanted = action.appliance as { id: string; type: string };
  const alike = appliancesOf(home).filter(
    (appliance) => appliance.id === wanted.id || (PORTABLE.has(type) && appliance.type === wanted.type),
  );
  const appliance = sameOrFirst(alike, wanted);
  return appliance ? [{ id: "", type, action: { ...action, appliance: referenceTo(appliance) } }] : [];
}

/** Keeps as much of the automation as the home can run, with a warning for each section that lost something. */
export function adopt(home: Home, shared: JsonObject, language: Language): JsonObject {
  const say = (text: string) => translate({ text }, language).text;
  const given = shared as { triggers: JsonObject[]; actions: Action[]; filters?: JsonObject[] };
  const triggers = given.triggers.flatMap(({ type, trigger }) => {
    const payload = adoptPayload(home, asText(type), trigger as JsonObject);
    return payload ? [{ type, trigger: payload }] : [];
  });
  const actions = given.actions.flatMap((action) => adoptAction(home, action));
  const filters = home.location ? (given.filters ?? []) : [];
  const warning = (kept: unknown[], all: unknown[] = [], text: string) =>
    kept.length < all.length ? say(text) : "";
  return {
    automation: { ...shared, home: home.id, triggers, actions, filters },
    summary: say("Check the appliances, then add it to your home."),
    warnings: {
      trigger: warning(triggers, given.triggers, "The trigger can't be used as it is. Please choose one."),
      action: warning(
        actions,
        given.actions,
        "Some actions were left out: your home lacks their appliances.",
      ),
      home_filter: warning(filters, given.filters, "The stay-at-home setting needs a home location."),
    },
  };
}
