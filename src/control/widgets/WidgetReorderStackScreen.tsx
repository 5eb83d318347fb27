import { createStackNavigator } from "@react-navigation/stack";

import { i18n } from "@/i18n";
import type { ScreenParams } from "@/navigation/params";
import { CloseButton, getNavigationOptions, HeaderTitle } from "@/ui/header";
import { ModalContextProviderForStackNavigator } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { WidgetReorderScreen } from "./WidgetReorderScreen";

const Stack = createStackNavigator<Pick<ScreenParams, "WidgetReorder">>();

export default function WidgetReorderStackScreen() {
  const { currentTheme } = useTheme();
  return (
    <ModalContextProviderForStackNavigator>
      <Stack.Navigator screenOptions={getNavigationOptions(currentTheme)}>
        <Stack.Screen
          component={WidgetReorderScreen}
          name="WidgetReorder"
          options={({ navigation }) => ({
            headerTitle: () => <HeaderTitle title={i18n.t("Re-order")} />,
            headerLeft: () => <CloseButton onPress={() => navigation.goBack()} />,
          })}
        />
      </Stack.Navigator>
    </ModalContextProviderForStackNavigator>
  );
}
