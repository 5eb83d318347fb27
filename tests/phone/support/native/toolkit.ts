// These stand-ins play React Native's own modules.
import { Alert, AppState, Dimensions, Linking, Share } from "react-native";

import config from "../../../../app.config";
import { ask, device, os, type PermissionName } from "../device";
import { done, emit, playNativeModule } from "../play";

// The bundler's development helpers look for a development server.
jest.mock("@expo/metro-runtime", () => ({}));
jest.mock(
  "react-native-safe-area-context",
  () => require("react-native-safe-area-context/jest/mock").default,
);
jest.unmock("react-native/Libraries/AppState/AppState");

playNativeModule("AppState", {
  getConstants: () => ({ initialAppState: "active" }),
  getCurrentAppState() {},
});
export const changeAppState = (app_state: "active" | "inactive" | "background") =>
  emit("AppState", "appStateDidChange", { app_state });

function changeFocus(hasFocus: boolean): void {
  device.hasFocus = hasFocus;
  emit("AppState", "appStateFocusChange", hasFocus);
}

/** The user looks at another application. */
export function leave(): void {
  if (os === "android") changeFocus(false);
  changeAppState("background");
}

export function comeBack(): void {
  changeAppState("active");
  if (os === "android") setTimeout(() => changeFocus(true), 100);
}

playNativeModule("DeviceEventManager", { invokeDefaultBackPressHandler() {} });

const size = { ...device.window, scale: 3, fontScale: 1 };
Dimensions.set({ window: size, screen: size });

// Both systems lose a dialog that comes in the background.
Alert.alert = (title, message, buttons = [{ text: "OK" }]) => {
  if (AppState.currentState !== "background") device.dialogs.push({ title, message, buttons });
};

jest.spyOn(Share, "share").mockResolvedValue({ action: "sharedAction" });

jest.mocked(Linking.getInitialURL).mockResolvedValue(null);
jest.mocked(Linking.openURL).mockImplementation(done);
jest.mocked(Linking.openSettings).mockImplementation(done);
jest.mocked(Linking.canOpenURL).mockImplementation(async (url) => {
  const [scheme = ""] = url.split(":");
  if (["http", "https", "mailto"].includes(scheme)) return true;
  // Both systems hide the applications that the build doesn't declare; on Android it declares none.
  const mayAsk = os === "ios" && config.ios?.infoPlist?.LSApplicationQueriesSchemes?.includes(scheme);
  return Boolean(mayAsk) && device.installedSchemes.includes(scheme);
});

function toName(permission: string): PermissionName {
  if (permission.includes("BACKGROUND_LOCATION")) return "backgroundLocation";
  if (permission.includes("BLUETOOTH")) return "bluetooth";
  if (permission.includes("NOTIFICATIONS")) return "notifications";
  return permission.includes("CAMERA") ? "camera" : "location";
}

const request = (permission: string) =>
  ask(toName(permission)) === "granted" ? "granted" : "never_ask_again";

playNativeModule("PermissionsAndroid", {
  checkPermission: async (permission: string) => device.permissions[toName(permission)] === "granted",
  shouldShowRequestPermissionRationale: async () => false,
  requestPermission: async (permission: string) => request(permission),
  requestMultiplePermissions: async (permissions: string[]) =>
    Object.fromEntries(permissions.map((permission) => [permission, request(permission)])),
});
