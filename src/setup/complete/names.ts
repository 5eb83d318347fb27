import { type Device, DeviceModel } from "@/model/device";

export const DEVICE_NAME_MAX_LENGTH = 20;

const PLACEHOLDERS: Record<DeviceModel, string> = {
  [DeviceModel.Unknown]: "Unknown",
  [DeviceModel.Ovra1stGen]: "Ovra",
  [DeviceModel.Ovra2ndGen]: "Ovra",
  [DeviceModel.Ovra3rdGen]: "Ovra",
  [DeviceModel.OvraMini1stGen]: "Ovra mini",
  [DeviceModel.OvraMini2ndGen]: "Ovra mini",
  [DeviceModel.OvraTivan1stGen]: "Ovra Tivan",
  [DeviceModel.OvraNano1stGen]: "Ovra nano",
  [DeviceModel.OvraE]: "Ovra E",
  [DeviceModel.OvraE2]: "Ovra E",
  [DeviceModel.OvraELite]: "Ovra E lite",
};

/** It is shown as a hint and never saved. */
export const namePlaceholder = (device: Device) => PLACEHOLDERS[device.model()];
