import type { JsonObject, JsonValue } from "@/model/json";

import { isObject } from "../../json";
import { Refusal } from "../../server/http";
import type { Changes } from "./changes";

/** Nested records are merged member by member, while lists and plain values are replaced. */
function merge(record: JsonObject, changes: JsonObject): void {
  for (const [name, value] of Object.entries(changes)) {
    const held = Object.hasOwn(record, name) ? record[name] : undefined;
    if (isObject(held) && isObject(value)) merge(held, value);
    else record[name] = value;
  }
}

function changeOne(records: JsonObject[], changes: JsonValue): JsonObject {
  const record = isObject(changes) && records.find(({ id }) => id === changes.id);
  if (!record) throw new Refusal(404, 404_000, "The household has no record with this id");
  merge(record, changes);
  return record;
}

/** These take `{hub: {id, firmware_version}}` or `{appliance: {id, nickname}}`, and answer with the changed record. */
export const recordChanges: Changes = {
  hub: ({ world }, changes) =>
    changeOne(
      world.homes.flatMap(({ devices }) => devices),
      changes,
    ),

  appliance: ({ world }, changes) =>
    changeOne(
      world.homes
        .flatMap(({ controls }) => controls)
        .flatMap(({ type, payload }) =>
          type === "appliance_group" ? [payload, ...payload.appliances] : [payload],
        ),
      changes,
    ),
};
