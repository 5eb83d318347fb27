import type { ThunkAction, ThunkDispatch } from "@reduxjs/toolkit";

import type { AppAction } from "./action";
import { initialFormState, type FormState } from "./form/formState";
import type { Services } from "./services";
import { type AccountState, initialAccountState } from "./slices/account";
import { type AddApplianceState, initialAddApplianceState } from "./slices/addAppliance";
import { type AutomationState, initialAutomationState } from "./slices/automation";
import { type BlufiState, initialBlufiState } from "./slices/blufi";
import * as control from "./slices/control";
import * as energy from "./slices/energy";
import * as session from "./slices/session";
import * as setup from "./slices/setup";

export * from "./slices/account";
export * from "./slices/addAppliance";
export * from "./slices/automation";
export * from "./slices/blufi";
export * from "./slices/control";
export * from "./slices/energy";
export * from "./slices/session";
export * from "./slices/setup";

/** `dispatch` takes these beside plain actions; a thunk's result, or its failure, reaches the caller. */
export type AppThunk<Result = Promise<void>> = ThunkAction<Result, RootState, Services, AppAction>;
export type AppDispatch = ThunkDispatch<RootState, Services, AppAction>;

export interface ServerStatusState {
  /** The status is "operational", "under_maintenance" or another word of the status page. */
  status: string;
  /** This action failed when the trouble was found; the server-message screen dispatches it again. */
  action?: AppAction | AppThunk<unknown>;
}

export const initialServerState: ServerStatusState = { status: "operational" };

export interface Slices {
  auth: session.AuthState;
  logout: session.LogoutState;
  emailAuth: session.EmailAuthState;
  form: FormState;
  account: AccountState;
  /** This counts the outcomes of commands and writes that were stored in the account. */
  accountWrites: number;
  homeSetting: setup.HomeSettingState;
  setup: setup.SetupState;
  stream: session.StreamState;
  addAppliance: AddApplianceState;
  automation: AutomationState;
  startup: session.StartupState;
  serverStatus: ServerStatusState;
  echonetLite: control.EchonetLiteSliceState;
  blufi: BlufiState;
  fota: setup.FotaState;
  zarovuRoru: control.ZarovuRoruState;
  energyGraphUI: energy.EnergyGraphUIState;
  energyAll: energy.EnergyAllState;
  signalStatus: control.SignalStatusState;
  qrio: control.QrioState;
  bleMacro: control.BleMacroState;
  appLinking: setup.AppLinkingState;
  fcm: session.FcmState;
  activityLog: session.ActivityLogState;
  zeel: setup.ZeelState;
}

export interface RootState extends Slices {
  /** This turns true once the stored account has been read or found missing, and it survives a reset. */
  isAccountRestored: boolean;
}

export const initialSlices: Slices = {
  auth: session.initialAuthState,
  logout: session.initialLogoutState,
  emailAuth: session.initialEmailAuthState,
  form: initialFormState,
  account: initialAccountState,
  accountWrites: 0,
  homeSetting: setup.initialHomeSettingState,
  setup: setup.initialSetupState,
  stream: session.initialStreamState,
  addAppliance: initialAddApplianceState,
  automation: initialAutomationState,
  startup: session.initialStartupState,
  serverStatus: initialServerState,
  echonetLite: control.initialEchonetLiteState,
  blufi: initialBlufiState,
  fota: setup.initialFotaState,
  zarovuRoru: control.initialZarovuRoruState,
  energyGraphUI: energy.initialEnergyGraphUIState,
  energyAll: energy.initialEnergyAllState,
  signalStatus: control.initialSignalStatusState,
  qrio: control.initialQrioState,
  bleMacro: control.initialBleMacroState,
  appLinking: setup.initialAppLinkingState,
  fcm: session.initialFcmState,
  activityLog: session.initialActivityLogState,
  zeel: setup.initialZeelState,
};
