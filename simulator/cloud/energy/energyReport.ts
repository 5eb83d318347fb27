/*
 * Holds the shared clock, rounding, weather and table building behind the energy replies. Tables
 * come from rows that carry a label, a deferred energy and a flag for the past; `toColumns`
 * evaluates the past rows once and lets each column pick its value from the results. Live power
 * takes a shorter path, sampled at fixed steps and split into one series per flow. Time that is
 * not measured shows as 0 in the power series but as null in the tables.
 */
import type { JsonObject } from "@/model/json";

import {
  availableFrom,
  calendar,
  type Energy,
  energyBetween,
  type Equipment,
  equipmentOf,
  HOUR,
  type Power,
  powerAt,
  startOfMonth,
  weatherAt,
} from "../../world/energy";
import { appliancesOf, type Home } from "../../world/world";
import { invalid } from "../operation";

// Several operations share these ways of writing energy and weather into a reply.

export const now = () => Math.floor(Date.now() / 1000);
/**
 * Both ends are included. They move with the clock, so a time can change from unmeasured to
 * measured between two calls.
 */
export const isMeasured = (time: number) => time <= now() && time >= availableFrom(now());
/**
 * Converting back to a number drops trailing zeros: 0.12345 becomes 0.123 and 1.5 stays 1.5.
 */
export const rounded = (value: number, digits = 3) => Number(value.toFixed(digits));

/**
 * The two nulls come after the spread, so they win over any values of the same name.
 */
const toMetric = (time: number) => ({
  id: `weather-${time}`,
  measured_at: time,
  ...weatherAt(time),
  temp_max: null,
  temp_min: null,
});

export const toWeather = (home: Home, times: number[]) => ({
  metadata: {
    point_name: home.town.name ?? "",
    attribution_url: "https://weather.tavelo.example/attribution",
  },
  metrics: times.map(toMetric),
});

const FIVE_MINUTES = 300;

/**
 * Gives the kW from the first moment to the last, both included. Moments in the future or before the first
 * data are 0.
 */
export function instantaneous(equipment: Equipment, from: number, to: number): JsonObject {
  // The extra one includes the last moment: a full day gives 86400 / 300 + 1 = 289 times. Past
  // 2000 times, just under seven days, the end of the range is cut off without an error.
  const times = Array.from(
    { length: Math.min(2000, Math.floor((to - from) / FIVE_MINUTES) + 1) },
    (_, index) => from + index * FIVE_MINUTES,
  );
  // Each moment is calculated once here, and the series below then pick their flow from it.
  const powers = times.map((time) => (isMeasured(time) ? powerAt(time, equipment) : undefined));
  const series = (name: keyof Power) =>
    times.map((time, index) => [time, rounded(powers[index]?.[name] ?? 0)]);
  return {
    home_consumed: series("home"),
    grid: series("grid"),
    ...(equipment.battery ? { battery: series("battery") } : {}),
    ...(equipment.car ? { evcd: series("car") } : {}),
    ...(equipment.solar ? { solar: series("solar") } : {}),
    ...(equipment.fuelCell ? { fuel_cell: series("fuelCell") } : {}),
  };
}

export const twoDigits = (value: number) => String(value).padStart(2, "0");

/**
 * Pairs the title and payload of each column with a function that takes its kWh from a row's
 * energy. Bought energy needs a smart meter and sold energy needs solar as well, while channels
 * appear with or without a meter.
 */
function channelColumns(home: Home) {
  const equipment = equipmentOf(home);
  const meter = appliancesOf(home).find(({ type }) => type === "EL_SMART_METER");
  const flow = (title: string, in_out: string, series: keyof Energy) => ({
    title,
    payload: { appliance_id: meter?.id ?? "", in_out, channel: null, property: series },
    value: (energy: Energy) => energy[series],
  });
  const channels = [...home.channels].flatMap(([boardId, list]) =>
    list.map(({ number: channel, room_name, appliance_name }) => ({
      title: [room_name, appliance_name].filter(Boolean).join(" "),
      payload: { appliance_id: boardId, in_out: "in", channel, property: "channel" },
      // Each channel gets a fixed share of the home's consumption that depends on its number and
      // repeats every eight channels. Channel 1 gets 8/36 and channel 2 gets 7/36, so 9 kWh
      // consumed shows 2 kWh on channel 1.
      value: (energy: Energy) => (energy.home_consumed * (9 - (channel % 8))) / 36,
    })),
  );
  return [
    ...(meter ? [flow("Bought", "in", "from_grid")] : []),
    ...(meter && equipment.solar ? [flow("Sold", "out", "to_grid")] : []),
    ...channels,
  ];
}

/** Builds the home's measured columns, after a first one that holds the row labels. */
export function toColumns(
  home: Home,
  rows: { label: string; energy: () => Energy; past: boolean }[],
): JsonObject {
  // Energy is calculated for past rows alone; the others stay undefined and turn into null in each
  // measured column.
  const energies = rows.map(({ energy, past }) => (past ? energy() : undefined));
  // Values are whole thousandths, as the exponent of -3 tells: 1.234 kWh is sent as 1234.
  return {
    columns: [
      {
        title: "time",
        values: rows.map(({ label }) => label),
        payload: {},
        unit: { symbol: "", exponent: 0 },
      },
      ...channelColumns(home).map(({ title, payload, value }) => ({
        title,
        values: energies.map((energy) => (energy ? Math.round(value(energy) * 1000) : null)),
        payload,
        unit: { symbol: "kWh", exponent: -3 },
      })),
    ],
  };
}

/**
 * Builds one row for each hour of the month, including hours still to come. The label 202403
 * covers 31 days and gives 744 rows.
 */
export function monthColumns(home: Home, label: string): JsonObject {
  if (!/^\d{6}$/.test(label)) throw invalid("The month must be written as YYYYMM");
  // Months count from 0 in the calendar functions, hence the minus one.
  const [year, month] = [Number(label.slice(0, 4)), Number(label.slice(4)) - 1];
  const [from, to] = [startOfMonth(year, month), startOfMonth(year, month + 1)];
  const equipment = equipmentOf(home);
  return toColumns(
    home,
    Array.from({ length: (to - from) / HOUR }, (_, index) => {
      const time = from + index * HOUR;
      // The index gives the hour because the month starts at midnight and its days have 24 hours.
      // In 202403, index 25 is labelled 2024030201.
      return {
        label: `${label}${twoDigits(calendar(time).day)}${twoDigits(index % 24)}`,
        energy: () => energyBetween(time, Math.min(time + HOUR, now()), equipment),
        past: isMeasured(time),
      };
    }),
  );
}
