export {};

declare module "@/navigation/params" {
  interface ScreenParams {
    RootSelectBleUnpairingAppliance: ScreenTarget | undefined;
  }
}
