import { startTransition, useEffect, useState, useSyncExternalStore } from "react";
import { useWindowDimensions } from "react-native";

import type { GridCells } from "../gridCells";
import type { ScrollWatch } from "./scrollWatch";

/** So many rows are drawn beyond both edges of the window; a home of ordinary size is drawn as a whole. */
const ROWS_AHEAD = 12;

const neverChanges = () => () => {};

/** The first and the last slot that are drawn: at first what the window shows, a moment later also what is near. */
export function useSlotsNearWindow(cells: GridCells, scroll?: ScrollWatch): [first: number, last: number] {
  const window = useWindowDimensions();
  const [isFirstFrame, setFirstFrame] = useState(true);
  useEffect(() => startTransition(() => setFirstFrame(false)), []);

  const topRow = useSyncExternalStore(scroll?.subscribe ?? neverChanges, () =>
    Math.floor((scroll?.y() ?? 0) / cells.height),
  );
  const ahead = isFirstFrame ? 0 : ROWS_AHEAD;
  const bottomRow = topRow + Math.ceil(window.height / cells.height) + ahead;
  const isWhole = !scroll && !isFirstFrame;
  return [(topRow - ahead) * cells.columns, isWhole ? Infinity : bottomRow * cells.columns - 1];
}
