import { screenOf } from "@/navigation/screens";
import { createStack } from "@/ui/stack";

import { SelectDeviceScreen } from "../categories/SelectDeviceScreen";
import { ConfirmSmartmeterApplianceScreen } from "./ConfirmSmartmeterApplianceScreen";
import { SetupSmartMeterScreen } from "./SetupSmartMeterScreen";

export default createStack({
  AddSmartMeter: { screen: SelectDeviceScreen, title: "Select device" },
  SetupTutorial: { screen: screenOf("SetupTutorial"), header: "sand" },
  SetupSmartMeter: { screen: SetupSmartMeterScreen, header: "page" },
  ConfirmSmartmeterAppliance: { screen: ConfirmSmartmeterApplianceScreen, title: "Confirm New Appliance" },
  SelectApplianceIcon: { screen: screenOf("SelectApplianceIcon"), title: "Select Icon" },
});
