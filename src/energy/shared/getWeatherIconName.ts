import type { WeatherMetric } from "@/model/energy";
import { IconName } from "@/model/iconNames";
import type { EnergyGraphMode } from "@/store/rootState";

const { WeatherSunny, WeatherSunnyCloudy, WeatherCloudy, WeatherRain, WeatherSnow, WeatherMoon } = IconName;

const CONDITIONS: [IconName, string[]][] = [
  [WeatherSunny, ["Clear", "MostlyClear", "SunShowers", "Hot"]],
  [WeatherSunnyCloudy, ["MostlyCloudy", "PartlyCloudy", "SunFlurries"]],
  [WeatherCloudy, ["Cloudy", "Smoky", "Breezy", "Windy", "BlowingDust", "Foggy", "Haze", "WintryMix"]],
  [WeatherRain, ["Rain", "Drizzle", "HeavyRain", "Flurries", "FreezingDrizzle", "FreezingRain"]],
  [WeatherRain, ["IsolatedThunderstorms", "ScatteredThunderstorms", "StrongStorms", "Thunderstorms"]],
  [WeatherRain, ["Hurricane", "TropicalStorm"]],
  [WeatherSnow, ["Snow", "HeavySnow", "BlowingSnow", "Blizzard", "Frigid", "Hail", "Sleet"]],
];

function byDaylight({ cloud_cover, condition_code }: WeatherMetric): IconName | undefined {
  if (cloud_cover != null && cloud_cover <= 0.8)
    return cloud_cover <= 0.2 ? WeatherSunny : WeatherSunnyCloudy;
  return CONDITIONS.find(([, codes]) => codes.includes(condition_code))?.[0];
}

const localHour = (time: number) => new Date(time * 1000).getHours();

/** Within a day the moon takes the sun's place from 18:00 to 6:00, by the phone's clock unless `hourOf` reads another. */
export function getWeatherIconName(
  metric: WeatherMetric | undefined,
  mode: EnergyGraphMode,
  hourOf = localHour,
): IconName | undefined {
  if (!metric) return undefined;
  const icon = byDaylight(metric);
  const hour = hourOf(metric.measured_at);
  const isNight = mode === "DAY" && (hour < 6 || hour >= 18);
  return isNight && (icon === WeatherSunny || icon === WeatherSunnyCloudy) ? WeatherMoon : icon;
}
