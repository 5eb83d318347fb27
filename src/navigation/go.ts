import { CommonActions, StackActions, useNavigation } from "@react-navigation/native";

import { GlobalNav } from "./globalNav";
import type { Navigation, ParamsOf, ScreenName, ScreenParams } from "./params";

/** Gives a nested view the navigation of its screen. Screens themselves get it as a prop. */
export const useScreenNavigation = () => useNavigation() as unknown as Navigation;

/** Opens a root route, or a screen of the stack that is in front. */
export function openScreen<Name extends ScreenName>(name: Name, ...[params]: ParamsOf<Name>): void {
  GlobalNav.dispatch(CommonActions.navigate(name, params as object | undefined));
}

type ScreensIn<Root extends ScreenName> = Extract<ScreenParams[Root], { screen: ScreenName }>["screen"];

/** Opens a root route at one of its screens. */
export function openIn<Root extends ScreenName, Name extends ScreensIn<Root>>(
  root: Root,
  screen: Name,
  ...[params]: ParamsOf<Name>
): void {
  GlobalNav.dispatch(CommonActions.navigate(root, { screen, params }));
}

/** Goes back one step. A second press, while the screen slides away, does nothing. */
export function leaveOnce(navigation: Pick<Navigation, "isFocused" | "goBack">): void {
  if (navigation.isFocused()) navigation.goBack();
}

/** Returns to a screen further down in the stack, merging the given parameters into those that it has. */
export function backTo<Name extends ScreenName>(
  navigation: Navigation,
  name: Name,
  params?: Partial<ScreenParams[Name]>,
): void {
  navigation.dispatch(StackActions.popTo(name, params as object | undefined, { merge: true }));
}

/** Closes the root route that holds the screen, with all its screens. Routes opened on top of it stay. */
export function closeFlow(navigation: Navigation): void {
  const parent = navigation.getParent<Navigation | undefined>();
  if (parent) closeFlow(parent);
  else navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
}

/** Closes only the stack that holds the screen. Where another stack holds that one, the outer stack stays open. */
export function closeStack(navigation: Navigation): void {
  const parent = navigation.getParent<Navigation>();
  parent.dispatch({ ...StackActions.pop(), target: parent.getState().key });
}

let unasked = 0;

/** Navigates without asking about unsaved changes, because they have just been saved or discarded. */
export function leaveUnasked(navigate: () => void): void {
  unasked += 1;
  try {
    navigate();
  } finally {
    unasked -= 1;
  }
}

export const isLeavingUnasked = (): boolean => unasked > 0;

let sequel: (() => unknown) | undefined;

/** A form that holds up the way to the tabs takes along what was to follow there. */
export function takeSequel(): (() => unknown) | undefined {
  const taken = sequel;
  sequel = undefined;
  return taken;
}

/**
 * Closes everything above the tabs, and then calls `goOn`. A form with changes asks first: if it stays, so does all
 * else.
 */
export function goOnFromTabs(goOn: () => unknown): unknown {
  sequel = goOn;
  openScreen("RootTab");
  return takeSequel()?.();
}
