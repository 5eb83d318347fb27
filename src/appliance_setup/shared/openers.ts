/*
 * Opens the screens of appliance setup for callers elsewhere in the app, so that route names and
 * parameters are kept in one place. The hub lists receive a predicate for the hubs to offer and a
 * callback for the chosen one. For ECHONET Lite that callback is `scanWithEnergyHub`, which checks
 * the firmware before it opens the appliance list.
 */
import { i18n } from "@/i18n";
import { type Device, DeviceCapability, ExpectedDeviceVersion, getDeviceSupportStatus } from "@/model/device";
import type { Home } from "@/model/home";
import { openIn, openScreen } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { clock } from "@/platform/clock";
import { openFirmwareUpdate } from "@/setup/shared/openers";

export const openAddAppliance = () => openScreen("RootAddAppliance");

export const openACRegistrationSteps = (isZeUser: boolean) =>
  openIn("RootACRegistrationStep", "ACRegistrationStepFirst", { isZeUser });

export const openEditAppliance = (applianceId: string) =>
  openIn("RootEditAppliance", "EditAppliance", { applianceId });

/** These parameters make the list of hubs offer those that can read a smart meter. */
export const smartMeterHubChoice = (home: Home | undefined, isRoot: boolean) => ({
  isRoot,
  filterPredicate: (device: Device) => device.capabilityIncludes(DeviceCapability.CanAddWiSunSmartMeter),
  // `home` is captured here and handed on with the chosen hub, since the callback itself receives
  // only the device.
  onPressed: (device: Device) => openScreen("SetupSmartMeter", { device, home }),
});

export const openAddSmartMeter = (home: Home | undefined) =>
  openIn("RootAddSmartMeter", "AddSmartMeter", smartMeterHubChoice(home, true));

/**
 * This skips the list of hubs, for a caller that already knows the hub.
 */
export const openSetupSmartMeter = (device: Device, home: Home | undefined) =>
  openIn("RootAddSmartMeter", "SetupSmartMeter", { device, home });

/** After this many milliseconds the firmware screen has slid away. */
const CLOSED_AFTER = 500;

/** Some ECHONET Lite appliances need a newer firmware; the others can be added all the same. */
export function scanWithEnergyHub(device: Device): void {
  const scan = () => openScreen("SelectEchonetLiteAppliance", { device });
  const onDismissed = (result: string) => {
    // Any other result opens nothing. The wait lets the firmware screen leave before the next one
    // is pushed.
    if (result === "firmware_updated") clock.after(CLOSED_AFTER, scan);
  };
  const update = () => openFirmwareUpdate({ device, onDismissed });

  const { type } = getDeviceSupportStatus(device, ExpectedDeviceVersion.toAddPanasonicEnefarm);
  // "Later" goes on to the scan with the old firmware, while "Update" reaches it only after a
  // successful update. A status other than these two is logged and opens no screen.
  if (type === "supported") scan();
  else if (type === "not_supported")
    Alert.alert(
      "",
      i18n.t(
        "The Ovra E firmware needs to be updated to add a Panasonic Enefarm. Do you want to update now?",
      ),
      [
        { text: i18n.t("Later"), onPress: scan },
        { text: i18n.t("Update"), onPress: update },
      ],
    );
  else console.log(`unexpected. reason: ${type}`);
}

/**
 * The chosen hub goes through the firmware check first, unlike the smart meter flow, which opens
 * its setup screen directly.
 */
export const openAddEchonetLite = () =>
  openIn("RootAddEchonetLite", "AddEchonetlite", {
    isRoot: true,
    filterPredicate: (device) =>
      device.capabilityIncludes(DeviceCapability.CanAddEchonetLitePowerManagementDevice),
    onPressed: scanWithEnergyHub,
  });
