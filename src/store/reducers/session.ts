import type { LoginResponse } from "@/api/client";

import type { AppReducer } from "../action";
import { ActionType } from "../actionTypes";
import {
  type ActivityLogState,
  type AuthState,
  type EmailAuthState,
  type FcmState,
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

function withoutPending({ sentEmail: _sentEmail, type: _type, ...auth }: AuthState): AuthState {
  return auth;
}

function withLogin(state: AuthState, { account, session }: LoginResponse): AuthState {
  const { email: _old, ...anonymous } = state;
  const auth = account?.email ? { ...withoutPending(state), email: account.email } : anonymous;
  return { ...auth, accessToken: session.access_token };
}

export const authReducer: AppReducer<AuthState> = (state = initialAuthState, action) => {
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

export const logoutReducer: AppReducer<LogoutState> = (state = initialLogoutState, action) =>
  action.type === ActionType.Logout ? { ...state, needLogout: true } : state;

export const emailAuthReducer: AppReducer<EmailAuthState> = (state = initialEmailAuthState, action) => {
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

export const startupReducer: AppReducer<StartupState> = (state = initialStartupState, action) => {
  switch (action.type) {
    case ActionType.UpdateStartup:
      return { ...state, startupAt: action.startupAt };
    case ActionType.UpdateStatusBarHeight:
      return { ...state, statusBarHeight: action.statusBarHeight };
    default:
      return state;
  }
};

export const serverStatusReducer: AppReducer<ServerStatusState> = (state = initialServerState, action) => {
  switch (action.type) {
    case ActionType.UpdateServerStatus:
      return { status: action.status, action: action.action };
    case ActionType.UpdateOnlyServerStatus:
      return { ...state, status: action.status };
    default:
      return state;
  }
};

export const fcmReducer: AppReducer<FcmState> = (state = initialFcmState, action) =>
  action.type === ActionType.FcmToken ? { token: action.token } : state;

export const activityLogReducer: AppReducer<ActivityLogState> = (state = initialActivityLogState, action) => {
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

export const streamReducer: AppReducer<StreamState> = (state = initialStreamState, action) => {
  switch (action.type) {
    case ActionType.StreamBackoff:
      return { ...state, backoffEnabled: action.enabled };
    case ActionType.StreamOpened:
      return { ...state, connections: state.connections + 1 };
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
