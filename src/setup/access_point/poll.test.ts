import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { OvraStatus } from "@/model/ovraStatus";
import { wifi } from "@/platform/wifi";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { createTestStore } from "@/store/testing";

import { setupReducer } from "../state/reducers";
import { createPoll } from "./poll";

function onNetwork(ssid: string, address: string | undefined) {
  vi.spyOn(wifi, "ssid").mockResolvedValue(ssid);
  vi.spyOn(wifi, "ipAddress").mockResolvedValue(address);
  const status = vi.spyOn(client, "Status").mockResolvedValue(new OvraStatus({ state: 3 }));
  const { store } = createTestStore({ now: () => new Date() });
  store.replaceReducer(createRootReducer({ ...stillFeatures, setup: setupReducer }));
  return { poll: createPoll(store.dispatch), status, isOnHub: () => store.getState().setup.connectedToOvra };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it.each([
  ["Ovra-0A1B2C", "192.168.4.2", true],
  ["Ovra-0A1B2C", undefined, false],
  ["Ovra-1a2b3c", "192.168.4.2", false],
  ["Ovra-ABCDEF1", "192.168.4.2", false],
  ["xOvra-ABCDEF", "192.168.4.2", false],
])("takes the network %s with the address %s for a hub's: %s", async (ssid, address, expected) => {
  const { poll, isOnHub } = onNetwork(ssid, address);
  await poll.start();
  expect(isOnHub()).toBe(expected);
});

it("asks once a second however often it is started, and lets the event stream go on when it stops", async () => {
  const { poll, status, isOnHub } = onNetwork("Ovra-0A1B2C", "192.168.4.2");
  await Promise.all([poll.start(), poll.start()]);
  await vi.advanceTimersByTimeAsync(3000);
  expect(status).toHaveBeenCalledTimes(2 + 3);

  const late = poll.start();
  poll.stop();
  await late;
  await vi.advanceTimersByTimeAsync(3000);
  expect([isOnHub(), status.mock.calls.length]).toEqual([false, 5]);
});
