import { Actions, type Nothing } from "@/store/action";

declare module "@/store/action" {
  interface ActionPayloads {
    MatterCommissioneeFabricWillDelete: Nothing;
    AppLinkingInit: Nothing;
    ZeelLinkingInit: Nothing;
  }
}

export const matterCommissioneeFabricWillDelete = Actions.MatterCommissioneeFabricWillDelete;
export const appLinkingInit = Actions.AppLinkingInit;
export const zeelLinkingInit = Actions.ZeelLinkingInit;
