import { useStore } from "react-redux";

import type { Device } from "@/model/device";
import { useScreenNavigation } from "@/navigation/go";
import type { RootState } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";

import {
  exceedTheMaximumNumberOfAppliance,
  getMatterBridgedAppliances,
  showSelectMatterBridgeApplianceAlert,
} from "../shared/matterBridge";

/**
 * Call the hook's function before an appliance is added to a hub, and the function that it returns
 * afterwards. If the hub had no room left in Matter, the user may first choose what it exposes; `finish` runs
 * either way.
 */
export function useMatterOffer() {
  const navigation = useScreenNavigation();
  const store = useStore<RootState>();

  return (device: Device, finish: () => void): (() => void) => {
    const { controls } = getAccountDashboard(store.getState());
    if (!exceedTheMaximumNumberOfAppliance(device, getMatterBridgedAppliances(device, controls)))
      return finish;
    const select = () =>
      navigation.navigate("SelectMatterBridgeAppliance", { device, onSaveButtonPressed: finish });
    return () => showSelectMatterBridgeApplianceAlert(device, finish, select);
  };
}
