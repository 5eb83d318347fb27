import { type NavigationProp, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";

import type { ScreenParams } from "@/navigation/params";
import { fetchSettings } from "@/store/actions/fetching";
import { useAppDispatch } from "@/store/hooks";
import { SafeAreaView } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { SettingsFlatList } from "./SettingsFlatList";

/** True once the settings were asked for; after a failure the stored ones are shown. */
function useFreshSettings(): boolean {
  const dispatch = useAppDispatch();
  const [isInitialized, setIsInitialized] = useState(false);
  useEffect(() => {
    dispatch(fetchSettings())
      // Told already, and the list works with what is stored.
      .catch(() => {})
      .finally(() => setIsInitialized(true));
  }, [dispatch]);
  return isInitialized;
}

export function SettingsScreen() {
  const navigation = useNavigation<NavigationProp<ScreenParams>>();
  const { themeColors, selectedTheme } = useTheme();
  const isInitialized = useFreshSettings();

  return (
    <SafeAreaView
      edges={["left", "right"]}
      style={{ flex: 1, backgroundColor: themeColors.surface.background }}
    >
      <SettingsFlatList
        accountPressed={() => navigation.navigate("SettingsAccount")}
        addNewHomePressed={() => navigation.navigate("CreateHome")}
        amazonAlexaPressed={() => navigation.navigate("SelectAlexaHomes")}
        appleSiriPressed={() => navigation.navigate("SelectAppleSiri")}
        googleAssistantPressed={() => navigation.navigate("SelectGoogleHomes")}
        homePressed={(home) => navigation.navigate("HomeSetting", { home })}
        isInitialized={isInitialized}
        licensesPressed={() => navigation.navigate("Licenses")}
        themePressed={() => navigation.navigate("Theme", { originalSelectedTheme: selectedTheme })}
      />
    </SafeAreaView>
  );
}
