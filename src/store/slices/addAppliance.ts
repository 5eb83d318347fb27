import type { InfraredSignal } from "@/api/infraredSignal";
import type { ApplianceModel } from "@/model/appliance";
import type { Device } from "@/model/device";
import type { EchonetLiteDetectResponse } from "@/model/echonetLite";
import type { JsonObject, JsonValue } from "@/model/json";

export interface DetectApplianceAndScanResponse {
  type: "EchonetLiteAppliance" | "EchonetLiteApplianceGroup";
  detectResponse: EchonetLiteDetectResponse;
  setupName: string;
  setupImage: string;
}

export type QrioLock = {
  nickname: string;
  image: string;
  lock: { id: string; serial_no: string; bd_address: string; lock_setting: JsonObject };
  master_key: { id: string };
};

export type ScannedZarovuRoru = JsonObject & { id: string; bt_address: string };

/** During a scan for curtain openers the hub reports each unit that it has reached, and then the end. */
export type ZarovuRoruReport =
  | { unit: { id: string; bt_address: string } }
  | { errors: { error_code: number }[] };

export interface CreatedAppliance {
  id: string;
  type: string;
  deviceId: string;
  modelId?: string;
  name: string;
  icon: string;
}

/** The screens of one registration gather their input here. */
export interface AddApplianceState {
  type: string;
  /** This is the icon's id. Its name and glyph are looked up in `ui/icons`. */
  icon: string;
  device?: Device;
  signal?: InfraredSignal;
  candidates: ApplianceModel[];
  allModels: ApplianceModel[];
  selectedModel?: ApplianceModel;
  confirmData: { name: string; placeholder: string };
  /** The flow remembers what it has created, so that going back and saving again makes no duplicate. */
  created?: CreatedAppliance;
  detectedEchonetLiteDetectApplianceAndScanResponseList: DetectApplianceAndScanResponse[];
  selectedEchonetLiteDetectApplianceAndScanResponseList: DetectApplianceAndScanResponse[];
  elScanProgress: Record<string, { event: string; progress: number }>;
  /**
   * These hubs have searched since the window opened, the present one first; the others may still report. Each
   * scan makes a new list, so that the cloud's late answer about an earlier one can be dropped.
   */
  elScanHubs: string[];
  /** These searches, by their tracking ids, run on hubs that were left for another. Their end counts no longer. */
  elLeftScans: string[];
  /** The cloud has yet to tell what so many found nodes are. */
  elUnidentified: number;
  /**
   * The hub's reports can overtake the reply that lists the units, so they wait here until that reply
   * arrives.
   */
  earlyZarovuRoruReports?: ZarovuRoruReport[];
  zarovuRoruIntegrationCode: string;
  zarovuRoruSharingVersion: JsonValue;
  scanedZarovuRorues: ScannedZarovuRoru[];
  zarovuRoruErrors: { error_code: number }[];
  zarovuRoruComplete: boolean;
  selectedQrioList: QrioLock[];
}

export const initialAddApplianceState: AddApplianceState = {
  type: "AC",
  icon: "ico_ac_1",
  candidates: [],
  allModels: [],
  confirmData: { name: "", placeholder: "" },
  detectedEchonetLiteDetectApplianceAndScanResponseList: [],
  selectedEchonetLiteDetectApplianceAndScanResponseList: [],
  elScanProgress: {},
  elScanHubs: [],
  elLeftScans: [],
  elUnidentified: 0,
  zarovuRoruIntegrationCode: "",
  zarovuRoruSharingVersion: 0,
  scanedZarovuRorues: [],
  zarovuRoruErrors: [],
  zarovuRoruComplete: false,
  selectedQrioList: [],
};
