/*
 * Reads the device's and application's facts once, when the module loads, and replaces each
 * missing one with an empty string or 0.
 */
import * as Application from "expo-application";
import * as Device from "expo-device";
import { Platform } from "react-native";

import type { Phone } from "./contract";

export type { Phone };

const os = Platform.OS === "ios" ? "ios" : "android";
/**
 * "17.4.1" gives 17 and 4. An empty version gives 0 and 0, since `Number("")` is 0.
 */
const [major = 0, minor = 0] = (Device.osVersion ?? "").split(".").map(Number);

export const phone: Phone = {
  os,
  osVersion: Device.osVersion ?? "",
  apiLevel: Device.platformApiLevel ?? 0,
  majorVersion: os === "ios" ? major : 0,
  minorVersion: os === "ios" ? minor : 0,
  deviceId: Device.modelId ?? Device.designName ?? "",
  model: Device.modelName ?? "",
  manufacturer: Device.manufacturer ?? "",
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  appVersion: Application.nativeApplicationVersion ?? "",
  buildNumber: Application.nativeBuildVersion ?? "",
  packageId: Application.applicationId ?? "",
};
