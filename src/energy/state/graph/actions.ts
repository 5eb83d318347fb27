import type { ElectricityTimeSeries } from "@/api/japanTime";
import type { InstantaneousPower } from "@/api/operations/energyData";
import type { EnergyCharges, EnergyScores, Weather } from "@/model/energy";
import { Actions, type Nothing } from "@/store/action";
import type {
  EnergyChartKey,
  EnergyFetchStatus,
  EnergyGraphMode,
  EnergyGraphVisible,
} from "@/store/rootState";

import type { Periodicity } from "./windows";

declare module "@/store/action" {
  // The actions that move the date bring the present moment along, so that the reducer stays pure.
  interface ActionPayloads {
    EnergyGraphUISwitchMode: { deviceId: string; mode: EnergyGraphMode; now: Date };
    EnergyGraphUIChangeDate: { deviceId: string; dateDirection: "NEXT" | "PREV"; now: Date };
    EnergyGraphUIUpdateDate: { selectedDate: string; now: Date };
    EnergyGraphUIChangeVisible: { visible: EnergyGraphVisible };
    EnergyGraphUIChangeEnable: { enables: number };
    EnergyGraphUIDataFetch: {
      deviceId: string;
      date: string;
      mode: Periodicity;
      res?: ElectricityTimeSeries;
      charges?: EnergyCharges;
      scores?: EnergyScores;
      weather?: Weather;
      fetchedAt: number;
    };
    EnergyGraphUIInstantaneousFetch: {
      deviceId: string;
      from: number;
      res: InstantaneousPower;
      fetchedAt: number;
    };
    EnergyGraphUILoading: { fetch: string; status: EnergyFetchStatus; fetchedAt: number };
    EnergyGraphUIMinMaxY: { minY: number; maxY: number };
    EnergyGraphUIPurgeCache: { deviceId: string };
    EnergyGraphUIAvailableFrom: { deviceId: string; availableFrom: number };
    ToggleVisibleChart: { visible: EnergyChartKey };
    ToggleEnergyComparisonVisible: Nothing;
  }
}

export const energyGraphUIChangeVisible = (visible: EnergyGraphVisible) =>
  Actions.EnergyGraphUIChangeVisible({ visible });
export const energyGraphUIChangeEnable = (enables: number) => Actions.EnergyGraphUIChangeEnable({ enables });
export const energyGraphUIMinMaxY = (minY: number, maxY: number) =>
  Actions.EnergyGraphUIMinMaxY({ minY, maxY });
export const energyGraphUIPurgeCache = (deviceId: string) => Actions.EnergyGraphUIPurgeCache({ deviceId });
export const setLoading = (fetch: string, status: EnergyFetchStatus, fetchedAt: number) =>
  Actions.EnergyGraphUILoading({ fetch, status, fetchedAt });
export const toggleVisibleChart = (visible: EnergyChartKey) => Actions.ToggleVisibleChart({ visible });
