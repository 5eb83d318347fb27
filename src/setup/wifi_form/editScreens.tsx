import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { BlufiStateCondition } from "@/store/slices/blufi";

import { SelectedWifiForm } from "./SelectedWifiForm";

export const SetupWifiEditScreen = ({ params: { home }, navigation }: ScreenProps<"SetupWifiEdit">) => (
  <SelectedWifiForm
    isOldOvra
    itemId={GAScreenItemID.SetupWifi_Next_Button}
    onSubmitSuccess={() => navigation.navigate("SetupTapOvra", { home })}
  />
);

export function SetupOvraEWifiEditScreen({
  params: { home },
  navigation,
}: ScreenProps<"SetupOvraEWifiEditScreen">) {
  const isConnected = useAppSelector(({ blufi }) => blufi.condition === BlufiStateCondition.Connected);
  const [hasTried, setHasTried] = useState(false);
  const goOn = () => {
    // A connection that has failed would fail every further try, so the screen below looks for the hub anew.
    if (hasTried && !isConnected) return leaveOnce(navigation);
    setHasTried(true);
    navigation.navigate("SetupTapOvraE", { home, title: i18n.t("Wi-Fi Setup") });
  };
  return (
    <SelectedWifiForm
      isOldOvra={false}
      itemId={GAScreenItemID.SetupOvraEWifi_Next_Button}
      onSubmitSuccess={goOn}
    />
  );
}
