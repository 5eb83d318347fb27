import { configureStore, Tuple } from "@reduxjs/toolkit";
import { beforeEach, describe, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnknownError, FormSubmissionError } from "@/api/errors";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { SceneStatus, Status } from "@/store/rootState";
import { type Services, services, setServices } from "@/store/services";
import { thunks } from "@/store/thunks";

import {
  addOrEditScene,
  executeScene,
  finishScene,
  justBehindStartup,
  signalStatusReducer,
  signalStatusUpdate,
} from ".";
import { sceneActions } from "../../../simulator/world/samples";

const noNetwork = new APIClientUnknownError(0, 2, false, false);

function createStore() {
  const store = configureStore({
    reducer: createRootReducer({ ...stillFeatures, signalStatus: signalStatusReducer }),
    middleware: () => new Tuple(thunks(services)),
  });
  store.dispatch(signalStatusUpdate(Status.Sending));
  return { dispatch: store.dispatch, signals: () => store.getState().signalStatus };
}

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, "log").mockImplementation(() => {});
});

describe("running a scene", () => {
  it.each([
    ["is followed by the event that the reply names", "x", Status.Sending, SceneStatus.Sending],
    ["is done when the reply names none", undefined, Status.Success, undefined],
    ["is done when the reply names an empty one", "", Status.Success, undefined],
  ])("%s", async (_, eventId, status, run) => {
    vi.spyOn(client, "SendScene").mockResolvedValue([{}, eventId]);
    const { dispatch, signals } = createStore();
    await dispatch(executeScene({ id: "sleep" }));
    expect([signals().status, signals().scene_events[0]?.status]).toEqual([status, run]);
  });

  it("hands a refusal on, and follows nothing", async () => {
    vi.spyOn(client, "SendScene").mockRejectedValue(noNetwork);
    const { dispatch, signals } = createStore();
    await expect(dispatch(executeScene({ id: "sleep" }))).rejects.toBe(noNetwork);
    expect(signals()).toMatchObject({ status: Status.Sending, scene_events: [] });
  });

  it("ends although the home could not be read", async () => {
    vi.spyOn(client, "SendScene").mockResolvedValue([{}, "x"]);
    vi.spyOn(client, "GetDashboard").mockRejectedValue(noNetwork);
    const { dispatch, signals } = createStore();
    await dispatch(executeScene({ id: "sleep" }));
    await dispatch(finishScene("x"));
    expect(signals().scene_events[0]?.status).toBe(SceneStatus.Done);
  });
});

describe("saving a scene", () => {
  const values = { name: "Sleep", actions: [], unknownActions: [{ id: "1", type: "newer" }] };

  it.each([
    ["a new one", undefined, "CreateScene"],
    ["a new one with an empty id", "", "CreateScene"],
    ["one that the cloud has", "sleep", "UpdateScene"],
  ] as const)("%s, with the actions that only a newer version knows", async (_, id, operation) => {
    const save = vi.spyOn(client, operation).mockResolvedValue({});
    await createStore().dispatch(addOrEditScene({ ...values, id }));
    expect(save.mock.lastCall?.[0].toJson()).toEqual({
      id: id ?? "",
      name: "Sleep",
      actions: values.unknownActions,
    });
  });

  it("keeps the order in which the actions run", async () => {
    const save = vi.spyOn(client, "UpdateScene").mockResolvedValue({});
    const action = (id: string) => ({ toJson: () => ({ ...sceneActions.light, id }) });
    const scene = { ...values, id: "sleep", actions: ["0", "2", ""].map(action), actionIds: ["0", "1", "2"] };
    await createStore().dispatch(addOrEditScene(scene));
    expect(save.mock.lastCall?.[0].toJson()).toMatchObject({
      actions: [{ id: "0" }, { id: "1" }, { id: "2" }, { id: "" }],
    });
  });

  it("gives the form an error that it can show", async () => {
    vi.spyOn(client, "CreateScene").mockRejectedValue(noNetwork);
    const failure = await createStore()
      .dispatch(addOrEditScene(values))
      .catch((error: unknown) => error);
    expect(failure).toBeInstanceOf(FormSubmissionError);
    expect(failure).toMatchObject({ error: noNetwork });
  });
});

it.each([
  [4999, true],
  [5000, false],
])("%d ms after the start, the home has only just been read: %s", (elapsed, expected) => {
  setServices({ now: () => new Date(1_000_000 + elapsed) } as Services);
  expect(justBehindStartup({ startup: { startupAt: 1_000_000, statusBarHeight: 0 } })).toBe(expected);
});
