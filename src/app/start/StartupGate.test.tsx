// @vitest-environment jsdom
import { act } from "react";
import { createRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { expect, it, vi } from "vitest";

import { colorScheme } from "@/platform/colorScheme";
import { ActionType } from "@/store/actionTypes";
import { createTestStore } from "@/store/testing";

import { StartupGate } from "./StartupGate";
import { StateResetter } from "./StateResetter";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

it("shows the home after the start has ended, and nothing of it from a logout on", async () => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  const app = createTestStore({ getGeofences: async () => [] });
  let endStart = () => {};
  const startupFunc = vi.fn(() => new Promise<void>((resolve) => (endStart = resolve)));
  let endPurge = () => {};
  const persistor = {
    ...app.persistor,
    purge: () => new Promise<void>((resolve) => (endPurge = resolve)),
  };
  const page = document.createElement("div");
  await act(async () =>
    createRoot(page).render(
      <Provider store={app.store}>
        <StartupGate loading="launching" persistor={persistor} startupFunc={startupFunc}>
          <StateResetter persistor={persistor}>home</StateResetter>
        </StartupGate>
      </Provider>,
    ),
  );
  expect(startupFunc).not.toHaveBeenCalled();
  await act(async () => app.start());
  expect(startupFunc).toHaveBeenCalledOnce();
  expect(page.textContent).toBe("launching");
  await act(async () => endStart());
  expect(page.textContent).toBe("home");

  await act(async () => void app.store.dispatch({ type: ActionType.Logout }));
  expect(page.textContent).toBe("");
  colorScheme.asked = "dark";
  await act(async () => endPurge());
  expect(page.textContent).toBe("home");
  expect(app.store.getState().account.selectedTheme).toBe("dark");
  expect(app.store.getState().logout.needLogout).toBe(false);
});
