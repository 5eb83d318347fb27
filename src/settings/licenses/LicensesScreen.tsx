import { Screen } from "@/ui/screen";
import { lazyScreen } from "@/ui/stack";

// The texts are half a megabyte that hardly anybody reads.
const LicensesText = lazyScreen(async () => (await import("./LicensesText")).default);

export const LicensesScreen = () => (
  <Screen scroll={false}>
    <LicensesText />
  </Screen>
);
