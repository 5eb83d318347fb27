import { i18n } from "@/i18n";
import { phone } from "@/platform/phone";

import { openAndroidSettings, showAlertToDeviceSettings } from "./alerts";
import {
  checkAndroidBluetoothPermission,
  checkUseLocationEnabledThenRequestAndroidLocationPermission,
} from "./androidFlows";

/** The check itself is silent when the user has just refused, so the location is named here. */
export async function mayUseAndroidLocation(message: string, country: string): Promise<boolean> {
  const answer = await checkUseLocationEnabledThenRequestAndroidLocationPermission(message, country);
  if (answer === "denied") showAlertToDeviceSettings(message, openAndroidSettings);
  return answer === "granted";
}

/** On Android these checks tell the user what is missing. iOS asks for Bluetooth itself, at the first scan. */
export async function mayUseBluetooth(country: string): Promise<boolean> {
  if (phone.os !== "android") return true;
  const reason = i18n.t("Access to device's location is required to connect Ovra and execute automations");
  return (await mayUseAndroidLocation(reason, country)) && checkAndroidBluetoothPermission();
}
