/*
 * Joins three screens for editing a button into a nested stack of their own, inside a modal
 * context. The button screen is listed first, so the stack opens on it unless a caller names
 * another one. The header title and the leave button of each screen come from one options factory,
 * and the transition and the remaining header options are shared by the navigator.
 */
import { createStackNavigator, type StackScreenProps, TransitionPresets } from "@react-navigation/stack";

import { i18n, type TextKey } from "@/i18n";
import { BackButton, CloseButton, getNavigationOptions, HeaderTitle } from "@/ui/header";
import { ModalContextProviderForStackNavigator } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { EditSignalButtonScreen } from "./EditSignalButtonScreen";
import { SelectSignalIconScreen } from "./SelectSignalIconScreen";
import { SelectSignalIconServiceScreen } from "./SelectSignalIconServiceScreen";
import type { SignalScreens } from "./signalScreens";

const Stack = createStackNavigator<SignalScreens>();

/**
 * Returns the function that the navigator calls with a screen's own navigation. The first screen
 * passes CloseButton because goBack has no earlier screen in this stack there, so the action goes
 * up to a parent navigator and leaves the flow as a whole.
 */
const titled =
  (title: TextKey, Leave = BackButton) =>
  ({ navigation }: Pick<StackScreenProps<SignalScreens>, "navigation">) => ({
    headerTitle: () => <HeaderTitle title={i18n.t(title)} />,
    headerLeft: () => <Leave onPress={() => navigation.goBack()} />,
  });

export default function EditSignalStackScreen() {
  const { currentTheme } = useTheme();
  return (
    <ModalContextProviderForStackNavigator>
      <Stack.Navigator
        screenOptions={{ ...TransitionPresets.SlideFromRightIOS, ...getNavigationOptions(currentTheme) }}
      >
        <Stack.Screen
          component={EditSignalButtonScreen}
          name="EditSignalButton"
          options={titled("Edit Button", CloseButton)}
        />
        <Stack.Screen
          component={SelectSignalIconServiceScreen}
          name="SelectSignalIconService"
          options={titled("Select Icon")}
        />
        <Stack.Screen
          component={SelectSignalIconScreen}
          name="SelectSignalIcon"
          options={titled("Select Icon")}
        />
      </Stack.Navigator>
    </ModalContextProviderForStackNavigator>
  );
}
