/*
 * Measures a list and works out its grid of tiles, again whenever the list or the window changes
 * size.
 */
import { useState } from "react";
import { type LayoutChangeEvent, useWindowDimensions } from "react-native";

import { calcApplianceGrid } from "./applianceGrid";

export function useApplianceGrid({ useModal }: { useModal?: boolean } = {}) {
  const window = useWindowDimensions();
  const [list, setList] = useState({ width: 0, height: 0 });
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A new object would cause another render even with equal numbers, so an unchanged size is not
    // stored.
    if (layout.width !== list.width || layout.height !== list.height) {
      setList({ width: layout.width, height: layout.height });
    }
  };
  return { ...calcApplianceGrid(list, window, useModal), onLayout };
}
