import { useEffect, useEffectEvent, useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { Linking, URLs } from "@/api/links";
import {
  blufiBluetoothInitialize,
  blufiBluetoothScan,
  blufiBluetoothStopScan2,
  blufiBluetoothWillConnect2,
  blufiBluetoothWillDisconnect2,
  blufiGetWifiList2,
  blufiPostStatus,
} from "@/blufi/shared";
import { blufiBluetoothOnError } from "@/blufi/state/actions";
import { BlufiStateOnErrorReason } from "@/blufi/state/codes";
import { i18n } from "@/i18n";
import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import { useFlow } from "@/store/flow";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { usePartner } from "@/store/selectors";
import { OvraESetupConnectingStep as Step } from "@/store/slices/setup";
import { ask, tell } from "@/ui/dialogs";

import { logged } from "../kit/logged";
import { ovraESetupConnectingStep, setupDeviceDisplayName } from "../state/actions";
import { scanNameBySetupSelectDeviceModel } from "../state/scanName";
import { type Failure, type FindEffect, findHubFlow } from "./findHubFlow";

const SCAN_SECONDS = 5;

const HELP = {
  timeout: { url: URLs.WiFiListTimeout, ITEM_ID: GAScreenItemID.ScanOvraEConnectingTimeoutHelpLink },
  notFound: { url: URLs.DeviceNotFound, ITEM_ID: GAScreenItemID.ScanOvraEConnectingStepHelpLink },
};

export function useFindHub() {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const model = useAppSelector(({ setup }) => setup.selectDeviceModel);
  const step = useAppSelector(({ setup }) => setup.ovraESetupConnectingStep);
  const partner = usePartner();
  const [isTelling, setIsTelling] = useState(false);
  const moveTo = (next: Step) => dispatch(ovraESetupConnectingStep(next));

  function search() {
    moveTo(Step.Wait);
    dispatch(blufiBluetoothInitialize());
    dispatch(blufiBluetoothScan(scanNameBySetupSelectDeviceModel(model), SCAN_SECONDS)).catch(() =>
      dispatch(blufiBluetoothOnError(BlufiStateOnErrorReason.BluetoothNotEnable)),
    );
    moveTo(Step.Scanning);
  }

  async function offerSettings(failure: Failure) {
    if (await ask({ ...failure, label: i18n.t("Settings") }))
      void logged(Linking.openSettings(), "opening the settings");
    leaveOnce(navigation);
  }

  function report(failure: Failure) {
    if (!navigation.isFocused()) return;
    setIsTelling(true);
    if (failure.help === "settings") return offerSettings(failure);
    const help = failure.help && HELP[failure.help];
    const openHelp = ({ url, ITEM_ID }: (typeof HELP)[keyof typeof HELP]) => {
      setIsTelling(false);
      void logged(
        Linking.openURL(url, { SCREEN_NAME: "ScanOvraE", ITEM_ID, PARTNER: partner }),
        "opening the help",
      );
    };
    tell(failure, () => leaveOnce(navigation), help && (() => openHelp(help)));
  }

  function perform(effect: FindEffect) {
    switch (effect.type) {
      case "search":
        return search();
      case "connect":
        moveTo(Step.Connecting);
        return dispatch(blufiBluetoothWillConnect2(effect.id));
      case "askStatus":
        moveTo(Step.GetStatus);
        return dispatch(blufiPostStatus());
      case "askNetworks":
        dispatch(setupDeviceDisplayName(effect.displayName));
        moveTo(Step.GetWiFiList);
        return dispatch(blufiGetWifiList2());
      case "found":
        return moveTo(Step.Done);
      case "fail":
        return report(effect.failure);
      case "letGo":
        void logged(dispatch(blufiBluetoothStopScan2()), "stopping the scan");
        return logged(dispatch(blufiBluetoothWillDisconnect2(effect.id)), "disconnecting the hub");
    }
  }

  const [{ hasBegun, failure }, send] = useFlow(findHubFlow, { hasBegun: false }, perform);
  const onFocus = useEffectEvent(() => send({ type: "focused" }));
  useEffect(() => navigation.addListener("focus", () => onFocus()), [navigation]);

  return {
    step: hasBegun ? step : Step.Wait,
    failure,
    /** An alert tells of the failure, so the page need not say the same behind it. */
    isTelling,
    tryAgain: () => send({ type: "tryAgain" }),
  };
}
