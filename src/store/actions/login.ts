import { client } from "@/api/client";

import type { RootState } from "../rootState";

/** Whether there is a login, anonymous or not. If so, the client gets its token. */
export function stateHaveToken(state: RootState | undefined): boolean {
  const token = state?.auth?.accessToken;
  if (!token) return false;
  client.SetAccessToken(token);
  return true;
}

/** Whether somebody is signed in with an account. If so, the client gets the token. */
export const stateExistsUser = (state: RootState | undefined): boolean =>
  Boolean(state?.auth?.email) && stateHaveToken(state);

/**
 * Tells whether the login of this moment still holds: what was asked for under another one must not be stored.
 * It ends when the user leaves, not when the logout is done: that removes geofences, which nobody may put back.
 */
export function holdLogin(getState: () => RootState): () => boolean {
  const { accessToken } = getState().auth;
  return () => {
    const { auth, logout } = getState();
    return auth.accessToken === accessToken && !logout.needLogout;
  };
}
