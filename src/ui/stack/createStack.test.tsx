// @vitest-environment jsdom
import { NavigationContainer } from "@react-navigation/native";
import { act, useEffect } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";

import { GlobalNav } from "@/navigation/globalNav";
import { closeFlow, useScreenNavigation } from "@/navigation/go";
import type { Navigation } from "@/navigation/params";

import { createStack, lazyStack } from ".";
import { createRoot } from "react-dom/client";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
vi.stubGlobal(
  "ResizeObserver",
  class {
    observe() {}
    unobserve() {}
    disconnect() {}
  },
);

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const empty = { screen: () => null, header: "none" } as const;

it.each<[string, (navigation: Navigation) => void, string]>([
  ["stay", () => {}, "Settings"],
  ["open another screen", (navigation) => navigation.navigate("Licenses"), "Licenses"],
  ["give its place to another", (navigation) => navigation.replace("Licenses"), "Licenses"],
  ["close the stack", closeFlow, "Control"],
])("the first screen of a stack whose code has just arrived can %s as it mounts", async (_, go, inFront) => {
  function First() {
    const navigation = useScreenNavigation();
    useEffect(() => go(navigation), [navigation]);
    return null;
  }
  const stack = lazyStack(async () => ({
    default: createStack({ Settings: { ...empty, screen: First }, Licenses: empty }),
  }));
  const Stack = createStack({ Control: empty, RootSettings: { stack } });
  const root = createRoot(document.createElement("div"));
  await act(async () =>
    root.render(
      <SafeAreaProvider initialMetrics={METRICS}>
        <NavigationContainer ref={GlobalNav.navigationRef}>
          <Stack />
        </NavigationContainer>
      </SafeAreaProvider>,
    ),
  );
  await act(async () => GlobalNav.navigationRef.navigate("RootSettings" as never));
  expect(GlobalNav.navigationRef.getCurrentRoute()?.name).toBe(inFront);
  await act(async () => root.unmount());
});
