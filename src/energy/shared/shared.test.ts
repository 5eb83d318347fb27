import { expect, it } from "vitest";

import type { WeatherMetric } from "@/model/energy";
import { AutomationEnergyEcoCute } from "@/model/energyAutomation";

import { getWeatherIconName } from "./getWeatherIconName";
import { getSampleSolarPredictionResponse } from "./sampleSolarDay";
import { convertHhMmToNumber, getLocalTimeAfterXHours } from "./timeOfDay";

it.each([
  ["05:59", 0.2, "Rain", "DAY", "Weather-Moon"],
  ["06:00", 0.2, "Rain", "DAY", "Weather-Sunny"],
  ["18:00", 0.8, "", "DAY", "Weather-Moon"],
  ["22:00", 0.5, "", "WEEK", "Weather-SunnyCloudy"],
  ["23:00", 0.81, "Flurries", "DAY", "Weather-Rain"],
  ["12:00", null, "WintryMix", "DAY", "Weather-Cloudy"],
  ["12:00", null, "Frogs", "DAY", undefined],
] as const)("at %s a cover of %s with %j in %s shows %s", (time, cloud_cover, condition_code, mode, icon) => {
  const measured_at = new Date(`2024-03-05T${time}`).getTime() / 1000;
  expect(getWeatherIconName({ measured_at, cloud_cover, condition_code } as WeatherMetric, mode)).toBe(icon);
});

it("reads times of day", () => {
  expect(["13:30", "24:15", "7", ":30", ""].map(convertHhMmToNumber)).toEqual([13.5, 0.25, 7, 0.5, 0]);
  expect(getLocalTimeAfterXHours("13:00", 4)).toEqual(["22:00", "02:00", true]);
  expect(getLocalTimeAfterXHours("03:10", 4, -300)).toEqual(["22:10", "02:10", true]);
  expect(getLocalTimeAfterXHours("03:00", 4)).toEqual(["12:00", "16:00", false]);
});

it.each([
  [0, 0, true, "10:00 to 14:00", 1.884],
  [1, 1, true, "10:00 to 14:00", 0.3142],
  [1, 0, false, "22:00 to 02:00", 0.3142],
  [2, 1, false, "22:00 to 02:00", 0],
] as const)(
  "the sample of weather %i in mode %i boils at noon: %s",
  (weather, mode, full_shift, hours, noon) => {
    const automation = new AutomationEnergyEcoCute({
      appliance: { id: "heater", type: "EL_ELECTRIC_WATER_HEATER", nickname: "", image: "" },
      params: { morning_use: 3, max_water: 9, noon_boil_start_time: "01:00", night_boil_start_time: "13:00" },
      plan: { energy_use: 1500 },
    });
    const sample = getSampleSolarPredictionResponse(automation, mode, weather);
    expect(sample.description).toBe(`EcoCute is activated from ${hours}`);
    expect(sample.predicted?.[12]).toEqual([new Date().setHours(12, 0, 0, 0) / 1000, noon]);
    expect(sample.ecocute).toMatchObject({
      params: { morning_use: 0, max_water: 9, shift_aggressiveness: mode },
      plan: { energy_use: 1500, full_shift },
    });
  },
);
