import { createStack } from "@/ui/stack";

import { SelectBleUnpairingApplianceScreen } from "./choiceScreens";
import { BleApplianceUnpairingScreen } from "./pairingScreens";

/** This stack opens above the last step of adding a device, when its hub can hold no more bonds. */
export default createStack({
  SelectBleUnpairingAppliance: { screen: SelectBleUnpairingApplianceScreen, title: "Select Appliance" },
  BleApplianceUnpairing: {
    screen: BleApplianceUnpairingScreen,
    title: ({ appliance }) => appliance.nickname,
  },
});
