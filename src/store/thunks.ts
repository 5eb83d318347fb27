import type { Action, Middleware } from "@reduxjs/toolkit";

import { ActionType } from "./actionTypes";
import type { AppDispatch, AppThunk, RootState } from "./rootState";
import type { Services } from "./services";

/**
 * This middleware runs thunks. Whatever a thunk dispatches after a logout is dropped, because it belongs to
 * the account that has left.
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
