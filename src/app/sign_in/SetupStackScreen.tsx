import type { NavigationProp } from "@react-navigation/native";
import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from "@react-navigation/stack";

import { i18n, type TextKey } from "@/i18n";
import type { ScreenParams } from "@/navigation/params";
import { BackButton, getNavigationDefaultsHeaders, getNavigationOptions, HeaderTitle } from "@/ui/header";
import { useTheme } from "@/ui/theme";

import { AgreementsScreen } from "./AgreementsScreen";
import { CreateAccountEmailSentScreen } from "./CreateAccountEmailSentScreen";
import { CreateAccountScreen } from "./CreateAccountScreen";
import { LoginEmailSentScreen } from "./LoginEmailSentScreen";
import { LoginScreen } from "./LoginScreen";
import { WelcomeScreen } from "./WelcomeScreen";

type Screens = Pick<
  ScreenParams,
  "Welcome" | "Login" | "Agreements" | "LoginEmailSent" | "CreateAccount" | "CreateAccountEmailSent"
>;

const Stack = createStackNavigator<Screens>();

const card: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  animation: "slide_from_right",
  // In a browser a page would else grow with its content, and push the button below the window.
  cardStyle: { flex: 1 },
};

const titled =
  (title: TextKey) =>
  ({ navigation }: { navigation: NavigationProp<Screens> }): StackNavigationOptions => ({
    ...getNavigationDefaultsHeaders("BackButton"),
    headerLeft: () => <BackButton onPress={() => navigation.goBack()} />,
    headerTitle: () => <HeaderTitle buttonPlacement="1Left1Right" title={i18n.t(title)} />,
  });

/** All that a user sees who is not signed in. */
export default function SetupStackScreen() {
  const { currentTheme } = useTheme();
  return (
    <Stack.Navigator screenOptions={{ ...getNavigationOptions(currentTheme), ...card }}>
      <Stack.Screen component={WelcomeScreen} name="Welcome" options={{ headerShown: false }} />
      <Stack.Screen component={LoginScreen} name="Login" options={titled("Login")} />
      <Stack.Screen component={AgreementsScreen} name="Agreements" options={titled("Agreements")} />
      <Stack.Screen component={LoginEmailSentScreen} name="LoginEmailSent" options={titled("Email Sent")} />
      <Stack.Screen component={CreateAccountScreen} name="CreateAccount" options={titled("Create Account")} />
      <Stack.Screen
        component={CreateAccountEmailSentScreen}
        name="CreateAccountEmailSent"
        options={titled("Email Sent")}
      />
    </Stack.Navigator>
  );
}
