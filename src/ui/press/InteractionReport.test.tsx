// @vitest-environment jsdom
import { NavigationContext } from "@react-navigation/native";
import { act, type ContextType } from "react";
import { AppRegistry } from "react-native";
import { beforeEach, expect, it, vi } from "vitest";

import { logEvent } from "@/api/analytics";

import { PartnerContext, useReportedPress } from "./InteractionReport";

vi.mock("@/api/analytics", () => ({ logEvent: vi.fn() }));
vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

const log = vi.mocked(logEvent);
const warn = vi.spyOn(console, "warn").mockImplementation(() => {});

const navigation = (getState: () => unknown) => ({ getState }) as ContextType<typeof NavigationContext>;
const onControl = navigation(() => ({ index: 0, routes: [{ name: "Control" }] }));
const broken = navigation(() => {
  throw new Error("no routes");
});

async function press(onPress: (() => void) | undefined, screen = onControl) {
  const Pressed = () => {
    const run = useReportedPress({
      contentType: "button",
      itemId: "Save_Button",
      applianceId: "a1",
      onPress,
    });
    return <button onClick={() => run()} />;
  };
  const container = document.createElement("div");
  document.body.replaceChildren(container);
  AppRegistry.registerComponent("Screen", () => () => (
    <NavigationContext value={screen}>
      <PartnerContext value={() => "ze_denki"}>
        <Pressed />
      </PartnerContext>
    </NavigationContext>
  ));
  await act(async () => AppRegistry.runApplication("Screen", { rootTag: container }));
  await act(async () => container.querySelector("button")?.click());
}

beforeEach(() => {
  log.mockReset().mockResolvedValue(undefined);
  warn.mockClear();
});

it("reports the press before the action runs", async () => {
  const reportsAtAction = vi.fn(() => log.mock.calls.length);
  await press(reportsAtAction);
  expect(reportsAtAction).toHaveReturnedWith(1);
  expect(log).toHaveBeenCalledWith({
    name: "SELECT_CONTENT",
    parameters: {
      CONTENT_TYPE: "button",
      ITEM_ID: "Save_Button",
      SCREEN_NAME: "Control",
      APPLIANCE_ID: "a1",
      PARTNER: "ze_denki",
    },
  });
});

it.each([
  [
    "throws",
    () =>
      log.mockImplementation(() => {
        throw new Error("down");
      }),
    onControl,
  ],
  ["is rejected", () => log.mockRejectedValue(new Error("down")), onControl],
  ["finds no route", () => log, broken],
])("runs the action when the report %s", async (_, fail, screen) => {
  fail();
  const onPress = vi.fn();
  await press(onPress, screen);
  expect(onPress).toHaveBeenCalledOnce();
  expect(warn).toHaveBeenCalledOnce();
});

it("reports nothing without an action", async () => {
  await press(undefined);
  expect(log).not.toHaveBeenCalled();
});
