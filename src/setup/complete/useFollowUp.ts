/*
 * Decides where a finished set-up leads: to the smart meter's credentials, to linking with the
 * retailer, or back to the tabs. The store and the context are read while the hook renders, but
 * the dashboard is passed in at the call, so it can be one fetched a moment before. The meter is
 * tested first and wins when both of the first two apply.
 */
import { openSetupSmartMeter } from "@/appliance_setup/shared/openers";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import type { Dashboard, Home } from "@/model/home";
import { isOwnedBy } from "@/model/home";
import { useSetupDeviceContext } from "@/navigation/contexts/SetupDeviceContext";
import { GlobalNav } from "@/navigation/globalNav";
import { backTo, closeStack, openIn, useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { hasSmartmeter } from "@/store/selectors";
import { tell } from "@/ui/dialogs";

/** Finds the hub in the dashboard, if it offers the retailer's service and is not linked with it yet. */
function findUnlinked(dashboard: Dashboard | undefined, home: Home, device: Device): Device | undefined {
  const devices = dashboard?.homes.find((entry) => entry.home.id === home.id)?.dashboard.devices;
  // The strict comparison matters: a hub without `zeel` yields `undefined`, which `!zeel?.linked`
  // would wrongly take for unlinked.
  return devices?.find(({ id, zeel }) => id === device.id && zeel?.linked === false);
}

/** Gives the function that leaves a finished set-up for whatever comes after it. */
export function useFollowUp(home: Home, device: Device): (dashboard: Dashboard | undefined) => void {
  const navigation = useScreenNavigation();
  const { setDeviceHome } = useSetupDeviceContext();
  const readsMeter = useAppSelector((state) => hasSmartmeter(state, device, home));
  const userId = useAppSelector(({ account }) => account.user?.id);
  const isOwner = isOwnedBy(home, userId);

  return (dashboard) => {
    const unlinked = isOwner && findUnlinked(dashboard, home, device);
    // The root index is that of the active route, so 1 means that exactly one route lies beneath
    // it. In other positions the meter is passed over and the next branch is tried.
    if (readsMeter && GlobalNav.getState()?.index === 1) {
      closeStack(navigation);
      const message = i18n.t(
        "To continue retrieving data from the smart meter, please verify the ID and password.",
      );
      tell(message, () => openSetupSmartMeter(device, home));
    } else if (unlinked) {
      // The linking screen gets the hub as found in the dashboard, not the object from the set-up.
      closeStack(navigation);
      openIn("RootZeelLinking", "ZeelLinking", { device: unlinked, isRoot: true, fromDeviceSetup: true });
    } else {
      setDeviceHome(home.id);
      backTo(navigation, "RootTab");
    }
  };
}
