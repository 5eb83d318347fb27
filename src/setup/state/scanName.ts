import { DeviceModel } from "@/model/device";

const FAMILY = "^Ovra(3)?-\\w{6}$";
const MINI = "^Ovra-mini\\w{6}$";
/** The E 2 has no card of its own, so the whole series shares one pattern. */
const ENERGY = "^(Ovra-E\\w{6}|Ovra-E-lite\\w{6}|Ovra-E-lite1-\\w{5}|Tavelo-9W2\\w{6})$";

const PATTERNS = {
  [DeviceModel.Unknown]: "",
  [DeviceModel.Ovra1stGen]: FAMILY,
  [DeviceModel.Ovra2ndGen]: FAMILY,
  [DeviceModel.Ovra3rdGen]: FAMILY,
  [DeviceModel.OvraMini1stGen]: MINI,
  [DeviceModel.OvraMini2ndGen]: MINI,
  [DeviceModel.OvraTivan1stGen]: "^Tavelo-8W3\\w{6}$",
  [DeviceModel.OvraNano1stGen]: "^Tavelo-0W1\\w{6}$",
  [DeviceModel.OvraE]: ENERGY,
  [DeviceModel.OvraELite]: ENERGY,
  [DeviceModel.OvraE2]: ENERGY,
  MatterSupportedDevice: "^(Tavelo-0W1\\w{6}|Tavelo-8W3\\w{6})$",
};

/** Returns a regular expression for the name that a hub of this model advertises over Bluetooth. */
export const scanNameBySetupSelectDeviceModel = (model: DeviceModel | "MatterSupportedDevice"): string =>
  PATTERNS[model];
