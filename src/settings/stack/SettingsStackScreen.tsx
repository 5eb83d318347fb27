/*
 * Turns the settingsScreens table into a stack navigator that slides its cards in from the right.
 * Each entry becomes one screen, and optionsOf derives its header from the entry and the current
 * route. The theme feeds the shared options, so a theme change renders the headers anew.
 */
import type { ParamListBase } from "@react-navigation/native";
import {
  createStackNavigator,
  type StackNavigationOptions,
  type StackScreenProps,
  TransitionPresets,
} from "@react-navigation/stack";

import { i18n } from "@/i18n";
import { RouteName } from "@/navigation/routeNames";
import { BackButton, CloseButton, getNavigationOptions, HeaderTitle } from "@/ui/header";
import { ModalContextProviderForStackNavigator } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { type SettingsRoute, settingsScreens } from "./settingsScreens";

const Stack = createStackNavigator<ParamListBase>();

type Navigation = StackScreenProps<ParamListBase>["navigation"];

/**
 * Chooses the button by route name: the first screen closes the sheet, and the others go back one
 * step.
 */
function leavingButton(name: string, navigation: Navigation) {
  switch (name) {
    case RouteName.Settings:
      return <CloseButton onPress={() => navigation.goBack()} />;
    // With settings, account, form and this screen on the stack, popping 3 lands on settings.
    case RouteName.UpdateEmailSent:
      // Over the form and the account screen, whose unsaved changes are given up.
      return <CloseButton onPress={() => navigation.pop(3)} />;
    default:
      return <BackButton onPress={() => navigation.goBack()} />;
  }
}

/**
 * Curried: the table entry is bound first, and the navigator later supplies the navigation and
 * route. A title function gets an empty object when the route has no params, and a missing title
 * stays undefined without reaching the translation.
 */
const optionsOf =
  ({ name, title, isStack }: SettingsRoute) =>
  ({ navigation, route }: StackScreenProps<ParamListBase>): StackNavigationOptions => ({
    headerShown: !isStack,
    headerLeft: () => leavingButton(name, navigation),
    headerTitle: () => (
      <HeaderTitle
        buttonPlacement="1Left1Right"
        title={typeof title === "function" ? title(route.params ?? {}) : title && i18n.t(title)}
      />
    ),
  });

/** The sheet of everything that the gear of the tabs leads to. */
export default function SettingsStackScreen() {
  const { currentTheme } = useTheme();
  return (
    <ModalContextProviderForStackNavigator>
      <Stack.Navigator
        screenOptions={{
          ...TransitionPresets.SlideFromRightIOS,
          ...getNavigationOptions(currentTheme),
          // Browsers would scroll the header away with the page.
          cardStyle: { flex: 1 },
        }}
      >
        {settingsScreens.map((screen) => (
          <Stack.Screen
            component={screen.component}
            key={screen.name}
            name={screen.name}
            options={optionsOf(screen)}
          />
        ))}
      </Stack.Navigator>
    </ModalContextProviderForStackNavigator>
  );
}
