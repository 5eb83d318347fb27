/**
 * Sorts a window into compact or regular for each direction and derives the width of its content
 * from that. calcMode picks the classes, and calcMaxWidth uses the width class to choose a column
 * or nearly the full window.
 */
export interface WindowSize {
  width: number;
  height: number;
}

export type SizeClass = "compact" | "regular";

export interface SizeClasses {
  width: SizeClass;
  height: SizeClass;
}

/**
 * The margin counts both sides together, 16 each.
 */
export const CompactScreenMarginHorizontal = 32;
const RegularScreenMarginHorizontal = 90;
const SMALLEST_TABLET = 600;
export const SMALL_SCREEN_WIDTH = 320;

const above = (length: number, limit: number): SizeClass => (length > limit ? "regular" : "compact");

export const calcMode = ({ width, height }: WindowSize): SizeClasses =>
  height > width
    ? { width: above(width, SMALLEST_TABLET), height: "regular" }
    : { width: above(width, 840), height: above(height, 768) };

/** A phone on its side is low, but gets at least the column of the smallest tablet. */
export const regularWidth = ({ width, height }: WindowSize): number =>
  Math.max(SMALLEST_TABLET, Math.min(width, height)) - RegularScreenMarginHorizontal;

export const calcMaxWidth = (window: WindowSize): number =>
  calcMode(window).width === "regular" ? regularWidth(window) : window.width - CompactScreenMarginHorizontal;
