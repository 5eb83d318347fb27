import { isObject, type JsonObject, type JsonValue, toList } from "../json";

/** The empty string stands for "no mode". */
export const AirConModes = ["", "cool", "warm", "dry", "blow", "auto"] as const;
export type AirConMode = (typeof AirConModes)[number];

export const toAirConMode = (value: unknown): AirConMode => AirConModes.find((mode) => mode === value) ?? "";

/** A range says what one mode allows; a temperature that begins with "-" makes the mode's temperatures relative. */
export type AirConModeRange = { temp: string[]; vol: string[]; dir: string[]; dirh: string[] };

export type AirConExtra = {
  id: string;
  availability?: string;
  text?: string;
  description?: string;
  options?: { value: string; text: string }[];
  defaultTime?: string;
};

/** This says what an air conditioner can do, and is kept as received. */
export type AirConCapability = {
  range?: {
    modes?: Partial<Record<string, Partial<AirConModeRange>>>;
    fixedButtons?: string[];
    extras?: AirConExtra[];
  };
};

const isText = (value: JsonValue): value is string => typeof value === "string";

/** The names are sorted alphabetically, because screens refer to a mode by its index in this list. */
export const modeNamesOf = (aircon: AirConCapability): string[] =>
  Object.keys(aircon.range?.modes ?? {}).sort();

/**
 * Gives what the mode allows, with an empty list for everything it doesn't name, and nothing for a mode the
 * unit lacks.
 */
export function modeRangeOf(aircon: AirConCapability, mode: string): AirConModeRange | undefined {
  const range: unknown = aircon.range?.modes?.[mode];
  if (!isObject(range)) return undefined;
  const texts = (name: keyof AirConModeRange) => toList(range[name]).filter(isText);
  return { temp: texts("temp"), vol: texts("vol"), dir: texts("dir"), dirh: texts("dirh") };
}

export const extrasOf = (aircon: AirConCapability): AirConExtra[] =>
  toList(aircon.range?.extras).filter(isObject) as (JsonObject & AirConExtra)[];
