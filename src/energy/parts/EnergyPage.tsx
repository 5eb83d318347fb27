import type { ReactNode } from "react";

import { useSizeClasses } from "@/ui/layout";
import { Screen } from "@/ui/screen";

interface EnergyPageProps {
  /** This much space is left at each side of the content. */
  margin?: number;
  children: ReactNode;
}

/** On a tablet the column is as wide in landscape as in portrait, so the charts keep their proportions. */
export function EnergyPage({ margin = 16, children }: EnergyPageProps) {
  const { isTablet, maxWidth } = useSizeClasses();
  return (
    <Screen
      wide
      margin={isTablet ? 0 : margin}
      contentStyle={isTablet && { width: maxWidth, alignSelf: "center" }}
    >
      {children}
    </Screen>
  );
}
