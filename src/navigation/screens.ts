import type { ComponentType } from "react";

/** Screens that a stack of another subsystem holds, by route name. */
type Screens = Record<string, ComponentType>;

let screens: Screens = {};

/** Called once, before anything is drawn. */
export function registerScreens(all: Screens): void {
  screens = all;
}

export function screenOf(name: string): ComponentType {
  const screen = screens[name];
  if (!screen) throw new Error(`no screen is registered under ${name}`);
  return screen;
}
