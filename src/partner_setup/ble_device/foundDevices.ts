/*
 * Turns the search text into a scan filter, and a found device into the two texts of its row.
 */
import type { FoundBleDevice } from "@/api/stream";
import type { JsonObject } from "@/model/json";

const MAC_ADDRESS = /^[0-9a-fA-F]{2}(:[0-9a-fA-F]{2}){5}$/;

/**
 * The text isn't trimmed, so an address with a space after it is searched as a name.
 */
export function toScanFilter(searchText: string): JsonObject {
  if (searchText === "") return { all: true };
  return { and: [MAC_ADDRESS.test(searchText) ? { addr: searchText } : { local_name: searchText }] };
}

export const nameOf = ({ adv_data }: FoundBleDevice): string => adv_data?.local_name || "N/A";

/**
 * Missing parts drop out without leaving stray commas.
 */
export const describeDevice = ({ ble_addr, adv_data, rssi }: FoundBleDevice): string =>
  [ble_addr.addr.toUpperCase(), adv_data?.manufacturer_data?.company_name, adv_data?.uuids?.[0], `${rssi}dBm`]
    .filter(Boolean)
    .join(", ");
