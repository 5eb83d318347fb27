import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { NetworkStatus } from "@/blufi/state/codes";
import { i18n, type TextKey } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import type { BlufiDeviceStatus } from "@/store/slices/blufi";
import { OvraESetupConnectingStep as Step } from "@/store/slices/setup";
import { Button } from "@/ui/buttons";
import { getTestID } from "@/ui/utils";

import { ChosenHub } from "../kit/ChosenHub";
import { FooterLink } from "../kit/texts";
import { ScanningView } from "../shared/ScanningView";
import { SetupPage } from "../shared/SetupPage";
import { useFindHub } from "./useFindHub";

const PROGRESS: Partial<Record<Step, [title: TextKey, message?: TextKey, footer?: TextKey]>> = {
  [Step.Scanning]: [
    "Looking for a device",
    "This may take a few seconds...",
    "If the screen does not proceed, please make sure that Bluetooth and location permissions are granted from the Settings app.",
  ],
  [Step.Connecting]: ["Connecting to the device"],
  [Step.GetStatus]: ["Connecting to the device"],
  [Step.GetWiFiList]: ["Retrieving Wi-Fi list"],
};

const ON_NETWORK: number[] = [
  NetworkStatus.WIFI_CONNECT_TO_AP,
  NetworkStatus.WIFI_GOT_IP,
  NetworkStatus.WIFI_CONNECTED,
];

/** A nano or a Tivan may have got its network from a Matter controller. */
const isOnNetwork = (status: BlufiDeviceStatus | undefined) =>
  status !== undefined && /^(0W1|8W3)[0-9]{11}$/.test(status.sn) && ON_NETWORK.includes(status.network);

function FoundView({ params: { home }, navigation }: ScreenProps<"ScanOvraE">) {
  const device = useAppSelector(({ setup }) => setup.deviceDisplayName);
  const skipWiFiWaiting = useAppSelector(({ blufi }) => isOnNetwork(blufi.status));
  // The hub may be lost before the button is pressed, and the store forgets a lost hub.
  const [hubId] = useState(useAppSelector(({ blufi }) => blufi.connectPeripheralID));
  const setUp = () =>
    skipWiFiWaiting
      ? navigation.navigate("SetupTapOvraE", { home, skipWiFiWaiting })
      : navigation.navigate("SetupOvraEWifiEditScreen", { home, hubId });
  const footer = (
    <>
      <Button
        itemId={GAScreenItemID.ScanOvraE_SetThisDevice_Button}
        label={i18n.t("Set this device")}
        onPress={setUp}
        testID={getTestID("ScanOvraEScreen_NextButton")}
      />
      <FooterLink
        label={i18n.t("Select other devices")}
        onPress={() => navigation.navigate("ScanOvraEList")}
      />
    </>
  );
  return (
    <SetupPage
      description={i18n.t("Do you want to set up this {{device}}?", { device })}
      footer={footer}
      picture={<ChosenHub state="connected" />}
      testID="ScanOvraEScreen_HeaderLabel"
      title={i18n.t("Device found")}
    />
  );
}

export function ScanOvraEScreen(props: ScreenProps<"ScanOvraE">) {
  const { step, failure, isTelling, tryAgain } = useFindHub();
  if (failure) {
    const words = isTelling
      ? { title: "", body: "" }
      : { title: i18n.t("Connecting Error"), body: failure.message };
    return <ScanningView error={{ ...words, onTryAgain: tryAgain }} message="" title="" />;
  }
  if (step === Step.Done) return <FoundView {...props} />;
  const [title = "", message = "", footer] = (PROGRESS[step] ?? []).map((key) => key && i18n.t(key));
  return <ScanningView footer={footer} message={message} title={title} />;
}
