/** Takes an id out of a selection, or appends it, so that the selection keeps the order of ticking. */
export const toggled = <Id>(ids: Id[], id: Id): Id[] =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];
