export type WeatherMetric = {
  id: string | number;
  /** The time is in Unix seconds. */
  measured_at: number;
  /** The cloud cover runs from 0 to 1. */
  cloud_cover: number | null;
  condition_code: string;
  /** The temperature is in °C. */
  temp: number | null;
  temp_max: number | null;
  temp_min: number | null;
};

export type WeatherMetadata = { point_name: string; attribution_url?: string };

export type Weather = { metadata?: WeatherMetadata; metrics?: WeatherMetric[] };

export type NextWeather = { title: string; weather?: Weather };
