import { type JsonObject, toObject, toRequiredList } from "@/model/json";

/**
 * Passes the reply on unchecked, with the type that callers expect: `result: asReceived<{ url: string }>`.
 */
export const asReceived = <Body>(body: unknown): Body => body as Body;

export const built =
  <Record>(Model: new (json: JsonObject) => Record) =>
  (body: unknown): Record =>
    new Model(toObject(body, "reply"));

/** The reply must be a list of objects, and `read` converts each of them. */
export const listOf =
  <Item>(read: (item: JsonObject) => Item) =>
  (body: unknown): Item[] =>
    toRequiredList(body, "reply").map((item) => read(toObject(item, "item")));
