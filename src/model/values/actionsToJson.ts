import { type JsonObject, toText } from "../json";

interface Actions {
  actions: readonly { toJson(): JsonObject }[];
  /** Only a newer version knows these; they are saved as they came. */
  unknownActions?: readonly JsonObject[];
  /** These are the ids of all actions as the cloud has them, in the order in which they run. */
  actionIds?: readonly string[];
}

/** Writes all actions in the order that the cloud has. New ones, which have no id yet, come last. */
export function actionsToJson({ actions, unknownActions = [], actionIds = [] }: Actions): JsonObject[] {
  const placeOf = ({ id }: JsonObject) => {
    const place = actionIds.indexOf(toText(id) ?? "");
    return place < 0 ? actionIds.length : place;
  };
  return [...actions.map((action) => action.toJson()), ...unknownActions].sort(
    (one, other) => placeOf(one) - placeOf(other),
  );
}
