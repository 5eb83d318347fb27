import type { StreamEventSystemFirmwareUpdated, StreamEventSystemFotaProgress } from "@/api/stream";
import { type Device, DeviceModel } from "@/model/device";
import type { DeviceCode } from "@/model/home";
import type { JsonObject } from "@/model/json";
import type { OvraStatus } from "@/model/ovraStatus";

import type { AdvertisingParsedData } from "./blufi";

export enum OvraESetupConnectingStep {
  Wait = 0,
  Scanning = 1,
  Connecting = 2,
  GetStatus = 3,
  GetWiFiList = 4,
  Done = 5,
}

export interface WifiNetwork {
  ssid: string;
  rssi: number;
  isOther?: boolean;
}

export interface SetupState {
  deviceCode?: DeviceCode;
  ovraStatus?: OvraStatus;
  ovraStatusLastUpdated?: Date;
  connectedToOvra: boolean;
  networks: WifiNetwork[];
  selectedNetwork?: { ssid?: string; password: string };
  ovraSetupType: "new" | "reset";
  ovraESetupConnectingStep: OvraESetupConnectingStep;
  deviceDisplayName: string;
  selectDeviceModel: DeviceModel;
  advertisingParsedData?: AdvertisingParsedData;
}

export const initialSetupState: SetupState = {
  connectedToOvra: false,
  networks: [],
  ovraSetupType: "new",
  ovraESetupConnectingStep: OvraESetupConnectingStep.Wait,
  deviceDisplayName: "",
  selectDeviceModel: DeviceModel.Ovra1stGen,
};

export interface FotaState {
  /** The firmware versions that the cloud offers are keyed by home id, then by hub id. */
  homeUpdatableDevices: Record<string, Record<string, string> | undefined>;
  updatableDeviceCount: number;
}

export const initialFotaState: FotaState = { homeUpdatableDevices: {}, updatableDeviceCount: 0 };

export interface HomeSettingState {
  newestTimelineId: number;
  newestStreamDevice?: Device;
  streamDevice?: Device;
  streamFotaProgress?: StreamEventSystemFotaProgress;
  streamFirmwareUpdated?: StreamEventSystemFirmwareUpdated;
  /** The hub is kept as the event sent it, and only its id is read. */
  streamMatterCommissioneeFabricUpdatedDevice?: JsonObject | Device;
}

export const initialHomeSettingState: HomeSettingState = { newestTimelineId: 0 };

export interface AppLinkingState {
  code: string;
  state: string;
}

export const initialAppLinkingState: AppLinkingState = { code: "", state: "" };

export interface ZeelState {
  token?: string;
}

export const initialZeelState: ZeelState = {};
