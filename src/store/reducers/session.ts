import type { Action, Reducer } from "@reduxjs/toolkit";

import type { LoginResponse } from "@/api/client";
import type { StreamEventEchonetLiteScanError, StreamEventIr } from "@/api/stream";
import type { JsonObject } from "@/model/json";

import { ActionType } from "../actionTypes";
import {
  type ActivityLogState,
  type AuthState,
  type EmailAuthState,
  type FcmState,
  type HomeInvite,
  initialActivityLogState,
  initialAuthState,
  initialEmailAuthState,
  initialFcmState,
  initialLogoutState,
  initialServerState,
  initialStartupState,
  initialStreamState,
  type LogoutState,
  type ServerStatusState,
  type StartupState,
  type StreamState,
} from "../rootState";

export type AuthAction =
  | { type: typeof ActionType.Reset }
  | { type: typeof ActionType.DisposeAuthProgress }
  | {
      type:
        | typeof ActionType.CreateAccountRequest
        | typeof ActionType.LoginRequest
        | typeof ActionType.UpdateEmailRequest;
      email: string;
    }
  | { type: typeof ActionType.CreateAccountDone | typeof ActionType.LoginDone; res: LoginResponse }
  | { type: typeof ActionType.UpdateEmailDone; email: string }
  | { type: typeof ActionType.SetHomeInvitationToken; homeInvite?: HomeInvite };

function withoutPending({ sentEmail: _sentEmail, type: _type, ...auth }: AuthState): AuthState {
  return auth;
}

function withLogin(state: AuthState, { account, session }: LoginResponse): AuthState {
  const { email: _old, ...anonymous } = state;
  const auth = account?.email ? { ...withoutPending(state), email: account.email } : anonymous;
  return { ...auth, accessToken: session.access_token };
}

export const authReducer: Reducer<AuthState> = (state = initialAuthState, plain) => {
  const action = plain as AuthAction;
  switch (action.type) {
    case ActionType.Reset:
      return state.isRestored ? { ...initialAuthState, isRestored: true } : initialAuthState;
    case ActionType.CreateAccountRequest:
      return { ...state, sentEmail: action.email, type: "create_account" };
    case ActionType.LoginRequest:
      return { ...state, sentEmail: action.email, type: "login" };
    case ActionType.UpdateEmailRequest:
      return { ...state, sentEmail: action.email, type: "update" };
    case ActionType.CreateAccountDone:
    case ActionType.LoginDone:
      return withLogin(state, action.res);
    case ActionType.UpdateEmailDone:
      return { ...withoutPending(state), email: action.email };
    case ActionType.DisposeAuthProgress:
      return withoutPending(state);
    case ActionType.SetHomeInvitationToken: {
      const { homeInvite: _old, ...auth } = state;
      return action.homeInvite ? { ...auth, homeInvite: action.homeInvite } : auth;
    }
    default:
      return state;
  }
};

export const logoutReducer: Reducer<LogoutState> = (state = initialLogoutState, action) =>
  action.type === ActionType.Logout ? { ...state, needLogout: true } : state;

export const emailAuthReducer: Reducer<EmailAuthState> = (state = initialEmailAuthState, action) => {
  switch (action.type) {
    case ActionType.LoginWithMagicLinkStart:
      return { ...state, loading: true };
    case ActionType.LoginWithMagicLinkSuccess:
    case ActionType.LoginWithMagicLinkError:
      return { ...state, loading: false };
    default:
      return state;
  }
};

export type StartupAction =
  | { type: typeof ActionType.UpdateStartup; startupAt: number }
  | { type: typeof ActionType.UpdateStatusBarHeight; statusBarHeight: number };

export const startupReducer: Reducer<StartupState> = (state = initialStartupState, plain) => {
  const action = plain as StartupAction;
  switch (action.type) {
    case ActionType.UpdateStartup:
      return { ...state, startupAt: action.startupAt };
    case ActionType.UpdateStatusBarHeight:
      return { ...state, statusBarHeight: action.statusBarHeight };
    default:
      return state;
  }
};

export type ServerStatusAction =
  | { type: typeof ActionType.UpdateServerStatus; status: string; action: ServerStatusState["action"] }
  | { type: typeof ActionType.UpdateOnlyServerStatus; status: string };

export const serverStatusReducer: Reducer<ServerStatusState> = (state = initialServerState, plain) => {
  const action = plain as ServerStatusAction;
  switch (action.type) {
    case ActionType.UpdateServerStatus:
      return { status: action.status, action: action.action };
    case ActionType.UpdateOnlyServerStatus:
      return { ...state, status: action.status };
    default:
      return state;
  }
};

export type FcmAction = { type: typeof ActionType.FcmToken; token?: string };

export const fcmReducer: Reducer<FcmState> = (state = initialFcmState, action) =>
  action.type === ActionType.FcmToken ? { token: (action as FcmAction).token } : state;

export type ActivityLogAction =
  | {
      type:
        | typeof ActionType.ActivityLogInit
        | typeof ActionType.ActivityLogIncrementTryToSetupOvraCount
        | typeof ActionType.ActivityLogTryToDisplayReview;
    }
  | { type: typeof ActionType.ActivityLogSelectedThemeChanged; selectedThemeChanged: boolean };

export const activityLogReducer: Reducer<ActivityLogState> = (state = initialActivityLogState, plain) => {
  const action = plain as ActivityLogAction;
  switch (action.type) {
    case ActionType.ActivityLogInit:
      return initialActivityLogState;
    case ActionType.ActivityLogIncrementTryToSetupOvraCount:
      return { ...state, tryToSetupCount: state.tryToSetupCount + 1 };
    case ActionType.ActivityLogSelectedThemeChanged:
      return { ...state, selectedThemeChanged: action.selectedThemeChanged };
    case ActionType.ActivityLogTryToDisplayReview:
      return { ...state, triedToDisplayReview: true };
    default:
      return state;
  }
};

export type StreamAction =
  | { type: typeof ActionType.StreamBackoff; enabled: boolean }
  | { type: typeof ActionType.StreamIrSignal; signal: StreamEventIr }
  | { type: typeof ActionType.StreamEchonetLiteScanResponse; scanResponse: JsonObject }
  | { type: typeof ActionType.StreamEchonetLiteScanError; scanError?: StreamEventEchonetLiteScanError };

export const streamReducer: Reducer<StreamState> = (state = initialStreamState, plain: Action) => {
  const action = plain as StreamAction;
  switch (action.type) {
    case ActionType.StreamBackoff:
      return { ...state, backoffEnabled: action.enabled };
    case ActionType.StreamIrSignal:
      return { ...state, lastIrSignal: action.signal };
    case ActionType.StreamEchonetLiteScanResponse:
      return { ...state, lastScanResponse: action.scanResponse };
    case ActionType.StreamEchonetLiteScanError:
      return { ...state, lastScanError: action.scanError };
    default:
      return state;
  }
};
