import { client } from "@/api/client";
import { Linking } from "@/api/links";
import { settings } from "@/api/settings";
import { intents } from "@/platform/intents";
import { phone } from "@/platform/phone";
import { wifi } from "@/platform/wifi";

import { logged } from "../kit/logged";

const PREFIX = "Ovra-";
const isAndroid = phone.os === "android";
const joinsInApp = isAndroid ? phone.apiLevel >= 29 : phone.majorVersion >= 14;

/** The set-up uses the phone's Wi-Fi through this object, which hides the differences between the systems. */
export const ConnectivityManager = {
  canConnectToOvraAPInApp: () => joinsInApp,
  isWifiEnabled: async () => !isAndroid || wifi.isWifiEnabled(),
  isScanAlwaysAvailable: async () => !isAndroid || wifi.isScanAlwaysAvailable(),

  async bindCurrentNetwork() {
    if (isAndroid) await wifi.bindCurrentNetwork();
  },

  async connectToOvraAP() {
    if (joinsInApp) await wifi.join({ prefix: PREFIX, password: settings.hub.accessPointPassword });
  },

  /** Returns the phone to its usual network, as far as the system lets an application do that. */
  async resetNetwork() {
    if (isAndroid) await wifi.unbindCurrentNetwork();
    if (!joinsInApp) return;
    const ssid = isAndroid ? undefined : await wifi.ssid();
    if (isAndroid || ssid?.startsWith(PREFIX)) await wifi.leave(ssid);
  },
};

export const leaveAccessPoint = () =>
  void logged(ConnectivityManager.resetNetwork(), "leaving the hub's access point");

export async function looksLikeConnectedToOvra(): Promise<boolean> {
  const [address, ssid = ""] = await Promise.all([wifi.ipAddress(), wifi.ssid()]);
  return Boolean(address) && /^Ovra-[0-9A-F]{6}$/.test(ssid);
}

export async function requestLocalNetwork(): Promise<void> {
  if (!isAndroid && phone.majorVersion >= 14) await wifi.requestLocalNetwork(() => client.Status());
}

/** iOS opens only the application's own page of the settings, so tell the user where to go from there. */
export const openSystemWifiSettings = () =>
  void logged(
    isAndroid ? intents.sendIntentWithNewTask("android.settings.WIFI_SETTINGS") : Linking.openSettings(),
    "opening the Wi-Fi settings",
  );
