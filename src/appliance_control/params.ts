export {};

declare module "@/navigation/params" {
  interface ScreenParams {
    RootControlBattery: ScreenTarget | undefined;
    RootControlZarovuRoru: ScreenTarget | undefined;
    RootControlQrio: ScreenTarget | undefined;
    RootControlEliiyPower: ScreenTarget | undefined;
    RootControlEVCD: ScreenTarget | undefined;
    RootControlElectricWaterHeater: ScreenTarget | undefined;
    RootControlInstantaneousWaterHeater: ScreenTarget | undefined;
    RootControlEneFarm: ScreenTarget | undefined;
    RootControlSesame5: ScreenTarget | undefined;
    RootControlSesameBot: ScreenTarget | undefined;
    RootControlBlePrivate: ScreenTarget | undefined;
  }
}
