import { type Action, combineReducers, type Reducer } from "@reduxjs/toolkit";

import { ActionType } from "./actionTypes";
import { formReducer } from "./form/formReducer";
import { accountReducer } from "./reducers/account";
import * as session from "./reducers/session";
import { type AccountState, type AuthState, initialSlices, type RootState, type Slices } from "./rootState";

const coreReducers = {
  auth: session.authReducer,
  logout: session.logoutReducer,
  emailAuth: session.emailAuthReducer,
  form: formReducer,
  account: accountReducer,
  stream: session.streamReducer,
  startup: session.startupReducer,
  serverStatus: session.serverStatusReducer,
  fcm: session.fcmReducer,
  activityLog: session.activityLogReducer,
} satisfies { [Key in keyof Slices]?: Reducer<Slices[Key]> };

type FeatureKey = Exclude<keyof Slices, keyof typeof coreReducers>;

/** The reducers that stand in the subsystems' `state/`. */
export type FeatureReducers = { [Key in FeatureKey]: Reducer<Slices[Key]> };

const still =
  <State>(initial: State): Reducer<State> =>
  (state = initial) =>
    state;

/** Holds the features' slices at their initial values until `app/` has handed in their reducers. */
export const stillFeatures = Object.fromEntries(
  Object.entries(initialSlices)
    .filter(([key]) => !(key in coreReducers))
    .map(([key, initial]) => [key, still<unknown>(initial)]),
) as FeatureReducers;

const RESTORED = "store/restored";

/** What was stored takes the slice's place; without a value the slice stays as it is. */
export type RestoredAction = { type: typeof RESTORED } & (
  | { slice: "auth"; value?: AuthState }
  | { slice: "account"; value?: AccountState }
);

export const restored = (slice: "auth" | "account", value?: AuthState | AccountState) =>
  ({ type: RESTORED, slice, value }) as RestoredAction;

const isRestored = (action: Action): action is RestoredAction => action.type === RESTORED;

function restore(state: RootState, action: RestoredAction): RootState {
  return action.slice === "auth"
    ? { ...state, auth: { ...(action.value ?? state.auth), isRestored: true } }
    : { ...state, account: action.value ?? state.account, isAccountRestored: true };
}

export function createRootReducer(features: FeatureReducers): Reducer<RootState> {
  const reduceSlices = combineReducers({
    ...coreReducers,
    ...features,
    isAccountRestored: still(false),
  }) as Reducer<RootState>;

  return (state, action) => {
    if (state && isRestored(action)) return restore(state, action);
    if (state && action.type === ActionType.Reset) {
      const { auth, isAccountRestored } = state;
      return reduceSlices({ auth, isAccountRestored } as RootState, action);
    }
    return reduceSlices(state, action);
  };
}
