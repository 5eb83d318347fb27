import { startTransition, useEffect, useState, useSyncExternalStore } from "react";
import { useWindowDimensions } from "react-native";

import type { GridCells } from "../gridCells";
import type { ScrollWatch } from "./scrollWatch";

/** This many rows are rendered beyond each edge of the window, which covers a home of ordinary size. */
const ROWS_AHEAD = 12;

const neverChanges = () => () => {};

/** Returns the range of slots to render: at first those in the window, a moment later also those near it. */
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
