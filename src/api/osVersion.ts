import { phone } from "@/platform/phone";

// Compared with Android's API level.
export const ANDROID10 = 29;
export const ANDROID12 = 31;
export const ANDROID13 = 33;

// Compared with `ProcessInfoKit.majorVersion`.
export const IOS14 = 14;
export const IOS16 = 16;

/** The running iOS; both numbers are 0 on Android. */
export const ProcessInfoKit = { majorVersion: phone.majorVersion, minorVersion: phone.minorVersion };
