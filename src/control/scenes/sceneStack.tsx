import { createStackNavigator, type StackScreenProps, TransitionPresets } from "@react-navigation/stack";
import type { ReactNode } from "react";

import { i18n, type TextKey } from "@/i18n";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { BackButton, CloseButton, getNavigationOptions, HeaderTitle, SaveButton } from "@/ui/header";
import { ModalContextProviderForStackNavigator } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { sceneForm } from "./sceneForm";
import { SCENE_EDITORS, type SceneEditorRoute, type SceneScreens } from "./sceneScreens";
import { SceneActionScreen, SceneAppliancesListScreen, SceneIntervalLevelListScreen } from "./stackScreens";

export const Stack = createStackNavigator<SceneScreens>();

type Navigation = Pick<StackScreenProps<SceneScreens>["navigation"], "goBack">;

const titled = (title: string, { goBack }: Navigation, Leave = BackButton) => ({
  headerTitle: () => <HeaderTitle buttonPlacement="1Left1Right" title={title} />,
  headerLeft: () => <Leave onPress={() => goBack()} />,
});

/** For the screen with the form itself. */
export const formOptions = (title: TextKey, navigation: Navigation, Leave = CloseButton) => ({
  ...titled(i18n.t(title), navigation, Leave),
  headerRight: () => <SaveSceneButton />,
});

function SaveSceneButton() {
  const dispatch = useAppDispatch();
  const errors = useAppSelector(sceneForm.errors);
  const canSave = errors !== undefined && Object.keys(errors).length === 0;
  return <SaveButton disabled={!canSave} onPress={() => void dispatch(sceneForm.submit())} />;
}

/** What stands above the form in both stacks. */
const screensAboveForm = (
  <>
    <Stack.Screen
      component={SceneAppliancesListScreen}
      name="SceneAppliancesList"
      options={({ navigation }) => titled(i18n.t("Select Appliance"), navigation)}
    />
    {Object.values(SCENE_EDITORS).map((name: SceneEditorRoute) => (
      <Stack.Screen
        component={SceneActionScreen}
        key={name}
        name={name}
        options={({ navigation, route }) => titled(route.params.appliance.nickname, navigation)}
      />
    ))}
    <Stack.Screen
      component={SceneIntervalLevelListScreen}
      name="SceneIntervalLevelList"
      options={({ navigation }) => titled(i18n.t("Interval"), navigation)}
    />
  </>
);

/** The sheet in which a scene is put together; `children` are its first screens. */
export function SceneStack({ children }: { children: ReactNode }) {
  const { currentTheme } = useTheme();
  return (
    <ModalContextProviderForStackNavigator>
      <Stack.Navigator
        screenOptions={{ ...TransitionPresets.SlideFromRightIOS, ...getNavigationOptions(currentTheme) }}
      >
        {children}
        {screensAboveForm}
      </Stack.Navigator>
    </ModalContextProviderForStackNavigator>
  );
}
