import { i18n, type TextKey } from "@/i18n";
import {
  Device,
  DeviceCapability as Capability,
  ExpectedDeviceVersion,
  getDeviceSupportStatus,
} from "@/model/device";
import type { Home } from "@/model/home";
import { openScreen } from "@/navigation/globalNav";
import { RouteName } from "@/navigation/routeNames";
import { Alert } from "@/platform/alert";
import { clock } from "@/platform/clock";

import { continueTo, openInRoot } from "./openInRoot";

interface Entry {
  title: TextKey;
  open: () => void;
}

/** By then the firmware screen has slid away. */
const CLOSED_AFTER = 500;

const can = (capability: number) => (device: Device) => device.capabilityIncludes(capability);

/** Some ECHONET Lite appliances need a newer firmware; the others can be added all the same. */
function addEchonetLiteDevice(device: Device): void {
  const select = () => continueTo(RouteName.SelectEchonetLiteAppliance, { device });
  const onDismissed = (result: string) => {
    if (result === "firmware_updated") clock.after(CLOSED_AFTER, select);
  };
  const update = () =>
    openInRoot("UpdateFirmwareWithStream", RouteName.UpdateFirmwareWithStream, { device, onDismissed });

  const { type } = getDeviceSupportStatus(device, ExpectedDeviceVersion.toAddPanasonicEnefarm);
  if (type === "supported") select();
  else if (type === "not_supported")
    Alert.alert(
      "",
      i18n.t(
        "The Ovra E firmware needs to be updated to add a Panasonic Enefarm. Do you want to update now?",
      ),
      [
        { text: i18n.t("Later"), onPress: select },
        { text: i18n.t("Update"), onPress: update },
      ],
    );
  else console.log(`unexpected. reason: ${type}`);
}

interface HomeState {
  home: Home | undefined;
  devices: readonly Device[];
  hasControls: boolean;
}

/** What the home's hubs let the user add. */
export function addEntries({ home, devices, hasControls }: HomeState): Entry[] {
  const canAddAppliance = Device.capabilityIncludes(devices, Capability.CanAddAppliance);
  const entries: (Entry & { isOffered: boolean })[] = [
    {
      title: "Add new appliance",
      isOffered: canAddAppliance,
      open: () => openScreen("RootAddAppliance"),
    },
    {
      title: "Add new ECHONET Lite device",
      isOffered: Device.capabilityIncludes(devices, Capability.CanAddEchonetLitePowerManagementDevice),
      open: () =>
        openInRoot("RootAddEchonetLite", RouteName.AddEchonetLite, {
          isRoot: true,
          filterPredicate: can(Capability.CanAddEchonetLitePowerManagementDevice),
          onPressed: addEchonetLiteDevice,
        }),
    },
    {
      title: "Connect to smart meter",
      isOffered: Device.capabilityIncludes(devices, Capability.CanAddWiSunSmartMeter),
      open: () =>
        openInRoot("RootAddSmartMeter", RouteName.AddSmartMeter, {
          isRoot: true,
          filterPredicate: can(Capability.CanAddWiSunSmartMeter),
          onPressed: (device: Device) => continueTo(RouteName.SetupSmartMeter, { device, home }),
        }),
    },
    {
      title: "Add new scene",
      isOffered: canAddAppliance && hasControls,
      open: () => openInRoot("RootAddScene", RouteName.AddScene, {}),
    },
  ];
  return entries.filter(({ isOffered }) => isOffered);
}
