/*
 * Stores a home's energy automations and price notifications, and estimates what they would do
 * today. Each entry of `home.energyAutomations` names its type and holds its settings under a key
 * of that same name. Saving handlers change the entries in place, so later requests that read the
 * home see the new settings. The two estimate handlers store nothing: they pass the request
 * through `toPriceDay` and work from the prices or peaks that it returns.
 */
import type { JsonObject, JsonValue } from "@/model/json";

import { HOUR, startOfDay } from "../../world/energy";
import { newId } from "../../world/world";
import { applianceOf, homeOf } from "../access";
import { type Call, json, notFound, number, type Operations, plain } from "../operation";
import { now } from "./energyReport";
import { japaneseTime, toPriceDay } from "./marketPrices";

/**
 * Finds the settings of the given type that belong to this appliance; entries of other types have
 * no such key and are passed over. The result is the held object, not a copy, so what callers
 * assign to it changes the home.
 */
function energyAutomationOf(call: Call, id: string, type: string): JsonObject {
  const { home } = applianceOf(call, id);
  const held = home.energyAutomations
    .map((entry) => entry[type] as JsonObject | undefined)
    .find((entry) => (entry?.appliance as { id: string } | undefined)?.id === id);
  if (!held) throw notFound("The automation");
  return held;
}

/**
 * Yen saved in each hour that an action lasts. `savingOf` counts an adjustment that is not listed
 * as 0.
 */
const YEN_PER_HOUR: Record<string, number> = { adjust1: 2.4, adjust2: 4.7, fan: 9.8, stop: 11.2 };

/**
 * Multiplies the total hours by the summed hourly savings, and takes a month as 30 days. Two hours
 * with `adjust1` and `fan` save 2 × 12.2 = 24.4 yen, giving 24 a day but 732 a month, because the
 * month is not built from the rounded day.
 */
function savingOf(periods: JsonValue | undefined, actions: JsonValue | undefined) {
  const hours = (periods as { from: string; to: string }[]).reduce(
    (sum, { from, to }) => sum + (Date.parse(to) - Date.parse(from)) / 1000 / HOUR,
    0,
  );
  const perHour = (actions as { adjust_type: string }[]).reduce(
    (sum, { adjust_type }) => sum + (YEN_PER_HOUR[adjust_type] ?? 0),
    0,
  );
  return { day: Math.round(hours * perHour), month: Math.round(hours * perHour * 30) };
}

/** Lists the half hours at which the price passes the threshold in the notification's direction. */
function crossings(prices: number[], threshold: number, direction: JsonValue | undefined): number[] {
  const isBeyond = (price: number) => (direction === "up" ? price >= threshold : price <= threshold);
  // A slot counts when it is beyond the threshold and the one before is not. Going up through 16,
  // the prices 14, 16, 18, 15 give just index 1. The first slot has no predecessor, so a day that
  // starts beyond the threshold yields nothing there.
  return prices.flatMap((price, index) =>
    index > 0 && isBeyond(price) && !isBeyond(prices[index - 1] ?? price) ? [index] : [],
  );
}

/**
 * The battery handler picks out its fields, so other keys in its request are not stored. The water
 * heater keeps the whole body under `params`, and the car merges the whole body into its settings.
 */
export const energyAutomations: Operations = {
  "POST /1/homes/{id}/jepx_sem": json(["trigger", "actions"], (call, id) => {
    const home = homeOf(call, id);
    // The new id comes first, so a trigger that is sent with an id keeps it.
    const trigger = { id: newId(), ...(call.body.trigger as JsonObject) };
    const saved = { ...call.body, trigger, home: id };
    const entry = home.energyAutomations.find(({ type }) => type === "jepx_sem");
    // A home has one automation of this type: saving again replaces its settings entirely instead
    // of merging them.
    if (entry) entry.jepx_sem = saved;
    else home.energyAutomations.unshift({ type: "jepx_sem", jepx_sem: saved });
    return saved;
  }),

  "POST /1/homes/{id}/jepx_sem/estimate": json(["trigger", "actions"], (call, id) => {
    const today = toPriceDay(homeOf(call, id), startOfDay(now()), { ...call.body, is_active: true });
    // There are no peaks when the prices are withdrawn or the trigger has no type; the empty list
    // then gives a saving of 0.
    return { today, estimate: savingOf(today.peaks ?? [], call.body.actions) };
  }),

  "GET /1/homes/{id}/notifications/jepx": plain((call, id) => homeOf(call, id).priceNotifications),

  "POST /1/homes/{id}/notifications/jepx": json(["direction"], (call, id) => {
    const home = homeOf(call, id);
    const notification = home.priceNotifications.find(({ direction }) => direction === call.body.direction);
    if (!notification) throw notFound("The notification");
    // The held id is written last, so an id in the body cannot replace it.
    return Object.assign(notification, call.body, { id: notification.id });
  }),

  "POST /1/homes/{id}/notifications/jepx/estimate": json(["direction"], (call, id) => {
    const start = startOfDay(now());
    const { day, prices } = toPriceDay(homeOf(call, id), start, {});
    // The same default of 16 as a manual trigger gets in `toPriceDay`.
    const threshold = (call.body.manual as { threshold?: number } | undefined)?.threshold ?? 16;
    const lead = Number(call.body.minutes_before ?? 0) * 60;
    // An index counts half hours from midnight. Index 17 is 08:30, and with 30 minutes of lead the
    // notification comes at 08:00.
    const notify_at = crossings((prices ?? []) as number[], threshold, call.body.direction).map((index) =>
      japaneseTime(start + (index * HOUR) / 2 - lead),
    );
    return { today: { day, prices, threshold }, notification_estimate: { notify_at } };
  }),

  "POST /2/appliances/{id}/electric_water_heater/automation": json(["is_active"], (call, id) =>
    Object.assign(energyAutomationOf(call, id, "ecocute"), { params: call.body, is_saved: true }),
  ),

  "POST /2/appliances/{id}/electric_water_heater/plan": json(["full_shift"], (call, id) => {
    const automation = energyAutomationOf(call, id, "ecocute");
    // Just this flag changes and the rest of the plan is kept. Anything but a literal true is
    // stored as false.
    automation.plan = { ...(automation.plan as JsonObject), full_shift: call.body.full_shift === true };
    return automation;
  }),

  "POST /1/appliances/{id}/evcd/automation": json(["charging", "discharging"], (call, id) =>
    Object.assign(energyAutomationOf(call, id, "evcd"), call.body),
  ),

  "POST /1/appliances/{id}/battery/automation": json(["is_active", "reserved_charging_rate"], (call, id) =>
    Object.assign(energyAutomationOf(call, id, "storage_battery"), {
      is_active: call.body.is_active === true,
      reserved_charging_rate: number(call, "reserved_charging_rate", 0, 100),
      is_saved: true,
    }),
  ),
};
