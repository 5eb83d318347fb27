import type { Changes } from "./values/withChanges";

export type JsonValue = string | number | boolean | null | JsonValue[] | JsonObject;
export interface JsonObject {
  [member: string]: JsonValue | undefined;
}

type SnakeCase<Name extends string> = Name extends `${infer First}${infer Rest}`
  ? `${First extends Lowercase<First> ? First : `_${Lowercase<First>}`}${SnakeCase<Rest>}`
  : "";

/**
 * A record's JSON has every field of the record, spelt as the cloud does. One that was forgotten would be lost
 * at the next launch. `Implied` fields are left out, since they can be read from the others.
 */
export type JsonOf<T, Implied extends keyof T = never> = {
  [Field in Exclude<keyof Changes<T>, Implied> & string as SnakeCase<Field>]: JsonValue | undefined;
};

export const isObject = (value: unknown): value is JsonObject =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Throws unless the value is an object. `name` says in the error which part of the reply was wrong. */
export function toObject(value: unknown, name = "record"): JsonObject {
  if (!isObject(value)) throw new TypeError(`${name} is not an object`);
  return value;
}

/** Throws unless the value is a list. */
export function toRequiredList(value: unknown, name: string): JsonValue[] {
  if (!Array.isArray(value)) throw new TypeError(`${name} is not a list`);
  return value;
}

export const toList = (value: unknown): JsonValue[] => (Array.isArray(value) ? value : []);

export const toText = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);

export const toNumber = (value: unknown): number | undefined =>
  typeof value === "number" && Number.isFinite(value) ? value : undefined;

export const toBoolean = (value: unknown): boolean | undefined =>
  typeof value === "boolean" ? value : undefined;

/** Keeps a record as the cloud sent it. Every field of T becomes optional, since nobody has checked it. */
export const toHeld = <T extends object>(value: unknown): Partial<T> => toOptionalHeld<T>(value) ?? {};

export const toOptionalHeld = <T extends object>(value: unknown): Partial<T> | undefined =>
  isObject(value) ? (value as Partial<T>) : undefined;

/** Drops the undefined fields and keeps the others in their order. */
export function omitAbsent<T extends object>(record: T): T {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;
}

/** Builds every item and drops those that fail, so that one bad item doesn't take the whole list down. */
export function buildEach<T>(items: unknown, build: (item: JsonValue) => T | undefined): T[] {
  return toList(items).flatMap((item) => {
    try {
      const built = build(item);
      return built === undefined ? [] : [built];
    } catch {
      return [];
    }
  });
}

export const copyOf = <Value extends JsonValue | undefined>(value: Value): Value =>
  value === undefined ? value : (JSON.parse(JSON.stringify(value)) as Value);
