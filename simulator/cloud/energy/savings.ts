/*
 * Answers requests about saving energy: what a month saved per air conditioner, the settings of
 * the saver itself, and joining a campaign for air conditioners or batteries. Settings live as one
 * object under a named member of the appliance, and changeAppliance merges new values into it. The
 * two campaign routes share joinCampaign, which checks the form before it writes to one or several
 * appliances. Rating a history entry changes that entry in place.
 */
import type { JsonObject, JsonValue } from "@/model/json";

import { appliancesOf } from "../../world/world";
import { applianceOf, homeOf } from "../access";
import { type Call, form, json, notFound, number, type Operations, plain, text } from "../operation";
import { now } from "./energyReport";
import { japaneseTime } from "./marketPrices";

/**
 * Merges the changes over what the member already holds, so fields that are not named keep their
 * values. Spreading undefined adds nothing, so the first change creates the member.
 */
const changeAppliance = (call: Call, id: string, member: string, changes: JsonObject) => {
  const { appliance } = applianceOf(call, id);
  appliance[member] = { ...(appliance[member] as JsonObject | undefined), ...changes };
  return appliance[member] as JsonObject;
};

/**
 * Forms carry the text "true" and JSON bodies a boolean. Anything else, an absent field included,
 * counts as false.
 */
const isTrue = (value: JsonValue | undefined) => value === true || value === "true";

/** The form for smart eco mode carries texts, while the appliance holds numbers and booleans. */
function joinCampaign(call: Call, id: string, member: string, type: string) {
  const { home } = applianceOf(call, id);
  // The optional fields below are copied only if the form has them; otherwise the merge would
  // overwrite saved values with undefined.
  const changes: JsonObject = { enabled: isTrue(call.body.enabled) };
  if (call.body.area !== undefined) changes.area = number(call, "area", 1, 10);
  if (call.body.adjust_type !== undefined) changes.adjust_type = text(call, "adjust_type");
  if (call.body.safe_minimum !== undefined) changes.safe_minimum = number(call, "safe_minimum", 0, 100);
  if (call.body.apply_all !== undefined) changes.apply_all = isTrue(call.body.apply_all);
  // The named appliance takes part even if it lacks the member. With apply_all, others of the type
  // join only if they hold it already.
  const concerned = appliancesOf(home).filter(
    (appliance) => appliance.id === id || (changes.apply_all && appliance.type === type && appliance[member]),
  );
  // Writing starts after the checks above, so a refused number leaves the appliances unchanged.
  for (const appliance of concerned) changeAppliance(call, appliance.id, member, changes);
}

export const savings: Operations = {
  "GET /1/homes/{home}/save_ac_energy/saved_cost/{month}": plain((call, id, month) => {
    // Only the first hyphen goes: a time that starts with 2024-05 then starts with 202405, the
    // form that the month is compared in.
    const isCurrent = japaneseTime(now()).replace("-", "").startsWith(month);
    const savers = appliancesOf(homeOf(call, id)).filter(({ auto_sem }) => auto_sem);
    const costs = savers.map(({ id: applianceId, nickname, image, auto_sem }, index) => {
      // Other months get a repeatable figure from 260 to 739. For 202404 and index 0, 202404 * 37
      // leaves 468 after % 480, which gives 728 and a count of 33.
      const saved_cost = isCurrent
        ? Number((auto_sem as JsonObject).current_month_saved_cost ?? 0)
        : 260 + ((Number(month) * 37 + index * 91) % 480);
      return {
        appliance: { id: applianceId, nickname, image },
        triggered_count: Math.round(saved_cost / 22),
        saved_cost,
      };
    });
    return {
      saved_cost: costs.reduce((total, { saved_cost }) => total + saved_cost, 0),
      appliance_saved_costs: costs,
    };
  }),

  "POST /1/appliances/{id}/aircon/auto_sem": json(["is_active", "level", "notification"], (call, id) =>
    changeAppliance(call, id, "auto_sem", {
      recent_history: [],
      current_month_saved_cost: 0,
      yesterday_saved_cost: 0,
      ...(applianceOf(call, id).appliance.auto_sem as JsonObject | undefined),
      enable: isTrue(call.body.is_active),
      level: number(call, "level", 1, 3),
      notification: text(call, "notification"),
    }),
  ),

  "POST /1/auto_sem_history/{id}/result": json(["result"], (call, id) => {
    // The entry is sought by its own id across the homes of the caller, since the path names no
    // appliance.
    const entry = call.world
      .homesOf(call.user)
      .flatMap(appliancesOf)
      .flatMap(({ auto_sem }) => ((auto_sem as JsonObject | undefined)?.recent_history ?? []) as JsonObject[])
      .find((candidate) => candidate.id === id);
    if (!entry) throw notFound("The operation");
    return Object.assign(entry, { result: text(call, "result") });
  }),

  "POST /1/appliances/{id}/aircon/dr_smart_eco_mode": form(["enabled"], (call, id) =>
    joinCampaign(call, id, "aircon_smart_eco_mode", "AC"),
  ),

  "POST /1/appliances/{id}/battery/dr_smart_eco_mode": form(["enabled"], (call, id) =>
    joinCampaign(call, id, "battery_smart_eco_mode", "EL_STORAGE_BATTERY"),
  ),
};
