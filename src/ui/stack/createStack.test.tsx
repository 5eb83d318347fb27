// @vitest-environment jsdom
import { NavigationContainer } from "@react-navigation/native";
import { act, type ComponentType, useEffect } from "react";
import { createRoot } from "react-dom/client";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";

import { GlobalNav } from "@/navigation/globalNav";
import { closeFlow, useScreenNavigation } from "@/navigation/go";
import type { Navigation } from "@/navigation/params";
import { FocusAwareStatusBar } from "@/ui/theme";

import { createStack, lazyStack } from ".";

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

async function show(Stack: ComponentType) {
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
  return root;
}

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
  const root = await show(createStack({ Control: empty, RootSettings: { stack } }));
  await act(async () => GlobalNav.navigationRef.navigate("RootSettings" as never));
  expect(GlobalNav.navigationRef.getCurrentRoute()?.name).toBe(inFront);
  await act(async () => root.unmount());
});

it("a screen with a status bar of its own leaves none of it to the next screen", async () => {
  const Coloured = () => <FocusAwareStatusBar backgroundColor="#E5D7C2" />;
  const root = await show(createStack({ Control: empty, Licenses: { ...empty, screen: Coloured } }));
  const color = () => document.querySelector<HTMLMetaElement>('meta[name="theme-color"]')?.content;
  const before = color();
  await act(async () => GlobalNav.navigationRef.navigate("Licenses" as never));
  expect(color()).toBe("#E5D7C2");
  await act(async () => GlobalNav.navigationRef.goBack());
  expect(color()).toBe(before);
  await act(async () => root.unmount());
});
