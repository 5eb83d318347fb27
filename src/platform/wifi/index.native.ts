import { getIpAddressAsync } from "expo-network";
import WifiManager from "react-native-wifi-reborn";

import { appState } from "../appState";
import { clock } from "../clock";
import { phone } from "../phone";
import { type AccessPoint, JoinError, type Wifi } from "./contract";

export { JoinError } from "./contract";

/**
 * The table maps the library's error names back to the system's numbers. All other numbers come as they are, and
 * "unableToConnect" means that the phone is not on the network yet.
 */
const CODES: Record<string, string> = {
  invalid: "0",
  invalidSSID: "1",
  invalidPassphrase: "2",
  userDenied: "7",
  invalidSSIDPrefix: "15",
};
const DECLINED = "7";
const NOT_FOUND = "11";

const codeOf = (error: unknown) => (error as { code?: string }).code ?? "";

/**
 * Android needs a network's whole name to join it, so a scan comes first. It allows only a few scans, and
 * when it refuses one the previous list is used.
 */
async function joinOnAndroid({ prefix, password }: AccessPoint) {
  const scanned: unknown = await WifiManager.reScanAndLoadWifiList();
  const networks = Array.isArray(scanned)
    ? (scanned as { SSID: string; level: number }[])
    : await WifiManager.loadWifiList();
  const [nearest] = networks.filter(({ SSID }) => SSID.startsWith(prefix)).sort((a, b) => b.level - a.level);
  if (!nearest) throw new JoinError(NOT_FOUND);
  // The seconds include the time that people need for the system's dialog.
  const options = { ssid: nearest.SSID, password, timeout: 60 };
  // That dialog tells by itself what went wrong, and the library can't tell a refusal from a failure.
  await WifiManager.connectToProtectedWifiSSID(options).catch(() => {
    throw new JoinError(DECLINED);
  });
}

const pause = () => new Promise<void>((resolve) => clock.after(500, resolve));

const LOOKS = 20;

async function hasArrivedAt(prefix: string, looks = LOOKS): Promise<boolean> {
  if ((await wifi.ssid())?.startsWith(prefix)) return true;
  if (looks === 1) return false;
  await pause();
  return hasArrivedAt(prefix, looks - 1);
}

/** iOS agrees to join before the phone is on the network, and the library looks only once. */
async function joinOnIos({ prefix, password }: AccessPoint) {
  try {
    await WifiManager.connectToProtectedSSIDPrefix(prefix, password, false);
  } catch (error) {
    if (codeOf(error) in CODES || !(await hasArrivedAt(prefix))) throw error;
  }
}

const TRIES = 10;

/** iOS asks the user at the first request, and lets all requests fail until they are allowed. */
async function requestLocalNetwork(reach: () => Promise<unknown>, tries = TRIES): Promise<void> {
  try {
    await reach();
  } catch (error) {
    if (tries === 1) throw error;
    await pause();
    // The application is inactive while the system's question covers it.
    await requestLocalNetwork(reach, appState.current() === "active" ? tries - 1 : tries);
  }
}

async function join(accessPoint: AccessPoint) {
  try {
    await (phone.os === "android" ? joinOnAndroid : joinOnIos)(accessPoint);
  } catch (error) {
    if (error instanceof JoinError) throw error;
    const code = codeOf(error);
    throw new JoinError(CODES[code] ?? (/^\d+$/.test(code) ? code : NOT_FOUND));
  }
}

export const wifi: Wifi = {
  ssid: () => WifiManager.getCurrentWifiSSID().catch(() => undefined),
  async ipAddress() {
    const address = await getIpAddressAsync().catch(() => undefined);
    return address === "0.0.0.0" ? undefined : address;
  },
  isWifiEnabled: () => WifiManager.isEnabled(),
  // The library scans with the radio on, which needs no such setting.
  isScanAlwaysAvailable: async () => true,
  bindCurrentNetwork: () => WifiManager.forceWifiUsageWithOptions(true, { noInternet: true }),
  unbindCurrentNetwork: () => WifiManager.forceWifiUsageWithOptions(false, { noInternet: true }),
  join,
  async leave(ssid) {
    if (phone.os === "android") await WifiManager.disconnect();
    else if (ssid) await WifiManager.disconnectFromSSID(ssid);
  },
  requestLocalNetwork,
};
