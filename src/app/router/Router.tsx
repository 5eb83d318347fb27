import { DefaultTheme, NavigationContainer } from "@react-navigation/native";
// eslint-disable-next-line no-restricted-imports -- The root stack has no headers, and transitions of its own.
import { createStackNavigator } from "@react-navigation/stack";
import { useEffect, useRef } from "react";
import { LogBox } from "react-native";
import { type EdgeInsets, useSafeAreaInsets } from "react-native-safe-area-context";

import { SetupDeviceContextProvider } from "@/navigation/contexts/SetupDeviceContext";
import { SimpleKeyValueRefStoreContextProvider } from "@/navigation/contexts/SimpleKeyValueRefStoreContext";
import { GlobalNav } from "@/navigation/globalNav";
import type { RootRoute, RootRouteGroup } from "@/navigation/rootRoutes";
import { backKey } from "@/platform/backKey";
import { useAppSelector } from "@/store/hooks";
import { store } from "@/store/store";
import { guardLastTap } from "@/ui/press";
import { ScreenBoundary } from "@/ui/screen/ScreenBoundary";
import { pulledByHeader } from "@/ui/stack/sheet";
import { FocusAwareStatusBar, useTheme } from "@/ui/theme";
import { beginFetchingAhead } from "@/ui/utils/fetchAhead";

import { subscribeToLinks, takeLaunchLink } from "../links/subscribeToLinks";
import { isLoggedIn, routeForAuth } from "./authState";
import { countStepsBack } from "./countStepsBack";
import { serverMessageRoute, signedInRoutes, signInRoute } from "./rootRoutes";
import { GROUP_OPTIONS } from "./transitions";

/** The navigator renders header and tab texts itself, so it has to be given the application's font. */
const font = (fontWeight: "400" | "500" | "600" | "700") => ({ fontFamily: "System", fontWeight });
const fonts = { regular: font("400"), medium: font("500"), bold: font("600"), heavy: font("700") };

// Class instances are safe as route parameters here, because the navigation state is never stored.
if (__DEV__) LogBox.ignoreLogs(["Non-serializable values were found in the navigation state"]);

const Stack = createStackNavigator<Record<string, object | undefined>>();

function handleAuthState(initial: boolean, openedByLink = false): void {
  const action = routeForAuth(store.getState(), { initial, openedByLink });
  if (action) GlobalNav.dispatch(action);
}

/** The user is sent to another route when the login changes, or when an invitation arrives or is cleared. */
function useAuthRouting(isReady: () => boolean): void {
  const { accessToken, email: address, homeInvite } = useAppSelector(({ auth }) => auth);
  // Only the presence of an address counts, so that changing it does not navigate.
  const email = Boolean(address);
  const seen = useRef({ accessToken, email, homeInvite });
  useEffect(() => {
    const last = seen.current;
    seen.current = { accessToken, email, homeInvite };
    const changed =
      last.accessToken !== accessToken || last.email !== email || last.homeInvite !== homeInvite;
    if (changed && isReady()) handleAuthState(false);
  }, [accessToken, email, homeInvite, isReady]);
}

const screens = (routes: RootRoute[], insets: EdgeInsets) =>
  routes.map(({ name, group, component }) => (
    <Stack.Screen
      key={name}
      name={name}
      component={component}
      options={pulledByHeader(GROUP_OPTIONS[group as RootRouteGroup], insets)}
    />
  ));

/**
 * This is the only navigation container. Every stack that can be opened from anywhere is a route of its root.
 */
export function Router({ initialUrl }: { initialUrl: string | null }) {
  const { themeColors } = useTheme();
  const insets = useSafeAreaInsets();
  const loggedIn = useAppSelector(isLoggedIn);
  const endLinks = useRef<() => void>(undefined);
  const ready = useRef(false);
  useAuthRouting(() => ready.current);
  useEffect(() => () => endLinks.current?.(), []);
  useEffect(() => {
    // Without a login the router can be ready before the phone has reported the launch link.
    if (ready.current) takeLaunchLink(initialUrl);
  }, [initialUrl]);

  const onReady = () => {
    GlobalNav.makeReady();
    ready.current = true;
    backKey.setSteps(countStepsBack(GlobalNav.getState()));
    handleAuthState(true, initialUrl !== null);
    takeLaunchLink(initialUrl);
    endLinks.current = subscribeToLinks();
    beginFetchingAhead();
  };

  const theme = {
    ...DefaultTheme,
    fonts,
    colors: { ...DefaultTheme.colors, background: themeColors.surface.background },
  };
  return (
    <NavigationContainer
      ref={GlobalNav.navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={onReady}
      onStateChange={(state) => {
        guardLastTap();
        backKey.setSteps(countStepsBack(state));
      }}
    >
      <FocusAwareStatusBar />
      <SimpleKeyValueRefStoreContextProvider>
        <SetupDeviceContextProvider>
          <Stack.Navigator
            screenLayout={({ route, children }) => (
              <ScreenBoundary name={route.name}>{children}</ScreenBoundary>
            )}
            screenOptions={{ headerShown: false }}
          >
            {screens(loggedIn ? signedInRoutes : [signInRoute], insets)}
            {screens([serverMessageRoute], insets)}
          </Stack.Navigator>
        </SetupDeviceContextProvider>
      </SimpleKeyValueRefStoreContextProvider>
    </NavigationContainer>
  );
}
