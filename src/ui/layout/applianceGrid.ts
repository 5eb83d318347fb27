import { ScreenType, whichScreenType } from "./screenType";
import { calcMode, type WindowSize } from "./sizeClasses";

const BASE_CELL = 164;
const GAP = 8;
const MIN_COLUMNS = 3;

interface Grid {
  /** Tiles are square. The width is 0 or less until the list has been measured. */
  width: number;
  height: number;
  numColumns: number;
}

const grid = (numColumns: number, cell: number): Grid => ({
  width: cell - GAP,
  height: cell - GAP,
  numColumns,
});

export function calcApplianceGrid(list: WindowSize, window: WindowSize, useModal = false): Grid {
  if (list.width <= 0 || list.height <= 0) return grid(MIN_COLUMNS, 0);
  const isOnTablet =
    whichScreenType(window.width) === ScreenType.Tablet && calcMode(window).width === "regular";
  const base = useModal && isOnTablet ? BASE_CELL * 0.8 : BASE_CELL;
  // A list across the whole window keeps 16 at each side.
  const width = list.width === window.width ? list.width - 32 : list.width;
  const numColumns = Math.max(MIN_COLUMNS, Math.floor(width / base));
  return grid(numColumns, width / numColumns);
}
