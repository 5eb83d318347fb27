import { createStackNavigator } from "@react-navigation/stack";

import type { ScreenParams } from "@/navigation/params";
import { getNavigationOptions } from "@/ui/header";
import { ModalContextProviderForStackNavigator } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { ServerMessageScreen } from "./ServerMessageScreen";

const Stack = createStackNavigator<Pick<ScreenParams, "ServerMessage">>();

export default function ServerMessageStackScreen() {
  const { currentTheme } = useTheme();
  return (
    <ModalContextProviderForStackNavigator>
      <Stack.Navigator>
        <Stack.Screen
          name="ServerMessage"
          component={ServerMessageScreen}
          options={{ ...getNavigationOptions(currentTheme), headerShown: false }}
        />
      </Stack.Navigator>
    </ModalContextProviderForStackNavigator>
  );
}
