import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** Measures the view that gets the handler. The size is 0 by 0 until the first layout. */
export function useLayout() {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // A browser measures a covered screen as empty. That is ignored, so that its charts are there when it
    // returns.
    if (width > 0)
      setSize((held) => (held.width === width && held.height === height ? held : { width, height }));
  };
  return [size, onLayout] as const;
}
