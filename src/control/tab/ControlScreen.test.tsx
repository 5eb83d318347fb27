// @vitest-environment jsdom
import { configureStore, Tuple } from "@reduxjs/toolkit";
import { act } from "react";
import { createRoot } from "react-dom/client";
import { Provider } from "react-redux";
import { afterEach, expect, it, vi } from "vitest";

import { signalStatusAckEvents, signalStatusReducer, signalStatusSceneEvent } from "@/control/state";
import type { News } from "@/model/home";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { initialSlices, SceneStatus } from "@/store/rootState";
import { type Services, services, setServices } from "@/store/services";
import { deviceJson, homeDashboard } from "@/store/testing";
import { thunks } from "@/store/thunks";

import { ControlScreen } from "./ControlScreen";

vi.mock("@react-navigation/native", async (original) => ({
  ...(await original<object>()),
  useIsFocused: () => true,
}));
vi.mock("@/ui/stack/useHeader", () => ({ useHeader: () => {} }));
vi.mock("@/ui/bound/useRequest", () => ({ useRequest: () => ({}) }));
vi.mock("./HomeWithHubs", () => ({ HomeWithHubs: () => <p>tiles</p> }));
vi.mock("@/control/news/NewsModal", () => ({
  NewsModal: () => {
    throw new Error("news that can't be drawn");
  },
}));

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
setServices({ now: () => new Date(0) } as Services);

async function open(news: News[] = []) {
  const home = homeDashboard("one", { devices: [deviceJson("hub")] });
  const store = configureStore({
    reducer: createRootReducer({ ...stillFeatures, signalStatus: signalStatusReducer }),
    middleware: () => new Tuple(thunks(services)),
    preloadedState: {
      ...initialSlices,
      isAccountRestored: true,
      account: { ...initialSlices.account, homes: [home], home: home.home, news },
    },
  });
  const page = document.createElement("div");
  await act(async () =>
    createRoot(page).render(
      <Provider store={store}>
        <ControlScreen />
      </Provider>,
    ),
  );
  return { store, page };
}

afterEach(() => vi.useRealTimers());

it("keeps the home when its news can't be drawn", async () => {
  const complain = vi.spyOn(console, "error").mockImplementation(() => {});
  const { page } = await open([{ title: "News" }]);
  await vi.waitFor(() => expect(complain).toHaveBeenCalled());
  expect(page.textContent).toBe("tiles");
});

it.each([
  ["ten seconds without an acknowledgement", undefined, 10_000],
  ["a second after a late one", 9500, 10_500],
])("a scene's run ends %s", async (_, acknowledgedAt, end) => {
  vi.useFakeTimers();
  const { store } = await open();
  const status = () => store.getState().signalStatus.scene_events[0]?.status;
  const pass = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));

  await act(async () => store.dispatch(signalStatusSceneEvent("x", "sleep")));
  if (acknowledgedAt) {
    await pass(acknowledgedAt);
    await act(async () => store.dispatch(signalStatusAckEvents("x")));
  }
  await pass(end - (acknowledgedAt ?? 0) - 1);
  expect(status()).not.toBe(SceneStatus.Done);
  await pass(1);
  expect(status()).toBe(SceneStatus.Done);
});
