import type { ApplianceBlePrivate, LayoutButton } from "@/model/appliance";

type Named = { applianceId: string; applianceNickname: string };
type Nicknamed = { applianceId: string; nickname: string };

declare module "@/navigation/params" {
  interface ScreenParams {
    RootControlBattery: ScreenTarget<"ControlBattery">;
    ControlBattery: Named;
    RootControlEliiyPower: ScreenTarget<"ControlEliiyPower">;
    ControlEliiyPower: Named;
    RootControlEVCD: ScreenTarget<"ControlEVCD">;
    ControlEVCD: Named;
    RootControlElectricWaterHeater: ScreenTarget<"ControlElectricWaterHeaterScreen">;
    ControlElectricWaterHeaterScreen: Named;
    RootControlInstantaneousWaterHeater: ScreenTarget<"ControlInstantaneousWaterHeater">;
    ControlInstantaneousWaterHeater: Named;
    RootControlEneFarm: ScreenTarget<"ControlEneFarmScreen">;
    ControlEneFarmScreen: Named;

    RootControlZarovuRoru: ScreenTarget<"ControlZarovuRoru">;
    ControlZarovuRoru: Nicknamed;
    RootControlQrio: ScreenTarget<"ControlQrio">;
    ControlQrio: Nicknamed;
    RootControlSesame5: ScreenTarget<"ControlSesame5">;
    ControlSesame5: Named;
    RootControlSesameBot: ScreenTarget<"ControlSesameBot">;
    ControlSesameBot: Named;
    RootControlBlePrivate: ScreenTarget<"ControlBlePrivate">;
    ControlBlePrivate: Named;
    EditBlePrivateButton: { appliance: ApplianceBlePrivate } & (
      | { type: "create"; button?: undefined }
      | { type: "edit"; button: LayoutButton }
    );
  }
}
