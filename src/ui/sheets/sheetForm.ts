import { ScreenType, whichScreenType } from "@/ui/layout/screenType";
import { calcMode, type WindowSize } from "@/ui/layout/sizeClasses";

/** A large tablet shows a dialog in the middle, everything else a sheet from the bottom. */
export const isDialogForm = (window: WindowSize): boolean =>
  whichScreenType(window.width) === ScreenType.Tablet && calcMode(window).width === "regular";

/** A fixed height counts only between a tenth of the window and the whole of it. */
export function sheetHeight(windowHeight: number, share?: string, staticHeight = 0): number {
  if (staticHeight > windowHeight * 0.1 && staticHeight < windowHeight) return staticHeight;
  return windowHeight * (share === "60%" ? 0.6 : 0.9);
}
