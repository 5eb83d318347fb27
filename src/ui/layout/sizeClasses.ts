export interface WindowSize {
  width: number;
  height: number;
}

export type SizeClass = "compact" | "regular";

export interface SizeClasses {
  width: SizeClass;
  height: SizeClass;
}

export const CompactScreenMarginHorizontal = 32;
const RegularScreenMarginHorizontal = 90;
export const SMALL_SCREEN_WIDTH = 320;

const above = (length: number, limit: number): SizeClass => (length > limit ? "regular" : "compact");

export const calcMode = ({ width, height }: WindowSize): SizeClasses =>
  height > width
    ? { width: above(width, 600), height: "regular" }
    : { width: above(width, 840), height: above(height, 768) };

export const regularWidth = ({ width, height }: WindowSize): number =>
  Math.min(width, height) - RegularScreenMarginHorizontal;

export const calcMaxWidth = (window: WindowSize): number =>
  calcMode(window).width === "regular" ? regularWidth(window) : window.width - CompactScreenMarginHorizontal;
