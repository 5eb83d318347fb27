/*
 * Checks the ECHONET Lite and Qrio reducers with plain actions and no store. The ECHONET Lite
 * tests fold a list of actions over the initial state and look at what is left, while the Qrio
 * test sends one reply for each row of a table.
 */
import { expect, it } from "vitest";

import { Actions, type AppAction } from "@/store/action";
import { initialEchonetLiteState } from "@/store/rootState";

import { echonetLiteReducer, qrioReducer } from ".";

const after = (...actions: AppAction[]) => actions.reduce(echonetLiteReducer, initialEchonetLiteState);

it("merges a meter's readings, and keeps them until the newest has expired", () => {
  const readings = [
    Actions.UpdateEchonetliteStateSmartMeter({ applianceId: "meter", state: { a: 1, b: 1 }, createdAt: 10 }),
    Actions.UpdateEchonetliteStateSmartMeter({ applianceId: "meter", state: { b: 2 }, createdAt: 20 }),
  ];
  const expiry = (createdAt: number) => Actions.ExpireEchonetliteState({ applianceId: "meter", createdAt });
  // An expiry for 10 is older than the entry's 20 and leaves it alone. The value of a survives
  // from the first reading, while b takes the newer 2.
  expect(after(...readings, expiry(10)).stateResponse).toEqual({
    meter: { createdAt: 20, state: { a: 1, b: 2 } },
  });
  expect(after(...readings, expiry(20)).stateResponse).toEqual({});
});

it("keeps a battery's flow until it has expired", () => {
  const res = { watts: 500, createdAt: 20 };
  const flow = Actions.UpdateEchonetliteDeviceEnergyFlowStorageBattery({ deviceId: "hub", res });
  const expiry = (createdAt: number) =>
    Actions.ExpireEchonetliteDeviceEnergyFlowStorageBattery({ deviceId: "hub", createdAt });
  expect(after(flow, expiry(10)).energyFlow).toEqual({ hub: { storageBattery: res } });
  // Only the storageBattery key goes and the hub keeps an empty entry, unlike the meter above,
  // whose whole entry disappears.
  expect(after(flow, expiry(20)).energyFlow).toEqual({ hub: {} });
});

it("keeps the newest 30 event ids of an appliance", () => {
  // These are 31 ids, with e29 twice. The oldest, e0, drops out and both e29 stay, so the limit
  // counts duplicates too.
  const ids = [...Array.from({ length: 30 }, (_, index) => `e${index}`), "e29"];
  const kept = after(...ids.map((eventID) => Actions.AppendELResEventIDs({ applianceID: "meter", eventID })));
  expect(kept.elResEventIds.meter).toEqual(ids.slice(1).reverse());
});

it.each([
  ["open", "success", "success", "UNLOCKED", undefined],
  ["open", "success", "jammed", undefined, "jammed"],
  ["open", "asleep", "jammed", undefined, "asleep"],
  ["close", "jammed", "success", "LOCKED", undefined],
  ["close", "asleep", "jammed", undefined, "asleep"],
  ["open", "success", undefined, "UNLOCKED", undefined],
  ["close", "jammed", undefined, undefined, "jammed"],
  ["close", undefined, undefined, undefined, undefined],
] as const)("reads a Qrio Lock's %s with %s and %s as %s or %s", (command_type, main, sub, result, error) => {
  // An undefined lock in a row stays undefined here, which stands for a lock that sent no report.
  const payload = {
    appliance_id: "door",
    command_type,
    main_lock: main && { error: main },
    sub_lock: sub && { error: sub },
  };
  const { control_res } = qrioReducer(
    undefined,
    Actions.QrioControlRes({ control_res: { type: "qrio.control.res", payload } }),
  );
  expect([control_res?.command_result, control_res?.command_error]).toEqual([result, error]);
});
