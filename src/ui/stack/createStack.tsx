import { type ParamListBase, useFocusEffect, useIsFocused } from "@react-navigation/native";
import {
  // eslint-disable-next-line no-restricted-imports -- Every stack but the root is made here.
  createStackNavigator,
  Header,
  type StackNavigationOptions,
  type StackScreenProps,
  TransitionPresets,
} from "@react-navigation/stack";
import { type ComponentType, createContext, type ReactNode, useContext } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { logFailure } from "@/api/errors";
import { i18n } from "@/i18n";
import type { ScreenName, ScreenProps } from "@/navigation/params";
import { analytics } from "@/platform/analytics";
import { FocusScope } from "@/platform/screenFocus";
import { ModalContextProviderForStackNavigator } from "@/ui/layout/ModalContext";
import { type Background, colorOf, OnBackground } from "@/ui/screen/backgrounds";
import { ScreenBoundary } from "@/ui/screen/ScreenBoundary";
import { FocusAwareStatusBar, type Palette, useTheme } from "@/ui/theme";

import { toLeftButton, toTitle, withOwnParts } from "./headerParts";
import type { Rows, ScreenRow, StackRow } from "./rows";
import { pulledByHeader, SWIPE_FROM_LEFT } from "./sheet";
import { useEarlyNavigation } from "./useEarlyNavigation";

const Stack = createStackNavigator<ParamListBase>();

type Row = ScreenRow<ScreenName> | StackRow<ScreenName>;
type RouteProps = Pick<StackScreenProps<ParamListBase>, "route" | "navigation">;

/**
 * This is true when a screen of an outer stack lies under this stack, so that even its first screen can go
 * back.
 */
const CoversScreen = createContext(false);

const toProps = ({ route, navigation }: RouteProps) =>
  ({ params: route.params, navigation }) as unknown as ScreenProps<ScreenName>;

const isFirst = ({ route, navigation }: RouteProps) => navigation.getState().routes[0]?.key === route.key;

const SHARED_OPTIONS: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  animation: "slide_from_right",
  // Without this a page that is longer than the window scrolls its header away in a browser.
  cardStyle: { flex: 1 },
  gestureResponseDistance: SWIPE_FROM_LEFT,
  // On iOS the navigator would otherwise take 96 more from the title, for a back label that is never shown.
  headerBackButtonDisplayMode: "minimal",
  headerMode: "screen",
  headerShadowVisible: false,
  headerTitleAlign: "center",
  // The buttons on the right have 12 points of padding of their own, so both sides end 16 points from the
  // edge.
  headerLeftContainerStyle: { paddingLeft: 16 },
  // Both sides have the same padding in all, or the title would stand off the centre.
  headerRightContainerStyle: { paddingLeft: 12, paddingRight: 4 },
};

function optionsOf(row: Row, route: RouteProps, firstLeft: "back" | "close", colors: Palette) {
  if ("stack" in row || row.header === "none") return { headerShown: false, ...row.options };
  const props = toProps(route);
  const { title, left = isFirst(route) ? firstLeft : "back", right, header = "surface" } = row;
  const titleNow = typeof title === "function" ? title(props.params) : title ? i18n.t(title) : "";
  return {
    header: (headerProps) => (
      <OnBackground background={header}>
        <Header {...headerProps} options={withOwnParts(headerProps.options)} />
      </OnBackground>
    ),
    headerStyle: { backgroundColor: colorOf(header, colors) },
    headerTitle: () => toTitle(titleNow, row.buttonPlacement, row.titleLines),
    headerLeft: () => toLeftButton(typeof left === "function" ? left(props) : left, props.navigation),
    headerRight: () => right?.(props),
    ...row.options,
  } satisfies StackNavigationOptions;
}

function reportView(name: string): void {
  analytics
    .logEvent("screen_view", { screen_name: name })
    .catch(logFailure("the screen view was not logged:", "warn"));
}

/** The focus is read in a separate component, so that the screen doesn't re-render when it is covered. */
const Focused = ({ children }: { children: ReactNode }) => (
  <FocusScope isInFront={useIsFocused()}>{children}</FocusScope>
);

const HeaderStatusBar = ({ header }: { header: Background }) => (
  <FocusAwareStatusBar backgroundColor={colorOf(header, useTheme().themeColors)} />
);

function toComponent(name: string, row: Row): ComponentType<RouteProps> {
  if ("stack" in row)
    return function InnerStack(route) {
      const covers = useContext(CoversScreen) || !isFirst(route);
      return (
        <CoversScreen value={covers}>
          <row.stack {...toProps(route)} />
        </CoversScreen>
      );
    };
  const report = () => reportView(name);
  const { header = "surface" } = row;
  const background = header === "none" ? "surface" : header;
  return function RowScreen(route) {
    useFocusEffect(report);
    return (
      <Focused>
        {/* It stands before the screen, so that the screen's own status bar wins. */}
        <OnBackground background={background}>
          <HeaderStatusBar header={background} />
        </OnBackground>
        <row.screen {...toProps(route)} />
      </Focused>
    );
  };
}

interface StackOptions {
  /** A sheet comes from below and is closed; a card comes from the side, or stands in a tab. */
  kind?: "sheet" | "card";
}

/**
 * Builds a stack of screens with their headers. Each screen logs its screen views and has its own error
 * boundary.
 */
export function createStack(rows: Rows, { kind = "sheet" }: StackOptions = {}): ComponentType {
  const screens = Object.entries(rows as Record<string, Row>).map(([name, row]) => ({
    name,
    row,
    component: toComponent(name, row),
  }));

  return function StackScreen() {
    const { themeColors } = useTheme();
    const insets = useSafeAreaInsets();
    const firstLeft = useContext(CoversScreen) || kind === "card" ? "back" : "close";
    const keepEarlyNavigation = useEarlyNavigation();
    const navigator = (
      <Stack.Navigator
        layout={keepEarlyNavigation}
        screenLayout={({ route, children }) => <ScreenBoundary name={route.name}>{children}</ScreenBoundary>}
        screenOptions={SHARED_OPTIONS}
      >
        {screens.map(({ name, row, component }) => (
          <Stack.Screen
            component={component}
            key={name}
            name={name}
            options={(route) => pulledByHeader(optionsOf(row, route, firstLeft, themeColors), insets)}
          />
        ))}
      </Stack.Navigator>
    );
    if (kind === "card") return navigator;
    return <ModalContextProviderForStackNavigator>{navigator}</ModalContextProviderForStackNavigator>;
  };
}
