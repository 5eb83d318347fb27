import { useState } from "react";
import { type LayoutChangeEvent, useWindowDimensions } from "react-native";

/** The width of a view, which until its first layout counts as wide as the window. */
export function useMeasuredWidth() {
  const [width, setWidth] = useState(useWindowDimensions().width);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return { width, onLayout };
}
