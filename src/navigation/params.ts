/**
 * The parameters of every screen, by its registered name. Each subsystem declares its own in its params.ts:
 *
 *   declare module "@/navigation/params" {
 *     interface ScreenParams { RenameHome: { homeId: string } }
 *   }
 */
export interface ScreenParams {
  RootTab: ScreenTarget | undefined;
}

/** A screen inside another route, and what it gets. */
export type ScreenTarget<Name extends keyof ScreenParams = keyof ScreenParams> = {
  [Screen in Name]: { screen: Screen; params?: ScreenParams[Screen] };
}[Name];

declare global {
  namespace ReactNavigation {
    interface RootParamList extends ScreenParams {}
  }
}
