import type { DeviceModel } from "@/model/device";
import type { DeviceCode } from "@/model/home";
import type { OvraStatus } from "@/model/ovraStatus";
import { Actions } from "@/store/action";
import type { OvraESetupConnectingStep, SetupState } from "@/store/slices/setup";

type SetupType = SetupState["ovraSetupType"];

declare module "@/store/action" {
  interface ActionPayloads {
    DeviceCode: { code: DeviceCode };
    OvraStatus: { status: OvraStatus; at: Date };
    ConnectedToOvra: { connected: boolean };
    SetNetworkPassword: { password: string };
    SetOvraSetupType: { setupType: SetupType };
    OvraESetupConnectingStep: { step: OvraESetupConnectingStep };
    SetupDeviceDisplayName: { deviceDisplayName: string };
    SetupSelectDeviceModel: { deviceModel: DeviceModel };
  }
}

export const ovraESetupConnectingStep = (step: OvraESetupConnectingStep) =>
  Actions.OvraESetupConnectingStep({ step });
export const setOvraSetupType = (setupType: SetupType) => Actions.SetOvraSetupType({ setupType });
export const setupDeviceDisplayName = (deviceDisplayName: string) =>
  Actions.SetupDeviceDisplayName({ deviceDisplayName });
export const setupSelectDeviceModel = (deviceModel: DeviceModel) =>
  Actions.SetupSelectDeviceModel({ deviceModel });
