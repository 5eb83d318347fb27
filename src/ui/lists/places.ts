/** A row's place is measured within the list's content. */
export interface RowPlace {
  y: number;
  height: number;
}

/**
 * Returns the index at which a row would drop after moving by `distance`. It swaps with a neighbour as soon
 * as its leading edge has passed the neighbour's middle.
 */
export function dropPlace(rows: RowPlace[], from: number, distance: number): number {
  const row = rows[from];
  if (!row) return from;
  const top = row.y + distance;
  const middleOf = ({ y, height }: RowPlace) => y + height / 2;
  if (distance < 0) {
    const first = rows.findIndex((other) => top < middleOf(other));
    return Math.min(first < 0 ? from : first, from);
  }
  return Math.max(
    from,
    rows.findLastIndex((other) => top + row.height > middleOf(other)),
  );
}

export function moveItem<Item>(items: Item[], from: number, to: number): Item[] {
  const others = items.filter((_, index) => index !== from);
  return [...others.slice(0, to), ...items.slice(from, from + 1), ...others.slice(to)];
}

/** A resting row makes way for the dragged one by that row's height, towards the place that it left. */
export function shiftOf(index: number, from: number, to: number, height: number): number {
  if (from < index && index <= to) return -height;
  return to <= index && index < from ? height : 0;
}

const EDGE = 24;

/**
 * Returns how far the list should scroll in this frame, which is 0 unless the dragged row is near an edge.
 */
export function scrollStep(top: number, bottom: number, viewHeight: number, speed: number): number {
  if (top < EDGE) return -speed;
  return bottom > viewHeight - EDGE ? speed : 0;
}
