import { CommonActions } from "@react-navigation/native";

import { GlobalNav } from "@/navigation/globalNav";
import type { ScreenParams } from "@/navigation/params";

export type Target = [root: keyof ScreenParams, screen: string, params?: object];

/** Opens a screen of a root route. The params of screens that hold functions or records are not checked here. */
export const openInRoot = (...[root, screen, params]: Target): void =>
  GlobalNav.dispatch(CommonActions.navigate(root, { screen, params }));

/** Goes on in the stack that is open. */
export const continueTo = (screen: string, params: object): void =>
  GlobalNav.dispatch(CommonActions.navigate(screen, params));
