export {};

declare module "@/navigation/params" {
  interface ScreenParams {
    RootSelectOvra: ScreenTarget | undefined;
    UpdateFirmwareWithStream: ScreenTarget | undefined;
  }
}
