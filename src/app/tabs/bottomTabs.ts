import type { Device } from "@/model/device";
import type { Home } from "@/model/home";

/** A home has no tabs until its first hub is added. */
export function getBottomTabState(_home: Home, devices: readonly Device[]) {
  const isHomeHaveDeviceAdded = devices.length > 0;
  return {
    isHomeHaveDeviceAdded,
    showControlTab: isHomeHaveDeviceAdded,
    showEnergyTab: isHomeHaveDeviceAdded ? ("all" as const) : ("none" as const),
    showAutomationTab: isHomeHaveDeviceAdded,
    showDiscoverTab: isHomeHaveDeviceAdded,
  };
}
