import { useRef, useState } from "react";

import { logEvent } from "@/api/analytics";
import {
  blufiBluetoothScan,
  blufiBluetoothStopScan2,
  blufiBluetoothWillConnect2,
  blufiBluetoothWillDisconnect2,
  blufiPostScanSmartmeter2,
} from "@/blufi/shared";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { useScreenNavigation } from "@/navigation/go";
import { random } from "@/platform/random";
import { Actions } from "@/store/action";
import { useFlow } from "@/store/flow";
import { useAppDispatch } from "@/store/hooks";
import { mayUseBluetooth } from "@/store/permissions";
import { useCountry } from "@/store/selectors";
import { tell } from "@/ui/dialogs";

import { clean } from "../route_b/routeBPair";
import type { RouteBEntry } from "../route_b/SetupSmartMeterForm";
import { selectApplianceIcon } from "../state/actions";
import { detectEchonetLiteAppliance, initScanEchonetLiteAppliance } from "../state/echonetLite";
import { SetupSmartMeterState } from "./setupStates";
import { type MeterEffect, type MeterEvent, smartMeterFlow } from "./smartMeterFlow";

const HUB_SEARCH_SECONDS = 5;

const EMPTY: RouteBEntry = { id: "", password: "", needToSave: true };

/** Carries out what `smartMeterFlow` decides. The pair stays here, out of the store. */
export function useSmartMeterSetup(device: Device) {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const country = useCountry();
  const [entry, setEntry] = useState(EMPTY);
  const isAsking = useRef(false);
  /** The confirmation stores its pair whenever it opens, so it gets each one only once. */
  const stored = useRef<RouteBEntry>(undefined);
  const forgetScanError = () => dispatch(Actions.StreamEchonetLiteScanError({}));

  function perform(effect: MeterEffect, send: (event: MeterEvent) => void) {
    switch (effect.type) {
      case "searchHub":
        forgetScanError();
        dispatch(initScanEchonetLiteAppliance());
        return dispatch(blufiBluetoothScan(device.hostname(), HUB_SEARCH_SECONDS, device.id));
      case "stopSearch":
        return dispatch(blufiBluetoothStopScan2());
      case "tellHubNotFound":
        return tell(
          i18n.t(
            "The target device was not found. Please remove and reconnect the device from the power outlet.",
          ),
        );
      case "connect":
        return dispatch(blufiBluetoothWillConnect2(effect.peripheralId));
      case "disconnect":
        return dispatch(blufiBluetoothWillDisconnect2(effect.peripheralId));
      case "sendScan": {
        const trackingId = random.uuid();
        const { id, password } = clean(entry);
        forgetScanError();
        send({ type: "sent", trackingId });
        return dispatch(blufiPostScanSmartmeter2(id, password, trackingId));
      }
      case "identify":
        return dispatch(detectEchonetLiteAppliance(effect.scanResponse, device)).then(
          (candidate) => send({ type: "identified", candidate }),
          (failure: Error) =>
            send({ type: "notIdentified", message: failure.message || i18n.t("Network Error") }),
        );
      case "confirm": {
        const { candidate: detectAndScan } = effect;
        const { needToSave, ...routeBAuth } = entry;
        const isStored = stored.current?.id === entry.id && stored.current.password === entry.password;
        if (needToSave) stored.current = entry;
        const { detectResponse } = detectAndScan;
        dispatch(
          selectApplianceIcon(("model" in detectResponse && detectResponse.model?.image) || "ico_other"),
        );
        return navigation.navigate("ConfirmSmartmeterAppliance", {
          detectAndScan,
          ovrae: device,
          routeBAuth,
          needToSave: needToSave && !isStored,
        });
      }
      case "log":
        return logEvent(effect.event);
    }
  }

  const [setup, send] = useFlow(
    smartMeterFlow,
    { device, stage: SetupSmartMeterState.WaitIdAndPassword, retryCount: 0 },
    perform,
  );

  async function submit(entered: RouteBEntry) {
    if (isAsking.current) return;
    setEntry(entered);
    isAsking.current = true;
    const isAllowed = await mayUseBluetooth(country).finally(() => (isAsking.current = false));
    if (isAllowed) send({ type: "submitted" });
  }

  return { setup, entry, submit, send };
}
