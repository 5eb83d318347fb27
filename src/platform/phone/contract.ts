/** What the phone is, fixed for the life of the process. */
export interface Phone {
  /** Everything that differs between the two systems asks here, in the browser too. */
  os: "android" | "ios";
  osVersion: string;
  /** Android only; 0 on iOS. */
  apiLevel: number;
  /** iOS only; 0 on Android. */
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
