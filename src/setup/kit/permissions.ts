import { Linking } from "@/api/links";
import { GeofenceClient } from "@/automation/state/geofences";
import { i18n } from "@/i18n";
import { phone } from "@/platform/phone";
import { mayUseAndroidLocation } from "@/store/permissions";
import { tell } from "@/ui/dialogs";

import { logged } from "./logged";

async function requestiOSGeoPermission(): Promise<boolean> {
  const { status } = await GeofenceClient.ready();
  if (status === "authorizedAlways" || status === "authorizedWhenInUse") return true;
  const isOpen = status === "unknown" || status === "notDetermined";
  return isOpen && (await GeofenceClient.startGeofences()).trackingMode === "geofence";
}

/** A phone tells the name of its Wi-Fi network only to applications that may know its location. */
export async function checkLocationPermissionForSetup(country: string): Promise<boolean> {
  const message = i18n.t("Please accept to use phone location to set up WiFi for Tavelo Ovra");
  if (phone.os === "android") return mayUseAndroidLocation(message, country);
  if (phone.majorVersion < 13 || (await requestiOSGeoPermission())) return true;
  await new Promise<void>((resolve) => tell(message, resolve));
  await logged(Linking.openSettings(), "opening the settings");
  return false;
}
