import { useState } from "react";

import {
  blufiBluetoothWillDisconnect2,
  blufiPostDeviceCode2,
  blufiPostStatus,
  blufiSetupWifi2,
  currentBlufiSession,
  fotaStepMsg,
} from "@/blufi/shared";
import { blufiFotaInit } from "@/blufi/state/actions";
import { i18n } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useFlow } from "@/store/flow";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { FotaStep } from "@/store/slices/blufi";
import { tell } from "@/ui/dialogs";
import { useKeepAwake, useOnForeground } from "@/ui/hooks";
import { LoadingOverlay } from "@/ui/sheets";

import { Fota } from "../firmware/Fota";
import { ChosenHub } from "../kit/ChosenHub";
import { logged } from "../kit/logged";
import { useCompletion } from "../kit/useCompletion";
import { SetupPage } from "../shared/SetupPage";
import { askForRegistration } from "../state/askCloud";
import { createDeviceCode, storeNewDevice } from "../state/requests";
import { toMacText } from "../wifi_form/SetupMacAddressScreen";
import { type ProvisionEffect, type ProvisionEvent, provisionFlow } from "./provisionFlow";

export function SetupTapOvraEScreen({
  params: { home, skipWiFiWaiting },
  navigation,
}: ScreenProps<"SetupTapOvraE">) {
  const dispatch = useAppDispatch();
  const { fota, status, connectPeripheralID } = useAppSelector(({ blufi }) => blufi);
  const device = useAppSelector(({ setup }) => setup.deviceDisplayName);
  // The status is gone when the connection is.
  const [hub] = useState(() => ({ serial: status?.sn, mac: status?.address && toMacText(status.address) }));
  const complete = useCompletion(home);
  useKeepAwake();

  async function perform(effect: ProvisionEffect, send: (event: ProvisionEvent) => void) {
    const back = () => leaveOnce(navigation);
    switch (effect.type) {
      case "forgetUpdate":
        return dispatch(blufiFotaInit());
      case "sendNetwork":
        return dispatch(blufiSetupWifi2(effect.ssid, effect.password));
      case "askStatus":
        return currentBlufiSession() && dispatch(blufiPostStatus());
      case "createCode":
        return dispatch(createDeviceCode(home)).then(
          () => send({ type: "codeCreated" }),
          (error: unknown) => send({ type: "codeFailed", error }),
        );
      case "sendCode":
        return dispatch(blufiPostDeviceCode2(effect.code));
      case "askCloud":
        return send(await dispatch(askForRegistration(home, hub)));
      case "complete":
        await dispatch(storeNewDevice(home, effect.device));
        await logged(dispatch(blufiBluetoothWillDisconnect2(connectPeripheralID)), "disconnecting the hub");
        send({ type: "completed" });
        return complete(effect.device);
      case "fail":
        return tell(effect.words, back);
      case "tellAPIFailure":
        return showAPIAlert(effect.error, { onOKButtonPress: back });
    }
  }

  const [{ step }, send] = useFlow(provisionFlow, { step: "joining", hub, skipWiFiWaiting }, perform);
  useOnForeground(() => send({ type: "foregrounded" }));
  const registering = i18n.t("Registering this {{device}}", { device });
  const caption = {
    joining: i18n.t("Connecting to Wi-Fi"),
    updating: fotaStepMsg(device, fota.step, status),
    registering,
    asking: registering,
    completing: registering,
    ended: "",
  }[step];

  return (
    <SetupPage
      picture={
        <ChosenHub
          state={step === "updating" && fota.step === FotaStep.DoingFota ? "updating" : "waitingWiFi"}
        />
      }
      title={i18n.t("Almost there!")}
    >
      {step === "updating" && <Fota />}
      <LoadingOverlay caption={caption} visible={step !== "ended"} />
    </SetupPage>
  );
}
