// @vitest-environment jsdom
import { act } from "react";
import { createRoot } from "react-dom/client";
import { expect, it, vi } from "vitest";

import { lazyView } from "@/ui/stack/lazyStack";

import { ScreenBoundary } from "./ScreenBoundary";

vi.mock("@react-navigation/native", async (original) => ({
  ...(await original<object>()),
  useNavigation: () => ({ canGoBack: () => true }),
}));

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

it("a screen whose code didn't arrive can be tried again", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const load = vi.fn(async () => () => <p>screen</p>);
  load.mockRejectedValueOnce(new Error("offline"));
  const Stack = lazyView(load);
  const page = document.body.appendChild(document.createElement("div"));
  await act(async () =>
    createRoot(page).render(
      <ScreenBoundary name="Screen">
        <Stack />
      </ScreenBoundary>,
    ),
  );
  expect(page.textContent).toContain("can't be shown");
  const retry = [...page.querySelectorAll("*")].find(
    (element) => element.textContent === "Retry" && element.getAttribute("tabindex") === "0",
  );
  await act(async () => (retry as HTMLElement).click());
  expect(page.textContent).toBe("screen");
});
