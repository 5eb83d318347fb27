/*
 * Asks the hub to bond with a Bluetooth appliance or to give the bond up. The screens hand the
 * appliance's id and a way out to `useParing` or `useUnparing`, and get back a `start` for the
 * button and a flag for the overlay. The way out is what differs: setup closes its flow, later
 * pairing returns to the hub's settings, and unpairing either closes its flow or goes back one
 * step.
 */
import type { ReactNode } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n, type TextKey } from "@/i18n";
import { backTo, closeFlow, leaveUnasked, openIn } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { Alert } from "@/platform/alert";
import { useAppSelector } from "@/store/hooks";
import { Button, OutlinedButton } from "@/ui/buttons";
import { useBackGuard } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { LoadingOverlay } from "@/ui/sheets";
import { BodyText, DescriptionText } from "@/ui/text";

import {
  isBonded,
  MaxPairedBleAppliancesCount,
  usePairableBleAppliances,
} from "../shared/pairableBleAppliances";
import { useParing, useUnparing } from "./useBond";

/**
 * Both pairing screens share this layout. The children become the footer, so each screen brings
 * its own buttons.
 */
const PairingPage = ({
  text,
  isWaiting,
  children,
}: {
  text: TextKey;
  isWaiting: boolean;
  children: ReactNode;
}) => (
  <Screen footer={children} margin={24}>
    <LoadingOverlay visible={isWaiting} />
    <BodyText style={{ marginVertical: 24 }}>{i18n.t(text)}</BodyText>
    <DescriptionText tone="secondary">
      {i18n.t(
        "Please refer to the instructions of the target Bluetooth® Low Energy device for how to start pairing mode.",
      )}
    </DescriptionText>
  </Screen>
);

/** Pairing is the last step of adding a Bluetooth device. */
export function BleDeviceSetupPairingScreen({
  params: { device, appliance },
  navigation,
}: ScreenProps<"BleDeviceSetupPairing">) {
  // The route carries the hub and the appliance's id but no home, so the home is read from the
  // store.
  const home = useAppSelector(({ account }) => account.home);
  const bonded = usePairableBleAppliances(home, device).filter(isBonded);
  // Serves the Skip button and also the end of a successful pairing. The focus check makes a
  // second call harmless once the flow is closing. `leaveUnasked` wraps the closing because the
  // back guard below is on.
  const close = () => navigation.isFocused() && leaveUnasked(() => closeFlow(navigation));
  const { start, isWaiting } = useParing(appliance.id, close);
  // The appliance exists by now, and the screen before this one would create it again.
  useBackGuard(true);

  // The room on the hub is checked before any command is sent. With a limit of 3, two bonded
  // appliances let `start` run, while three bring the alert.
  const pair = () => {
    if (bonded.length < MaxPairedBleAppliancesCount) return start();
    // The unpairing stack opens above this screen, which stays where it is. After making room the
    // user comes back here and taps the pairing button again; pairing doesn't start by itself.
    const makeRoom = () =>
      openIn("RootSelectBleUnpairingAppliance", "SelectBleUnpairingAppliance", { home, device });
    Alert.alert(
      i18n.t("Cannot pair"),
      i18n.t(
        "Up to 3 Bluetooth® Low Energy devices can be paired. Please unpair the currently paired device before pairing.",
      ),
      [
        { text: i18n.t("Later"), style: "cancel" },
        { text: i18n.t("Select Now"), onPress: makeRoom },
      ],
    );
  };

  return (
    <PairingPage
      isWaiting={isWaiting}
      text={
        "If the target Bluetooth® Low Energy device requires pairing, set the Bluetooth® Low Energy device to pairing mode and then tap the pairing button at the bottom of the screen.\n\nIf pairing is not required, tap the Skip button."
      }
    >
      <Button
        itemId={GAScreenItemID.BLEDeviceSetupPairing_BLEPairing_Button}
        label={i18n.t("BLE_Pairing")}
        onPress={pair}
        outlined
      />
      <Button
        itemId={GAScreenItemID.BLEDeviceSetupPairing_Skip_Button}
        label={i18n.t("Skip")}
        onPress={close}
      />
    </PairingPage>
  );
}

/** Pairs a device later, from the settings of its hub. */
export function BleAppliancePairingScreen({
  params: { appliance },
  navigation,
}: ScreenProps<"BleAppliancePairing">) {
  // When the hub's settings are among the routes of this navigator, the screen returns straight to
  // them, past the list in which the appliance was chosen. Otherwise there is no such route to go
  // back to, and the first screen of the stack is the way out.
  const { start, isWaiting } = useParing(appliance.id, () => {
    if (navigation.getState().routes.some(({ name }) => name === "SettingsDevice"))
      backTo(navigation, "SettingsDevice");
    else navigation.popToTop();
  });
  return (
    <PairingPage
      isWaiting={isWaiting}
      text="After setting the Bluetooth® Low Energy device to pairing mode, tap the pairing button at the bottom of the screen."
    >
      <Button
        itemId={GAScreenItemID.BleAppliance_BLEPairing_Button}
        label={i18n.t("BLE_Pairing")}
        onPress={start}
      />
    </PairingPage>
  );
}

export function BleApplianceUnpairingScreen({
  params: { appliance, closesFlow },
  navigation,
}: ScreenProps<"BleApplianceUnpairing">) {
  // The choice list sets `closesFlow`, so the stack that was opened to make room closes as a whole
  // and uncovers the pairing step beneath it.
  const { start, isWaiting } = useUnparing(appliance.id, () =>
    closesFlow ? closeFlow(navigation) : navigation.goBack(),
  );
  return (
    <Screen
      footer={
        <OutlinedButton
          itemId={GAScreenItemID.BleApplianceUnpairing_BLEUnpairing_Button}
          label={i18n.t("BLE_Unpairing")}
          onPress={start}
          variant="danger"
        />
      }
      margin={24}
    >
      <LoadingOverlay visible={isWaiting} />
      <BodyText style={{ marginTop: 24 }}>
        {i18n.t("Unpair the {{appliance_name}}", { appliance_name: appliance.nickname })}
      </BodyText>
    </Screen>
  );
}
