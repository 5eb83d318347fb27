import { type NavigationProp, type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import { ScrollView } from "react-native";
import { useStore } from "react-redux";

import { GAScreenItemID } from "@/api/analytics";
import { showAppReviewRequestIfCan } from "@/app/shared/review";
import { i18n, type TextKey } from "@/i18n";
import type { ScreenParams } from "@/navigation/params";
import { ActionType } from "@/store/actionTypes";
import type { RootState } from "@/store/hooks";
import type { SelectedTheme } from "@/store/rootState";
import { SectionTitle } from "@/ui/cells";
import { BackButton } from "@/ui/header";
import { SafeAreaView } from "@/ui/layout";
import { Caption1Text } from "@/ui/text";
import { isDeviceSupportDarkTheme, useTheme } from "@/ui/theme";

import { CellGroup } from "../cells/CellGroup";
import { ChoiceCell } from "../cells/ChoiceCell";

/** Asks for a review at most once per run, and only when the visit ends with another theme than it began. */
function useReviewRequest() {
  const store = useStore<RootState>();
  const { originalSelectedTheme } = useRoute<RouteProp<Pick<ScreenParams, "Theme">>>().params;
  return (chosen: SelectedTheme | undefined) => {
    const isTried = store.getState().activityLog.triedToDisplayReview;
    if (!chosen || chosen === originalSelectedTheme || isTried) return;
    store.dispatch({ type: ActionType.ActivityLogTryToDisplayReview });
    showAppReviewRequestIfCan();
  };
}

export function ThemeScreen() {
  const navigation = useNavigation<NavigationProp<ScreenParams>>();
  const { background } = useTheme().themeColors.surface;
  const [chosen, setChosen] = useState<SelectedTheme>();
  const requestReview = useReviewRequest();

  useLayoutEffect(() => {
    const leave = () => {
      requestReview(chosen);
      navigation.goBack();
    };
    navigation.setOptions({ headerLeft: () => <BackButton onPress={leave} /> });
  });

  return (
    <SafeAreaView edges={["left", "right"]} style={{ flex: 1, backgroundColor: background }}>
      <ThemeList onPress={setChosen} />
    </SafeAreaView>
  );
}

const THEMES: { value: SelectedTheme; name: TextKey; itemId: string }[] = [
  { value: "light", name: "Light_mode", itemId: GAScreenItemID.Theme_LightMode_Cell },
  { value: "dark", name: "Dark_mode", itemId: GAScreenItemID.Theme_DarkMode_Cell },
  {
    value: "device_settings",
    name: "Device Settings_mode",
    itemId: GAScreenItemID.Theme_DeviceSettingsMode_Cell,
  },
];

function ThemeList({ onPress }: { onPress: (theme: SelectedTheme) => void }) {
  const { selectedTheme, themeColors, toggleTheme } = useTheme();
  const canFollowPhone = isDeviceSupportDarkTheme();
  return (
    <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}>
      <SectionTitle label={i18n.t("MODE")} />
      <CellGroup>
        {THEMES.filter(({ value }) => canFollowPhone || value !== "device_settings").map((theme) => (
          <ChoiceCell
            disabled={theme.value === selectedTheme}
            isSelected={theme.value === selectedTheme}
            itemId={theme.itemId}
            key={theme.value}
            label={i18n.t(theme.name)}
            onPress={() => {
              toggleTheme(theme.value);
              onPress(theme.value);
            }}
          />
        ))}
      </CellGroup>
      {canFollowPhone && (
        <Caption1Text
          style={{ marginTop: 8, marginHorizontal: 16, color: themeColors.elements.primary.mediumEmphasis }}
        >
          {i18n.t(
            'If you select "Device Settings", the application appearance will match your device settings.',
          )}
        </Caption1Text>
      )}
    </ScrollView>
  );
}
