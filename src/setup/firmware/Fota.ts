/*
 * Carries out what the firmware flow decides during a Bluetooth set-up. The flow names an effect,
 * and the switch turns it into a Bluetooth action, a question to the cloud or a report in the
 * store. Only the cloud lookup sends its outcome back from here as an event. The other effects
 * merely dispatch.
 */
import { client } from "@/api/client";
import {
  blufiBluetoothScan,
  blufiBluetoothWillConnect2,
  blufiBluetoothWillDisconnect2,
  blufiPostFota,
  blufiPostStatus,
} from "@/blufi/shared";
import { blufiFotaComplete, blufiFotaErr, blufiFotaStep } from "@/blufi/state/actions";
import { useFlow } from "@/store/flow";
import { useAppDispatch } from "@/store/hooks";

import { logged } from "../kit/logged";
import { scanNameBySetupSelectDeviceModel } from "../state/scanName";
import { fotaFlow } from "./fotaFlow";

const SCAN_SECONDS = 5;
/** During a set-up the cloud offers an update only to firmware that is too old to work with. */
const SKIP_IF_AT_LEAST_MIN_VERSION = true;

/** This component runs the firmware step of a Bluetooth set-up. It renders nothing and reports in `blufi.fota`. */
export function Fota() {
  const dispatch = useAppDispatch();
  useFlow(fotaFlow, { step: "waiting" }, (effect, send) => {
    switch (effect.type) {
      case "show":
        return dispatch(blufiFotaStep(effect.step));
      case "askStatus":
        return dispatch(blufiPostStatus());
      case "lookUp":
        // Both outcomes become events, so the flow also hears of a failed lookup and can react to
        // it. The failure handler is the second argument of `then`, so it covers the request alone
        // and not an error thrown while sending `latest`.
        return client.GetFirmwareLatestInfo(SKIP_IF_AT_LEAST_MIN_VERSION, effect.model, effect.version).then(
          (source) => send({ type: "latest", source }),
          (error: Error) => send({ type: "lookupFailed", message: error.message }),
        );
      case "install":
        return dispatch(blufiPostFota(effect.source));
      // The name to scan for is derived from the model that the flow supplies, not from the one
      // chosen on screen.
      case "scan":
        return logged(
          dispatch(blufiBluetoothScan(scanNameBySetupSelectDeviceModel(effect.model), SCAN_SECONDS)),
          "the scan",
        );
      case "connect":
        return dispatch(blufiBluetoothWillConnect2(effect.id));
      case "disconnect":
        return logged(dispatch(blufiBluetoothWillDisconnect2(effect.id)), "disconnecting the hub");
      case "complete":
        return dispatch(blufiFotaComplete(effect.skipped));
      case "fail":
        return dispatch(blufiFotaErr(effect.err));
    }
  });
  // Mounting the component is what runs the flow, so it has to stay in the tree although it draws
  // nothing.
  return null;
}
