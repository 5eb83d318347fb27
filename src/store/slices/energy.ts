import type { JsonObject } from "@/model/json";

import { toLocalDay } from "../toLocalDay";

export type EnergyGraphMode = "DAY" | "WEEK" | "MONTH" | "YEAR";

/** The series groups that a hub measures, as bits. */
export enum EnergyGraphUIEnables {
  Home = 1,
  Solar = 2,
  Battery = 4,
  Grid = 8,
  EVCD = 16,
  FuelCell = 32,
}

export const EnergyGraphVisible = {
  Summary: "Summary",
  Home: "Home",
  SolarOrFuelCell: "SolarOrFuelCell",
  BatteryOrEVCD: "batteryOrEVCD",
  Grid: "Grid",
} as const;
export type EnergyGraphVisible = (typeof EnergyGraphVisible)[keyof typeof EnergyGraphVisible];

export type EnergyChartKey = "Home" | "Solar" | "FuelCell" | "Battery" | "EVCD" | "Grid";

/** Energies in kWh; a member is absent when the hub doesn't report that flow. */
export interface EnergyGraphPoint {
  fetchedAt: number;
  homeConsumed?: number;
  fromGrid?: number;
  toGrid?: number;
  fromSolarPower?: number;
  fromFuelCell?: number;
  fromStorageBattery?: number;
  toStorageBattery?: number;
  fromEVCD?: number;
  toEVCD?: number;
}

/** Hub id → time in unix seconds → point. */
export type EnergyPointCache = Record<string, Record<number, EnergyGraphPoint>>;
/** Hub id → day of the window → what the cloud sent. */
export type EnergyDayCache = Record<string, Record<string, JsonObject>>;

export interface EnergyGraphUIState {
  mode: EnergyGraphMode;
  /** "YYYY-MM-DD" in local time. */
  date: string;
  enables: number;
  visible: EnergyGraphVisible;
  chartVisible: Record<EnergyChartKey, boolean>;
  energyComparisonVisible: boolean;
  instantaneousCache: Record<string, Record<number, { fetchedAt: number; res: JsonObject }>>;
  hourlyCache: EnergyPointCache;
  dailyCache: EnergyPointCache;
  monthlyCache: EnergyPointCache;
  loading: boolean;
  minY: number;
  maxY: number;
  availableFrom: Record<string, number>;
  hourlyFromGridCharge: EnergyDayCache;
  dailyFromGridCharge: EnergyDayCache;
  weeklyFromGridCharge: EnergyDayCache;
  monthlyFromGridCharge: EnergyDayCache;
  hourlySelfConsumptionScore: EnergyDayCache;
  dailySelfConsumptionScore: EnergyDayCache;
  weeklySelfConsumptionScore: EnergyDayCache;
  monthlySelfConsumptionScore: EnergyDayCache;
  weather?: JsonObject;
  dateDirection: "" | "NEXT" | "PREV";
}

export const initialEnergyGraphUIState: EnergyGraphUIState = {
  mode: "DAY",
  date: toLocalDay(new Date()),
  enables: EnergyGraphUIEnables.Home,
  visible: EnergyGraphVisible.Summary,
  chartVisible: { Home: true, Solar: true, FuelCell: true, Battery: true, EVCD: true, Grid: true },
  energyComparisonVisible: false,
  instantaneousCache: {},
  hourlyCache: {},
  dailyCache: {},
  monthlyCache: {},
  loading: false,
  minY: 0,
  maxY: 0.1,
  availableFrom: {},
  hourlyFromGridCharge: {},
  dailyFromGridCharge: {},
  weeklyFromGridCharge: {},
  monthlyFromGridCharge: {},
  hourlySelfConsumptionScore: {},
  dailySelfConsumptionScore: {},
  weeklySelfConsumptionScore: {},
  monthlySelfConsumptionScore: {},
  dateDirection: "",
};

/** One measured column; `values` go by the labels of the answer, such as "2024030509". */
export interface HomeEnergyColumn {
  title: string;
  values: Record<string, number | null | undefined>;
  payload: JsonObject;
  unit: JsonObject;
}

export interface HomeEnergy {
  homeId?: string;
  columns: HomeEnergyColumn[];
}

/** The members after `instantaneous` are kept as the cloud sends them. */
export interface EnergyAllState {
  powerDistBoardResPairs: { powerDistBoard: { id: string; nickname: string }; res: JsonObject }[];
  monthlyHomeEnergy: HomeEnergy;
  yearlyHomeEnergy: HomeEnergy;
  instantaneous: Record<string, [time: number, value: number][]>;
  nextWeather?: JsonObject;
  jepx?: JsonObject;
  solar?: JsonObject;
  battery?: JsonObject;
  zeel?: JsonObject;
  save_ac_energy?: JsonObject;
  batterySchedule?: JsonObject;
}

export const initialEnergyAllState: EnergyAllState = {
  powerDistBoardResPairs: [],
  monthlyHomeEnergy: { columns: [] },
  yearlyHomeEnergy: { columns: [] },
  instantaneous: {},
};
