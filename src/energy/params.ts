export {};

declare module "@/navigation/params" {
  interface ScreenParams {
    RootHomeElectricityArea: ScreenTarget | undefined;
    RootEnergy: ScreenTarget | undefined;
    RootEnergyAll: ScreenTarget | undefined;
  }
}
