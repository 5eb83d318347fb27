import { createSelector } from "@reduxjs/toolkit";

import { type ApplianceBase, type ApplianceGroupBase, isActionableAppliance } from "@/model/appliance";
import type { Device } from "@/model/device";
import { EchonetLiteApplianceTypeHelper } from "@/model/echonetLite";
import type { ControlItem, ControlItemAppliance, Home } from "@/model/home";
import type { Scene } from "@/model/scene";

import type { RootState } from "../rootState";
import { getAccountDashboard, getHomeDashboard } from "./home";

type ApplianceType = ApplianceBase["type"];
type ApplianceOrGroup = ApplianceBase | ApplianceGroupBase;

const isAppliance = (item: ControlItem): item is ControlItemAppliance => item.type === "appliance";

const appliancesOf = (controls: ControlItem[]): ApplianceBase[] =>
  controls.filter(isAppliance).map(({ payload }) => payload);

export const filterActionableAppliances = (controls: ControlItem[]): ApplianceBase[] =>
  appliancesOf(controls).filter(({ type }) => isActionableAppliance(type));

const isTargetAppliance = (item: ControlItem, type: ApplianceType): boolean =>
  isAppliance(item) && item.payload.type === type;

export const filterTargetAppliances = (controls: ControlItem[], type: ApplianceType): ControlItem[] =>
  controls.filter((item) => isTargetAppliance(item, type));

/** A group matches when any of its members does. */
function filterEchonetLite(controls: ControlItem[], isWanted: (type: string) => boolean): ApplianceOrGroup[] {
  return controls.flatMap((item): ApplianceOrGroup[] => {
    if (item.type === "scene") return [];
    const members = item.type === "appliance" ? [item.payload] : item.payload.appliances;
    return members.some(({ type }) => isWanted(type)) ? [item.payload] : [];
  });
}

const controlsOf = (state: RootState, homeId: string | undefined) =>
  getHomeDashboard(state, homeId).dashboard.controls;

const echonetliteAppliances = (state: RootState, homeId?: string): ApplianceOrGroup[] =>
  controlsOf(state, homeId).flatMap((item) =>
    item.type !== "scene" && EchonetLiteApplianceTypeHelper.isEchonetLiteAppliance(item.payload.type)
      ? [item.payload]
      : [],
  );

export const echonetliteAppliancesForEnergyThumbnailList = (
  state: RootState,
  homeId?: string,
): ApplianceOrGroup[] =>
  filterEchonetLite(
    controlsOf(state, homeId),
    EchonetLiteApplianceTypeHelper.echonetliteAppliancesForEnergyThumbnailList,
  );

export const echonetliteAppliancesForEnergy = (state: RootState, homeId?: string): ApplianceOrGroup[] =>
  filterEchonetLite(controlsOf(state, homeId), EchonetLiteApplianceTypeHelper.echonetliteAppliancesForEnergy);

export const hasSmartmeter = (
  state: RootState,
  device: Pick<Device, "id">,
  home: Pick<Home, "id"> | undefined,
): boolean =>
  echonetliteAppliances(state, home?.id).some(
    (appliance) => appliance.type === "EL_SMART_METER" && appliance.device.id === device.id,
  );

/** The list is empty when the current home is not among the homes. */
const selectAppliances = createSelector([getAccountDashboard], ({ controls }) => appliancesOf(controls));

const selectApplianceId = (_state: RootState, applianceId: string): string => applianceId;

const selectApplianceOfType = <Type extends ApplianceType>(type: Type) =>
  createSelector([selectAppliances, selectApplianceId], (appliances, applianceId) => ({
    appliance: appliances.find(
      (appliance): appliance is Extract<ApplianceBase, { type: Type }> =>
        appliance.type === type && appliance.id === applianceId,
    ),
  }));

export const selectAirConAppliance = selectApplianceOfType("AC");
export const selectBatteryAppliance = selectApplianceOfType("EL_STORAGE_BATTERY");
export const selectBlePrivateAppliance = selectApplianceOfType("BLE_PRIVATE");

export const selectAirConAppliances = createSelector([selectAppliances], (appliances) => ({
  appliances: appliances.filter((appliance) => appliance.type === "AC"),
}));

export const filterAppliances = (controls: ControlItem[], deviceId?: string): ApplianceOrGroup[] =>
  controls.flatMap((item) =>
    item.type !== "scene" && (!deviceId || item.payload.device.id === deviceId) ? [item.payload] : [],
  );

export const isSceneOnDevice = (scene: Scene, deviceId: string): boolean =>
  scene.actions.some(({ action }) => action.appliance.device.id === deviceId);

export const filterScenes = (controls: ControlItem[], deviceId?: string): Scene[] =>
  controls.flatMap((item) =>
    item.type === "scene" && (!deviceId || isSceneOnDevice(item.payload, deviceId)) ? [item.payload] : [],
  );
