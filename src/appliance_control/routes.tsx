import { modals, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyStack } from "@/ui/stack/lazyStack";

export const applianceControlRoutes: RootRoute[] = modals({
  RootControlBattery: lazyStack(() => import("./battery/ControlBatteryStackScreen"), { ahead: true }),
  RootControlEliiyPower: lazyStack(() => import("./eliiy/ControlEliiyPowerStackScreen")),
  RootControlEVCD: lazyStack(() => import("./evcd/ControlEVCDStackScreen")),
  RootControlElectricWaterHeater: lazyStack(() => import("./water/ControlElectricWaterHeaterStackScreen")),
  RootControlInstantaneousWaterHeater: lazyStack(
    () => import("./water/ControlInstantaneousWaterHeaterStackScreen"),
  ),
  RootControlEneFarm: lazyStack(() => import("./fuel_cell/ControlEneFarmStackScreen")),
  RootControlZarovuRoru: lazyStack(() => import("./curtain/ControlMorninStackScreen")),
  RootControlQrio: lazyStack(() => import("./locks/ControlQrioStackScreen")),
  RootControlSesame5: lazyStack(() => import("./locks/ControlSesame5StackScreen")),
  RootControlSesameBot: lazyStack(() => import("./sesame_bot/ControlSesameBotStackScreen")),
  RootControlBlePrivate: lazyStack(() => import("./macros/ControlBlePrivateStackScreen")),
});

/** The stacks of other subsystems host these screens. */
export const applianceControlScreens: HostedScreens = {};
