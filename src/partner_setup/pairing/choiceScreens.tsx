/*
 * Lets the user pick a Bluetooth appliance of a hub, either to pair it or to unpair it. Both
 * screens start from the same list of pairable appliances and share one view. The pick travels as
 * a route parameter to the screen that sends the command.
 */
import { ApplianceTiles } from "@/appliance_setup/shared/ApplianceTiles";
import { i18n, type TextKey } from "@/i18n";
import type { ApplianceBlePrivate } from "@/model/appliance";
import type { ScreenProps } from "@/navigation/params";
import { tell } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";

import { isBonded, usePairableBleAppliances } from "../shared/pairableBleAppliances";

interface SelectBleApplianceViewProps {
  header: TextKey;
  appliances: ApplianceBlePrivate[];
  onPress: (appliance: ApplianceBlePrivate) => void;
}

/**
 * Takes out the header, which is translated here, and hands the remaining properties to the tiles
 * as they are.
 */
const SelectBleApplianceView = ({ header, ...tiles }: SelectBleApplianceViewProps) => (
  <Screen>
    <BodyText style={{ marginVertical: 24 }} tone="secondary">
      {i18n.t(header)}
    </BodyText>
    <ApplianceTiles {...tiles} />
  </Screen>
);

export function SelectBlePairingApplianceScreen({
  params: { home, device },
  navigation,
}: ScreenProps<"SelectBlePairingApplianceScreen">) {
  const appliances = usePairableBleAppliances(home, device);
  const choose = (appliance: ApplianceBlePrivate) => {
    // Bonded appliances stay in this list, and a press on one explains why it can't be chosen.
    if (isBonded(appliance))
      tell(i18n.t("This appliance is already paired. To pair it again, please unpair it first."));
    else navigation.navigate("BleAppliancePairing", { appliance });
  };
  return (
    <SelectBleApplianceView
      appliances={appliances}
      header="Select the Bluetooth® Low Energy device you want to pair"
      onPress={choose}
    />
  );
}

/**
 * Lists just the bonded appliances, since the others have no bond to give up. It passes
 * `closesFlow`, so that after unpairing the next screen closes the flow and doesn't return to this
 * list.
 */
export function SelectBleUnpairingApplianceScreen({
  params: { home, device },
  navigation,
}: ScreenProps<"SelectBleUnpairingAppliance">) {
  const appliances = usePairableBleAppliances(home, device).filter(isBonded);
  return (
    <SelectBleApplianceView
      appliances={appliances}
      header="Up to 3 Bluetooth® Low Energy devices can be paired. Please select the device you want to unpair."
      onPress={(appliance) =>
        navigation.navigate("BleApplianceUnpairing", { device, appliance, closesFlow: true })
      }
    />
  );
}
