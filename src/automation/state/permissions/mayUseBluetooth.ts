import { i18n } from "@/i18n";
import { phone } from "@/platform/phone";

import {
  checkAndroidBluetoothPermission,
  checkUseLocationEnabledThenRequestAndroidLocationPermission,
} from "./androidFlows";

/** On Android these checks tell the user what is missing. iOS asks for Bluetooth itself, at the first scan. */
export async function mayUseBluetooth(country: string): Promise<boolean> {
  if (phone.os !== "android") return true;
  const location = await checkUseLocationEnabledThenRequestAndroidLocationPermission(
    i18n.t("Access to device's location is required to connect Ovra and execute automations"),
    country,
  );
  return location === "granted" && checkAndroidBluetoothPermission();
}
