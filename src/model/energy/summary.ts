import type { JsonObject } from "../json";
import type { Weather } from "./weather";

// These are the parts of a home's daily summary, in the cloud's own words.

/** Both ends are date-time texts. */
export type JepxPeriod = { from: string; to: string };

/** `prices` are yen per kWh for the 48 half hours; they are absent until the market has published them. */
export type JepxDay = {
  day: string;
  prices?: number[];
  peaks?: JepxPeriod[];
  threshold?: number;
  is_active?: boolean;
};

export type JepxBatteryDay = {
  day: string;
  prices?: number[];
  chargings?: JepxPeriod[];
  dischargings?: JepxPeriod[];
};

export type SolarPrediction = {
  /** `AutomationEnergyEcoCute` reads this record. */
  ecocute?: JsonObject;
  predicted?: [time: number, kilowatts: number][];
  weather?: Weather;
  description?: string;
  error_description?: string;
  benefits?: {
    ecocute?: {
      today?: { day: string; saved_cost: number };
      total?: { triggered_count: number; saved_cost: number };
    };
  };
};

export type ZeelForecast = {
  monthly_forecast?: {
    month: string;
    actual_cost: number;
    cost: number;
    daily_forecasts?: { cost: number; cost_division: "actual" | "forecast" }[];
  };
};

export type SaveAcEnergy = { current_month_saved_cost: number; total_saved_cost?: number };

export type BatterySchedule = {
  active_label: string;
  link?: string;
  analytics_event?: { name?: string; parameters?: JsonObject };
};

/** The estimate says what an edited air-conditioner automation would do today, and how many yen it would save. */
export type JepxSemEstimate = { today?: JepxDay; estimate?: { day?: number; month?: number | string } };

/** The estimate says when an edited price notification would be sent today. */
export type JepxNotificationEstimate = { today?: JepxDay; notification_estimate?: { notify_at?: string[] } };

export type MonthlySavedCost = {
  saved_cost: number;
  appliance_saved_costs?: {
    appliance: { nickname: string; image?: string };
    triggered_count: number;
    saved_cost: number;
  }[];
};
