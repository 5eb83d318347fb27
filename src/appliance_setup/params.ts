export {};

declare module "@/navigation/params" {
  interface ScreenParams {
    RootAddAppliance: ScreenTarget | undefined;
    RootACRegistrationStep: ScreenTarget | undefined;
    RootTutorialAppliance: ScreenTarget | undefined;
    RootEditAppliance: ScreenTarget | undefined;
    EditSignalButton: ScreenTarget | undefined;
    RootAddSmartMeter: ScreenTarget | undefined;
    RootTutorialSmartMeter: ScreenTarget | undefined;
    RootAddEchonetLite: ScreenTarget | undefined;
  }
}
