import { createStackNavigator } from "@react-navigation/stack";

import type { ScreenParams } from "@/navigation/params";
import { getNavigationOptions } from "@/ui/header";
import { ModalContextProviderForStackNavigator } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { SetupChecklistScreen } from "./SetupChecklistScreen";

const Stack = createStackNavigator<Pick<ScreenParams, "SetupChecklist">>();

export default function SetupChecklistStackScreen() {
  const { currentTheme, themeColors } = useTheme();
  const { background } = themeColors.surface;
  return (
    <ModalContextProviderForStackNavigator>
      <Stack.Navigator>
        <Stack.Screen
          name="SetupChecklist"
          component={SetupChecklistScreen}
          options={{
            ...getNavigationOptions(currentTheme, { backgroundColor: background }),
            // Browsers would scroll the header away with the page.
            cardStyle: { flex: 1 },
          }}
        />
      </Stack.Navigator>
    </ModalContextProviderForStackNavigator>
  );
}
