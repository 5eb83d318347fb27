import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

import { toGridCells } from "./gridCells";

/** `expectedWidth` lets the grid render before it has been measured. */
export function useGridCells(expectedWidth: number) {
  const [measured, setMeasured] = useState<number>();
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setMeasured(nativeEvent.layout.width);
  return { cells: toGridCells(measured ?? expectedWidth), onLayout };
}
