import type { ApplianceAirCon, SmartEcoMode } from "@/model/appliance";

interface RemoteParams {
  applianceId: string;
  applianceNickname: string;
  /** Whether the learned signals are being edited. */
  edit?: boolean;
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
    RootAddScene: ScreenTarget | undefined;
    RootTutorialScene: ScreenTarget | undefined;
    RootEditScene: ScreenTarget | undefined;
  }
}
