import { combineReducers } from "@reduxjs/toolkit";

import type { AppReducer, RestoredAction } from "./action";
import { ActionType } from "./actionTypes";
import { formReducer } from "./form/formReducer";
import { accountReducer } from "./reducers/account";
import { isWrite } from "./reducers/isWrite";
import * as session from "./reducers/session";
import { type AccountState, type AuthState, initialSlices, type RootState, type Slices } from "./rootState";

const still =
  <State>(initial: State): AppReducer<State> =>
  (state = initial) =>
    state;

const coreReducers = {
  auth: session.authReducer,
  logout: session.logoutReducer,
  emailAuth: session.emailAuthReducer,
  form: formReducer,
  account: accountReducer,
  accountWrites: still(0),
  stream: session.streamReducer,
  startup: session.startupReducer,
  serverStatus: session.serverStatusReducer,
  fcm: session.fcmReducer,
  activityLog: session.activityLogReducer,
} satisfies { [Key in keyof Slices]?: AppReducer<Slices[Key]> };

type FeatureKey = Exclude<keyof Slices, keyof typeof coreReducers>;

/** Each subsystem's `state/` folder supplies its reducers. */
export type FeatureReducers = { [Key in FeatureKey]: AppReducer<Slices[Key]> };

/** Holds the features' slices at their initial values until `app/` has handed in their reducers. */
export const stillFeatures = Object.fromEntries(
  Object.entries(initialSlices)
    .filter(([key]) => !(key in coreReducers))
    .map(([key, initial]) => [key, still<unknown>(initial)]),
) as FeatureReducers;

export const restored = (slice: "auth" | "account", value?: AuthState | AccountState) =>
  ({ type: "store/restored", slice, value }) as RestoredAction;

function restore(state: RootState, action: RestoredAction): RootState {
  return action.slice === "auth"
    ? { ...state, auth: { ...(action.value ?? state.auth), isRestored: true } }
    : { ...state, account: action.value ?? state.account, isAccountRestored: true };
}

export function createRootReducer(features: FeatureReducers): AppReducer<RootState> {
  const reduceSlices = combineReducers({
    ...coreReducers,
    ...features,
    isAccountRestored: still(false),
  }) as AppReducer<RootState>;

  return (state, action) => {
    if (state && action.type === "store/restored") return restore(state, action);
    if (state && action.type === ActionType.Reset) {
      const { auth, isAccountRestored } = state;
      return reduceSlices({ auth, isAccountRestored } as RootState, action);
    }
    const next = reduceSlices(state, action);
    return state && isWrite(action, state.account, next.account)
      ? { ...next, accountWrites: state.accountWrites + 1 }
      : next;
  };
}
