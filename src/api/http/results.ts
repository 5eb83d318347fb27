import { type JsonObject, toObject, toRequiredList } from "@/model/json";

/** The reply as it came, under the type of what callers read of it: `result: asReceived<{ url: string }>`. */
export const asReceived = <Body>(body: unknown): Body => body as Body;

export const built =
  <Record>(Model: new (json: JsonObject) => Record) =>
  (body: unknown): Record =>
    new Model(toObject(body, "reply"));

/** A list that the reply must be, every item read on its own. */
export const listOf =
  <Item>(read: (item: JsonObject) => Item) =>
  (body: unknown): Item[] =>
    toRequiredList(body, "reply").map((item) => read(toObject(item, "item")));
