import { useState } from "react";
import { type LayoutChangeEvent, useWindowDimensions } from "react-native";

/** Until its first layout the view counts as being as wide as the window. */
export function useMeasuredWidth() {
  const [width, setWidth] = useState(useWindowDimensions().width);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return { width, onLayout };
}
