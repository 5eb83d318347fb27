/*
 * Checks the ways in which a deletion can end: the hub's event, the timeout, abandonment and a
 * failed request. Fake timers drive both the cloud's reply and the timeout, while the store uses
 * the real reducer of the settings, so the events take their usual path.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { Device } from "@/model/device";
import { Actions } from "@/store/action";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { createTestStore, deviceJson } from "@/store/testing";

import { homeReducer } from "../state";
import { deleteFabric } from "./deleteFabric";

const REPLY_AFTER = 1000;

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(client, "DeleteCommissioneeFabric").mockImplementation(
    () => new Promise((resolve) => setTimeout(() => resolve({}), REPLY_AFTER)),
  );
});
afterEach(() => void vi.useRealTimers());

/**
 * Starts a deletion of pairing 1 on the hub "hub" and returns its handles, along with `eventOf` to
 * play an event of a chosen hub.
 */
function begin() {
  const app = createTestStore();
  app.store.replaceReducer(createRootReducer({ ...stillFeatures, homeSetting: homeReducer }));
  const eventOf = (id: string) =>
    app.store.dispatch(Actions.StreamMatterCommissioneeFabricUpdated({ device: { id } }));
  // The hub's event from an earlier change must not count.
  eventOf("hub");
  const deletion = deleteFabric(app.store, new Device(deviceJson("hub")), { cfabric: 1 });
  // Called on success and on failure alike, so a test can see that the outcome is still open.
  const ended = vi.fn();
  deletion.outcome.then(ended, ended);
  return { ...deletion, eventOf, ended };
}

// The reply comes at 1000 ms. The events come at 999 ms, before it, and at 60,999 ms, one
// millisecond before the timeout at 61,000 ms.
it.each([
  ["before", REPLY_AFTER - 1],
  ["after", REPLY_AFTER + 59_999],
])("is confirmed by the hub's event %s the reply", async (_, delay) => {
  const { eventOf, ended, outcome } = begin();
  await vi.advanceTimersByTimeAsync(delay);
  expect(ended).not.toHaveBeenCalled();
  eventOf("hub");
  expect(await outcome).toBe("confirmed");
});

it("gives up a minute after the reply, whatever other hubs tell", async () => {
  const { eventOf, outcome } = begin();
  eventOf("other");
  await vi.advanceTimersByTimeAsync(REPLY_AFTER + 60_000);
  expect(await outcome).toBe("timedOut");
});

// The reply still arrives at 1000 ms, after the end, and must not start the minute's timer then.
it("leaves no timer behind when it is abandoned before the reply", async () => {
  const { abandon, outcome } = begin();
  abandon();
  await vi.advanceTimersByTimeAsync(REPLY_AFTER);
  expect([await outcome, vi.getTimerCount()]).toEqual(["abandoned", 0]);
});

it("fails with the request", async () => {
  // Has to come before `begin`, which sends the request at once.
  vi.mocked(client.DeleteCommissioneeFabric).mockRejectedValue(new Error("refused"));
  await expect(begin().outcome).rejects.toThrow("refused");
});
