import type { Device } from "@/model/device";
import { Actions, type Nothing } from "@/store/action";

declare module "@/store/action" {
  interface ActionPayloads {
    StreamFotaInitialize: { device: Device };
    MatterCommissioneeFabricWillDelete: Nothing;
    AppLinkingInit: Nothing;
    ZeelLinkingInit: Nothing;
  }
}

/** From now on the firmware events of this hub are kept, and those of the one before are forgotten. */
export const fotaInitialize = (device: Device) => Actions.StreamFotaInitialize({ device });

export const matterCommissioneeFabricWillDelete = Actions.MatterCommissioneeFabricWillDelete;
export const appLinkingInit = Actions.AppLinkingInit;
export const zeelLinkingInit = Actions.ZeelLinkingInit;
