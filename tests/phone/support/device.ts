/// <reference types="jest" />
import type { AlertButton } from "react-native";

declare global {
  /** What `environment.js` hands into the sandbox: the simulator's address, and the network to reach it. */
  var machine: { url: string; fetch: typeof fetch; WebSocket: typeof WebSocket };
}

export const os = process.env.EXPO_OS as "ios" | "android";

export type Permission = "granted" | "denied" | "undetermined";

/** The phone below the libraries. Tests set what it is like, and read what was done to it. */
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
  /** The schemes that other applications on this phone serve. */
  installedSchemes: ["message"],
  /** Whether the build was given its Firebase file. */
  hasFirebase: true,
  /** The system's dialogs that are up, the newest last. */
  dialogs: [] as { title: string; message?: string; buttons: AlertButton[] }[],
  /** All that the application wrote to the console. */
  log: [] as string[],
};

export type PermissionName = keyof typeof device.permissions;

export function ask(name: PermissionName): Permission {
  if (device.permissions[name] === "undetermined") device.permissions[name] = "granted";
  return device.permissions[name];
}

/** A permission as Expo's modules tell it. */
export const toResponse = (status: Permission) => ({
  status,
  granted: status === "granted",
  canAskAgain: status !== "denied",
  expires: "never",
});
