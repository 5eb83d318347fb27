import type {
  MonthlySavedCost,
  BatterySchedule,
  HomeEnergyColumn,
  JepxBatteryDay,
  JepxDay,
  NextWeather,
  SaveAcEnergy,
  SolarPrediction,
  ZeelForecast,
} from "@/model/energy";
import { type JsonObject, toObject, toRequiredList } from "@/model/json";
import { DeviceEnergyFlow } from "@/model/values";

import { get, post } from "../http/declare";
import type { Id } from "../http/encoding";
import { asReceived, built } from "../http/results";
import type { Download } from "../http/transport";
import {
  convertElectricityDashboardDataByTimezone,
  type ElectricityDashboard,
  getJSTUnixTime,
  type TimeSeries,
} from "../japanTime";

export type EnergyColumn = {
  title: string;
  values: (string | number | null)[];
} & Partial<Pick<HomeEnergyColumn, "payload" | "unit">>;

/** The first column holds the names of the rows. */
export type EnergyTable = { columns: EnergyColumn[] };

export type TodaysHomeEnergy = {
  instantaneous?: InstantaneousPower;
  next_weather?: NextWeather;
  jepx?: { today?: JepxDay; tomorrow?: JepxDay; area: number };
  solar?: SolarPrediction;
  battery?: { today?: JepxBatteryDay; tomorrow?: JepxBatteryDay };
  zeel?: ZeelForecast;
  save_ac_energy?: SaveAcEnergy;
  battery_schedule?: BatterySchedule;
  all?: EnergyTable;
};

export const GetTodaysHomeEnergy = get({
  path: "/1/homes/{home}/energy",
  result: asReceived<TodaysHomeEnergy>,
});

/** Months are "YYYYMM", years "YYYY". */
export const GetMonthlyHomeEnergy = get({
  path: "/1/homes/{home}/energy/monthly/{month}",
  result: asReceived<EnergyTable>,
});

export const GetMonthlyHomeEnergyZIP = get({
  path: "/1/homes/{home}/energy/monthly/{month}.csv.zip",
  headers: { Accept: "application/zip" },
  as: "bytes",
  result: asReceived<Download>,
});

export const GetYearlyHomeEnergy = get({
  path: "/1/homes/{home}/energy/yearly/{year}",
  result: asReceived<EnergyTable>,
});

export const GetMonthlySaveAcEnergySavedCost = get({
  path: "/1/homes/{home}/save_ac_energy/saved_cost/{month}",
  result: asReceived<MonthlySavedCost>,
});

export const PostElectricityEnergyFlow = post({
  path: "/1/devices/{hub}/electricity/energy_flow",
  result: built(DeviceEnergyFlow),
});

const toDashboardQuery = (_hub: Id, start: number, days?: number) => ({
  from: getJSTUnixTime(start),
  days: days ?? null,
});

const toDashboard = (body: unknown): ElectricityDashboard =>
  convertElectricityDashboardDataByTimezone(toObject(body, "dashboard") as ElectricityDashboard);

export const GetElectricityDashboardHourly = get({
  path: "/1/devices/{hub}/electricity/dashboard/hourly",
  query: toDashboardQuery,
  result: toDashboard,
});

export const GetElectricityDashboardDaily = get({
  path: "/1/devices/{hub}/electricity/dashboard/daily",
  query: toDashboardQuery,
  result: toDashboard,
});

export const GetElectricityDashboardMonthly = get({
  path: "/1/devices/{hub}/electricity/dashboard/monthly",
  query: toDashboardQuery,
  result: toDashboard,
});

/** Each series is in kilowatts. A series that the hub doesn't measure is absent. */
export type InstantaneousPower = {
  [Name in "home_consumed" | "grid" | "battery" | "evcd" | "solar" | "fuel_cell"]?: TimeSeries;
};

// Power readings belong to an exact moment, so they are not shifted to Japan's clock as totals are.
export const GetElectricityTimeSeriesInstantaneous = get({
  path: "/1/devices/{hub}/electricity/time_series/instantaneous",
  query: (_hub: Id, from: number, to: number) => ({ from, to }),
  result: asReceived<InstantaneousPower>,
});

export type ElectricityPlan = { slug: string; name: string; plan_type: string };
export type ElectricityRetailer = { name: string; slug: string; plans: ElectricityPlan[] };

const OFFERED_PLAN_TYPES: readonly unknown[] = ["ampere_breaker", "main_switch", "none"];

function toRetailer(value: unknown): ElectricityRetailer {
  const retailer = toObject(value, "retailer");
  const plans = toRequiredList(retailer.plans, "plans").filter((plan) =>
    OFFERED_PLAN_TYPES.includes(toObject(plan, "plan").plan_type),
  );
  return { ...retailer, plans } as unknown as ElectricityRetailer;
}

export const GetElectricityChargesPlans = get({
  path: "/1/electricity_charges/plans?area={area}",
  result(body) {
    const reply = toObject(body, "plans");
    return { ...reply, retailers: toRequiredList(reply.retailers, "retailers").map(toRetailer) };
  },
});

export type RetailerPlanSetting = {
  /** The capacity is 0 when the kind of plan needs none. */
  capacity: number;
  plan_slug: string;
  plan_type: string;
  retailer_slug: string;
  retailer_name?: string;
  plan_name?: string;
};

export type ElectricityPurchase = {
  area: number;
  setting_type: "retailer" | "manual";
  simple_kenshin_day: number;
  retailer_plan_setting?: RetailerPlanSetting;
  manual_plan_setting?: JsonObject;
};

export type ElectricityPlanSettings = {
  enable?: boolean;
  buy?: ElectricityPurchase;
  /** The price is in yen per kWh. */
  sell?: { unit_price: number };
};

export const GetDeviceElectricityChargesPlanSettings = get({
  path: "/2/devices/{hub}/electricity_charges/plan_settings",
  result: asReceived<ElectricityPlanSettings>,
});

export const PostDeviceElectricityChargesPlanSettings = post({
  path: "/2/devices/{hub}/electricity_charges/plan_settings",
  json: (_hub: Id, settings: ElectricityPlanSettings) => settings,
});
