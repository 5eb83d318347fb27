/// <reference types="jest" />
import type { AlertButton } from "react-native";

declare global {
  /** `environment.js` hands the simulator's address into the sandbox, and the network to reach it. */
  var machine: { url: string; fetch: typeof fetch; WebSocket: typeof WebSocket };
}

export const os = process.env.EXPO_OS as "ios" | "android";

export type Permission = "granted" | "denied" | "undetermined";

/** This stands for the phone below the libraries. Tests set what it is like, and read what was done to it. */
export const device = {
  language: "en-US",
  window: { width: 390, height: 844 },
  /** An undetermined permission is granted when it is asked for. */
  permissions: {
    location: "granted",
    backgroundLocation: "granted",
    notifications: "granted",
    camera: "granted",
    bluetooth: "granted",
  } as Record<"location" | "backgroundLocation" | "notifications" | "camera" | "bluetooth", Permission>,
  position: { latitude: 35.681, longitude: 139.767 },
  wifi: "Home network",
  /** Android sends the application's requests over the Wi-Fi alone, even when that has no internet or has gone. */
  isBoundToWifi: false,
  /** These networks are in reach, by the strength of their signals. */
  accessPoints: {} as Record<string, number>,
  /** Joining a network opens a dialog of the system, which is answered after this time. */
  joinDialog: { answer: "Connect" as "Connect" | "Cancel", seconds: 20 },
  /** On Android this turns false when the application is left, and true only a moment after the return. */
  hasFocus: true,
  /** The phone was unlocked once since its start, and is locked now. */
  isLocked: false,
  /** This text was copied in another application. */
  clipboard: "",
  /** Other applications on this phone serve these schemes. */
  installedSchemes: ["message"],
  /** This says whether the build was given its Firebase file. */
  hasFirebase: true,
  /** These dialogs of the system are showing, the newest last. */
  dialogs: [] as { title: string; message?: string; buttons: AlertButton[] }[],
  /** The log holds all that the application wrote to the console. */
  log: [] as string[],
};

export type PermissionName = keyof typeof device.permissions;

export function ask(name: PermissionName): Permission {
  if (device.permissions[name] === "undetermined") device.permissions[name] = "granted";
  return device.permissions[name];
}

/** Expo's modules report a permission in this form. */
export const toResponse = (status: Permission) => ({
  status,
  granted: status === "granted",
  canAskAgain: status !== "denied",
  expires: "never",
});
