/*
 * Keeps the Blufi part of the store: the scan, the connection, the hub's last status and the
 * firmware update. changesOf maps an action to just the fields that it changes, and blufiReducer
 * merges these into the state. The merge is shallow, so cases that touch the nested fota object
 * copy its other fields themselves.
 */
import type { AppAction, AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { type BlufiState, BlufiStateCondition, FotaStep, initialBlufiState } from "@/store/slices/blufi";

/**
 * A field set to undefined in the result clears the stored value, whereas a field left out keeps
 * it. No result at all means that the action doesn't concern this state.
 */
function changesOf({ fota }: BlufiState, action: AppAction): Partial<BlufiState> | undefined {
  switch (action.type) {
    case ActionType.BlufiBluetoothScanInitialize:
      return {
        scanTimeout: action.timeout,
        scanName: action.name,
        scanDeviceId: action.deviceId,
        returnToForegroundForCheckStatus: false,
        // The scan starts when the adapter's state changes, so the next report has to count as a change.
        previousBleManagerState: undefined,
        peripherals: [],
        errorReason: undefined,
        scanning: true,
      };
    case ActionType.BlufiBluetoothDiscoverPeripherals:
      return { peripherals: action.peripherals };
    case ActionType.BlufiBluetoothScanStopped:
      return { scanning: false };
    case ActionType.BlufiBluetoothConnecting:
      return { condition: BlufiStateCondition.Connecting, connectPeripheralID: action.peripheralID };
    case ActionType.BlufiBluetoothDidConnect:
      return { condition: BlufiStateCondition.Connected };
    case ActionType.BlufiBluetoothDidDisconnect:
      // The error reason isn't listed, so it outlives the disconnection that may follow a failure.
      // The next scan or a full initialization clears it.
      return {
        condition: BlufiStateCondition.Disconnected,
        connectPeripheralID: undefined,
        status: undefined,
      };
    case ActionType.BlufiBluetoothOnError:
      return { condition: BlufiStateCondition.OnError, errorReason: action.reason };
    case ActionType.BlufiBluetoothPreviousBleManagerState:
      return { previousBleManagerState: action.state };
    case ActionType.BlufiBluetoothReturnToForegroundForCheckStatus:
      return { returnToForegroundForCheckStatus: action.status };
    case ActionType.BlufiBluetoothWiFiScanningAction:
      return { wifiScanning: action.scanning };
    case ActionType.BlufiReceiveDeviceCodeResponse:
      return { deviceCodeResponse: action.deviceCodeResponse };
    case ActionType.BlufiStatusResponseAction:
      return { status: action.status };
    case ActionType.BlufiFotaInitAction:
      // Only the update starts afresh here; connection and status stay as they are.
      return { fota: initialBlufiState.fota };
    case ActionType.BlufiFotaStepAction:
      return { fota: { ...fota, step: action.step } };
    case ActionType.BlufiFotaCompleteAction:
      return { fota: { ...fota, step: FotaStep.Complete, skipped: action.skipped } };
    case ActionType.BlufiFotaErrAction:
      // The step is kept, so the state still shows how far the update had come when the error
      // arrived.
      return { fota: { ...fota, err: action.err } };
    default:
      return undefined;
  }
}

export const blufiReducer: AppReducer<BlufiState> = (state = initialBlufiState, action) => {
  // A full reset replaces the state instead of merging, which also drops fields that no other case
  // clears.
  if (action.type === ActionType.BlufiBluetoothInitialize) return initialBlufiState;
  const changes = changesOf(state, action);
  // Returning the same object for foreign actions lets selectors that compare by reference see no
  // change.
  return changes ? { ...state, ...changes } : state;
};
