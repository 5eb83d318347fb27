import type { JsonObject, JsonValue } from "@/model/json";

/** Strings, numbers and booleans become their text, and everything else becomes the empty text. */
export const asText = (value: JsonValue | undefined): string =>
  typeof value === "string" || typeof value === "number" || typeof value === "boolean" ? `${value}` : "";

export const isObject = (value: unknown): value is JsonObject =>
  typeof value === "object" && value !== null && !Array.isArray(value);
