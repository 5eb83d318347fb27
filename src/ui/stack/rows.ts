import type { StackNavigationOptions } from "@react-navigation/stack";
import type { ComponentType, ReactElement, ReactNode } from "react";

import type { TextKey } from "@/i18n";
import type { ScreenName, ScreenParams, ScreenProps } from "@/navigation/params";
import type { ButtonPlacement } from "@/ui/header/HeaderTitle";
import type { Background } from "@/ui/screen/backgrounds";

/** "back" and "close" both go back one step; they differ in their glyph. */
export type HeaderLeft = "back" | "close" | "none" | ReactElement;

/** A row describes one screen of a stack and its header. */
export interface ScreenRow<Name extends ScreenName> {
  screen: ComponentType<ScreenProps<Name>>;
  title?: TextKey | ((params: ScreenParams[Name]) => string | ReactElement);
  /** When absent, the first screen of a sheet has "close" and every other one "back". */
  left?: HeaderLeft | ((props: ScreenProps<Name>) => HeaderLeft);
  right?: (props: ScreenProps<Name>) => ReactNode;
  /** The header's colour is "surface" by default. */
  header?: Background | "none";
  /** The placement decides how much room the buttons leave for the title. */
  buttonPlacement?: ButtonPlacement;
  /** A long title takes two lines where one would cut off its last word. */
  titleLines?: 2;
  /** These options are for gestures and transitions other than the usual slide from the right. */
  options?: StackNavigationOptions;
}

/** This row nests another stack, which renders its own headers. */
export interface StackRow<Name extends ScreenName> {
  stack: ComponentType<ScreenProps<Name>>;
  options?: StackNavigationOptions;
}

/** Rows are keyed by route name. A stack that is opened without a screen's name shows its first row. */
export type Rows = { [Name in ScreenName]?: ScreenRow<Name> | StackRow<Name> };
