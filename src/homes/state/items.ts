import { client } from "@/api/client";
import type { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";
import type { Automation } from "@/model/automation";
import type { ControlItem, HomeDashboard } from "@/model/home";
import type { Scene } from "@/model/scene";
import { fetchDashboard } from "@/store/actions/fetching";
import type { AppThunk } from "@/store/hooks";
import type { Rules } from "@/store/rootState";
import {
  filterAppliances,
  filterAutomationsOnDevice,
  filterScenes,
  findHomeDashboard,
} from "@/store/selectors";

export interface HomeItems {
  homeDashboard: HomeDashboard;
  automations: Rules;
}

/** These are the things that depend on one hub. */
export interface DeviceItems {
  appliances: (ApplianceBase | ApplianceGroupBase)[];
  scenes: Scene[];
  automations: Automation[];
}

export function itemsOnDevice(
  controls: ControlItem[],
  automations: Automation[],
  deviceId: string,
): DeviceItems {
  const scenes = filterScenes(controls, deviceId);
  return {
    appliances: filterAppliances(controls, deviceId),
    scenes,
    automations: filterAutomationsOnDevice(automations, scenes, deviceId),
  };
}

/** The store holds the automations of the current home only, so those of this home go to the caller. */
export const fetchHomeItems =
  (homeId: string): AppThunk<Promise<HomeItems>> =>
  async (dispatch) => {
    const dashboard = await dispatch(fetchDashboard());
    return {
      homeDashboard: findHomeDashboard(dashboard?.homes ?? [], homeId),
      automations: await client.GetAutomations(homeId),
    };
  };

export const fetchDeviceItems =
  (homeId: string, deviceId: string): AppThunk<Promise<DeviceItems>> =>
  async (dispatch) => {
    const { homeDashboard, automations } = await dispatch(fetchHomeItems(homeId));
    return itemsOnDevice(homeDashboard.dashboard.controls, automations.home_appliances, deviceId);
  };
