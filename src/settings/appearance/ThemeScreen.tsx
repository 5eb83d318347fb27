import { useState } from "react";
import { useStore } from "react-redux";

import { GAScreenItemID } from "@/api/analytics";
import { showAppReviewRequestIfCan } from "@/control/shared/review";
import { i18n, type TextKey } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { Actions } from "@/store/action";
import type { RootState } from "@/store/hooks";
import type { SelectedTheme } from "@/store/rootState";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { BackButton } from "@/ui/header";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { isDeviceSupportDarkTheme, useTheme } from "@/ui/theme";

/** Asks for a review at most once per launch, and only if the user leaves with a different theme. */
function useReviewRequest(originalSelectedTheme: SelectedTheme) {
  const store = useStore<RootState>();
  return (chosen: SelectedTheme | undefined) => {
    const isTried = store.getState().activityLog.triedToDisplayReview;
    if (!chosen || chosen === originalSelectedTheme || isTried) return;
    store.dispatch(Actions.ActivityLogTryToDisplayReview());
    showAppReviewRequestIfCan();
  };
}

export function ThemeScreen({ params, navigation }: ScreenProps<"Theme">) {
  const [chosen, setChosen] = useState<SelectedTheme>();
  const requestReview = useReviewRequest(params.originalSelectedTheme);
  const leave = () => {
    requestReview(chosen);
    leaveOnce(navigation);
  };
  useHeader({ left: <BackButton onPress={leave} /> });

  return (
    <Screen>
      <ThemeList onPress={setChosen} />
    </Screen>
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
  const { selectedTheme, toggleTheme } = useTheme();
  const canFollowPhone = isDeviceSupportDarkTheme();
  const note = i18n.t(
    'If you select "Device Settings", the application appearance will match your device settings.',
  );
  return (
    <CellGroup note={canFollowPhone && note} title={i18n.t("MODE")}>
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
  );
}
