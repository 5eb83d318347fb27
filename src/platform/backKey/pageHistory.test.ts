// @vitest-environment jsdom
import { expect, test, vi } from "vitest";

import { onBackButton, setSteps } from "./pageHistory.web";

const traversed = () =>
  new Promise((resolve) => window.addEventListener("popstate", resolve, { once: true }));

test("screens that close in quick succession are not taken for presses of the Back button", async () => {
  // A busy browser can take this long for each step back.
  const go = history.go.bind(history);
  vi.spyOn(history, "go").mockImplementation((delta) => void setTimeout(go, 150, delta));
  const press = vi.fn();
  onBackButton(press);
  setSteps(3);
  setSteps(2);
  await traversed();
  setSteps(1);
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(press).not.toHaveBeenCalled();
  expect(history.state).toEqual({ steps: 1 });
});

test("a page that is loaded anew with screens open stays where it is", async () => {
  history.pushState({ steps: 3 }, "");
  vi.resetModules();
  const anew = await import("./pageHistory.web");
  const go = vi.spyOn(history, "go").mockClear();
  anew.setSteps(0);
  anew.setSteps(1);
  expect(go).not.toHaveBeenCalled();
  expect(history.state).toEqual({ steps: 1 });
});
