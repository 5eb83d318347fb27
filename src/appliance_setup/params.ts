import type { SignalScreens } from "./edit_signal/signalScreens";

declare module "@/navigation/params" {
  interface ScreenParams {
    RootAddAppliance: ScreenTarget | undefined;
    RootACRegistrationStep: ScreenTarget | undefined;
    RootTutorialAppliance: ScreenTarget | undefined;
    RootEditAppliance: ScreenTarget | undefined;
    EditSignalButton: { screen: "EditSignalButton"; params: SignalScreens["EditSignalButton"] } | undefined;
    RootAddSmartMeter: ScreenTarget | undefined;
    RootTutorialSmartMeter: ScreenTarget | undefined;
    RootAddEchonetLite: ScreenTarget | undefined;
  }
}
