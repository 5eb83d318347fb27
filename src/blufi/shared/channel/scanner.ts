import { describeError } from "@/api/errors";
import { withSleep } from "@/blufi/shared/session/withSleep";
import {
  blufiBluetoothDiscoverPeripherals,
  blufiBluetoothPreviousBleManagerState,
  blufiBluetoothReturnToForegroundForCheckStatus,
  blufiBluetoothScanStopped,
} from "@/blufi/state/actions";
import { BlufiStateOnErrorReason as Reason } from "@/blufi/state/codes";
import { type AdapterState, bluetooth, type Peripheral } from "@/platform/bluetooth";
import { phone } from "@/platform/phone";

import { BLUFI_SERVICE, MATTER_MODELS, MATTER_SERVICE, recognise, withPeripheral } from "./advertising";
import type { ChannelStore } from "./store";

const toLongUuid = (short: string) => `0000${short}-0000-1000-8000-00805f9b34fb`;

/** Waiting won't help in these adapter states. */
const UNUSABLE: Partial<Record<AdapterState, Reason>> = {
  off: Reason.BluetoothTurnOff,
  unauthorized: Reason.BluetoothNotAllowed,
  unsupported: Reason.BluetoothNotEnable,
};

/** Follows the adapter, starts the scan that the store asks for once the adapter is on, and lists what is heard. */
export function createScanner({ dispatch, getState }: ChannelStore, fail: (reason: Reason) => void) {
  let isScanDue = false;

  /** The chosen model outlives its set-up, so it must not widen the search for an installed hub. */
  function isMatter() {
    const { blufi, setup } = getState();
    return !blufi.scanDeviceId && MATTER_MODELS.includes(setup.selectDeviceModel);
  }

  async function scan() {
    // Android's filter misses advertisers that name a service in their service data only.
    const withMatter = phone.os === "ios" ? [BLUFI_SERVICE, MATTER_SERVICE] : [];
    const services = isMatter() ? withMatter : [BLUFI_SERVICE];
    isScanDue = false;
    try {
      await bluetooth.scan(services.map(toLongUuid), getState().blufi.scanTimeout);
    } catch (error) {
      console.log("the scan did not start:", describeError(error));
      dispatch(blufiBluetoothScanStopped());
    }
  }

  return {
    expectScan() {
      isScanDue = true;
    },

    handleDidUpdateState(state: AdapterState) {
      const {
        previousBleManagerState: previous,
        returnToForegroundForCheckStatus: isBack,
        scanning,
      } = getState().blufi;
      dispatch(blufiBluetoothPreviousBleManagerState(state));
      dispatch(blufiBluetoothReturnToForegroundForCheckStatus(false));
      const wasUsable = previous !== undefined && previous !== "off";
      if (state === "off" && (wasUsable || (isBack && phone.os === "ios")))
        return fail(Reason.BluetoothTurnOff);
      if (state === previous || !scanning) return;
      if (state === "on") return void withSleep(scan);
      const reason = UNUSABLE[state];
      if (reason !== undefined) fail(reason);
    },

    handleDiscoverPeripheral(peripheral: Peripheral) {
      const { scanName, peripherals } = getState().blufi;
      const heard = recognise(peripheral, { scanName, isMatter: isMatter(), os: phone.os });
      const listed = heard ? withPeripheral(peripherals, heard) : peripherals;
      if (listed !== peripherals) dispatch(blufiBluetoothDiscoverPeripherals(listed));
    },

    /** The end of an earlier scan says nothing of the one that is about to start. */
    handleStopScan() {
      if (!isScanDue) dispatch(blufiBluetoothScanStopped());
    },
  };
}
