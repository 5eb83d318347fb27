import type { ScreenProps } from "@/navigation/params";
import { fetchSettings } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoad } from "@/ui/bound";
import { Screen } from "@/ui/screen";
import { useTheme } from "@/ui/theme";

import { SettingsFlatList } from "./SettingsFlatList";

export function SettingsScreen({ navigation }: ScreenProps<"Settings">) {
  const dispatch = useAppDispatch();
  const { selectedTheme } = useTheme();
  const hasStored = useAppSelector(({ account }) => account.settings.homes.length > 0);
  // The action tells of its failure itself, and the list works with what is stored.
  const { isLoading } = useLoad(() => dispatch(fetchSettings()), { onFailure: "nothing" });

  return (
    <Screen scroll={false}>
      <SettingsFlatList
        accountPressed={() => navigation.navigate("SettingsAccount")}
        addNewHomePressed={() => navigation.navigate("CreateHome")}
        amazonAlexaPressed={() => navigation.navigate("SelectAlexaHomes")}
        appleSiriPressed={() => navigation.navigate("SelectAppleSiri")}
        googleAssistantPressed={() => navigation.navigate("SelectGoogleHomes")}
        homePressed={(home) => navigation.navigate("HomeSetting", { home })}
        isInitialized={hasStored || !isLoading}
        licensesPressed={() => navigation.navigate("Licenses")}
        themePressed={() => navigation.navigate("Theme", { originalSelectedTheme: selectedTheme })}
      />
    </Screen>
  );
}
