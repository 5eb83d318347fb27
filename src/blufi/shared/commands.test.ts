import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { bluetooth } from "@/platform/bluetooth";
import { emit } from "@/platform/bluetooth/common";
import { setupSelectDeviceModel } from "@/setup/state/actions";
import { setupReducer } from "@/setup/state/reducers";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { BlufiStateCondition } from "@/store/slices/blufi";
import { store } from "@/store/store";

import { blufiBluetoothInitialize } from "../state/actions";
import { BlufiStateOnErrorReason as Reason } from "../state/codes";
import { blufiReducer } from "../state/reducer";
import {
  blufiBluetoothScan,
  blufiBluetoothWillConnect2,
  blufiPostStatus,
  blufiSetupWifi2,
  currentBlufiSession,
} from "./commands";

// These tests run the commands and their channel against a hub that says only what a test makes it say.

vi.mock("@/store/store", async () => (await import("@/store/testing")).createTestStore());

const { dispatch } = store;
const radio = vi.mocked(bluetooth);
const blufi = () => store.getState().blufi;
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
const says = (id: string, hex: string) => emit({ type: "value", id, bytes: Buffer.from(hex, "hex") });

async function connect() {
  void dispatch(blufiBluetoothWillConnect2("hub"));
  await pass(2000);
}

/** The hub sends its public key, then acknowledges the operating mode. */
async function shakeHands() {
  says("hub", "0104000105");
  await pass(400);
  says("hub", "0004010105");
  await pass(400);
}

beforeEach(async () => {
  vi.useFakeTimers();
  vi.spyOn(console, "log").mockImplementation(() => {});
  vi.spyOn(console, "debug").mockImplementation(() => {});
  vi.spyOn(client, "GetBLEAuthToken").mockResolvedValue({ token: "open sesame" });
  for (const name of ["scan", "startNotification", "requestMtu", "write", "disconnect"] as const)
    vi.spyOn(bluetooth, name).mockResolvedValue();
  vi.spyOn(bluetooth, "connect").mockImplementation(async (id) => emit({ type: "connected", id }));
  vi.spyOn(bluetooth, "retrieveServices").mockResolvedValue([
    { service: "ffff", characteristic: "one", properties: ["Read", "Notify", "Write"] },
  ]);

  store.replaceReducer(createRootReducer({ ...stillFeatures, blufi: blufiReducer, setup: setupReducer }));
  dispatch(setupSelectDeviceModel("Ovra-nano1"));
  await dispatch(blufiBluetoothScan("^Ovra", 5, "hub-1"));
  await pass(200);
  const manufacturerData = Uint8Array.of(10, 0xff, ...Buffer.from("9W225020"), 3);
  const advertising = { serviceUUIDs: ["ffff"], manufacturerData };
  emit({ type: "discovered", peripheral: { id: "hub", name: "Ovra-E", advertising } });
});

afterEach(() => {
  dispatch(blufiBluetoothInitialize());
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it("shows an installed hub the cloud's token, and does not listen for Matter hubs meanwhile", async () => {
  expect(radio.scan.mock.calls).toEqual([[["0000ffff-0000-1000-8000-00805f9b34fb"], 5]]);
  await connect();
  await shakeHands();
  expect(blufi().condition).toBe(BlufiStateCondition.Connected);
  expect(Buffer.from(radio.write.mock.lastCall![2]).toString("latin1")).toMatch(/auth.*open sesame$/s);
});

it("pays no heed to another peripheral while a session stands", async () => {
  await connect();
  says("stranger", "ff");
  emit({ type: "disconnected", id: "stranger" });
  await shakeHands();
  expect(blufi()).toMatchObject({ condition: BlufiStateCondition.Connected, errorReason: undefined });
  emit({ type: "disconnected", id: "hub" });
  expect([blufi().condition, currentBlufiSession()]).toEqual([BlufiStateCondition.Disconnected, undefined]);
});

const refused = new Error("refused");

it.each<[keyof typeof Reason, { before?: () => unknown; after?: () => unknown }]>([
  ["ConnectFail", { before: () => radio.connect.mockRejectedValue(refused) }],
  ["NotFindCharacteristic", { before: () => radio.retrieveServices.mockResolvedValue([]) }],
  ["HandleConnectPeripheralFail", { before: () => radio.requestMtu.mockRejectedValue(refused) }],
  [
    "BLECommunicationStucked",
    { before: () => radio.startNotification.mockReturnValue(new Promise(() => {})) },
  ],
  ["WriteFail", { before: () => radio.write.mockRejectedValue(refused) }],
  [
    "BLEAuthTokenGetFail",
    { before: () => vi.mocked(client).GetBLEAuthToken.mockRejectedValue(refused), after: shakeHands },
  ],
  ["AlreadyConnected", { after: connect }],
  ["BlufiSessionUpdateResultUndefined", { after: () => says("hub", "00") }],
  ["SessionDecodeResultIsNotExist", { after: () => says("hub", "4904000101") }],
  ["SessionCheckAckResultIsUndefined", { after: () => says("hub", "0004000109") }],
  ["BluetoothTurnOff", { after: () => emit({ type: "state", state: "off" }) }],
  [
    "SessionNotExist",
    {
      after: () => {
        emit({ type: "disconnected", id: "hub" });
        return dispatch(blufiPostStatus());
      },
    },
  ],
  ["SetupWifiSsidIsNotSet", { after: () => dispatch(blufiSetupWifi2("", "secret")) }],
  ["SetupWifiFail", { after: () => dispatch(blufiSetupWifi2("before the key", "")) }],
])("reports %s, and no second failure after it", async (reason, { before, after }) => {
  before?.();
  await connect();
  await after?.();
  await pass(200_000);
  expect(blufi()).toMatchObject({ condition: BlufiStateCondition.OnError, errorReason: Reason[reason] });
});

it("lets go of a hub that a fresh start of the slice has forgotten", async () => {
  await connect();
  dispatch(blufiBluetoothInitialize());
  await pass(200);
  expect([radio.disconnect.mock.calls, currentBlufiSession()]).toEqual([[["hub"]], undefined]);
});
