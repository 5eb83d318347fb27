import { ANDROID10, ANDROID12 } from "@/api/osVersion";
import { i18n } from "@/i18n";
import { type PermissionName, permissions, type PermissionStatus } from "@/platform/permissions";
import { phone } from "@/platform/phone";

import { showLocationServicesAlert, toAppDeviceSettings } from "./alerts";
import { agreesToBackgroundLocation } from "./backgroundLocation";

type DialogAnswer = "granted" | "denied" | "never_ask_again";

/** Callers go on only with "granted". */
type AndroidLocationPermissionResult = DialogAnswer | "use_location_disable";

const isHeld = async (...names: PermissionName[]) =>
  Object.values(await permissions.checkMultiple(names)).every((status) => status === "granted");

function worstOf(statuses: PermissionStatus[]): DialogAnswer {
  if (statuses.some((status) => status === "blocked" || status === "unavailable")) return "never_ask_again";
  return statuses.every((status) => status === "granted") ? "granted" : "denied";
}

const requestOne = async (name: PermissionName, title: string, message: string) =>
  worstOf([await permissions.request(name, { title, message, buttonPositive: i18n.t("OK") })]);

const requestAll = async (...names: PermissionName[]) =>
  worstOf(Object.values(await permissions.requestMultiple(names)));

/** Tells the user of the first system switch that is off. */
async function areLocationSwitchesOn(message: string, country: string | undefined): Promise<boolean> {
  if (!(await permissions.isLocationEnabled())) showLocationServicesAlert(message, country);
  else if (!(await permissions.isLocationAccuracyEnabled()))
    showLocationServicesAlert(i18n.t("Please activate Google Location Accuracy."), country);
  else return true;
  return false;
}

/** `message` tells the user what the location is needed for. */
export async function checkUseLocationEnabledThenRequestAndroidLocationPermission(
  message: string,
  country: string | undefined,
): Promise<AndroidLocationPermissionResult> {
  if (!(await areLocationSwitchesOn(message, country))) return "use_location_disable";
  const needsCoarse = phone.apiLevel >= ANDROID12;
  const names: PermissionName[] = needsCoarse
    ? ["ACCESS_COARSE_LOCATION", "ACCESS_FINE_LOCATION"]
    : ["ACCESS_FINE_LOCATION"];
  if (await isHeld(...names)) return "granted";
  const answer = needsCoarse
    ? await requestAll(...names)
    : await requestOne("ACCESS_FINE_LOCATION", i18n.t("Access to device's location"), message);
  if (answer === "never_ask_again") toAppDeviceSettings(message);
  return answer;
}

/** From Android 10 on, automations also need the location in the background. */
export async function checkUseLocationEnabledThenRequestAndroidLocationPermissionForAutomations(
  country: string | undefined,
): Promise<AndroidLocationPermissionResult> {
  const foreground = await checkUseLocationEnabledThenRequestAndroidLocationPermission(
    i18n.t("Please activate Use location and Google Location Accuracy."),
    country,
  );
  if (foreground !== "granted" || phone.apiLevel < ANDROID10) return foreground;
  if (await isHeld("ACCESS_BACKGROUND_LOCATION")) return "granted";
  if (!(await agreesToBackgroundLocation())) return "denied";
  const answer = await requestOne(
    "ACCESS_BACKGROUND_LOCATION",
    i18n.t("Access to device's background location"),
    i18n.t("Access to device's background location is required to use location-based automations"),
  );
  if (answer === "never_ask_again")
    toAppDeviceSettings(
      i18n.t("Change your location permissions to “Allow all the time“ to use location-based automation."),
    );
  return answer;
}

/** Before Android 12 a Bluetooth scan counts as finding out the location. */
async function checkLocationForBluetooth(): Promise<boolean> {
  if (await isHeld("ACCESS_FINE_LOCATION")) return true;
  const reason = i18n.t("Access to device's location is required to connect Ovra and execute automations");
  if ((await requestOne("ACCESS_FINE_LOCATION", reason, "")) !== "never_ask_again") return true;
  toAppDeviceSettings(reason);
  return false;
}

export async function checkAndroidBluetoothPermission(): Promise<boolean> {
  if (phone.apiLevel < ANDROID12) return checkLocationForBluetooth();
  const names: PermissionName[] = ["BLUETOOTH_CONNECT", "BLUETOOTH_SCAN"];
  if ((await isHeld(...names)) || (await requestAll(...names)) === "granted") return true;
  toAppDeviceSettings(i18n.t("Change your Nearby devices permissions to “Allow“ to connect to the Ovra."));
  return false;
}
