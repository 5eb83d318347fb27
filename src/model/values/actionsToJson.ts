import { type JsonObject, toText } from "../json";

interface Actions {
  actions: readonly { toJson(): JsonObject }[];
  /** Only a newer version knows these; they are saved as they came. */
  unknownActions?: readonly JsonObject[];
  /** These are the ids of all actions as the cloud has them, in the order in which they run. */
  actionIds?: readonly string[];
}

/** Writes the actions in their order, and each unknown one beside its nearest neighbour in the cloud. */
export function actionsToJson({ actions, unknownActions = [], actionIds = [] }: Actions): JsonObject[] {
  const written = actions.map((action) => action.toJson());
  const find = (id: string | undefined) => (id ? written.findIndex((action) => action.id === id) : -1);

  const placeOf = ({ id }: JsonObject): number => {
    const place = actionIds.indexOf(toText(id) ?? "");
    for (let distance = 1; distance < actionIds.length; distance++) {
      // A neighbour may be gone, or have lost its id when Eco Start was switched.
      const before = find(actionIds[place - distance]);
      if (before >= 0) return before + 1;
      const after = find(actionIds[place + distance]);
      if (after >= 0) return after;
    }
    return place < 0 ? written.length : place;
  };
  for (const action of unknownActions) written.splice(placeOf(action), 0, action);
  return written;
}
