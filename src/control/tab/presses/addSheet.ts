import { openAddAppliance, openAddEchonetLite, openAddSmartMeter } from "@/appliance_setup/shared/openers";
import type { TextKey } from "@/i18n";
import { Device, DeviceCapability as Capability } from "@/model/device";
import type { Home } from "@/model/home";
import { openIn } from "@/navigation/go";

interface Entry {
  title: TextKey;
  open: () => void;
}

interface HomeState {
  home: Home | undefined;
  devices: readonly Device[];
  hasControls: boolean;
}

/** Lists what the home's hubs let the user add. */
export function addEntries({ home, devices, hasControls }: HomeState): Entry[] {
  const canAddAppliance = Device.capabilityIncludes(devices, Capability.CanAddAppliance);
  const entries: (Entry & { isOffered: boolean })[] = [
    {
      title: "Add new appliance",
      isOffered: canAddAppliance,
      open: openAddAppliance,
    },
    {
      title: "Add new ECHONET Lite device",
      isOffered: Device.capabilityIncludes(devices, Capability.CanAddEchonetLitePowerManagementDevice),
      open: openAddEchonetLite,
    },
    {
      title: "Connect to smart meter",
      isOffered: Device.capabilityIncludes(devices, Capability.CanAddWiSunSmartMeter),
      open: () => openAddSmartMeter(home),
    },
    {
      title: "Add new scene",
      isOffered: canAddAppliance && hasControls,
      open: () => openIn("RootAddScene", "AddScene"),
    },
  ];
  return entries.filter(({ isOffered }) => isOffered);
}
