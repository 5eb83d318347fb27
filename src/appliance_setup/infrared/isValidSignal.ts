import { DeviceModel } from "@/model/device";

/** A hub stops recording at this many values, so a signal that long has been cut. */
const LIMITS: Partial<Record<DeviceModel, number>> = {
  [DeviceModel.Ovra1stGen]: 1024,
  [DeviceModel.Ovra2ndGen]: 1024,
  [DeviceModel.OvraMini1stGen]: 1024,
  [DeviceModel.Ovra3rdGen]: 2048,
  [DeviceModel.OvraMini2ndGen]: 2048,
  [DeviceModel.OvraTivan1stGen]: 2048,
  [DeviceModel.OvraNano1stGen]: 2048,
};

const LONGEST_USUAL = 1000;

export function isValidSignal(length: number, model: DeviceModel): "valid" | "maybe_invalid" | "invalid" {
  const limit = LIMITS[model];
  if (limit === undefined || length <= LONGEST_USUAL) return "valid";
  return length < limit ? "maybe_invalid" : "invalid";
}
