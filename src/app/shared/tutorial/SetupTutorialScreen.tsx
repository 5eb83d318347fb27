import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { ScreenParams } from "@/navigation/params";
import { CloseButton, getNavigationOptions } from "@/ui/header";
import { CommonColors, FocusAwareStatusBar, ThemeContext } from "@/ui/theme";

import { SetupTutorialView } from "./SetupTutorialView";

const { sand50 } = CommonColors.sand;

/** Explains one step of the set-up; the stack that holds it also holds the screens of that step. */
export function SetupTutorialScreen() {
  const navigation = useNavigation();
  const { tutorialType } = useRoute<RouteProp<Pick<ScreenParams, "SetupTutorial">>>().params;
  const insets = useSafeAreaInsets();

  useLayoutEffect(() => {
    navigation.setOptions({
      ...getNavigationOptions("light", { backgroundColor: sand50 }),
      headerLeft: () => <CloseButton onPress={() => navigation.goBack()} theme="light" />,
    });
  }, [navigation]);

  return (
    // On sand in both themes, so everything on it is drawn in the light one.
    <ThemeContext value={{ current: "light", selected: "light" }}>
      <FocusAwareStatusBar backgroundColor={sand50} barStyle="dark-content" />
      <SetupTutorialView insets={insets} tutorialType={tutorialType} />
    </ThemeContext>
  );
}
