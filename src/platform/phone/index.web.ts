import type { Phone } from "./contract";

export type { Phone };

const asked = globalThis.location && new URLSearchParams(globalThis.location.search).get("os");
const os = asked === "ios" ? "ios" : "android";

/** The browser plays a phone: an Android one, or with `?os=ios` an iPhone. */
export const phone: Phone = {
  os,
  osVersion: os === "ios" ? "18.4" : "15",
  apiLevel: os === "ios" ? 0 : 35,
  majorVersion: os === "ios" ? 18 : 0,
  minorVersion: os === "ios" ? 4 : 0,
  deviceId: os === "ios" ? "iPhone17,3" : "browser",
  model: os === "ios" ? "iPhone" : "Browser",
  manufacturer: os === "ios" ? "Apple" : "Browser",
  isTablet: Math.min(globalThis.screen?.width ?? 0, globalThis.screen?.height ?? 0) >= 600,
  appVersion: "1.0.0",
  buildNumber: "1",
  packageId: "com.tavelo.ovra",
};
