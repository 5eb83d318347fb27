/*
 * Serves the energy figures of a home or hub: summaries, monthly and yearly tables, dashboards and
 * rate plans. Nothing here is read from stored measurements; amounts are computed on request from
 * the equipment and a time span. Dashboards turn a period into points, compute the energy of each
 * point up to the present, and then derive series, charges and a score from the same list. Times
 * are in seconds and are multiplied by 1000 where a Date is made. Rate plans are the one thing
 * this code stores, by hub id, and they decide whether a dashboard shows charges.
 */
import type { JsonObject, JsonValue } from "@/model/json";

import { asText } from "../json";
import {
  availableFrom,
  calendar,
  DAY,
  type Energy,
  energyBetween,
  energyOfDay,
  type Equipment,
  equipmentOf,
  HOUR,
  powerAt,
  startOfMonth,
} from "../world/energy";
import { appliancesOf, type Home } from "../world/world";
import { zipped } from "../world/zip";
import { deviceOf, homeOf } from "./access";
import { instantaneous, monthColumns, now, rounded, toColumns, toWeather, twoDigits } from "./energyReport";
import { toTodaysSummary } from "./energySummary";
import { type Call, invalid, json, notFound, type Operations, plain } from "./operation";

/** Which series a hub reports: only what is measured appears in its graphs. */
function seriesOf({ solar, battery, car, fuelCell }: Equipment): (keyof Energy)[] {
  // to_grid needs a source that can produce a surplus, so it appears with solar panels or a fuel
  // cell, not with a battery or car alone.
  return [
    "home_consumed",
    "from_grid",
    ...(solar || fuelCell ? (["to_grid"] as const) : []),
    ...(solar ? (["from_solar_power"] as const) : []),
    ...(fuelCell ? (["from_fuel_cell"] as const) : []),
    ...(battery ? (["to_storage_battery", "from_storage_battery"] as const) : []),
    ...(car ? (["to_evcd", "from_evcd"] as const) : []),
  ];
}

type Periodicity = "hourly" | "daily" | "monthly";

/**
 * Gives the start times of the intervals. Zero days means the default, 24 hours or 7 days. Monthly
 * ignores days and covers 12 months from the one that contains from, so startOfMonth must accept
 * months beyond the year's end.
 */
function pointsOf(periodicity: Periodicity, from: number, days: number): number[] {
  if (periodicity === "hourly")
    return Array.from({ length: 24 * (days || 1) }, (_, index) => from + index * HOUR);
  if (periodicity === "daily") return Array.from({ length: days || 7 }, (_, index) => from + index * DAY);
  const { year, month } = calendar(from);
  return Array.from({ length: 12 }, (_, index) => startOfMonth(year, month + index));
}

function energyFrom(periodicity: Periodicity, point: number, equipment: Equipment): Energy {
  // The current hour is cut off at the present, so no future energy is counted.
  if (periodicity === "hourly") return energyBetween(point, Math.min(point + HOUR, now()), equipment);
  if (periodicity === "daily") return dayUntilNow(point, equipment);
  const { year, month } = calendar(point);
  const end = Math.min(startOfMonth(year, month + 1), now());
  // An empty interval supplies a record with the full set of series to add to.
  const sum = energyBetween(0, 0, equipment);
  for (let day = point; day < end; day += DAY) {
    const energy = dayUntilNow(day, equipment);
    for (const series of Object.keys(sum) as (keyof Energy)[]) sum[series] += energy[series];
  }
  return sum;
}

/**
 * A finished day is taken as a whole; the running day is computed from its start to the present.
 * The day must not lie in the future, which the callers ensure by their own limits.
 */
const dayUntilNow = (day: number, equipment: Equipment) =>
  day + DAY <= now() ? energyOfDay(day, equipment) : energyBetween(day, now(), equipment);

/**
 * Builds the handler for one periodicity; the three dashboard routes differ in nothing else.
 */
