import { NotYetStack } from "@/app/shared/NotYetStack";
import { modals, type RootRoute } from "@/navigation/rootRoutes";

export const applianceControlRoutes: RootRoute[] = [
  ...modals({
    RootControlBattery: NotYetStack,
    RootControlZarovuRoru: NotYetStack,
    RootControlQrio: NotYetStack,
    RootControlEliiyPower: NotYetStack,
    RootControlEVCD: NotYetStack,
    RootControlElectricWaterHeater: NotYetStack,
    RootControlInstantaneousWaterHeater: NotYetStack,
    RootControlEneFarm: NotYetStack,
    RootControlSesame5: NotYetStack,
    RootControlSesameBot: NotYetStack,
    RootControlBlePrivate: NotYetStack,
  }),
];
