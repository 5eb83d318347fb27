export interface Point {
  x: number;
  y: number;
}

export const SLOT = { width: 84, height: 108 } as const;

/** Places the buttons in centred rows in a grid of this width. */
export function slotPlaces(count: number, gridWidth: number): Point[] {
  const columns = Math.max(1, Math.floor(gridWidth / SLOT.width));
  return Array.from({ length: count }, (_, slot) => {
    const row = Math.floor(slot / columns);
    const inRow = Math.min(columns, count - row * columns);
    const left = (gridWidth - inRow * SLOT.width) / 2;
    return { x: left + (slot % columns) * SLOT.width, y: row * SLOT.height };
  });
}

/**
 * Finds the slot nearest to a dragged button by the area between their corners. That area is 0 for a whole
 * row or column when the button is exactly in line with it, so callers must ignore a `distance` of 0.
 */
export function getNearest(corner: Point, places: Point[]): { slot: number; distance: number } {
  const distances = places.map(({ x, y }) => Math.abs(corner.x - x) * Math.abs(corner.y - y));
  const distance = Math.min(...distances);
  return { slot: distances.indexOf(distance), distance };
}
