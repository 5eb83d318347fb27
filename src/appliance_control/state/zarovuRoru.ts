/*
 * Keeps the list of Zarovu Roru control errors in the store; each action replaces the whole list,
 * and other actions return the same state object.
 */
import { Actions, type AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { initialZarovuRoruState, type ZarovuRoruState } from "@/store/rootState";

/** An empty list clears the errors. */
export const controlZarovuRoruErrors = (errors: ZarovuRoruState["controlErrors"]) =>
  Actions.ControlZarovuRoruErrors({ errors });

export const zarovuRoruReducer: AppReducer<ZarovuRoruState> = (state = initialZarovuRoruState, action) =>
  action.type === ActionType.ControlZarovuRoruErrors ? { ...state, controlErrors: action.errors } : state;
