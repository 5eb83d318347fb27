/**
 * Tells a hub's model, color and display name from its serial number and firmware version.
 * `DeviceModelDetail` tries the serial rules, then the firmware rules, and settles on `Unknown`
 * when both fail; the model found then decides the color and the name. Model text from elsewhere
 * goes through `castDeviceModel` or `getModelName`, which share one map keyed by a model's value,
 * such as `Ovra1`, and not by its member name.
 */
export const DeviceModel = {
  Unknown: "Unknown",
  Ovra1stGen: "Ovra1",
  Ovra2ndGen: "Ovra2",
  Ovra3rdGen: "Ovra3",
  OvraMini1stGen: "Ovra-mini1",
  OvraMini2ndGen: "Ovra-mini2",
  OvraTivan1stGen: "Ovra-Tivan1",
  OvraNano1stGen: "Ovra-nano1",
  OvraE: "Ovra-E1",
  OvraELite: "Ovra-E-lite1",
  OvraE2: "Ovra-E2",
} as const;
export type DeviceModel = (typeof DeviceModel)[keyof typeof DeviceModel];

/**
 * `satisfies` rejects a model without a name at compile time and still keeps the literal types
 * that `DeviceModelName` is built from.
 */
export const DeviceModelName = {
  Unknown: "Unknown",
  Ovra1stGen: "Tavelo Ovra 1",
  Ovra2ndGen: "Tavelo Ovra 2",
  Ovra3rdGen: "Tavelo Ovra 3",
  OvraMini1stGen: "Tavelo Ovra mini 1",
  OvraMini2ndGen: "Tavelo Ovra mini 2",
  OvraTivan1stGen: "Tavelo Ovra Tivan",
  OvraNano1stGen: "Tavelo Ovra nano",
  OvraE: "Tavelo Ovra E",
  OvraELite: "Tavelo Ovra E lite",
  OvraE2: "Tavelo Ovra E 2",
} as const satisfies Record<keyof typeof DeviceModel, string>;
export type DeviceModelName = (typeof DeviceModelName)[keyof typeof DeviceModelName];

export type DeviceColor = "black" | "navy" | "white";

const members = Object.keys(DeviceModel) as (keyof typeof DeviceModel)[];

/**
 * A Map has no inherited keys, so text such as `toString` finds nothing.
 */
const names = new Map<string, DeviceModelName>(
  members.map((member) => [DeviceModel[member], DeviceModelName[member]]),
);

const isDeviceModel = (text: string | undefined): text is DeviceModel =>
  text !== undefined && names.has(text);

export const castDeviceModel = (text: string | undefined): DeviceModel =>
  isDeviceModel(text) ? text : DeviceModel.Unknown;

export const getModelName = (deviceModel: string): DeviceModelName | "-" => names.get(deviceModel) ?? "-";

export const isOvraESeries = (deviceModel: DeviceModel): boolean =>
  deviceModel === DeviceModel.OvraE ||
  deviceModel === DeviceModel.OvraELite ||
  deviceModel === DeviceModel.OvraE2;

// The first rule that matches decides.
const SERIAL_RULES: [RegExp, DeviceModel][] = [
  [/^7W2.{11}$/s, DeviceModel.Ovra2ndGen],
  [/^7W3.{11}$/s, DeviceModel.Ovra3rdGen],
  [/^04.{11,12}$/s, DeviceModel.Ovra1stGen],
  [/^8\w2.{11}$/s, DeviceModel.OvraMini2ndGen],
  [/^8W3.{11}$/s, DeviceModel.OvraTivan1stGen],
  [/^8[WS].{7}$/s, DeviceModel.OvraMini1stGen],
  [/^9W1/, DeviceModel.OvraE],
  [/^9W2/, DeviceModel.OvraE2],
  [/^6W1/, DeviceModel.OvraELite],
  [/^0W1/, DeviceModel.OvraNano1stGen],
];

/**
 * The order matters: `Ovra-mini/1.0.0` matches both patterns, so the narrower one must stand
 * first.
 */
const FIRMWARE_RULES: [RegExp, DeviceModel][] = [
  [/^Ovra-min/, DeviceModel.OvraMini1stGen],
  [/^Ovra/, DeviceModel.Ovra1stGen],
];

const firstMatch = (rules: [RegExp, DeviceModel][], text: string) =>
  rules.find(([pattern]) => pattern.test(text))?.[1];

const COLORS: Record<string, DeviceColor> = { B: "black", N: "navy", W: "white" };

/**
 * The second character of the serial number is the color letter, and it counts for the second mini
 * alone: a start of `8N2` gives navy. An unlisted letter is logged and gives white.
 */
function getColor(serialNumber: string, deviceModel: DeviceModel): DeviceColor {
  const letter = serialNumber[1];
  if (deviceModel !== DeviceModel.OvraMini2ndGen || letter === undefined) return "white";
  const color = COLORS[letter];
  if (!color) console.log(`unknown color, expect: B or N or W. actual: ${letter}`);
  return color ?? "white";
}

/**
 * The serial number tells a hub's model; the firmware version is consulted only when the serial number is
 * unknown.
 */
export class DeviceModelDetail {
  readonly deviceModel: DeviceModel;
  readonly color: DeviceColor;
  readonly modelName: DeviceModelName | "-";

  constructor(serialNumber = "", firmwareVersion = "") {
    // The model must be set first, because the color and the name are derived from it.
    this.deviceModel = DeviceModelDetail.getDeviceModel(serialNumber, firmwareVersion);
    this.color = getColor(serialNumber, this.deviceModel);
    this.modelName = getModelName(this.deviceModel);
  }

  static getDeviceModel(serialNumber: string, firmwareVersion: string): DeviceModel {
    // The firmware rules run only when no serial rule matches, so `9W1` stays `OvraE` even with
    // firmware `Ovra/1.14.6`.
    const model = firstMatch(SERIAL_RULES, serialNumber) ?? firstMatch(FIRMWARE_RULES, firmwareVersion);
    if (!model) console.log(`invalid serialNumber: ${serialNumber} or firmwareVersion: ${firmwareVersion}`);
    return model ?? DeviceModel.Unknown;
  }
}
