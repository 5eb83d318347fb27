import type { StreamEventEchonetLiteScanError, StreamEventIr } from "@/api/stream";
import type { Home, User } from "@/model/home";
import type { JsonObject } from "@/model/json";

export interface HomeInvite {
  token: string;
  url: string;
  user: Partial<User>;
  home: Pick<Home, "id" | "name">;
  /** The cloud doesn't know the invitation. One that could not be fetched for another reason may still be good. */
  isRefused?: boolean;
}

export interface AuthState {
  accessToken?: string;
  email?: string;
  sentEmail?: string;
  type?: "create_account" | "login" | "update";
  homeInvite?: HomeInvite;
  /** This turns true once the stored login has been read or found missing, and it survives a reset. */
  isRestored?: boolean;
}

export const initialAuthState: AuthState = {};

export interface LogoutState {
  needLogout: boolean;
}

export const initialLogoutState: LogoutState = { needLogout: false };

export interface EmailAuthState {
  loading: boolean;
}

export const initialEmailAuthState: EmailAuthState = { loading: false };

export interface StartupState {
  startupAt: number;
  statusBarHeight: number;
}

export const initialStartupState: StartupState = { startupAt: 0, statusBarHeight: 0 };

export interface FcmState {
  token?: string;
}

export const initialFcmState: FcmState = {};

export interface ActivityLogState {
  tryToSetupCount: number;
  selectedThemeChanged: boolean;
  triedToDisplayReview: boolean;
}

export const initialActivityLogState: ActivityLogState = {
  tryToSetupCount: 0,
  selectedThemeChanged: false,
  triedToDisplayReview: false,
};

export interface StreamState {
  backoffEnabled: boolean;
  /**
   * Grows with each new connection. Whoever waits for a result then asks again, because a hub tells it only once,
   * and the stream was closed for a while.
   */
  connections: number;
  lastIrSignal?: StreamEventIr;
  /** This is the newest "el.scan.res" event, as received. */
  lastScanResponse?: JsonObject;
  lastScanError?: StreamEventEchonetLiteScanError;
}

export const initialStreamState: StreamState = { backoffEnabled: true, connections: 0 };
