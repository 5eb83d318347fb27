import type {
  ApplianceBase,
  ApplianceGroupBase,
  ApplianceModel,
  IrApplianceType,
  Signal,
} from "@/model/appliance";
import type { Device } from "@/model/device";
import type { Home } from "@/model/home";
import type { ApplianceIconId } from "@/model/iconKeys";
import type { RouteBCredential } from "@/platform/routeBStore";
import type { DetectApplianceAndScanResponse } from "@/store/rootState";
import type { SignalIcon } from "@/ui/icons/signals";

export interface HubChoice {
  /** The list is the first screen of its stack, so it has a close button. */
  isRoot: boolean;
  filterPredicate: (device: Device) => boolean;
  onPressed?: (device: Device) => void | Promise<void>;
}

/** A signal is captured either to register a new appliance or to give a known one a further button. */
export type Detection =
  | { detectionMode: "appliance"; type: IrApplianceType; icon: ApplianceIconId; name: string }
  | { detectionMode: "signal"; appliance: ApplianceBase };

/** Without an appliance, the button is the first one of an appliance that is created with it. */
export interface SignalEditing {
  appliance?: ApplianceBase;
  editSignal?: { signal: Signal; appliance: ApplianceBase };
  isCloseButton?: boolean;
}

interface SignalIconChoice {
  applianceType: string;
  applianceIconName: string;
  selectedIcon?: SignalIcon;
  onSelectIcon?: (icon: SignalIcon) => void;
}

export interface ModelUnderTest {
  model: ApplianceModel;
  /** The cloud proposed the model for a captured signal. */
  isDetected?: boolean;
}

declare module "@/navigation/params" {
  interface ScreenParams {
    RootAddAppliance: ScreenTarget<"SelectApplianceCategory"> | undefined;
    RootACRegistrationStep: ScreenTarget<"ACRegistrationStepFirst">;
    RootTutorialAppliance: ScreenTarget<"SetupTutorial">;
    RootEditAppliance: ScreenTarget<"EditAppliance">;
    RootAddSmartMeter: ScreenTarget<"AddSmartMeter" | "SetupSmartMeter">;
    RootTutorialSmartMeter: ScreenTarget<"SetupTutorial">;
    RootAddEchonetLite: ScreenTarget<"AddEchonetlite">;

    ControlIRDetectAppliance: ScreenTarget<"DetectAppliance">;
    ControlTVDetectAppliance: ScreenTarget<"DetectAppliance">;
    ControlLightDetectAppliance: ScreenTarget<"DetectAppliance">;

    SelectApplianceCategory: { isFromTutorial?: boolean } | undefined;
    ACRegistrationStepFirst: { isZeUser: boolean };
    ACRegistrationStepSecond: { isZeUser: boolean };
    SelectProjectorScreen: undefined;
    SelectDevice: HubChoice;

    DetectAppliance: Detection;
    CheckAppliance: ModelUnderTest;
    CheckTVAppliance: ModelUnderTest;
    CheckLightAppliance: ModelUnderTest;
    CheckLightProjectorAppliance: ModelUnderTest;
    CheckApplianceHelp: { model: ApplianceModel };
    ListAirconManufacturer: { current?: ApplianceModel } | undefined;
    ListAirconModel: { models: ApplianceModel[]; current?: ApplianceModel };
    ConfirmAppliance: undefined;

    /** A root route has the same name, and passes its parameters on to this screen. */
    EditSignalButton: SignalEditing | { screen: "EditSignalButton"; params: SignalEditing };
    SelectSignalIconService: SignalIconChoice;
    SelectSignalIcon: SignalIconChoice & { service: number };
    SelectApplianceIcon: undefined;

    EditAppliance: { applianceId: string };
    EditApplianceDevice: { current: ApplianceBase | ApplianceGroupBase };
    SelectMatterBridgeAppliance: {
      device: Device;
      /** Without this callback, saving the selection goes back one screen. */
      onSaveButtonPressed?: () => void;
    };

    AddSmartMeter: HubChoice;
    SetupSmartMeter: { device: Device; home: Home | undefined };
    ConfirmSmartmeterAppliance: {
      detectAndScan: DetectApplianceAndScanResponse;
      ovrae: Device;
      routeBAuth: RouteBCredential;
      needToSave: boolean;
    };

    AddEchonetlite: HubChoice;
    SelectEchonetLiteAppliance: { device: Device };
    EchonetliteScanIP: { onEntered: (ip: string) => void };
    ConfirmEchonetLiteApplianceList: { ovrae: Device; onBackPressed?: () => void };
    UpdateEchonetLiteApplianceIconAndName: { detectAndScan: DetectApplianceAndScanResponse };
  }
}
