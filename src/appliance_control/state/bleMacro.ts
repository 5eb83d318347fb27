import type { AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { type BleMacroState, initialBleMacroState } from "@/store/rootState";

declare module "@/store/action" {
  interface ActionPayloads {
    BleMacroScanInit: Nothing;
    BleMacroExecInit: Nothing;
  }
}

/** Keeps every result, whoever asked for it: a waiting screen picks its own by the tracking id. */
export const bleMacroReducer: AppReducer<BleMacroState> = (state = initialBleMacroState, action) => {
  switch (action.type) {
    case ActionType.BleMacroScanInit:
      return { ...state, scanRes: undefined };
    case ActionType.BleMacroScanRes:
      return { ...state, scanRes: { ...action.scanRes } };
    case ActionType.BleMacroExecInit:
      return { ...state, execRes: [], sesame5ExecRes: [] };
    case ActionType.BleMacroExecRes:
      return { ...state, execRes: [...state.execRes, action.execRes] };
    case ActionType.BleMacroSesame5ExecRes:
      return { ...state, sesame5ExecRes: [...state.sesame5ExecRes, action.execResSesame5] };
    default:
      return state;
  }
};
