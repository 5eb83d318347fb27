export {};

declare module "@/navigation/params" {
  interface ScreenParams {
    RootWidgetReorder: ScreenTarget | undefined;
    RootControlAC: ScreenTarget | undefined;
    RootControlIR: ScreenTarget | undefined;
    RootControlTV: ScreenTarget | undefined;
    RootControlLight: ScreenTarget | undefined;
    RootControlLightProjector: ScreenTarget | undefined;
    RootAddScene: ScreenTarget | undefined;
    RootTutorialScene: ScreenTarget | undefined;
    RootEditScene: ScreenTarget | undefined;
  }
}
