import type { StackNavigationProp } from "@react-navigation/stack";

/**
 * This maps every screen's name to its parameters. Each subsystem declares its own in its params.ts:
 *
 *   declare module "@/navigation/params" {
 *     interface ScreenParams { RenameHome: { homeId: string } }
 *   }
 */
export interface ScreenParams {
  RootTab: ScreenTarget | undefined;
}

export type ScreenName = keyof ScreenParams;

/** The parameters argument may be left out only where the screen needs none. */
export type ParamsOf<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name]]
  : [params: ScreenParams[Name]];

type TargetOf<Name extends ScreenName> = {
  [Screen in Name]: { screen: Screen; initial?: boolean } & (undefined extends ScreenParams[Screen]
    ? { params?: ScreenParams[Screen] }
    : { params: ScreenParams[Screen] });
}[Name];

/**
 * A target names a screen inside another route, with its parameters. With `initial: false` the stack's first
 * screen lies under it. Without a type argument any screen fits, and only `openIn` can check the parameters.
 */
export type ScreenTarget<Name extends ScreenName = never> = [Name] extends [never]
  ? { screen: ScreenName; params?: object; initial?: boolean }
  : TargetOf<Name>;

export type Navigation = StackNavigationProp<{ [Name in ScreenName]: ScreenParams[Name] }>;

/** A stack passes these props to the screen of that name. */
export interface ScreenProps<Name extends ScreenName> {
  params: ScreenParams[Name];
  navigation: Navigation;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends ScreenParams {}
  }
}
