/*
 * Builds a simulated phone from the page's query string once, at load, so a changed query takes
 * effect only after a reload.
 */
import type { Phone } from "./contract";

export type { Phone };

const asked = new URLSearchParams(globalThis.location?.search);
const os = asked.get("os") === "ios" ? "ios" : "android";
const osVersion = asked.get("osVersion") ?? (os === "ios" ? "18.4" : "15");
/**
 * "18.4" gives 18 and 4, while "15" has no second part and falls back on 0.
 */
const [major = 0, minor = 0] = osVersion.split(".").map(Number);
/**
 * A major version outside this table, such as the default 15, gets level 35 below.
 */
const API_LEVELS: Record<number, number> = { 9: 28, 10: 29, 11: 30, 12: 31, 13: 33, 14: 34 };

/**
 * The browser simulates an Android phone, or an iPhone with `?os=ios`. `?osVersion=` makes it an older one.
 */
export const phone: Phone = {
  os,
  osVersion,
  apiLevel: os === "ios" ? 0 : (API_LEVELS[major] ?? 35),
  majorVersion: os === "ios" ? major : 0,
  minorVersion: os === "ios" ? minor : 0,
  deviceId: os === "ios" ? "iPhone17,3" : "browser",
  model: os === "ios" ? "iPhone" : "Browser",
  manufacturer: os === "ios" ? "Apple" : (asked.get("maker") ?? "Browser"),
  isTablet: Math.min(globalThis.screen?.width ?? 0, globalThis.screen?.height ?? 0) >= 600,
  appVersion: "1.0.0",
  buildNumber: "1",
  packageId: "com.tavelo.ovra",
};