function dashboard(periodicity: Periodicity) {
  return (call: Call, id: string): JsonObject => {
    const { home } = deviceOf(call, id);
    const from = Number(call.query.get("from"));
    const days = Number(call.query.get("days") ?? "");
    // The raw text is tested too, because a missing value becomes 0, which is finite and would
    // pass as a time.
    if (!call.query.get("from") || !Number.isFinite(from)) throw invalid("from must be a time");
    // The condition is written as a negation so that NaN, for which both comparisons are false, is
    // refused as well.
    if (!(days >= 0 && days <= 400)) throw invalid("days must be a number of days");
    const equipment = equipmentOf(home, id);
    const all = pointsOf(periodicity, from, days);
    // Points in the future or before the available period get no energy. They stay in all, from
    // which the weather is built.
    const points = all.filter((point) => point >= availableFrom(now()) && point < now());
    const energies = points.map((point) => energyFrom(periodicity, point, equipment));
    const names = seriesOf(equipment);
    const sum = (series: keyof Energy) => energies.reduce((total, energy) => total + energy[series], 0);
    // Charges cover the shown points only, and appear only if the hub's plan is enabled: 10 units
    // from the grid cost 284. Weather is taken at the hour itself for hourly graphs, and 12 hours
    // after the start of the day or month for the others.
    return {
      time_series: Object.fromEntries(
        names.map((series) => [
          series,
          points.map((point, index) => [point, rounded(energies[index]?.[series] ?? 0)]),
        ]),
      ),
      ...(ratePlanOf(home, id).enable
        ? {
            charges: {
              from_grid: { charge: Math.round(sum("from_grid") * 28.4) },
              to_grid: { charge: Math.round(sum("to_grid") * sellingPrice(ratePlanOf(home, id))) },
            },
          }
        : {}),
      ...(equipment.solar ? { scores: { self_consumption_score: scoreOf(sum) } } : {}),
      weather: toWeather(home, periodicity === "hourly" ? all : all.map((point) => point + 12 * HOUR)),
      available_from: new Date(availableFrom(now()) * 1000).toISOString(),
    };
  };
}

/**
 * The share of solar energy that was not sold: 8 generated and 2 sold give 75. The ratio is capped
 * at 1, since a fuel cell or battery may add to the sales, and almost no generation gives no valid
 * score.
 */
function scoreOf(sum: (series: keyof Energy) => number) {
  const generated = sum("from_solar_power");
  if (generated < 0.1) return { status: "invalid", value: 0 };
  return { status: "maybe_valid", value: Math.round(100 * (1 - Math.min(1, sum("to_grid") / generated))) };
}

/**
 * A plan without a selling price falls back to 17 per unit.
 */
const sellingPrice = ({ sell }: JsonObject) =>
  Number((sell as { unit_price?: number } | undefined)?.unit_price ?? 17);

/**
 * The list is sent to the client as it stands and is also where withPlanNames looks up slugs, so a
 * plan that is offered can be chosen.
 */
const RETAILERS = [
  {
    name: "Miyako Electric",
    slug: "miyako",
    plans: [
      { slug: "standard-s", name: "Standard S", plan_type: "ampere_breaker" },
      { slug: "standard-l", name: "Standard L", plan_type: "main_switch" },
      { slug: "night-eight", name: "Night 8", plan_type: "none" },
      { slug: "factory", name: "Low-voltage power", plan_type: "business" },
    ],
  },
  {
    name: "Voltiq",
    slug: "voltiq",
    plans: [{ slug: "market", name: "Market price", plan_type: "none" }],
  },
];

/**
 * The fallback is not stored; a hub without settings simply counts as disabled.
 */
export const ratePlanOf = (home: Home, deviceId: string): JsonObject =>
  home.ratePlans.get(deviceId) ?? { enable: false };

/** Requests name a plan by its slugs; the reply tells the names, too. */
function withPlanNames(buy: JsonObject): JsonObject {
  const chosen = buy.retailer_plan_setting as { retailer_slug?: string; plan_slug?: string } | undefined;
  if (!chosen) return buy;
  const retailer = RETAILERS.find(({ slug }) => slug === chosen.retailer_slug);
  // The plan is searched within the chosen retailer, so a valid plan slug under the wrong retailer
  // is refused.
  const plan = retailer?.plans.find(({ slug }) => slug === chosen.plan_slug);
  if (!retailer || !plan) throw notFound("The rate plan");
  // The names are written last and replace names that the request may have sent.
  return { ...buy, retailer_plan_setting: { ...chosen, retailer_name: retailer.name, plan_name: plan.name } };
}

const toCsv = ({ columns }: JsonObject) => {
  const table = columns as { title: string; values: JsonValue[] }[];
  // Every cell is quoted and inner quotes are doubled, so commas or quotes in a title cannot break
  // the columns: a"b becomes "a""b".
  const cell = (value: JsonValue | undefined) => `"${asText(value ?? "").replaceAll('"', '""')}"`;
  // Turns columns into rows. The first column sets the number of rows, and a shorter column yields
  // empty cells.
  const rows = (table[0]?.values ?? []).map((_, row) =>
    table.map(({ values }) => cell(values[row])).join(","),
  );
  return [table.map(({ title }) => cell(title)).join(","), ...rows].join("\r\n");
};

