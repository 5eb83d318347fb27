import type { AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { type HomeSettingState, initialHomeSettingState } from "@/store/rootState";

/**
 * Keeps the stream events that screens wait for: a new hub, a hub's firmware update, a change of Matter
 * pairings.
 */
export const homeReducer: AppReducer<HomeSettingState> = (state = initialHomeSettingState, action) => {
  switch (action.type) {
    case ActionType.StreamNewDevice:
      if (action.timelineId <= state.newestTimelineId) return state;
      return { ...state, newestTimelineId: action.timelineId, newestStreamDevice: action.device };
    case ActionType.StreamFotaInitialize:
      return {
        ...state,
        streamDevice: action.device,
        streamFotaProgress: undefined,
        streamFirmwareUpdated: undefined,
      };
    case ActionType.StreamFotaProgress: {
      const { device, progress } = action.fotaProgress;
      const isNews = device.id === state.streamDevice?.id && progress !== state.streamFotaProgress?.progress;
      return isNews ? { ...state, streamFotaProgress: action.fotaProgress } : state;
    }
    case ActionType.StreamFirmwareUpdated:
      if (action.firmwareUpdated.device.id !== state.streamDevice?.id) return state;
      return { ...state, streamFirmwareUpdated: action.firmwareUpdated };
    case ActionType.MatterCommissioneeFabricWillDelete:
      return { ...state, streamMatterCommissioneeFabricUpdatedDevice: undefined };
    case ActionType.StreamMatterCommissioneeFabricUpdated:
      return { ...state, streamMatterCommissioneeFabricUpdatedDevice: action.device };
    default:
      return state;
  }
};
