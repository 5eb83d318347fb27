import { clamp } from "@/model/values";

export interface GridCells {
  columns: number;
  width: number;
  height: number;
}

interface Point {
  x: number;
  y: number;
}

const BASE_WIDTH = 164;
const MIN_COLUMNS = 3;

/** Equal cells fill the grid's width. There are three columns, or more where each still gets the base width. */
export function toGridCells(gridWidth: number): GridCells {
  const columns = Math.max(MIN_COLUMNS, Math.floor(gridWidth / BASE_WIDTH));
  const width = gridWidth / columns;
  return { columns, width, height: width + 8 };
}

const rowOf = (slot: number, { columns }: GridCells): number => Math.floor(slot / columns);

export const placeOf = (slot: number, cells: GridCells): Point => ({
  x: (slot % cells.columns) * cells.width,
  y: rowOf(slot, cells) * cells.height,
});

/**
 * A dragged cell takes the nearest slot that is less than a cell's width away. On a tie its own slot wins,
 * and otherwise the earlier one.
 */
export function nearestSlot(corner: Point, own: number, count: number, cells: GridCells): number {
  const distanceTo = (slot: number) => {
    const { x, y } = placeOf(slot, cells);
    return Math.hypot(corner.x - x, corner.y - y);
  };
  let best = own;
  let shortest = distanceTo(own);
  for (let slot = 0; slot < count; slot++) {
    const distance = distanceTo(slot);
    if (distance >= shortest || distance >= cells.width) continue;
    best = slot;
    shortest = distance;
  }
  return best;
}

const EDGE = 64;
const FASTEST_STEP = 16;

/**
 * Tells how far a view of this height scrolls in one frame for a finger at `y`: the nearer to an edge, the
 * faster.
 */
export function edgeStep(y: number, height: number): number {
  const depth = (distance: number) => clamp(1 - distance / EDGE, 0, 1);
  return Math.round((depth(height - y) - depth(y)) * FASTEST_STEP);
}
