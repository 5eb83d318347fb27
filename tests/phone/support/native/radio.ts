// These stand-ins play the network, Wi-Fi and Bluetooth. No hub is in reach until a test plays one.
import { device, os } from "../device";
import { done, playExpoModule, playNativeModule } from "../play";

playExpoModule("ExpoNetwork", {
  getNetworkStateAsync: async () => ({ type: "WIFI", isConnected: true, isInternetReachable: true }),
  getIpAddressAsync: async () => "192.168.1.20",
});

/** Both libraries reject with nothing but a code that the application reads. */
const refuse = (code: string) => Promise.reject(Object.assign(new Error(code), { code }));

const scan = async () => Object.entries(device.accessPoints).map(([SSID, level]) => ({ SSID, level }));

const onBothSystems = {
  getCurrentWifiSSID: async () => device.wifi || refuse("couldNotDetectSSID"),
};

const HOME = device.wifi;

const onAndroid = {
  isEnabled: async () => true,
  loadWifiList: scan,
  reScanAndLoadWifiList: scan,
  forceWifiUsageWithOptions: async (isForced: boolean) => void (device.isBoundToWifi = isForced),
  disconnect: async () => void Object.assign(device, { wifi: HOME, isBoundToWifi: false }),
  async connectToProtectedWifiSSID({ ssid, timeout = 15 }: { ssid: string; timeout?: number }) {
    if (device.joinDialog.seconds > timeout) return refuse("timeoutOccurred");
    // "Cancel" and a network that went away look the same.
    if (device.joinDialog.answer === "Cancel" || !(ssid in device.accessPoints))
      return refuse("didNotFindNetwork");
    Object.assign(device, { wifi: ssid, isBoundToWifi: true });
    return "connected";
  },
};

const onIos = {
  async disconnectFromSSID(ssid: string) {
    if (device.wifi === ssid) device.wifi = HOME;
  },
  async connectToProtectedSSIDPrefix(prefix: string) {
    if (device.joinDialog.answer === "Cancel") return refuse("userDenied");
    const found = Object.keys(device.accessPoints).find((name) => name.startsWith(prefix));
    // The phone arrives a moment after the system has agreed, but the library looks at once.
    if (found) setTimeout(() => (device.wifi = found), 1000);
    if (!device.wifi.startsWith(prefix)) return refuse("unableToConnect");
  },
};

playNativeModule("WifiManager", { ...onBothSystems, ...(os === "ios" ? onIos : onAndroid) });

const EVENTS = ["ScanEvent", "ReadEvent", "StateChangeEvent", "RestoreStateEvent", "DisconnectionEvent"];

playNativeModule("BlePlx", {
  ...Object.fromEntries(EVENTS.map((name) => [name, name])),
  createClient() {},
  destroyClient: done,
  state: async () => (device.permissions.bluetooth === "denied" ? "Unauthorized" : "PoweredOn"),
  startDeviceScan: done,
  stopDeviceScan: done,
  cancelTransaction: done,
});
