export type JsonValue = string | number | boolean | null | JsonValue[] | JsonObject;
export interface JsonObject {
  [member: string]: JsonValue | undefined;
}

export const isObject = (value: unknown): value is JsonObject =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** The cloud's reply where a record is required: anything else makes the reading fail. */
export function toObject(value: unknown, name = "record"): JsonObject {
  if (!isObject(value)) throw new TypeError(`${name} is not an object`);
  return value;
}

export const toList = (value: unknown): JsonValue[] => (Array.isArray(value) ? value : []);

export const toText = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);

export const toNumber = (value: unknown): number | undefined =>
  typeof value === "number" && Number.isFinite(value) ? value : undefined;

/** The record without its absent members, the others in their order. */
export function omitAbsent<T extends object>(record: T): T {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;
}

/** Builds every item and drops those that fail, so that one bad item never takes its neighbours along. */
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
