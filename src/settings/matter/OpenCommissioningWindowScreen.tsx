/*
 * Puts a hub into pairing mode, so that another Matter app can add it. A press first asks
 * `pairingRefusal` for an obstacle, and without one sends the request and tells the user to switch
 * to the other app. A video shows the steps meanwhile.
 */
import { useEffect } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { DeviceCapability } from "@/model/device";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { newestDevice } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { tell } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";

import { HelpLink } from "../help/HelpLink";
import { pairingRefusal } from "./pairingRefusal";
import { PairingVideo } from "./tutorial/PairingVideo";

export function OpenCommissioningWindowScreen({
  params,
  navigation,
}: ScreenProps<"OpenCommissioningWindow">) {
  // The params hold the hub as it was when the screen was opened. The checks below depend on its
  // online state and its pairings, which may have changed since, so the store's newest copy is
  // used.
  const device = useAppSelector((state) => newestDevice(state, params.device));
  const { run } = useRequest();
  // A hub without Matter has nothing to do here, so the screen closes itself. The effect runs
  // again when the device changes.
  useEffect(() => {
    if (device.capabilityIncludes(DeviceCapability.HasMatter)) return;
    console.log(`unexpected device model: ${device.model()}`);
    leaveOnce(navigation);
  }, [device, navigation]);

  const startPairing = async () => {
    const refusal = pairingRefusal(device);
    if (refusal) return tell(refusal);
    // The success message depends on the result of `run`, so it doesn't appear when that is falsy.
    if (await run({ write: () => client.CommissioningWindowOpen(device) }))
      tell(
        i18n.t("Your device is ready. Please switch to an app such as Apple Home to proceed with pairing."),
      );
  };

  return (
    <Screen
      contentStyle={{ paddingTop: 32 }}
      footer={
        <>
          <Button
            itemId={GAScreenItemID.OpenCommissioningWindow_StartPairing_Button}
            label={i18n.t("Start pairing")}
            onPress={() => void startPairing()}
          />
          <HelpLink label={i18n.t("Settings in the Home App")} url={URLs.SettingsInAppleHome} />
        </>
      }
    >
      <PairingVideo />
    </Screen>
  );
}
