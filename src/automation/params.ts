import type { ApplianceBase } from "@/model/appliance";
import type { Automation, AutomationSharedResponse } from "@/model/automation";
import type { AutomationTriggerType } from "@/model/automationTrigger";
import type { Device } from "@/model/device";
import type { Scene } from "@/model/scene";

/** With `selected` an editor replaces that action of the working copy; without it, it adds one. */
export interface ActionEditorParams {
  appliance: ApplianceBase;
  selected?: { index: number };
}

declare module "@/navigation/params" {
  interface ScreenParams {
    BottomTabAutomations: ScreenTarget<"Automations"> | undefined;
    Automations: { selectedTab?: 0 | 1 } | undefined;
    AutomationHeatstrokeAlertUpdate: { automation: Automation };

    RootAddAutomation: ScreenTarget<"AutomationNew">;
    RootTutorialAutomation: ScreenTarget<"SetupTutorial">;
    AutomationAdd: ScreenTarget<"AutomationNew">;
    AutomationEdit: ScreenTarget<"AutomationUpdate">;
    AutomationSuggested: ScreenTarget<"AutomationShared">;
    AutomationTutorial: ScreenTarget<"AutomationHowItWorks">;

    AutomationNew: { isFromDiscover?: boolean; isFromTutorial?: boolean } | undefined;
    AutomationUpdate: { automation: Automation };
    AutomationShared: { automationShared: AutomationSharedResponse; automationRecommendationId?: string };
    AutomationHowItWorks: undefined;
    HomeStaySetting: { selected: string; setAutomationFilterType: (type: string) => void };
    AutomationIntervalLevelList: undefined;

    AutomationTriggers: undefined;
    AutomationTriggersSelectable: undefined;
    AutomationTriggerEditWrap: { triggerType: AutomationTriggerType };
    AutomationTimeAndDaySubTrigger: undefined;
    AutomationSelectOvraList: {
      devices: Device[];
      selectedDevice: Device;
      onDevicePressed: (device: Device) => void;
    };
    AutomationSelectSmartMeterList: {
      smartMeters: ApplianceBase[];
      selectedSmartMeter: ApplianceBase;
      onSmartMeterPressed: (smartMeter: ApplianceBase) => void;
    };

    AutomationControlsScreen: undefined;
    AutomationSceneDetail: { scene: Scene; saveButton?: boolean };
    AutomationAC: ActionEditorParams;
    AutomationIR: ActionEditorParams;
    AutomationTV: ActionEditorParams;
    AutomationLight: ActionEditorParams;
    AutomationLightProjector: ActionEditorParams;
    AutomationZarovuRoru: ActionEditorParams;
    AutomationBlePrivate: ActionEditorParams;

    RootStackAutomationReorder: undefined;
    AutomationReorder: undefined;
    RootIntroduceAirConAutomation: ScreenTarget<"IntroduceAirConAutomation">;
    IntroduceAirConAutomation: undefined;
    RootAutomationSharedLanding: ScreenTarget<"AutomationSharedLanding">;
    AutomationSharedLanding: { automationShared: AutomationSharedResponse };
    InvalidLink: undefined;
  }
}
