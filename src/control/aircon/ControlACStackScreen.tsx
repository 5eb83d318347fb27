import { createStackNavigator, TransitionPresets } from "@react-navigation/stack";

import { NotYetStack } from "@/app/shared/NotYetStack";
import type { ScreenParams } from "@/navigation/params";
import { getNavigationDefaultsHeaders, getNavigationOptions } from "@/ui/header";
import { ModalContextProviderForStackNavigator } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { ControlACScreen } from "./ControlACScreen";

const Stack = createStackNavigator<Pick<ScreenParams, "ControlAC" | "ControlACSetting">>();

export default function ControlACStackScreen() {
  const { currentTheme } = useTheme();
  return (
    <ModalContextProviderForStackNavigator>
      <Stack.Navigator screenOptions={getNavigationOptions(currentTheme)}>
        <Stack.Screen
          component={ControlACScreen}
          name="ControlAC"
          options={getNavigationDefaultsHeaders("CloseButton")}
        />
        <Stack.Screen
          component={NotYetStack}
          name="ControlACSetting"
          options={{ ...TransitionPresets.SlideFromRightIOS, ...getNavigationDefaultsHeaders("BackButton") }}
        />
      </Stack.Navigator>
    </ModalContextProviderForStackNavigator>
  );
}
