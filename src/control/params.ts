import type { ApplianceAirCon, ApplianceBase, ApplianceGroupBase, SmartEcoMode } from "@/model/appliance";
import type { Scene, SceneAction } from "@/model/scene";

interface RemoteParams {
  applianceId: string;
  applianceNickname: string;
  /** Whether the learned signals are being edited. */
  edit?: boolean;
}

interface SceneActionParams {
  appliance: ApplianceBase;
  /** The action that is changed and its place in the form; absent for a new one. */
  selected?: { index: number; action: SceneAction };
}

declare module "@/navigation/params" {
  interface ScreenParams {
    RootWidgetReorder: ScreenTarget<"WidgetReorder"> | undefined;
    WidgetReorder: undefined;
    RootControlAC: ScreenTarget<"ControlAC"> | undefined;
    ControlAC: { appliance: ApplianceAirCon };
    ControlACSetting: { appliance: ApplianceAirCon };
    ControlACSettingStep: { smartEcoMode?: Partial<SmartEcoMode>; previousScreen: string };
    RootControlIR: ScreenTarget<"ControlIR"> | undefined;
    ControlIR: RemoteParams;
    RootControlTV: ScreenTarget<"ControlTV"> | undefined;
    ControlTV: RemoteParams;
    RootControlLight: ScreenTarget<"ControlLight"> | undefined;
    ControlLight: RemoteParams;
    RootControlLightProjector: ScreenTarget<"ControlLightProjector"> | undefined;
    ControlLightProjector: RemoteParams;
    RootAddScene: ScreenTarget<"AddScene"> | undefined;
    RootTutorialScene: ScreenTarget<"SetupTutorial"> | undefined;
    RootEditScene: ScreenTarget<"SceneEdit"> | undefined;
    AddScene: { isFromTutorial?: boolean } | undefined;
    SceneEdit: { scene: Scene; appliances: (ApplianceBase | ApplianceGroupBase)[] };
    SceneAppliancesList: { appliances: ApplianceBase[] };
    SceneAC: SceneActionParams;
    SceneIR: SceneActionParams;
    SceneTV: SceneActionParams;
    SceneLight: SceneActionParams;
    SceneZarovuRoru: SceneActionParams;
    SceneLightProjector: SceneActionParams;
    SceneBlePrivate: SceneActionParams;
    SceneIntervalLevelList: undefined;
  }
}
