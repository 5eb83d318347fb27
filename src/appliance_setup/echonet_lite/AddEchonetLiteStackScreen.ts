import { screenOf } from "@/navigation/screens";
import { createStack } from "@/ui/stack";

import { SelectDeviceScreen } from "../categories/SelectDeviceScreen";
import {
  ConfirmEchonetLiteApplianceListScreen,
  UpdateEchonetLiteApplianceIconAndNameScreen,
} from "./confirmScreens";
import { EchonetliteScanIPScreen } from "./EchonetliteScanIPScreen";
import { SelectEchonetLiteApplianceScreen } from "./SelectEchonetLiteApplianceScreen";

export default createStack({
  AddEchonetlite: { screen: SelectDeviceScreen, title: "Select device" },
  SelectEchonetLiteAppliance: { screen: SelectEchonetLiteApplianceScreen, title: "New Appliance" },
  EchonetliteScanIP: { screen: EchonetliteScanIPScreen, title: "IP Address" },
  ConfirmEchonetLiteApplianceList: { screen: ConfirmEchonetLiteApplianceListScreen, title: "New Appliance" },
  UpdateEchonetLiteApplianceIconAndName: {
    screen: UpdateEchonetLiteApplianceIconAndNameScreen,
    title: "Confirm New Appliance",
  },
  SelectApplianceIcon: { screen: screenOf("SelectApplianceIcon"), title: "Select Icon" },
});
