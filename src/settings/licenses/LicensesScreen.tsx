import { lazy, Suspense } from "react";
import { ActivityIndicator } from "react-native";

import { ErrorBoundary } from "@/app/shared/ErrorBoundary";
import { SafeAreaView } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

// Half a megabyte that hardly anybody reads.
const LicensesText = lazy(() => import("./LicensesText"));

export function LicensesScreen() {
  const { background } = useTheme().themeColors.surface;
  return (
    <SafeAreaView edges={["left", "right", "bottom"]} style={{ flex: 1, backgroundColor: background }}>
      <ErrorBoundary name="Licenses">
        <Suspense fallback={<ActivityIndicator style={{ flex: 1 }} />}>
          <LicensesText />
        </Suspense>
      </ErrorBoundary>
    </SafeAreaView>
  );
}
