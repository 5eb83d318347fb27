/*
 * Answers the requests about a home's or hub's energy: today's summary, monthly and yearly tables,
 * a zipped CSV, and the dashboards. Times are in whole seconds and energies in kWh. A dashboard
 * turns its query into a list of points, finds the energy of the span that begins at each point,
 * and derives the series, charges and score from that one list. The tables go the other way round:
 * they hand rows with a deferred energy calculation to the shared column builder. Texts are
 * translated last, once a reply is complete.
 */
import type { JsonObject, JsonValue } from "@/model/json";

import { asText } from "../../json";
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
  startOfMonth,
} from "../../world/energy";
import { translate } from "../../world/languages/language";
import { zipped } from "../../world/zip";
import { deviceOf, homeOf } from "../access";
import { type Call, invalid, type Operations, plain } from "../operation";
import { energyFlow } from "./energyFlow";
import {
  instantaneous,
  isMeasured,
  monthColumns,
  now,
  rounded,
  toColumns,
  toWeather,
  twoDigits,
} from "./energyReport";
import { toTodaysSummary } from "./energySummary";
import { buyingPrice, ratePlanOf, sellingPrice } from "./ratePlans";

/** Lists the series that a hub reports: only what is measured appears in its graphs. */
function seriesOf({ solar, battery, car, fuelCell }: Equipment): (keyof Energy)[] {
  // Selling needs something that generates, so either solar or a fuel cell brings in `to_grid`; a
  // battery or a car alone does not.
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
 * Gives the start of each span. Zero days means that none were asked for: hourly then covers one
 * day and daily covers seven, while two days of hourly data make 48 points. Monthly ignores `days`
 * and gives twelve months, beginning with the month that contains `from`.
 */
function pointsOf(periodicity: Periodicity, from: number, days: number): number[] {
  if (periodicity === "hourly")
    return Array.from({ length: 24 * (days || 1) }, (_, index) => from + index * HOUR);
  if (periodicity === "daily") return Array.from({ length: days || 7 }, (_, index) => from + index * DAY);
  const { year, month } = calendar(from);
  // The month number runs past 11 when the twelve months cross into a new year, so `startOfMonth`
  // has to carry it over.
  return Array.from({ length: 12 }, (_, index) => startOfMonth(year, month + index));
}

/**
 * Adds up one span and cuts it off at the present, so an hour, day or month still in progress
 * counts just what has passed. At 10:20, the point 10:00 covers twenty minutes.
 */
function energyFrom(periodicity: Periodicity, point: number, equipment: Equipment): Energy {
  if (periodicity === "hourly") return energyBetween(point, Math.min(point + HOUR, now()), equipment);
  if (periodicity === "daily") return dayUntilNow(point, equipment);
  const { year, month } = calendar(point);
  const end = Math.min(startOfMonth(year, month + 1), now());
  // An empty span supplies a zero for each series. The loop below adds into this object, so it
  // must not be shared with another sum.
  const sum = energyBetween(0, 0, equipment);
  // Starting from the first of the month, fixed steps of DAY land on the start of each day as long
  // as no clock change makes a day longer or shorter.
  for (let day = point; day < end; day += DAY) {
    const energy = dayUntilNow(day, equipment);
    for (const series of Object.keys(sum) as (keyof Energy)[]) sum[series] += energy[series];
  }
  return sum;
}

/**
 * A finished day is read as a whole and the current one up to now. The day must already have
 * begun, which both uses in `energyFrom` ensure: monthly by its end, daily because the dashboard
 * tests the point first.
 */
const dayUntilNow = (day: number, equipment: Equipment) =>
  day + DAY <= now() ? energyOfDay(day, equipment) : energyBetween(day, now(), equipment);

/**
 * Binds the periodicity and returns the handler, so that three routes share the same checks and
 * reply.
 */
function dashboard(periodicity: Periodicity) {
  return (call: Call, id: string): JsonObject => {
    const { home } = deviceOf(call, id);
    const from = Number(call.query.get("from"));
    // A missing value becomes an empty text and thus 0, which `pointsOf` takes as the default
    // length.
    const days = Number(call.query.get("days") ?? "");
    // The raw text is tested as well, because `Number(null)` is 0 and a missing `from` would
    // otherwise pass as a finite time.
    if (!call.query.get("from") || !Number.isFinite(from)) throw invalid("from must be a time");
    // Written as a negated range so that NaN is refused too. The upper limit also bounds the
    // reply: 400 days by the hour are 9600 points.
    if (!(days >= 0 && days <= 400)) throw invalid("days must be a number of days");
    const equipment = equipmentOf(home, id);
    const points = pointsOf(periodicity, from, days);
    // Stands in for each point that is not measured. The points share this one object, so it must
    // stay unchanged.
    const nothing = energyBetween(0, 0, equipment);
    const energies = points.map((point) =>
      isMeasured(point) ? energyFrom(periodicity, point, equipment) : nothing,
    );
    const names = seriesOf(equipment);
    const sum = (series: keyof Energy) => energies.reduce((total, energy) => total + energy[series], 0);
    // Charges get the times just for hourly points. With an empty list `hours[index]` is
    // undefined, and `buyingPrice` then answers with an average, since a day or month has no
    // single hour to look up.
    return {
      time_series: Object.fromEntries(
        names.map((series) => [
          series,
          points.map((point, index) => [point, rounded(energies[index]?.[series] ?? 0)]),
        ]),
      ),
      charges: chargesOf(ratePlanOf(home, id), energies, periodicity === "hourly" ? points : []),
      ...(equipment.solar ? { scores: { self_consumption_score: scoreOf(sum) } } : {}),
      weather: toWeather(home, points),
      available_from: new Date(availableFrom(now()) * 1000).toISOString(),
    };
  };
}

/** Works out what the energies cost and earn; `hours` are their times where each covers one hour. */
function chargesOf(plan: JsonObject, energies: Energy[], hours: number[]): JsonObject | undefined {
  if (!plan.enable) return undefined;
  // Sums the exact yen and rounds once at the end, so that many small hourly amounts do not each
  // lose their fraction.
  const charge = (yenOf: (energy: Energy, index: number) => number) => ({
    charge: Math.round(energies.reduce((total, energy, index) => total + yenOf(energy, index), 0)),
  });
  // Buying is left without a charge until the plan has a `buy` part, whereas selling is always
  // worked out, as `sellingPrice` has a default.
  return {
    from_grid:
      plan.buy && charge(({ from_grid }, index) => from_grid * (buyingPrice(plan, hours[index]) ?? 0)),
    to_grid: charge(({ to_grid }) => to_grid * sellingPrice(plan)),
  };
}

/**
 * Scores the share of solar energy that was not sold: 10 kWh generated and 3 sold give 70. Below
 * 0.1 kWh the ratio would mean little or divide by zero, so the score is marked invalid. Sales can
 * exceed solar generation when another source feeds the grid, hence the cap at 1.
 */
function scoreOf(sum: (series: keyof Energy) => number) {
  const generated = sum("from_solar_power");
  if (generated < 0.1) return { status: "invalid", value: 0 };
  return { status: "maybe_valid", value: Math.round(100 * (1 - Math.min(1, sum("to_grid") / generated))) };
}

/**
 * Turns the columns into rows. The first column, which holds the labels, decides how many rows
 * there are.
 */
const toCsv = ({ columns }: JsonObject) => {
  const table = columns as { title: string; values: JsonValue[] }[];
  // Each cell is quoted and its inner quotes are doubled, so commas and quotes in a title cannot
  // break the row. A null, as in hours yet to come, is written like an empty text.
  const cell = (value: JsonValue | undefined) => `"${asText(value ?? "").replaceAll('"', '""')}"`;
  const rows = (table[0]?.values ?? []).map((_, row) =>
    table.map(({ values }) => cell(values[row])).join(","),
  );
  return [table.map(({ title }) => cell(title)).join(","), ...rows].join("\r\n");
};

const spoken = ({ world }: Call, reply: JsonObject) => translate(reply, world.language);

export const energy: Operations = {
  "GET /1/homes/{home}/energy": plain((call, id) => spoken(call, toTodaysSummary(homeOf(call, id)))),

  "GET /1/homes/{home}/energy/monthly/{month}": plain((call, id, month) =>
    spoken(call, monthColumns(homeOf(call, id), month)),
  ),

  "GET /1/homes/{home}/energy/monthly/{month}.csv.zip": plain((call, id, month) => {
    // The body is an archive rather than JSON, so the handler names the type itself.
    call.headers["Content-Type"] = "application/zip";
    return zipped(`${month}.csv`, toCsv(spoken(call, monthColumns(homeOf(call, id), month))));
  }),

  "GET /1/homes/{home}/energy/yearly/{year}": plain((call, id, label) => {
    if (!/^\d{4}$/.test(label)) throw invalid("The year must be written as YYYY");
    const home = homeOf(call, id);
    const equipment = equipmentOf(home);
    const table = toColumns(
      home,
      Array.from({ length: 12 }, (_, month) => {
        const from = startOfMonth(Number(label), month);
        return {
          label: `${label}${twoDigits(month + 1)}`,
          // Deferred, because `toColumns` calls it just for rows marked as past; the remaining
          // months become null without being calculated.
          energy: () => energyFrom("monthly", from, equipment),
          past: isMeasured(from),
        };
      }),
    );
    return spoken(call, table);
  }),

  "POST /1/devices/{hub}/electricity/energy_flow": plain(energyFlow),

  "GET /1/devices/{hub}/electricity/dashboard/hourly": plain(dashboard("hourly")),
  "GET /1/devices/{hub}/electricity/dashboard/daily": plain(dashboard("daily")),
  "GET /1/devices/{hub}/electricity/dashboard/monthly": plain(dashboard("monthly")),

  "GET /1/devices/{hub}/electricity/time_series/instantaneous": plain((call, id) => {
    const { home } = deviceOf(call, id);
    const [from, to] = [Number(call.query.get("from")), Number(call.query.get("to"))];
    // Missing or unreadable times fail here as well: a missing one becomes 0 and an unreadable one
    // NaN, and neither passes the comparisons.
    if (!(from > 0 && to > from)) throw invalid("from and to must be times");
    return instantaneous(equipmentOf(home, id), from, to);
  }),
};
