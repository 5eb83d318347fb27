import { describeError } from "@/api/errors";
import { bluetooth } from "@/platform/bluetooth";
import { phone } from "@/platform/phone";
import { Actions } from "@/store/action";
import type { AppDispatch, AppThunk } from "@/store/rootState";
import { store } from "@/store/store";

import {
  blufiBluetoothOnError,
  blufiBluetoothWiFiScanning,
  blufiReceiveDeviceCodeResponse,
} from "../state/actions";
import { BlufiStateOnErrorReason as Reason } from "../state/codes";
import { createChannel } from "./channel/createChannel";
import type { BlufiSession, FirmwareSource } from "./session/BlufiSession";
import { withSleep } from "./session/withSleep";

type Command = AppThunk<Promise<void>>;

/** The first scan creates the channel, so that a launch without a set-up loads no Bluetooth and no cipher. */
let channel: ReturnType<typeof createChannel> | undefined;

/** Every connection has a session of its own, and there is none while no hub is connected. */
export const currentBlufiSession = (): BlufiSession | undefined => channel?.session();

const succeeds = (operation: Promise<void>) =>
  operation.then(
    () => true,
    (error: unknown) => {
      console.log("Bluetooth refused:", describeError(error));
      return false;
    },
  );

/** Prepares the search; it starts when the adapter reports that it is on. `name` is a regular expression. */
export const blufiBluetoothScan =
  (name: string, timeout: number, deviceId?: string): Command =>
  async (dispatch) => {
    (channel ??= createChannel(store)).prepareScan();
    dispatch(Actions.BlufiBluetoothScanInitialize({ name, timeout, deviceId }));
    if (phone.os === "android" && !(await succeeds(bluetooth.enable())))
      return void dispatch(blufiBluetoothOnError(Reason.BluetoothNotEnable));
    await bluetooth.start();
  };

export const blufiBluetoothStopScan2 = (): Command => () => withSleep(() => bluetooth.stopScan());

export const blufiBluetoothWillConnect2 =
  (peripheralID: string): Command =>
  async (dispatch, getState) => {
    if (getState().blufi.connectPeripheralID)
      return void dispatch(blufiBluetoothOnError(Reason.AlreadyConnected));
    dispatch(Actions.BlufiBluetoothConnecting({ peripheralID }));
    const isConnected = await succeeds(withSleep(() => bluetooth.connect(peripheralID)));
    if (!isConnected && getState().blufi.connectPeripheralID === peripheralID)
      dispatch(blufiBluetoothOnError(Reason.ConnectFail));
  };

export const blufiBluetoothWillDisconnect2 =
  (peripheralId: string | undefined): Command =>
  async () => {
    if (peripheralId) await withSleep(() => bluetooth.disconnect(peripheralId));
  };

/** A command never rejects, and the hub's answer arrives as a change of the slice. */
const command =
  (failure: Reason, send: (session: BlufiSession, dispatch: AppDispatch) => void): Command =>
  async (dispatch) => {
    const session = currentBlufiSession();
    if (!session) return void dispatch(blufiBluetoothOnError(Reason.SessionNotExist));
    try {
      send(session, dispatch);
    } catch (error) {
      console.log(`${Reason[failure]}:`, describeError(error));
      if (failure === Reason.GetWifiListFail) dispatch(blufiBluetoothWiFiScanning(false));
      dispatch(blufiBluetoothOnError(failure));
    }
  };

export const blufiGetWifiList2 = () =>
  command(Reason.GetWifiListFail, (open, dispatch) => {
    dispatch(blufiBluetoothWiFiScanning(true));
    open.postGetTheWiFiList();
  });

export const blufiSetupWifi2 = (ssid: string | undefined, password: string | undefined) =>
  command(Reason.SetupWifiFail, (open, dispatch) => {
    if (!ssid) return void dispatch(blufiBluetoothOnError(Reason.SetupWifiSsidIsNotSet));
    open.postSendTheSSIDForSTAmode(ssid);
    open.postSendThePasswordForSTAMode(password);
    open.postConnectESP32ToTheAP();
  });

export const blufiPostDeviceCode2 = (deviceCode: string | undefined) =>
  command(Reason.PostDeviceCodeFail, (open, dispatch) => {
    if (!deviceCode) return void dispatch(blufiBluetoothOnError(Reason.PostDeviceCodeDeviceCodeIsNotSet));
    dispatch(blufiReceiveDeviceCodeResponse(undefined));
    open.postDeviceCode(deviceCode);
  });

export const blufiPostScanSmartmeter2 = (username: string, password: string, trackingId: string) =>
  command(Reason.PostScanSmartmeterFail, (open) => open.postScanSmartmeter(username, password, trackingId));

export const blufiPostStatus = () => command(Reason.PostStatusFail, (open) => open.postStatus());

export const blufiPostFota = (source: FirmwareSource) =>
  command(Reason.PostFotaFail, (open) => open.postFota(source));
