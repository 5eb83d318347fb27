/*
 * Tests what GlobalNav does with a navigation action before and after it is ready. A real
 * StackRouter computes the resulting routes, so no screens need to be rendered.
 */
import { CommonActions, type NavigationAction, StackRouter } from "@react-navigation/native";
import { expect, it, vi } from "vitest";

import { GlobalNav } from "./globalNav";

/**
 * The order matters: the first three names form the open stack, from bottom to top, and
 * RootJoinHome is the one not yet open.
 */
const routeNames = ["RootTab", "RootSettings", "RootControlAC", "RootJoinHome"];
const surroundings = { routeNames, routeParamList: {}, routeGetIdList: {} };

/**
 * Applies an action while the air conditioner's screen covers the settings and the tabs, and returns the root
 * routes that remain.
 */
function routesAfter(action: NavigationAction) {
  const router = StackRouter({});
  const routes = routeNames.slice(0, 3).map((name) => ({ name, key: name }));
  const before = router.getRehydratedState({ routes, index: 2 }, surroundings);
  // Starting from `before` means that an action that is never dispatched shows up as an unchanged
  // stack.
  let after: { routes: readonly object[] } | null = before;
  const dispatch = (completed: never) => {
    after = router.getStateForAction(before, completed, surroundings);
  };
  GlobalNav.navigationRef.current = { dispatch } as never;
  GlobalNav.dispatch(action);
  return after?.routes;
}

// This test must run first, because makeReady at its end opens the way for the cases below.
it("before the first screen nothing is opened, and the log names no parameters", () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  GlobalNav.dispatch(CommonActions.navigate("SetupRoot", { screen: "Login", params: { token: "secret" } }));
  expect(error).toHaveBeenCalledWith("navigate is not ready! dispatch NAVIGATE SetupRoot Login");
  GlobalNav.makeReady();
});

it.each<[string, object[]]>([
  ["RootTab", [{ name: "RootTab" }]],
  ["Control", [{ name: "RootTab", params: { screen: "BottomTabControl" } }]],
  [
    "UpdateEmailSent",
    [{ name: "RootTab" }, { name: "RootSettings", params: { screen: "UpdateEmailSent", initial: false } }],
  ],
  ["JoinHome", [...routeNames.slice(0, 3).map((name) => ({ name })), { name: "RootJoinHome" }]],
])("%s comes to the front and is never there twice", (name, routes) => {
  // A screen's bare name is enough here: "Control" must lead to its tab inside RootTab, and the
  // screens above it must go.
  const after = routesAfter(CommonActions.navigate(name));
  expect(after).toMatchObject(routes);
  expect(after).toHaveLength(routes.length);
});
