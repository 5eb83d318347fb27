import { describeError, logFailure } from "@/api/errors";
import { BlufiSession } from "@/blufi/shared/session/BlufiSession";
import { SerialQueueWriter } from "@/blufi/shared/session/SerialQueueWriter";
import { withSleep } from "@/blufi/shared/session/withSleep";
import {
  blufiBluetoothDidDisconnect,
  blufiBluetoothOnError,
  blufiBluetoothReturnToForegroundForCheckStatus,
} from "@/blufi/state/actions";
import { BlufiStateOnErrorReason as Reason } from "@/blufi/state/codes";
import { appState } from "@/platform/appState";
import { bluetooth, type BluetoothEvent, type Characteristic } from "@/platform/bluetooth";
import { afterAwake, clock } from "@/platform/clock";
import { phone } from "@/platform/phone";

import { BLUFI_SERVICE } from "./advertising";
import { handleNotification } from "./notifications";
import { createScanner } from "./scanner";
import type { ChannelStore } from "./store";

const WATCHDOG = 90_000;
const MTU = 128;
const SMALLEST_MTU = 20;

/** These phones grant a larger MTU and then do not keep to it. */
const isForceMtu20 = () =>
  phone.os === "android" && phone.apiLevel >= 29 && phone.manufacturer.toLowerCase() === "samsung";

const findCharacteristic = (all: Characteristic[], ...wanted: Characteristic["properties"]) =>
  all.find(
    ({ service, properties }) =>
      service === BLUFI_SERVICE && wanted.every((name) => properties.includes(name)),
  );

interface Connection {
  id: string;
  /** The session exists once the hub's characteristics are found. */
  session?: BlufiSession;
}

/** The channel alone owns the BluFi session, and turns the phone's Bluetooth events into actions. */
export function createChannel(store: ChannelStore) {
  const { dispatch, getState } = store;
  let connection: Connection | undefined;
  let stopWatchdog = () => {};

  function fail(reason: Reason) {
    stopWatchdog();
    dispatch(blufiBluetoothOnError(reason));
  }

  /** A failure on a connection that has ended must not affect the next one. */
  const failOn = (own: Connection) => (reason: Reason) => {
    if (connection === own) fail(reason);
  };

  function watched<Result>(own: Connection, operation: () => Promise<Result>): Promise<Result> {
    if (connection !== own) return Promise.reject(new Error("the connection has ended"));
    stopWatchdog();
    stopWatchdog = afterAwake(clock, WATCHDOG, () => fail(Reason.BLECommunicationStucked));
    return withSleep(operation);
  }

  async function openSession(own: Connection) {
    const { id } = own;
    const characteristics = await watched(own, () => bluetooth.retrieveServices(id));
    const notify = findCharacteristic(characteristics, "Read", "Notify");
    const write = findCharacteristic(characteristics, "Write");
    if (!notify || !write) return failOn(own)(Reason.NotFindCharacteristic);
    await watched(own, () => bluetooth.startNotification(id, notify));
    if (phone.os === "android") await watched(own, () => bluetooth.requestMtu(id, MTU));
    if (connection !== own) return;
    const writer = new SerialQueueWriter(
      async (bytes) => (connection === own ? bluetooth.write(id, write, bytes) : undefined),
      () => failOn(own)(Reason.WriteFail),
    );
    own.session = new BlufiSession(writer, isForceMtu20() ? SMALLEST_MTU : MTU);
    stopWatchdog();
    own.session.postSendTheNegotiationData();
  }

  function handleConnectPeripheral(id: string) {
    if (connection) return;
    const own = (connection = { id });
    openSession(own).catch((error: unknown) => {
      console.log("the session was not opened:", describeError(error));
      failOn(own)(Reason.HandleConnectPeripheralFail);
    });
    endUnwantedConnection();
  }

  function handleDisconnectPeripheral(id: string) {
    if (id !== (connection?.id ?? getState().blufi.connectPeripheralID)) return;
    connection = undefined;
    dispatch(blufiBluetoothDidDisconnect());
  }

  /** A logout or a reset of the slice loses the hub's id, and no scan finds a hub that stays connected. */
  function endUnwantedConnection() {
    if (!connection || connection.id === getState().blufi.connectPeripheralID) return;
    const { id } = connection;
    connection = undefined;
    stopWatchdog();
    withSleep(() => bluetooth.disconnect(id)).catch(logFailure("the hub was not disconnected:"));
  }

  function handleValue(id: string, bytes: Uint8Array) {
    const own = connection;
    if (own?.id !== id || !own.session) return;
    const isOpen = () => connection === own;
    handleNotification({ id, session: own.session, dispatch, getState, isOpen, fail: failOn(own) }, bytes);
  }

  const scanner = createScanner(store, fail);

  function handle(event: BluetoothEvent) {
    if (event.type === "state") scanner.handleDidUpdateState(event.state);
    else if (event.type === "discovered") scanner.handleDiscoverPeripheral(event.peripheral);
    else if (event.type === "scanStopped") scanner.handleStopScan();
    else if (event.type === "connected") handleConnectPeripheral(event.id);
    else if (event.type === "value") handleValue(event.id, event.bytes);
    else handleDisconnectPeripheral(event.id);
  }

  let lastAppState = appState.current();
  appState.subscribe((state) => {
    if (state === "active" && lastAppState !== "active") {
      dispatch(blufiBluetoothReturnToForegroundForCheckStatus(true));
      bluetooth.checkState();
    }
    lastAppState = state;
  });
  bluetooth.subscribe(handle);
  store.subscribe(endUnwantedConnection);

  return {
    session: () => connection?.session,
    prepareScan() {
      stopWatchdog();
      scanner.expectScan();
    },
  };
}
