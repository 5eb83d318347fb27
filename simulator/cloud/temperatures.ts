import type { JsonObject, JsonValue } from "@/model/json";

import { asText } from "../json";

/** In some modes an air conditioner takes steps around its own choice, such as "-1", in place of degrees. */
const isStep = (temp: string) => temp === "" || Math.abs(Number(temp)) < 10;

const toFahrenheit = (temp: string) =>
  isStep(temp) ? temp : String(Math.round(Number(temp) * 18 + 320) / 10);
/** Air conditioners have half degrees at most. */
const toCelsius = (temp: string) => (isStep(temp) ? temp : String(Math.round((Number(temp) - 32) / 0.9) / 2));

function tellInFahrenheit(name: string, held: JsonValue): JsonValue {
  if (typeof held !== "object" || held === null) return held;
  if (Array.isArray(held)) return name === "temp" ? held.map((temp) => toFahrenheit(asText(temp))) : held;
  if (name === "te" && "val" in held) return { ...held, val: (Number(held.val) * 9) / 5 + 32 };
  if (held.temp_unit !== "c" || !("temp" in held)) return held;
  return { ...held, temp: toFahrenheit(asText(held.temp)), temp_unit: "f" };
}

/** Everything at home knows Celsius only. Replies tell temperatures in the user's unit, events never do. */
export const inFahrenheit = (value: JsonValue): JsonValue =>
  JSON.parse(JSON.stringify(value), tellInFahrenheit) as JsonValue;

/** Brings an air conditioner's settings back from the user's unit. */
export const inCelsius = (settings: JsonObject): JsonObject =>
  settings.temp_unit === "f"
    ? { ...settings, temp: toCelsius(asText(settings.temp)), temp_unit: "c" }
    : settings;
