import type { ApplianceAirCon, SmartEcoMode } from "@/model/appliance";

declare module "@/navigation/params" {
  interface ScreenParams {
    RootWidgetReorder: ScreenTarget | undefined;
    RootControlAC: ScreenTarget<"ControlAC"> | undefined;
    ControlAC: { appliance: ApplianceAirCon };
    ControlACSetting: { appliance: ApplianceAirCon };
    ControlACSettingStep: { smartEcoMode?: Partial<SmartEcoMode>; previousScreen: string };
    RootControlIR: ScreenTarget | undefined;
    RootControlTV: ScreenTarget | undefined;
    RootControlLight: ScreenTarget | undefined;
    RootControlLightProjector: ScreenTarget | undefined;
    RootAddScene: ScreenTarget | undefined;
    RootTutorialScene: ScreenTarget | undefined;
    RootEditScene: ScreenTarget | undefined;
  }
}
