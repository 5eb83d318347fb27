import { configureStore, Tuple } from "@reduxjs/toolkit";
import { describe, expect, it } from "vitest";

import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { Status } from "@/store/rootState";
import { services } from "@/store/services";
import { thunks } from "@/store/thunks";

import { postCommand, runCommand, signalStatusAckEvents, signalStatusReducer, signalStatusUpdate } from ".";

function createStore() {
  const store = configureStore({
    reducer: createRootReducer({ ...stillFeatures, signalStatus: signalStatusReducer }),
    middleware: () => new Tuple(thunks(services)),
  });
  return { dispatch: store.dispatch, status: () => store.getState().signalStatus.status };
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
