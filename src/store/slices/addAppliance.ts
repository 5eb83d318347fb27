import type { ApplianceModel } from "@/model/appliance";
import type { Device } from "@/model/device";
import type { EchonetLiteDetectResponse } from "@/model/echonetLite";
import type { JsonObject } from "@/model/json";

/** What a hub captured from a remote control. */
export interface IrSignal {
  data: number[];
  freq: number;
  format: string;
}

export interface DetectApplianceAndScanResponse {
  type: "EchonetLiteAppliance" | "EchonetLiteApplianceGroup";
  detectResponse: EchonetLiteDetectResponse;
  setupName: string;
  setupImage: string;
}

export interface QrioLock {
  nickname: string;
  image: string;
  lock: { id: string; serial_no: string; bd_address: string; lock_setting: JsonObject };
  master_key: { id: string };
}

/** What the screens of one registration gather. */
export interface AddApplianceState {
  type: string;
  /** The icon's id; its name and glyph stand in the kit's table. */
  icon: string;
  device?: Device;
  signal?: IrSignal;
  candidates: ApplianceModel[];
  allModels: ApplianceModel[];
  selectedModel?: ApplianceModel;
  confirmData: { name: string; placeholder: string };
  detectedEchonetLiteDetectApplianceAndScanResponseList: DetectApplianceAndScanResponse[];
  selectedEchonetLiteDetectApplianceAndScanResponseList: DetectApplianceAndScanResponse[];
  elScanProgress: Record<string, { event: string; progress: number }>;
  zarovuRoruIntegrationCode: string;
  zarovuRoruSharingVersion: number;
  scanedZarovuRorues: (JsonObject & { id: string; bt_address: string })[];
  zarovuRoruErrors: JsonObject[];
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
  zarovuRoruIntegrationCode: "",
  zarovuRoruSharingVersion: 0,
  scanedZarovuRorues: [],
  zarovuRoruErrors: [],
  zarovuRoruComplete: false,
  selectedQrioList: [],
};
