import type { ReactNode } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import { OutlinedButton } from "@/ui/buttons";
import { useSizeClasses } from "@/ui/layout";
import { Screen, Spinner } from "@/ui/screen";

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

/** Stands in for the content until its load has succeeded. */
export const NotLoaded = ({ hasFailed, reload }: { hasFailed: boolean; reload: () => Promise<void> }) =>
  hasFailed ? (
    <View style={{ flex: 1, justifyContent: "center", alignSelf: "center", width: 200 }}>
      <OutlinedButton label={i18n.t("Retry")} onPress={() => void reload()} />
    </View>
  ) : (
    <Spinner />
  );
