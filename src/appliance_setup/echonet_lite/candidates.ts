import type { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";
import type { JsonValue } from "@/model/json";
import type { AddApplianceState, DetectApplianceAndScanResponse as Candidate } from "@/store/rootState";

const toKey = (...address: (JsonValue | undefined)[]) => JSON.stringify(address);

/** A candidate is identified by its place on the home network. */
export function keyOf({ detectResponse }: Candidate): string {
  if (detectResponse.type === "EchonetLiteAppliance") {
    const { identifier, instance } = detectResponse.scanResponse.payload ?? {};
    return toKey("node", identifier, instance);
  }
  const { identifier, instance_list } = detectResponse.scanResponse.echonetlite ?? {};
  return toKey("group", identifier, instance_list);
}

export function isScanSameToEchonetlite(
  candidate: Candidate,
  registered: ApplianceBase | ApplianceGroupBase,
): boolean {
  if (!("echonetlite" in registered)) return false;
  const { identifier, instance, instance_list } = registered.echonetlite;
  const key =
    registered.type === "EL_ENE_FARM"
      ? toKey("group", identifier, instance_list)
      : toKey("node", identifier, instance);
  return key === keyOf(candidate);
}

export const isScanning = (progress: AddApplianceState["elScanProgress"]): boolean =>
  Object.values(progress).some(({ event }) => event !== "state_scan_end");

/** A search is over when its hub has said so, and the cloud has told what each found node is. */
export const isSearchOver = ({ elScanProgress, elUnidentified }: AddApplianceState): boolean =>
  Object.keys(elScanProgress).length > 0 && !isScanning(elScanProgress) && elUnidentified === 0;
