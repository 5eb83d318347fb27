import { phone } from "@/platform/phone";

/** What the phone's own dialogs and keyboards look like: as the phone says, or as we say. */
export enum OverrideUserInterfaceStyle {
  Unspecified = 0,
  Light = 1,
  Dark = 2,
}

export const isDeviceSupportDarkTheme = (): boolean =>
  phone.os === "ios" ? phone.majorVersion >= 13 : phone.apiLevel >= 29;
