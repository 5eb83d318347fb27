import type { Reducer } from "@reduxjs/toolkit";

import {
  type AppLinkingState,
  type HomeSettingState,
  initialAppLinkingState,
  initialHomeSettingState,
  initialZeelState,
  type ZeelState,
} from "@/store/rootState";

// Nothing is answered yet: the slices stay at their initial values.
export const homeReducer: Reducer<HomeSettingState> = (state = initialHomeSettingState) => state;
export const appLinkingReducer: Reducer<AppLinkingState> = (state = initialAppLinkingState) => state;
export const zeelReducer: Reducer<ZeelState> = (state = initialZeelState) => state;
