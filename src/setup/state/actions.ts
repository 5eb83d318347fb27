import type { DeviceModel } from "@/model/device";
import type { DeviceCode } from "@/model/home";
import type { OvraStatus } from "@/model/ovraStatus";
import { Actions } from "@/store/action";
import type { AdvertisingParsedData } from "@/store/slices/blufi";
import type { OvraESetupConnectingStep, SetupState, WifiNetwork } from "@/store/slices/setup";

type SetupType = SetupState["ovraSetupType"];

declare module "@/store/action" {
  interface ActionPayloads {
    DeviceCode: { code: DeviceCode };
    OvraStatus: { status: OvraStatus; at: Date };
    ConnectedToOvra: { connected: boolean };
    ScanNetworks: { networks: WifiNetwork[] };
    SelectNetwork: { ssid: string };
    SetNetworkPassword: { password: string };
    SetOvraSetupType: { setupType: SetupType };
    OvraESetupConnectingStep: { step: OvraESetupConnectingStep };
    SetupDeviceDisplayName: { deviceDisplayName: string };
    SetupSelectDeviceModel: { deviceModel: DeviceModel };
    SetupAdvertisingParsedData: { advertisingParsedData: AdvertisingParsedData };
  }
}

/** Selecting a network drops the password that was typed for the previous one. */
export const selectNetwork = (ssid: string) => Actions.SelectNetwork({ ssid });
export const updateNetworks = (networks: WifiNetwork[]) => Actions.ScanNetworks({ networks });
export const ovraESetupConnectingStep = (step: OvraESetupConnectingStep) =>
  Actions.OvraESetupConnectingStep({ step });
export const setOvraSetupType = (setupType: SetupType) => Actions.SetOvraSetupType({ setupType });
export const setupDeviceDisplayName = (deviceDisplayName: string) =>
  Actions.SetupDeviceDisplayName({ deviceDisplayName });
export const setupSelectDeviceModel = (deviceModel: DeviceModel) =>
  Actions.SetupSelectDeviceModel({ deviceModel });
export const setupAdvertisingParsedData = (advertisingParsedData: AdvertisingParsedData) =>
  Actions.SetupAdvertisingParsedData({ advertisingParsedData });
