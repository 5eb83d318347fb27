import { configureStore, Tuple } from "@reduxjs/toolkit";
import { describe, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnknownError } from "@/api/errors";
import type { LightState } from "@/model/appliance";
import type { Dashboard } from "@/model/home";
import { Actions } from "@/store/action";
import { fetchDashboard } from "@/store/actions/fetching";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { Status } from "@/store/rootState";
import { getAccountDashboard } from "@/store/selectors";
import { services } from "@/store/services";
import { applianceItem, homeDashboard, lightJson, loginDone } from "@/store/testing";
import { thunks } from "@/store/thunks";

import {
  postCommand,
  runCommand,
  signalStatusAckEvents,
  signalStatusReducer,
  signalStatusUpdate,
  updateLightState,
} from ".";

function createStore() {
  const store = configureStore({
    reducer: createRootReducer({ ...stillFeatures, signalStatus: signalStatusReducer }),
    middleware: () => new Tuple(thunks(services)),
  });
  return { store, dispatch: store.dispatch, status: () => store.getState().signalStatus.status };
}

const replying = (eventId?: string) => runCommand(postCommand(async () => ["reply", eventId]));
const failing = runCommand(postCommand(() => Promise.reject(new Error("refused"))));

describe("a command", () => {
  it.each([
    ["is done when its reply names no event", replying(), true, Status.Success],
    ["waits for the event that its reply names", replying("x"), true, Status.Sending],
    ["fails without throwing", failing, false, Status.Error],
  ])("%s", async (_, command, accepted, outcome) => {
    const { dispatch, status } = createStore();
    const end = dispatch(command);
    expect(status()).toBe(Status.Sending);
    expect([await end, status()]).toEqual([accepted, outcome]);
  });

  it("tells its failure although the one before succeeds meanwhile", async () => {
    const { dispatch, status } = createStore();
    await dispatch(replying("x"));
    const end = dispatch(failing);
    dispatch(signalStatusAckEvents("x"));
    await end;
    expect(status()).toBe(Status.Error);
  });

  it("fails in silence once the screen was left", async () => {
    const { dispatch, status } = createStore();
    const end = dispatch(failing);
    dispatch(signalStatusUpdate(Status.Initial));
    await end;
    expect(status()).toBe(Status.Initial);
  });
});

describe("of commands that are under way together", () => {
  it.each([
    ["the newer answer counts, also when it comes first", ["newer", "older"], "newer", 1],
    ["the newer answer counts when it comes last", ["older", "newer"], "newer", 0],
    ["an older answer asks nothing before the newest has come", ["newer", "older", "newest"], "newest", 0],
    ["the older answer counts when the newer command has failed", ["failure", "older"], "older", 0],
    ["the older answer doesn't count when the newer one was lost", ["silence", "older"], "none", 1],
    ["an answer is checked when the home was read anew before it came", ["refresh", "older"], "older", 2],
  ])("%s", async (_, course, shown, refreshes) => {
    const { store, dispatch } = createStore();
    const refresh = vi.spyOn(client, "GetDashboard").mockClear().mockRejectedValue(new Error("no network"));
    dispatch(loginDone("token"));
    const home = homeDashboard("one", { controls: [applianceItem(lightJson("light"))] });
    dispatch(Actions.Dashboard({ dashboard: { homes: [home], home: home.home } }));
    dispatch(Actions.LightState({ applianceId: "light", state: { last_button: "none" } as never }));
    const acts: Record<string, () => void> = {
      refresh() {
        refresh.mockResolvedValueOnce({ homes: [home], home: home.home } as Dashboard);
        void dispatch(fetchDashboard());
      },
    };
    vi.spyOn(client, "SendLightButton").mockImplementation(
      (_light, button) =>
        new Promise((resolve, reject) => {
          acts[button] = () => resolve([{ last_button: button } as LightState, button]);
          acts.failure = () => reject(new Error("refused"));
          acts.silence = () => reject(new APIClientUnknownError(0, 4, true, true, true));
        }),
    );
    const sent = ["older", "newer", "newest"].slice(0, course.filter((act) => !(act in acts)).length);
    const ends = sent.map((button) => dispatch(runCommand(updateLightState("light", button))));
    for (const act of course) {
      acts[act]!();
      await new Promise((resolve) => setTimeout(resolve));
    }
    await Promise.all(ends);
    const [light] = getAccountDashboard(store.getState()).controls;
    expect(light?.payload).toMatchObject({ light: { state: { last_button: shown } } });
    expect(store.getState().signalStatus.unanswered).toEqual([]);
    expect(refresh).toHaveBeenCalledTimes(refreshes);
  });
});
