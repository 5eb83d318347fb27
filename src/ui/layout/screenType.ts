/*
 * Sorts a window by its width into a screen type, from which the side margin follows, and holds
 * the rules for low screens and for the space at the bottom.
 */
import { SMALL_SCREEN_WIDTH } from "./sizeClasses";

export enum ScreenType {
  TinyPhone = 0,
  Phone = 1,
  Tablet = 2,
}

/**
 * Both limits belong to the smaller type.
 */
export function whichScreenType(width: number): ScreenType {
  if (width <= SMALL_SCREEN_WIDTH) return ScreenType.TinyPhone;
  return width > 433 ? ScreenType.Tablet : ScreenType.Phone;
}

export const isSmallHeightScreen = (height: number): boolean => height < 736;

const margins: Record<ScreenType, number> = {
  [ScreenType.TinyPhone]: 8,
  [ScreenType.Phone]: 16,
  [ScreenType.Tablet]: 45,
};

export const calculateScreenHorizontalMargin = (screenType: ScreenType): number => margins[screenType];

export const calculateBottomSpace = (bottomInset = 0, minimum = 24): number => Math.max(bottomInset, minimum);
