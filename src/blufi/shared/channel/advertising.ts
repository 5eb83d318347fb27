import { settings } from "@/api/settings";
import { type DeviceColor, DeviceModel } from "@/model/device";
import type { Peripheral } from "@/platform/bluetooth";
import type { AdvertisingParsedData, DiscoveredPeripheral } from "@/store/slices/blufi";

export const BLUFI_SERVICE = "ffff";
export const MATTER_SERVICE = "fff6";

const MAKER_DATA = 0xff;
const SERIAL_BYTES = 8;
const COLORS: Record<string, DeviceColor> = { B: "black", N: "navy" };

const MATTER_PRODUCTS: Partial<Record<DeviceModel, number[]>> = {
  [DeviceModel.OvraNano1stGen]: settings.ovraNanoMatterProductId,
  [DeviceModel.OvraTivan1stGen]: settings.ovraTivanMatterProductId,
};

export const MATTER_MODELS = Object.keys(MATTER_PRODUCTS) as DeviceModel[];

const isSame = (pair: number[], other: number[] | undefined) =>
  pair[0] === other?.[0] && pair[1] === other?.[1];

export const isOvraMatterDevice = (model: DeviceModel, parsed: AdvertisingParsedData | undefined): boolean =>
  parsed?.type === "matter" &&
  isSame(parsed.vendorId, settings.ovraMatterVendorId) &&
  isSame(parsed.productId, MATTER_PRODUCTS[model]);

/** A hub that holds a device token is set up already. */
export const filterSetupEnableDevice = (peripherals: DiscoveredPeripheral[]) =>
  peripherals.filter(
    ({ advertising: { parsedData } }) => parsedData?.type !== "ovra_blufi" || !parsedData.hasDeviceToken,
  );

function parseOvraManufacturerData(bytes: Uint8Array | undefined): AdvertisingParsedData | undefined {
  if (!bytes || bytes.length < SERIAL_BYTES) return undefined;
  const serial = String.fromCharCode(...bytes.subarray(0, SERIAL_BYTES));
  const flags = bytes[SERIAL_BYTES] ?? 0;
  const color = COLORS[serial.charAt(1)] ?? "white";
  return {
    type: "ovra_blufi",
    serial,
    color,
    hasDeviceToken: (flags & 1) !== 0,
    needAuth: (flags & 2) !== 0,
  };
}

/** Android hands over the whole record: structures of a length, a type and their data. */
function findMakerData(record: Uint8Array | undefined): Uint8Array | undefined {
  const [length, type] = record ?? [];
  if (!record || !length || record.length <= length) return undefined;
  return type === MAKER_DATA ? record.subarray(2, length + 1) : findMakerData(record.subarray(length + 1));
}

function parseMatterServiceData(bytes: Uint8Array): AdvertisingParsedData | undefined {
  if (bytes.length < 8) return undefined;
  const pair = (at: number): [number, number] => [bytes[at + 1]!, bytes[at]!];
  const ids = { discriminator: pair(1), vendorId: pair(3), productId: pair(5) };
  return { type: "matter", opCode: bytes[0]!, ...ids, additionalDataFlag: bytes[7]! };
}

export interface Search {
  /** The name is matched as a regular expression. */
  scanName: string;
  isMatter: boolean;
  os: "android" | "ios";
}

/** Returns the peripheral with its parsed advertising, or undefined if it is not what the search is for. */
export function recognise(
  peripheral: Peripheral,
  { scanName, isMatter, os }: Search,
): DiscoveredPeripheral | undefined {
  const { name, advertising } = peripheral;
  const { serviceUUIDs, serviceData, manufacturerData } = advertising;
  const parsed = (parsedData?: AdvertisingParsedData) => ({
    ...peripheral,
    advertising: { ...advertising, parsedData },
  });

  if (name && serviceUUIDs?.includes(BLUFI_SERVICE) && new RegExp(scanName).test(name))
    return parsed(
      parseOvraManufacturerData(os === "android" ? findMakerData(manufacturerData) : manufacturerData),
    );

  const matterData = isMatter ? serviceData?.[MATTER_SERVICE] : undefined;
  if (!matterData) return undefined;
  const matter = parseMatterServiceData(matterData);
  return !matter || MATTER_MODELS.some((model) => isOvraMatterDevice(model, matter))
    ? parsed(matter)
    : undefined;
}

/** A peripheral is listed once, and only gains its parsed data later. The same list comes back when nothing is new. */
export function withPeripheral(
  listed: DiscoveredPeripheral[],
  heard: DiscoveredPeripheral,
): DiscoveredPeripheral[] {
  const known = listed.find(({ id }) => id === heard.id);
  if (!known) return [...listed, heard];
  const { parsedData } = heard.advertising;
  if (known.advertising.parsedData || !parsedData) return listed;
  return listed.map((one) =>
    one === known ? { ...known, advertising: { ...known.advertising, parsedData } } : one,
  );
}
