import { i18n } from "@/i18n";
import type { SolarPrediction } from "@/model/energy";
import {
  type AutomationEnergyEcoCute,
  DefaultEcoCuteWorkingHours,
  EcoCuteShiftAggressiveness,
} from "@/model/energyAutomation";
import { clock } from "@/platform/clock";

import { getLocalTimeAfterXHours } from "./timeOfDay";

/** The numbers stand for sunny, cloudy and rainy. */
export type SampleWeather = 0 | 1 | 2;

const SUNRISE = 7;
const SUNNY = [0.4547, 0.8876, 1.3005, 1.6167, 1.7893, 1.884, 1.8268, 1.5621, 1.2124, 0.865, 0.4769];
const CLOUDY = [0.22735, 0.4438, 0.65025, 0.80835, 0.89465, 0.3142, 0.6234, 0.38105, 0.2062, 0.0325, 0.03845];

const DAYS: Record<SampleWeather, { kilowatts: number[]; condition_code: string; cloud_cover: number }> = {
  0: { kilowatts: SUNNY, condition_code: "Clear", cloud_cover: 0 },
  1: { kilowatts: CLOUDY, condition_code: "Cloudy", cloud_cover: 0.8 },
  2: { kilowatts: [], condition_code: "Rain", cloud_cover: 1 },
};

export const MaxSolarKiloWat = Math.max(...SUNNY);

const JAPAN_OFFSET = 540;

/** The solar charts run on Japan's clock, wherever the phone is. */
function startOfJapaneseDay(): number {
  const offset = JAPAN_OFFSET * 60;
  return Math.floor((clock.now() / 1000 + offset) / 86_400) * 86_400 - offset;
}

/** This made-up forecast shows what a heat pump would do in the given weather. */
export function getSampleSolarPredictionResponse(
  automation: AutomationEnergyEcoCute,
  shiftAggressiveness: EcoCuteShiftAggressiveness,
  weather: SampleWeather,
): SolarPrediction {
  const { params, plan } = automation;
  const { kilowatts, ...sky } = DAYS[weather];
  const fullShift =
    weather === 0 || (weather === 1 && shiftAggressiveness === EcoCuteShiftAggressiveness.Aggressive);
  const boilStart = fullShift ? params.noonBoilStartTime : params.nightBoilStartTime;
  const [from, to] = getLocalTimeAfterXHours(boilStart ?? "", DefaultEcoCuteWorkingHours, JAPAN_OFFSET);
  const dayStart = startOfJapaneseDay();
  const hours = Array.from({ length: 24 }, (_, hour) => hour);

  return {
    description: i18n.t("EcoCute is activated from {{from}} to {{to}}", { from, to }),
    error_description: "",
    weather: {
      metadata: { point_name: "Tokyo" },
      metrics: hours.map((hour) => ({
        id: dayStart + hour,
        measured_at: dayStart + hour * 3600,
        ...sky,
        temp: 12.58,
        temp_max: null,
        temp_min: null,
      })),
    },
    predicted: hours.map((hour) => [dayStart + hour * 3600, kilowatts[hour - SUNRISE] ?? 0]),
    ecocute: automation
      .with({ params: params.with({ shiftAggressiveness, morningUse: 0 }), plan: { ...plan, fullShift } })
      .toJson(),
    benefits: {
      ecocute: { today: { day: "today", saved_cost: 0 }, total: { triggered_count: 0, saved_cost: 0 } },
    },
  };
}
