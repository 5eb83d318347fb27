export type WeatherMetric = {
  id: string | number;
  /** Unix seconds. */
  measured_at: number;
  /** From 0 to 1. */
  cloud_cover: number | null;
  condition_code: string;
  /** °C. */
  temp: number | null;
  temp_max: number | null;
  temp_min: number | null;
};

export type WeatherMetadata = { point_name: string; attribution_url?: string };

export type Weather = { metadata?: WeatherMetadata; metrics?: WeatherMetric[] };

export type NextWeather = { title: string; weather?: Weather };
