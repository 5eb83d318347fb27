/*
 * Gathers a home's day into one reply from its equipment, appliances, saved automations and market
 * prices. `toTodaysSummary` fixes the time and the start of the day, then passes that day to
 * helpers that each build one section. A helper returns undefined when the home lacks what its
 * section needs, and such a field disappears when the reply is written as JSON. Some figures, such
 * as the solar plan's benefits, are constants and do not follow from the home's data.
 */
import type { JsonObject } from "@/model/json";

import { calendar, DAY, energyOfDay, equipmentOf, HOUR, powerAt, startOfDay } from "../../world/energy";
import { currentNames } from "../../world/present";
import { appliancesOf, type Home } from "../../world/world";
import { instantaneous, monthColumns, now, rounded, toWeather, twoDigits } from "./energyReport";
import { toBatteryDay, toPriceDay } from "./marketPrices";

const HALF_HOUR = HOUR / 2;

const energyAutomation = (home: Home, type: string) =>
  home.energyAutomations.find((entry) => entry.type === type)?.[type] as JsonObject | undefined;

/**
 * Needs both a saved water heater automation and solar panels. The saved settings must hold a
 * plan, because `full_shift` is read from it without a check.
 */
function toSolarPlan(home: Home, day: number): JsonObject | undefined {
  const saved = energyAutomation(home, "ecocute");
  const equipment = equipmentOf(home);
  if (!saved || !equipment.solar) return undefined;
  const hours = Array.from({ length: 24 }, (_, hour) => day + hour * HOUR);
  const ecocute = currentNames(home)(saved);
  const { full_shift } = ecocute.plan as { full_shift: boolean };
  // Each hour's prediction is the solar power at its middle, so the point for 10:00 shows the
  // value of 10:30.
  return {
    ecocute,
    predicted: hours.map((time) => [time, rounded(powerAt(time + HALF_HOUR, equipment).solar, 2)]),
    weather: toWeather(home, hours),
    description: full_shift
      ? "Enough sun is expected, so the water is heated around noon."
      : "Little sun is expected, so the water is heated at night as usual.",
    error_description: "",
    benefits: {
      ecocute: { today: { day: "today", saved_cost: 46 }, total: { triggered_count: 128, saved_cost: 5320 } },
    },
  };
}

/**
 * Estimates the cost of each day of the current month, provided that one of the home's devices has
 * a linked `zeel`.
 */
function toRetailerForecast(home: Home, day: number): JsonObject | undefined {
  if (!home.devices.some(({ zeel }) => (zeel as { linked?: boolean } | undefined)?.linked)) return undefined;
  const { year, month } = calendar(day);
  // Steps back to the first of the month: on the 15th, that is 14 days.
  const first = day - (calendar(day).day - 1) * DAY;
  // Day 0 of the following month is the last day of this one, which gives the month's length; for
  // February 2024 it is 29.
  const count = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  const equipment = equipmentOf(home);
  const daily_forecasts = Array.from({ length: count }, (_, index) => {
    const date = first + index * DAY;
    // A rate on the energy bought plus a fixed daily amount: 10 kWh cost 10 × 28.4 + 32 = 316.
    const cost = Math.round(energyOfDay(date, equipment).from_grid * 28.4 + 32);
    // Today is not over, so it counts as a forecast and stays out of `actual_cost`.
    return { cost, cost_division: date < day ? "actual" : "forecast" };
  });
  const total = (list: typeof daily_forecasts) => list.reduce((sum, { cost }) => sum + cost, 0);
  return {
    monthly_forecast: {
      month: `${year}${twoDigits(month + 1)}`,
      actual_cost: total(daily_forecasts.filter(({ cost_division }) => cost_division === "actual")),
      cost: total(daily_forecasts),
      daily_forecasts,
    },
  };
}

/** The summary holds everything that the Energy tab shows of a home's day. What the home lacks is left out. */
export function toTodaysSummary(home: Home): JsonObject {
  const time = now();
  const day = startOfDay(time);
  const { year, month } = calendar(time);
  const equipment = equipmentOf(home);
  const types = new Set(appliancesOf(home).map(({ type }) => type));
  // Either kind of meter is enough for measured data. Without one, the power section and the table
  // are sent empty instead of being left out.
  const measures = types.has("EL_SMART_METER") || types.has("EL_POWER_DIST_METER");
  const priceAutomation = energyAutomation(home, "jepx_sem");
  // Returning an empty list drops the appliances without `auto_sem`, so the length of the result
  // tells whether there is anything to report.
  const savers = appliancesOf(home).flatMap(({ auto_sem }) => (auto_sem ? [auto_sem as JsonObject] : []));
  const savedCost = savers.reduce((sum, saver) => sum + Number(saver.current_month_saved_cost ?? 0), 0);
  // Rounds up to a full hour: at 10:20 the weather starts at 11:00, and exactly on the hour it
  // starts at once.
  const nextHour = Math.ceil(time / HOUR) * HOUR;
  const nextHours = Array.from({ length: 16 }, (_, index) => nextHour + index * HOUR);
  // The power series runs to the next midnight, so its later part is 0 until that time comes. The
  // total saving is this month's plus a constant.
  return {
    instantaneous: measures ? instantaneous(equipment, day, day + DAY) : {},
    next_weather: home.devices.length
      ? { title: "Weather for the next hours", weather: toWeather(home, nextHours) }
      : undefined,
    jepx: priceAutomation && {
      today: toPriceDay(home, day, priceAutomation),
      tomorrow: toPriceDay(home, day + DAY, priceAutomation),
      area: home.area,
    },
    solar: toSolarPlan(home, day),
    battery: equipment.battery
      ? { today: toBatteryDay(home, day), tomorrow: toBatteryDay(home, day + DAY) }
      : undefined,
    zeel: toRetailerForecast(home, day),
    save_ac_energy: savers.length
      ? { current_month_saved_cost: savedCost, total_saved_cost: savedCost + 6840 }
      : undefined,
    battery_schedule: equipment.battery
      ? {
          active_label:
            time < day + 15 * HOUR ? "Charging from the sun until 15:00" : "Powering the home until 24:00",
          link: "https://energy-help.tavelo.example/battery",
        }
      : undefined,
    all: measures ? monthColumns(home, `${year}${twoDigits(month + 1)}`) : { columns: [] },
  };
}
