import { orLeaving } from "@/platform/appState/orLeaving";
import { clock } from "@/platform/clock";

import type { AppThunk, RootState } from "../rootState";
import { refreshed } from "./failures";

const LONGEST_WAIT = 3_000;

/**
 * Fetches a record anew and dispatches the write that `build` makes of it. The cloud takes such a record as a
 * whole, so an older copy would undo what another phone has changed meanwhile. If the answer fails or is late, or
 * the phone is put away, the write builds on what is stored.
 */
export const onNewest =
  <Answer>(
    fetch: () => AppThunk<Promise<unknown>>,
    build: (state: RootState) => AppThunk<Promise<Answer>>,
  ): AppThunk<Promise<Answer>> =>
  async (dispatch, getState) => {
    await orLeaving((end) => {
      clock.after(LONGEST_WAIT, end);
      void refreshed(dispatch(fetch()), "failed to fetch the newest record:").then(end);
    });
    return dispatch(build(getState()));
  };
