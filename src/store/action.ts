import { ActionType } from "./actionTypes";
import type { FormAction } from "./form/formState";
import type { AccountState } from "./slices/account";
import type { AuthState } from "./slices/session";

/**
 * This lists what each action carries besides its type. The core's actions are in payloads.ts, and each
 * subsystem declares its own in its state/ folder:
 *
 *   declare module "@/store/action" {
 *     interface ActionPayloads { QrioInit: Nothing; QrioAuthCode: { code: string } }
 *   }
 */
export interface ActionPayloads {}

/** An action that consists of its type alone has this payload. */
export type Nothing = Record<never, never>;

type ActionName = keyof ActionPayloads & keyof typeof ActionType;

export type ActionOf<Name extends ActionName> = {
  [One in Name]: { type: (typeof ActionType)[One] } & ActionPayloads[One];
}[Name];

/** The stored value replaces the slice; without a value the slice stays as it is. */
export type RestoredAction = { type: "store/restored" } & (
  | { slice: "auth"; value?: AuthState }
  | { slice: "account"; value?: AccountState }
);

/** A `switch` on the type narrows this union, so a reducer knows what else the action holds. */
export type AppAction = ActionOf<ActionName> | FormAction | RestoredAction;

export type AppReducer<State> = (state: State | undefined, action: AppAction) => State;

type Creator<Name extends ActionName> = keyof ActionPayloads[Name] extends never
  ? () => ActionOf<Name>
  : (payload: ActionPayloads[Name]) => ActionOf<Name>;

/** Each action has one creator: `dispatch(Actions.SwitchHome({ home }))`. */
export const Actions = Object.fromEntries(
  Object.entries(ActionType).map(([name, type]) => [name, (payload?: object) => ({ ...payload, type })]),
) as { [Name in ActionName]: Creator<Name> };
