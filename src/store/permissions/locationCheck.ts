import { IOS14, IOS16 } from "@/api/osVersion";
import { i18n } from "@/i18n";
import { type PermissionName, permissions, type PermissionStatus } from "@/platform/permissions";
import { phone } from "@/platform/phone";

import { locationPermissions } from "../actions/preferences";
import { openAndroidSettings, showAlertToDeviceSettings } from "./alerts";
import { agreesToBackgroundLocation } from "./backgroundLocation";

interface LocationCheckOptions {
  /** This message replaces the alert's default text. */
  message?: string;
  country?: string;
}

const isGranted = (status: PermissionStatus) =>
  status === "granted" || (status === "limited" && phone.os === "ios");

const canRequestPermission = (status: PermissionStatus) => status === "denied";

export const androidLocationMessage = (): string =>
  i18n.t('Please enable "Use location" and "Google Location Accuracy" from your device settings.');

const iosLocationMessage = () =>
  i18n.t(
    "Tavelo Home Location permission needs to be set up to Always and Precise Location to be turned on.",
  );

const requestAll = async (names: PermissionName[]) =>
  names.length === 0 || Object.values(await permissions.requestMultiple(names)).every(isGranted);

/** Android ignores a request that mixes foreground and background location, and needs the foreground first. */
async function requestForegroundThenBackground(
  names: PermissionName[],
): Promise<"granted" | "refused" | "cancelled"> {
  const foreground = names.filter((name) => name !== "ACCESS_BACKGROUND_LOCATION");
  if (!(await requestAll(foreground))) return "refused";
  if (foreground.length === names.length) return "granted";
  if (!(await agreesToBackgroundLocation())) return "cancelled";
  return (await requestAll(["ACCESS_BACKGROUND_LOCATION"])) ? "granted" : "refused";
}

async function checkAndroidUserLocationPermission(message: string, ask: boolean): Promise<boolean> {
  const names = locationPermissions(phone);
  const statuses = await permissions.checkMultiple(names);
  const missing = names.filter((name) => !isGranted(statuses[name]));
  if (missing.length === 0) return true;
  if (missing.every((name) => canRequestPermission(statuses[name]))) {
    if (!ask) return false;
    const answer = await requestForegroundThenBackground(missing);
    if (answer !== "refused") return answer === "granted";
  }
  showAlertToDeviceSettings(message, openAndroidSettings);
  return false;
}

async function askIOSUserToMakeAccuracyOn(): Promise<boolean> {
  if (phone.majorVersion < IOS14) return true;
  try {
    if ((await permissions.locationAccuracy()) === "full") return true;
    showAlertToDeviceSettings(iosLocationMessage());
  } catch {
    console.warn("Cannot request location accuracy");
  }
  return false;
}

function tellThatIOSLocationIsOff(): void {
  if (phone.majorVersion < IOS16)
    showAlertToDeviceSettings(
      i18n.t("Location Services needs to be turned on in Settings > Privacy > Location Services."),
    );
  else
    showAlertToDeviceSettings(
      i18n.t("Location Services needs to be turned on in Settings > Privacy & Security > Location Services."),
    );
}

async function checkIOSUserLocationPermission(
  name: PermissionName,
  message: string,
  ask: boolean,
): Promise<boolean> {
  const status = await permissions.check(name);
  // A permission that the user has never decided on is requested even when nothing else may be asked.
  const isHeld = canRequestPermission(status)
    ? (await permissions.request(name)) === "granted"
    : isGranted(status);
  if (!ask) return isHeld;
  if (isHeld) return askIOSUserToMakeAccuracyOn();
  if (status === "unavailable") tellThatIOSLocationIsOff();
  else showAlertToDeviceSettings(message);
  return false;
}

/** A refusal is an answer, not a failure: the user has been told why, so the caller just stops. */
export function checkLocationPermissionOnDevice(
  level: "always" | "whenInUse",
  { message }: LocationCheckOptions = {},
  ask = true,
): Promise<boolean> {
  if (phone.os === "android")
    return checkAndroidUserLocationPermission(message || androidLocationMessage(), ask);
  const name = level === "always" ? "LOCATION_ALWAYS" : "LOCATION_WHEN_IN_USE";
  return checkIOSUserLocationPermission(name, message || iosLocationMessage(), ask);
}
