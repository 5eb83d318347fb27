export interface Phone {
  /** Code that differs between the two systems reads this, in the browser too. */
  os: "android" | "ios";
  osVersion: string;
  /** The API level is 0 on iOS. */
  apiLevel: number;
  /** The major version is 0 on Android. */
  majorVersion: number;
  minorVersion: number;
  deviceId: string;
  model: string;
  manufacturer: string;
  isTablet: boolean;
  appVersion: string;
  buildNumber: string;
  packageId: string;
}
