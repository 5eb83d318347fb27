import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

import { toGridCells } from "./gridCells";

/** `expectedWidth` lets the grid render before it has been measured. */
export function useGridCells(expectedWidth: number) {
  const [measured, setMeasured] = useState<number>();
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    // A page behind another one reports no width, and all tiles would lie in a pile when it comes back.
    if (width > 0) setMeasured(width);
  };
  return { cells: toGridCells(measured ?? expectedWidth), onLayout };
}
