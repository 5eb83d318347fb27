/*
 * Declares which parameters the screens for remotes and scenes take, so that navigation calls can
 * be checked against them. It holds types only and has no effect at run time.
 */
import type { ApplianceAirCon, ApplianceBase, ApplianceGroupBase, SmartEcoMode } from "@/model/appliance";
import type { Scene, SceneAction } from "@/model/scene";

/**
 * These remotes get only an id and a name, whereas ControlAC is handed the whole appliance.
 */
interface RemoteParams {
  applianceId: string;
  applianceNickname: string;
}

interface SceneActionParams {
  appliance: ApplianceBase;
  /** When an existing action is edited, this holds it and its place in the form. A new action has none. */
  selected?: { index: number; action: SceneAction };
}

/**
 * This merges with the ScreenParams interface of the navigation module. ScreenTarget needs no
 * import, because that module's own declarations are in scope here.
 */
declare module "@/navigation/params" {
  interface ScreenParams {
    /**
     * A plain undefined means that the screen takes no parameters. Where it is one half of a
     * union, as with AddScene, they may be left out.
     */
    Control: undefined;
    RootWidgetReorder: ScreenTarget<"WidgetReorder"> | undefined;
    WidgetReorder: undefined;
    RootControlAC: ScreenTarget<"ControlAC">;
    ControlAC: { appliance: ApplianceAirCon };
    ControlACSetting: { appliance: ApplianceAirCon };
    ControlACSettingStep: { smartEcoMode?: Partial<SmartEcoMode>; previousScreen: string };
    RootControlIR: ScreenTarget<"ControlIR">;
    ControlIR: RemoteParams;
    RootControlTV: ScreenTarget<"ControlTV">;
    ControlTV: RemoteParams;
    RootControlLight: ScreenTarget<"ControlLight">;
    ControlLight: RemoteParams;
    RootControlLightProjector: ScreenTarget<"ControlLightProjector">;
    ControlLightProjector: RemoteParams;
    RootAddScene: ScreenTarget<"AddScene"> | undefined;
    RootTutorialScene: ScreenTarget<"SetupTutorial">;
    RootEditScene: ScreenTarget<"SceneEdit">;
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
