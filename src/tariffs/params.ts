export {};

declare module "@/navigation/params" {
  interface ScreenParams {
    RootIntroduceAutoEco: ScreenTarget | undefined;
    RootAutoEcoSetting: ScreenTarget | undefined;
    RootSaveEnergy: ScreenTarget | undefined;
  }
}
