import type { JsonValue } from "@/model/json";

/** Texts, numbers and truth values as text; everything else as the empty text. */
export const asText = (value: JsonValue | undefined): string =>
  typeof value === "string" || typeof value === "number" || typeof value === "boolean" ? `${value}` : "";
