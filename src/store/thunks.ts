import type { Action, Middleware } from "@reduxjs/toolkit";

import { ActionType } from "./actionTypes";
import type { AppDispatch, AppThunk, RootState } from "./rootState";
import type { Services } from "./services";

/**
 * Runs asynchronous actions. What one of them still dispatches after a logout is dropped:
 * it was asked for by the account that has left.
 */
export const thunks =
  (services: () => Services): Middleware<AppDispatch, RootState> =>
  (store) => {
    let logouts = 0;

    function run(thunk: AppThunk<unknown>): unknown {
      const startedAfter = logouts;
      const guarded = (action: Action | AppThunk<unknown>) => {
        if (typeof action === "function")
          return action(guarded as AppDispatch, () => store.getState(), services());
        return logouts === startedAfter ? store.dispatch(action) : action;
      };
      return guarded(thunk);
    }

    return (next) => (action) => {
      if (typeof action === "function") return run(action as AppThunk<unknown>);
      if ((action as Action).type === ActionType.Reset) logouts += 1;
      return next(action);
    };
  };
