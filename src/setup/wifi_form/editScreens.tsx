import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { blufiBluetoothWillConnect2, blufiBluetoothWillDisconnect2, blufiPostStatus } from "@/blufi/shared";
import { i18n } from "@/i18n";
import { OvraProvisioningFailureReason as Reason } from "@/model/ovraStatus";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useFlow } from "@/store/flow";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useCountry } from "@/store/selectors";
import { BlufiStateCondition } from "@/store/slices/blufi";
import { useOnChange, useWhileFocused } from "@/ui/hooks";
import { LoadingOverlay } from "@/ui/sheets";

import { tellSetupFailure } from "../access_point/dialogs";
import { reconnectFlow } from "../bluetooth/reconnectFlow";
import { logged } from "../kit/logged";
import { SelectedWifiForm } from "./SelectedWifiForm";

export function SetupWifiEditScreen({ params: { home }, navigation }: ScreenProps<"SetupWifiEdit">) {
  const country = useCountry();
  const [isLost, setLost] = useState(false);
  useOnChange(
    useAppSelector(({ setup }) => setup.connectedToOvra),
    (isConnected) => setLost(!isConnected),
  );
  useWhileFocused(() => {
    if (!isLost) return;
    // A look away must not tell it again.
    setLost(false);
    // The screen below joins the hub's access point again.
    tellSetupFailure(Reason.APP_REASON_DISCONNECTED_WIFI, country, () => leaveOnce(navigation));
  }, isLost);
  return (
    <SelectedWifiForm
      isOldOvra
      itemId={GAScreenItemID.SetupWifi_Next_Button}
      onSubmitSuccess={() => navigation.navigate("SetupTapOvra", { home })}
    />
  );
}

export function SetupOvraEWifiEditScreen({
  params: { home, hubId },
  navigation,
}: ScreenProps<"SetupOvraEWifiEditScreen">) {
  const dispatch = useAppDispatch();
  const condition = useAppSelector(({ blufi }) => blufi.condition);
  const [hasTried, setHasTried] = useState(false);
  const goOn = () => {
    setHasTried(true);
    navigation.navigate("SetupTapOvraE", { home, title: i18n.t("Wi-Fi Setup") });
  };

  // The hub loses a phone that goes to another room, where the password may hang on the wall.
  const [{ step }, send] = useFlow(reconnectFlow, { step: "idle" }, ({ type }, sendBack) => {
    switch (type) {
      case "connect":
        return hubId && dispatch(blufiBluetoothWillConnect2(hubId)).then(() => sendBack({ type: "reached" }));
      case "askStatus":
        return dispatch(blufiPostStatus());
      case "goOn":
        return goOn();
      case "giveUp":
        void logged(dispatch(blufiBluetoothWillDisconnect2(hubId)), "giving the connection up");
        // The screen below looks for the hub anew.
        return leaveOnce(navigation);
    }
  });
  const submit = () => {
    if (hubId && condition === BlufiStateCondition.Disconnected) send({ type: "wanted" });
    // A connection that has failed would fail every further try.
    else if (hasTried && condition !== BlufiStateCondition.Connected) leaveOnce(navigation);
    else goOn();
  };
  return (
    <>
      <SelectedWifiForm
        isOldOvra={false}
        itemId={GAScreenItemID.SetupOvraEWifi_Next_Button}
        onSubmitSuccess={submit}
      />
      <LoadingOverlay caption={i18n.t("Connecting to the device")} visible={step !== "idle"} />
    </>
  );
}
