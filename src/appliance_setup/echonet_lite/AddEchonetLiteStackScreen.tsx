import { useEffect } from "react";

import { screenOf } from "@/navigation/screens";
import { useAppDispatch } from "@/store/hooks";
import { initialAddApplianceState } from "@/store/rootState";
import { createStack } from "@/ui/stack";

import { SelectDeviceScreen } from "../categories/SelectDeviceScreen";
import { init } from "../state/actions";
import {
  ConfirmEchonetLiteApplianceListScreen,
  UpdateEchonetLiteApplianceIconAndNameScreen,
} from "./confirmScreens";
import { EchonetliteScanIPScreen } from "./EchonetliteScanIPScreen";
import { SelectEchonetLiteApplianceScreen } from "./SelectEchonetLiteApplianceScreen";

const EchonetLiteStack = createStack({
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

export default function AddEchonetLiteStackScreen() {
  const dispatch = useAppDispatch();
  // The flow before may have left the type of a learned appliance.
  useEffect(() => {
    const { type, icon } = initialAddApplianceState;
    dispatch(init(type, icon));
  }, [dispatch]);
  return <EchonetLiteStack />;
}