export const energy: Operations = {
  "GET /1/homes/{home}/energy": plain((call, id) => toTodaysSummary(homeOf(call, id))),

  "GET /1/homes/{home}/energy/monthly/{month}": plain((call, id, month) =>
    monthColumns(homeOf(call, id), month),
  ),

  "GET /1/homes/{home}/energy/monthly/{month}.csv.zip": plain((call, id, month) => {
    call.headers["Content-Type"] = "application/zip";
    return zipped(`${month}.csv`, toCsv(monthColumns(homeOf(call, id), month)));
  }),

  "GET /1/homes/{home}/energy/yearly/{year}": plain((call, id, label) => {
    if (!/^\d{4}$/.test(label)) throw invalid("The year must be written as YYYY");
    const home = homeOf(call, id);
    const equipment = equipmentOf(home);
    return toColumns(
      home,
      Array.from({ length: 12 }, (_, month) => {
        const from = startOfMonth(Number(label), month);
        return {
          label: `${label}${twoDigits(month + 1)}`,
          // Passed as a function, so a month is not summed until toColumns asks for it.
          energy: () => energyFrom("monthly", from, equipment),
          past: from < now() && from >= availableFrom(now()),
        };
      }),
    );
  }),

  "GET /1/homes/{home}/save_ac_energy/saved_cost/{month}": plain((call, id, month) => {
    const savers = appliancesOf(homeOf(call, id)).filter(({ auto_sem }) => auto_sem);
    // The figures are derived from the month and the position in the list, so repeated requests
    // agree. For 202405 the first appliance gets 14 + 3 = 17 operations and a saving of 260 + 25 =
    // 285.
    const costs = savers.map((appliance, index) => ({
      appliance: { id: appliance.id, nickname: appliance.nickname, image: appliance.image },
      triggered_count: 14 + ((Number(month) + index * 5) % 17),
      saved_cost: 260 + ((Number(month) * 37 + index * 91) % 480),
    }));
    return {
      saved_cost: costs.reduce((total, { saved_cost }) => total + saved_cost, 0),
      appliance_saved_costs: costs,
    };
  }),

  "POST /1/devices/{hub}/electricity/energy_flow": plain((call, id) => {
    const { home } = deviceOf(call, id);
    const equipment = equipmentOf(home, id);
    // Without a battery there is no flow to report, and the reply is an empty object.
    if (!equipment.battery) return {};
    const watts = Math.round(powerAt(now(), equipment).battery * 1000);
    return { storage_battery: { watts, created_at: new Date().toISOString() } };
  }),

  "GET /1/devices/{hub}/electricity/dashboard/hourly": plain(dashboard("hourly")),
  "GET /1/devices/{hub}/electricity/dashboard/daily": plain(dashboard("daily")),
  "GET /1/devices/{hub}/electricity/dashboard/monthly": plain(dashboard("monthly")),

  "GET /1/devices/{hub}/electricity/time_series/instantaneous": plain((call, id) => {
    const { home } = deviceOf(call, id);
    const [from, to] = [Number(call.query.get("from")), Number(call.query.get("to"))];
    // A missing time becomes 0 and a malformed one NaN; both fail this test, as does an empty or
    // reversed span.
    if (!(from > 0 && to > from)) throw invalid("from and to must be times");
    return instantaneous(equipmentOf(home, id), from, to);
  }),

  "GET /1/electricity_charges/plans": plain(({ query }) => {
    const area = Number(query.get("area"));
    // A missing area becomes 0 and is refused like one that is out of range.
    if (!(area >= 1 && area <= 10)) throw invalid("area must be a supply area from 1 to 10");
    return { retailers: RETAILERS };
  }),

  "GET /2/devices/{hub}/electricity_charges/plan_settings": plain((call, id) =>
    ratePlanOf(deviceOf(call, id).home, id),
  ),

  "POST /2/devices/{hub}/electricity_charges/plan_settings": json("", (call, id) => {
    const { home } = deviceOf(call, id);
    const { buy, ...rest } = call.body;
    // Members that were not sent keep their stored values, while buy is replaced as a whole. An
    // unknown plan is refused while the new object is being built, so the old settings survive.
    home.ratePlans.set(id, {
      ...ratePlanOf(home, id),
      ...rest,
      ...(buy ? { buy: withPlanNames(buy as JsonObject) } : {}),
    });
  }),
};
