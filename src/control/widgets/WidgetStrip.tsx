import type { ScreenType } from "@/ui/layout";
import type { Widget } from "@/model/home";

export interface WidgetContainerProps {
  screenType: ScreenType;
  /** The window's width. */
  rootWidth: number;
  widgets: readonly Widget[];
  onPressReorder: () => void;
}

export function WidgetStrip(_props: WidgetContainerProps) {
  return null;
}
