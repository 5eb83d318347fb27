import { phone } from "@/platform/phone";

export const isDeviceSupportDarkTheme = (): boolean =>
  phone.os === "ios" ? phone.majorVersion >= 13 : phone.apiLevel >= 29;
