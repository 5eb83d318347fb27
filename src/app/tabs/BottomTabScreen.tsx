import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { ComponentType } from "react";
import { useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { AutomationsTabStack } from "@/automation/routes";
import { ControlStackScreen } from "@/control/routes";
import { EnergyThumbnailStackScreen } from "@/energy/routes";
import { i18n, type TextKey } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { useAppSelector } from "@/store/hooks";
import { selectAccount } from "@/store/selectors";
import { Icon } from "@/ui/icons";
import { ScreenBoundary } from "@/ui/screen/ScreenBoundary";
import { lazyStack } from "@/ui/stack/lazyStack";
import { getThemedTabBar, useTheme } from "@/ui/theme";

import { getBottomTabState } from "./bottomTabs";

const Tab = createBottomTabNavigator<Record<string, undefined>>();

interface TabRoute {
  name: string;
  title: TextKey;
  icon: IconName;
  component: ComponentType;
}

const TABS: TabRoute[] = [
  { name: "BottomTabControl", title: "Control", icon: IconName.Control, component: ControlStackScreen },
  {
    name: "BottomTabEnergyThumbnailList",
    title: "Energy",
    icon: IconName.Energy,
    component: EnergyThumbnailStackScreen,
  },
  {
    name: "BottomTabAutomations",
    title: "Automation",
    icon: IconName.Automation,
    component: AutomationsTabStack,
  },
  {
    name: "BottomTabDiscover",
    title: "Discover",
    icon: IconName.Discover,
    component: lazyStack(() => import("../discover/DiscoverStackScreen"), { ahead: true }),
  },
];

/** The navigator's default tab bar is too low for Japanese labels. */
const HEIGHT = 56;

/**
 * Below this width the longest Japanese label fits only with a smaller font and by using its tab's padding.
 */
const NARROW = 360;
const SMALL_LABEL = { fontSize: 9, marginHorizontal: -5, maxWidth: 80 };

/** A home without a hub gets no tabs, only the Control stack, which invites the user to add one. */
export function BottomTabScreen() {
  const themed = getThemedTabBar(useTheme().currentTheme);
  const { bottom } = useSafeAreaInsets();
  const isSmall = useWindowDimensions().width < NARROW;
  const hasHubs = useAppSelector((state) => {
    const { home, dashboard } = selectAccount(state);
    return getBottomTabState(home, dashboard.devices).isHomeHaveDeviceAdded;
  });

  return (
    <Tab.Navigator
      screenLayout={({ route, children }) => <ScreenBoundary name={route.name}>{children}</ScreenBoundary>}
      screenOptions={{
        headerShown: false,
        tabBarAllowFontScaling: false,
        ...themed,
        tabBarLabelStyle: isSmall && SMALL_LABEL,
        tabBarStyle: hasHubs ? [themed.tabBarStyle, { height: HEIGHT + bottom }] : { display: "none" },
      }}
    >
      {TABS.slice(0, hasHubs ? undefined : 1).map(({ name, title, icon, component }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component}
          options={{
            title: i18n.t(title),
            tabBarIcon: ({ color }) => <Icon name={icon} size={24} color={color} />,
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
