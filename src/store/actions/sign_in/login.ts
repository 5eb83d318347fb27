import { client } from "@/api/client";

import type { RootState } from "../../rootState";

/** Tells whether there is a session, anonymous or not. As a side effect it gives the client the token. */
export function stateHaveToken(state: RootState | undefined): boolean {
  const token = state?.auth?.accessToken;
  if (!token) return false;
  client.SetAccessToken(token);
  return true;
}

/** Tells whether somebody is signed in with an account. As a side effect it gives the client the token. */
export const stateExistsUser = (state: RootState | undefined): boolean =>
  Boolean(state?.auth?.email) && stateHaveToken(state);

/**
 * The returned function tells whether the current login still holds, so that late replies for another one are
 * not stored. It turns false as soon as a logout begins, because the logout removes geofences that nothing
 * may put back.
 */
export function holdLogin(getState: () => RootState): () => boolean {
  const { accessToken } = getState().auth;
  return () => {
    const { auth, logout } = getState();
    return auth.accessToken === accessToken && !logout.needLogout;
  };
}
