import { type JsonObject, toText } from "../json";

interface Actions {
  actions: readonly { toJson(): JsonObject }[];
  /** Only a newer version knows these; they are saved as they came. */
  unknownActions?: readonly JsonObject[];
  /** These are the ids of all actions as the cloud has them, in the order in which they run. */
  actionIds?: readonly string[];
}

/** Writes the actions in their order, and each unknown one between its neighbours in the cloud. */
export function actionsToJson({ actions, unknownActions = [], actionIds = [] }: Actions): JsonObject[] {
  const written = actions.map((action) => action.toJson());
  const find = (id: string | undefined) => (id ? written.findIndex((action) => action.id === id) : -1);

  const placeOf = ({ id }: JsonObject): number => {
    const place = actionIds.indexOf(toText(id) ?? "");
    if (place < 0) return written.length;
    // Other neighbours are gone, or have lost their ids when Eco Start was switched.
    const before = actionIds.findLastIndex((other, index) => index < place && find(other) >= 0);
    const after = actionIds.find((other, index) => index > place && find(other) >= 0);
    return Math.min(find(actionIds[before]) + place - before, after ? find(after) : written.length);
  };
  for (const action of unknownActions) written.splice(placeOf(action), 0, action);
  return written;
}
