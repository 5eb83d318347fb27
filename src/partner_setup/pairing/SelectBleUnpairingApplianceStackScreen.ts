import { createStack } from "@/ui/stack";

import { SelectBleUnpairingApplianceScreen } from "./choiceScreens";
import { BleApplianceUnpairingScreen } from "./pairingScreens";

/** Opens above the last step of adding a device, when its hub has no bond left. */
export default createStack({
  SelectBleUnpairingAppliance: { screen: SelectBleUnpairingApplianceScreen, title: "Select Appliance" },
  BleApplianceUnpairing: {
    screen: BleApplianceUnpairingScreen,
    title: ({ appliance }) => appliance.nickname,
  },
});
