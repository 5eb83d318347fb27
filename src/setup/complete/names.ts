/*
 * Keeps the limit and the hints for the hub's name in one place for the screens that edit and show
 * it.
 */
import { type Device, DeviceModel } from "@/model/device";

export const DEVICE_NAME_MAX_LENGTH = 20;

/**
 * The `Record` type makes the compiler ask for a text whenever a model is added to the enum.
 */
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

/** The placeholder is only a hint and is never saved. */
export const namePlaceholder = (device: Device) => PLACEHOLDERS[device.model()];
