import { type ComponentType, createElement } from "react";

import type { ScreenName, ScreenProps } from "./params";

/** The table holds, by route name, the screens and stacks that appear in another subsystem's stack. */
export type HostedScreens = { [Name in ScreenName]?: ComponentType<ScreenProps<Name>> };

let screens: HostedScreens = {};

/** This is called once, before anything renders. */
export function registerScreens(all: HostedScreens): void {
  screens = all;
}

/** The screen is looked up when it is first rendered, so that tables of rows may be built at any time. */
export function screenOf<Name extends ScreenName>(name: Name): ComponentType<ScreenProps<Name>> {
  return function HostedScreen(props) {
    const screen = screens[name] as ComponentType<ScreenProps<Name>> | undefined;
    if (!screen) throw new Error(`no screen is registered under ${name}`);
    return createElement(screen, props);
  };
}
