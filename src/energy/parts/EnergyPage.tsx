import { createContext, type ReactNode, useContext, useEffect, useState } from "react";

import { useLatest } from "@/ui/hooks";
import { useSizeClasses } from "@/ui/layout";
import { Screen } from "@/ui/screen";

const ScrollListeners = createContext(new Set<() => void>());

/** Calls this a few times a second while the page around it scrolls, and at the end. */
export function useOnPageScroll(listener: () => void): void {
  const listeners = useContext(ScrollListeners);
  const latest = useLatest(listener);
  useEffect(() => {
    listeners.add(latest);
    return () => void listeners.delete(latest);
  }, [listeners, latest]);
}

interface EnergyPageProps {
  /** This much space is left at each side of the content. */
  margin?: number;
  children: ReactNode;
}

/** On a tablet the column is as wide in landscape as in portrait, so the charts keep their proportions. */
export function EnergyPage({ margin = 16, children }: EnergyPageProps) {
  const { isTablet, maxWidth } = useSizeClasses();
  const [listeners] = useState(() => new Set<() => void>());
  const tell = () => listeners.forEach((listener) => listener());
  return (
    <Screen
      wide
      // Android drops the last event of a quick scroll, and tells only of its end.
      scrollProps={{ scrollEventThrottle: 200, onScroll: tell, onMomentumScrollEnd: tell }}
      margin={isTablet ? 0 : margin}
      contentStyle={isTablet && { width: maxWidth, alignSelf: "center" }}
    >
      <ScrollListeners value={listeners}>{children}</ScrollListeners>
    </Screen>
  );
}
