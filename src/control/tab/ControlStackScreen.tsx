import { createStackNavigator } from "@react-navigation/stack";

import { HomeSwitcher } from "@/homes/shared/homeSwitcher";
import { useAppSelector } from "@/store/hooks";
import { SettingIconButton } from "@/ui/bound/headerButtons";
import { getNavigationOptions } from "@/ui/header";
import { useActionSheet } from "@/ui/sheets/ActionSheet";
import { CommonColors, LightColors, useTheme } from "@/ui/theme";
import { getTestID } from "@/ui/utils";

import { ControlScreen } from "./ControlScreen";
import { selectHasHubs } from "./selectHasHubs";
import { useLoading } from "./useLoading";

const Stack = createStackNavigator<{ Control: undefined }>();

/** The first tab. Before the home's first hub its header is sand, whatever the theme. */
export function ControlStackScreen() {
  const { currentTheme, themeColors } = useTheme();
  const hasHubs = useAppSelector(selectHasHubs);
  const backgroundColor = hasHubs ? themeColors.surface.background : CommonColors.sand.sand50;
  const iconColor = hasHubs ? undefined : LightColors.elements.primary.highEmphasis;
  return (
    <Stack.Navigator
      screenOptions={{
        ...getNavigationOptions(currentTheme, { backgroundColor }),
        headerLeft: () => <HeaderHomeSwitcher color={iconColor} />,
        headerRight: () => (
          <SettingIconButton iconColor={iconColor} testID={getTestID("ControlScreen_SettingButton")} />
        ),
      }}
    >
      <Stack.Screen component={ControlScreen} name="Control" />
    </Stack.Navigator>
  );
}

function HeaderHomeSwitcher({ color }: { color?: string }) {
  const { showActionSheetWithOptions } = useActionSheet();
  const { overlay, start, end } = useLoading();
  return (
    <>
      {overlay}
      <HomeSwitcher
        color={color}
        onEndLoading={end}
        onStartLoading={start}
        showActionSheetWithOptions={showActionSheetWithOptions}
      />
    </>
  );
}
