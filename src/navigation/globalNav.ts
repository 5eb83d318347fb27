import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
} from "@react-navigation/native";

import type { ScreenParams } from "./params";
import { RouteName } from "./routeNames";

/** A screen that is opened by its bare name is found under this root route and screen. */
const PLACES: Record<string, [root: string, screen: string]> = {
  [RouteName.JoinHome]: ["RootJoinHome", RouteName.JoinHome],
  [RouteName.Control]: ["RootTab", "BottomTabControl"],
  [RouteName.UpdateEmailSent]: ["RootSettings", RouteName.UpdateEmailSent],
};

interface Target {
  name?: string;
  screen?: string;
}

/** Only names are logged, because parameters can carry login tokens and invitations. */
function describe(action: NavigationAction): string {
  const payload = action.payload as (Target & { params?: Target }) | undefined;
  return [action.type, payload?.name, payload?.params?.screen].filter(Boolean).join(" ");
}

const navigationRef = createNavigationContainerRef<ScreenParams>();
let ready = false;

/** Code outside any screen navigates through this, for example actions, link handlers and the start-up. */
export const GlobalNav = Object.freeze({
  navigationRef,

  makeReady(): void {
    ready = true;
  },

  isReady: (): boolean => ready,

  dispatch(action: NavigationAction): void {
    if (ready && navigationRef.current) navigationRef.current.dispatch(withRoot(action));
    else console.error(`navigate is not ready! dispatch ${describe(action)}`);
  },

  getCurrentRouteName(): string | undefined {
    if (ready && navigationRef.current) return navigationRef.current.getCurrentRoute()?.name;
    console.error("getCurrentScreen is not ready! getCurrentRouteName");
    return undefined;
  },

  getState: (): NavigationState | undefined => navigationRef.current?.getRootState(),

  getLeaves: (): string[] => navigationRef.current?.getRootState()?.routes.map(({ name }) => name) ?? [],
});

/**
 * Routes above the wanted root route are closed. Otherwise a second set of tabs would open over the first.
 */
function withRoot(action: NavigationAction): NavigationAction {
  if (action.type !== "NAVIGATE") return action;
  const { name, params } = action.payload as { name: string; params?: object };
  const place = PLACES[name];
  if (place) {
    const [root, screen] = place;
    return CommonActions.navigate(root, { screen, params, initial: false }, { pop: true });
  }
  return name === "RootTab" ? CommonActions.navigate(name, params, { pop: true }) : action;
}
