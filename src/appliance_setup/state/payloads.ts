import type { ZarovuRoruScan } from "@/api/client";
import type { InfraredSignal } from "@/api/infraredSignal";
import type { ApplianceModel } from "@/model/appliance";
import type { Device } from "@/model/device";
import type { CreatedAppliance, DetectApplianceAndScanResponse, QrioLock } from "@/store/rootState";

declare module "@/store/action" {
  interface ActionPayloads {
    AddApplianceInit: { applianceType: string; icon: string };
    ConfirmApplianceInit: { name: string; placeholder: string };
    ConfirmApplianceUpdate: { name: string };
    CheckApplianceDevice: { device: Device };
    DetectSignal: { device: Device; signal: InfraredSignal };
    DetectAppliance: { device: Device; signal: InfraredSignal; candidates: ApplianceModel[] };
    /** In spite of the name, this holds the models of whatever kind the flow registers. */
    AirConModels: { models: ApplianceModel[] };
    SelectAppliance: { model: ApplianceModel };
    SelectApplianceIcon: { icon: string };
    SwitchDetectIrApplianceType: { applianceType: string };
    NewApplianceCreated: { created: CreatedAppliance };

    InitScanEchonetLiteAppliance: { hubId?: string };
    IdentifyEchonetLiteAppliance: Nothing;
    /** Without a candidate, the found node is none that can be registered. */
    DetectEchonetLiteAppliance: { detectApplianceAndScanResponse?: DetectApplianceAndScanResponse };
    SelectedEchonetLiteDetectApplianceAndScanResponseList: {
      detectApplianceAndScanResponseList: DetectApplianceAndScanResponse[];
    };
    UpdateSelectedEchonetLiteDetectApplianceAndScanResponse: {
      detectApplianceAndScanResponse: DetectApplianceAndScanResponse;
    };

    ZarovuRoruScanRequested: Nothing;
    InitAddZarovuRoruAppliance: { device: Device; integrationCode: string; res: ZarovuRoruScan };
    InitSelectedQrioList: { qrio_locks: QrioLock[] };
    UpdateSelectedQrio: { lock: QrioLock };
  }
}
