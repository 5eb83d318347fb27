import { createStackNavigator } from "@react-navigation/stack";

import type { ScreenParams } from "@/navigation/params";
import { getNavigationOptions } from "@/ui/header";
import { useTheme } from "@/ui/theme";

import { DiscoverNewsScreen } from "./news/DiscoverNewsScreen";
import { DiscoverScreen } from "./page/DiscoverScreen";

const Stack = createStackNavigator<Pick<ScreenParams, "Discover" | "DiscoverNews">>();

export default function DiscoverStackScreen() {
  const { currentTheme, themeColors } = useTheme();
  const { background } = themeColors.surface;
  return (
    <Stack.Navigator>
      <Stack.Screen
        name="Discover"
        component={DiscoverScreen}
        options={getNavigationOptions(currentTheme, { backgroundColor: background })}
      />
      <Stack.Group screenOptions={{ presentation: "modal" }}>
        <Stack.Screen
          name="DiscoverNews"
          component={DiscoverNewsScreen}
          options={getNavigationOptions(currentTheme)}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
