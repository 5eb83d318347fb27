import type { InstantaneousPower, TodaysHomeEnergy } from "@/api/operations/energyData";
import type {
  BatterySchedule,
  EnergyCharges,
  EnergyScores,
  HomeEnergyColumn,
  NextWeather,
  PowerDistBoardAnswer,
  Weather,
} from "@/model/energy";

import { toLocalDay } from "../toLocalDay";

export type EnergyGraphMode = "DAY" | "WEEK" | "MONTH" | "YEAR";

/** Each group of series that a hub measures is one bit. */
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

/** The values are in kWh. A field is absent when the hub doesn't report that flow. */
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

/** Points are keyed by hub id, then by time in Unix seconds. */
export type EnergyPointCache = Record<string, Record<number, EnergyGraphPoint>>;
/** The cloud's replies are keyed by hub id, then by the day of the graph's window. */
export type EnergyDayCache<Value> = Record<string, Record<string, Value>>;

export type EnergyFetchStatus = "loading" | "loaded" | "failed";

export interface EnergyGraphUIState {
  mode: EnergyGraphMode;
  /** The date is "YYYY-MM-DD" in local time. */
  date: string;
  /** The date was last chosen, and not merely stepped to, on this day. */
  chosenOn: string;
  enables: number;
  visible: EnergyGraphVisible;
  chartVisible: Record<EnergyChartKey, boolean>;
  energyComparisonVisible: boolean;
  instantaneousCache: Record<string, Record<number, { fetchedAt: number; res: InstantaneousPower }>>;
  hourlyCache: EnergyPointCache;
  dailyCache: EnergyPointCache;
  monthlyCache: EnergyPointCache;
  /** The key names a hub and a period. */
  fetches: Record<string, EnergyFetchStatus>;
  /** The last successful fetch of a period, by the same key, began at this time in Unix seconds. */
  answeredAt: Record<string, number>;
  minY: number;
  maxY: number;
  availableFrom: Record<string, number>;
  hourlyFromGridCharge: EnergyDayCache<EnergyCharges>;
  dailyFromGridCharge: EnergyDayCache<EnergyCharges>;
  weeklyFromGridCharge: EnergyDayCache<EnergyCharges>;
  monthlyFromGridCharge: EnergyDayCache<EnergyCharges>;
  hourlySelfConsumptionScore: EnergyDayCache<EnergyScores>;
  dailySelfConsumptionScore: EnergyDayCache<EnergyScores>;
  weeklySelfConsumptionScore: EnergyDayCache<EnergyScores>;
  monthlySelfConsumptionScore: EnergyDayCache<EnergyScores>;
  /** Hubs can stand in different places. */
  weather: Record<string, Weather | undefined>;
  dateDirection: "" | "NEXT" | "PREV";
}

export const initialEnergyGraphUIState: EnergyGraphUIState = {
  mode: "DAY",
  date: toLocalDay(new Date()),
  chosenOn: toLocalDay(new Date()),
  enables: EnergyGraphUIEnables.Home,
  visible: EnergyGraphVisible.Summary,
  chartVisible: { Home: true, Solar: true, FuelCell: true, Battery: true, EVCD: true, Grid: true },
  energyComparisonVisible: false,
  instantaneousCache: {},
  hourlyCache: {},
  dailyCache: {},
  monthlyCache: {},
  fetches: {},
  answeredAt: {},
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
  weather: {},
  dateDirection: "",
};

export interface HomeEnergy {
  homeId?: string;
  columns: HomeEnergyColumn[];
}

export interface PowerDistBoardPair {
  powerDistBoard: { id: string; nickname: string };
  res: PowerDistBoardAnswer;
}

/** Today's summary of the current home is kept as the cloud sends it. */
export type HomeEnergySummary = Omit<TodaysHomeEnergy, "next_weather" | "battery_schedule" | "all"> & {
  /** The cloud's answer came on this day ("YYYY-MM-DD"). */
  day?: string;
  nextWeather?: NextWeather;
  batterySchedule?: BatterySchedule;
};

export interface EnergyAllState extends HomeEnergySummary {
  powerDistBoardResPairs: PowerDistBoardPair[];
  monthlyHomeEnergy: HomeEnergy;
  yearlyHomeEnergy: HomeEnergy;
}

export const initialEnergyAllState: EnergyAllState = {
  powerDistBoardResPairs: [],
  monthlyHomeEnergy: { columns: [] },
  yearlyHomeEnergy: { columns: [] },
  instantaneous: {},
};
