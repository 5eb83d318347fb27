// @vitest-environment jsdom
import { act } from "react";
import { createRoot } from "react-dom/client";
import { View } from "react-native";
import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { TapCover, tapWatch } from "@/ui/press";
import { BodyText } from "@/ui/text";

import { LoadingOverlay } from "./LoadingOverlay";
import { OverlayLayer } from "./OverlayLayer";

// Otherwise react-native-web ends every animation at once.
vi.hoisted(() => vi.stubEnv("NODE_ENV", "development"));

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const root = createRoot(document.createElement("div"));
const pass = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));

it("shows a layer only when the one before it and the waiting plate are gone", async () => {
  const show = (open: string[]) =>
    act(async () =>
      root.render(
        <>
          <LoadingOverlay visible={open.includes("waiting")} />
          {["sheet", "card"].map((name) => (
            <OverlayLayer appearance="fade" isVisible={open.includes(name)} key={name}>
              <BodyText>{name}</BodyText>
            </OverlayLayer>
          ))}
        </>,
      ),
    );
  const shown = () => document.body.textContent;

  await show(["sheet", "card"]);
  await pass(1000);
  expect(shown()).toBe("sheet");
  await show(["waiting", "card"]);
  await pass(1000);
  expect(shown()).toBe("");
  await show(["card"]);
  await pass(1000);
  expect(shown()).toBe("card");
  await show([]);
});

it("takes the touches at once, but shows a short wait to nobody", async () => {
  await act(async () => root.render(<LoadingOverlay caption="Saving" visible />));
  const opacity = () => {
    const plate = document.querySelector('[aria-modal="true"] [style*="opacity"]');
    return plate && Number(getComputedStyle(plate).opacity);
  };
  await pass(290);
  expect(opacity()).toBe(0);
  await pass(300);
  expect(opacity()).toBe(1);
});

it.each([
  // Something else may have come to the place of the tap.
  ["covers the last tap", 4, 1],
  // The next row may be dragged from the same place.
  ["leaves the place free after a drag", 60, 0],
])("%s when a short wait is over", async (_, distance, covers) => {
  const page = document.body.appendChild(document.createElement("div"));
  const app = createRoot(page);
  const show = (isWaiting: boolean) =>
    act(async () =>
      app.render(
        <View {...tapWatch} testID="application">
          <View onStartShouldSetResponder={() => true} testID="row" />
          <LoadingOverlay visible={isWaiting} />
          <TapCover />
        </View>,
      ),
    );
  await show(false);
  const target = page.querySelector("[data-testid=row]")!;
  const touch = (type: string, pageY: number) => {
    const finger = { identifier: 0, pageX: 100, pageY, target };
    const event = new Event(type, { bubbles: true });
    const touches = type === "touchend" ? [] : [finger];
    target.dispatchEvent(Object.assign(event, { touches, changedTouches: [finger] }));
  };
  touch("touchstart", 200);
  touch("touchmove", 200 + distance);
  touch("touchend", 200 + distance);
  await show(true);
  await pass(200);
  await show(false);
  const application = page.querySelector("[data-testid=application]")!;
  expect(application.childElementCount).toBe(1 + covers);
  await pass(300);
  expect(application.childElementCount).toBe(1);
});
