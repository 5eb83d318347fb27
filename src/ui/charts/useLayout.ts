import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** The size of the view that gets the handler. It is 0 by 0 until the view has been measured. */
export function useLayout() {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // A browser measures a covered screen as empty. Its charts should still be there when it comes back.
    if (width > 0)
      setSize((held) => (held.width === width && held.height === height ? held : { width, height }));
  };
  return [size, onLayout] as const;
}
