/*
 * Declares the payloads of the Blufi actions and offers short creators for most of them. The
 * declarations merge into the store's own ActionPayloads interface, which types both the Actions
 * factory used here and the cases of the reducer. A creator takes plain arguments and wraps them
 * in the payload object; the reducer then reads those fields directly from the action.
 */
import { Actions, type Nothing } from "@/store/action";
import type { BlufiDeviceStatus, DiscoveredPeripheral, FotaStep } from "@/store/slices/blufi";

import type { BlufiStateOnErrorReason } from "./codes";

/**
 * Because this file is itself a module, the block extends the store's module instead of replacing
 * it. The keys must match the names used on Actions and ActionType.
 */
declare module "@/store/action" {
  interface ActionPayloads {
    BlufiBluetoothInitialize: Nothing;
    /**
     * Starting a scan and starting to connect have no creator below, so callers need Actions
     * directly for these two.
     */
    BlufiBluetoothScanInitialize: { name: string; timeout: number; deviceId?: string };
    BlufiBluetoothDiscoverPeripherals: { peripherals: DiscoveredPeripheral[] };
    BlufiBluetoothConnecting: { peripheralID: string };
    BlufiBluetoothDidConnect: Nothing;
    BlufiBluetoothDidDisconnect: Nothing;
    BlufiReceiveDeviceCodeResponse: { deviceCodeResponse?: number };
    BlufiBluetoothOnError: { reason: BlufiStateOnErrorReason };
    BlufiBluetoothPreviousBleManagerState: { state: string };
    /**
     * Here status is the new value of a flag, unlike the device status in
     * BlufiStatusResponseAction.
     */
    BlufiBluetoothReturnToForegroundForCheckStatus: { status: boolean };
    BlufiBluetoothScanStopped: Nothing;
    BlufiStatusResponseAction: { status: BlufiDeviceStatus };
    BlufiFotaInitAction: Nothing;
    BlufiFotaStepAction: { step: FotaStep };
    BlufiFotaCompleteAction: { skipped: boolean };
    BlufiFotaErrAction: { err: string };
    BlufiBluetoothWiFiScanningAction: { scanning: boolean };
  }
}

export const blufiBluetoothInitialize = () => Actions.BlufiBluetoothInitialize();
export const blufiBluetoothDidConnect = () => Actions.BlufiBluetoothDidConnect();
export const blufiBluetoothDidDisconnect = () => Actions.BlufiBluetoothDidDisconnect();
export const blufiBluetoothScanStopped = () => Actions.BlufiBluetoothScanStopped();
export const blufiBluetoothOnError = (reason: BlufiStateOnErrorReason) =>
  Actions.BlufiBluetoothOnError({ reason });
/**
 * Pass the complete list, since the reducer replaces the previous one and does not append.
 */
export const blufiBluetoothDiscoverPeripherals = (peripherals: DiscoveredPeripheral[]) =>
  Actions.BlufiBluetoothDiscoverPeripherals({ peripherals });
export const blufiBluetoothPreviousBleManagerState = (state: string) =>
  Actions.BlufiBluetoothPreviousBleManagerState({ state });
export const blufiBluetoothReturnToForegroundForCheckStatus = (status: boolean) =>
  Actions.BlufiBluetoothReturnToForegroundForCheckStatus({ status });
export const blufiBluetoothWiFiScanning = (scanning: boolean) =>
  Actions.BlufiBluetoothWiFiScanningAction({ scanning });
/**
 * The argument may be undefined but can't be left out, so clearing the stored response is an
 * explicit step.
 */
export const blufiReceiveDeviceCodeResponse = (deviceCodeResponse: number | undefined) =>
  Actions.BlufiReceiveDeviceCodeResponse({ deviceCodeResponse });
export const blufiStatusResponse = (status: BlufiDeviceStatus) =>
  Actions.BlufiStatusResponseAction({ status });

export const blufiFotaInit = () => Actions.BlufiFotaInitAction();
export const blufiFotaStep = (step: FotaStep) => Actions.BlufiFotaStepAction({ step });
export const blufiFotaComplete = (skipped: boolean) => Actions.BlufiFotaCompleteAction({ skipped });
export const blufiFotaErr = (err: string) => Actions.BlufiFotaErrAction({ err });
