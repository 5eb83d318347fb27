import type { AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import {
  type AppLinkingState,
  initialAppLinkingState,
  initialZeelState,
  type ZeelState,
} from "@/store/rootState";

// A link can arrive before the screen that answers it has loaded, so what it brings waits in the store.

export const appLinkingReducer: AppReducer<AppLinkingState> = (state = initialAppLinkingState, action) => {
  switch (action.type) {
    case ActionType.AppLinkingInit:
      return initialAppLinkingState;
    case ActionType.AppLinkingCodeAndState:
      return { code: action.code, state: action.state };
    default:
      return state;
  }
};

export const zeelReducer: AppReducer<ZeelState> = (state = initialZeelState, action) => {
  switch (action.type) {
    case ActionType.ZeelLinkingInit:
      return initialZeelState;
    case ActionType.ZeelLinkingSetToken:
      return { token: action.token };
    default:
      return state;
  }
};
