import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";

import { statusBar } from "@/platform/statusBar";

import { useTheme } from "./useTheme";

interface Props {
  barStyle?: "light-content" | "dark-content";
  backgroundColor?: string;
}

/** Sets the status bar while its screen is in front. */
export function FocusAwareStatusBar({ barStyle, backgroundColor }: Props) {
  const isFocused = useIsFocused();
  const { currentTheme, themeColors } = useTheme();
  const style = barStyle ?? (currentTheme === "light" ? "dark-content" : "light-content");
  const color = backgroundColor ?? themeColors.surface.default;
  useEffect(() => {
    if (!isFocused) return;
    statusBar.setBarStyle(style, true);
    statusBar.setBackgroundColor(color, true);
  }, [isFocused, style, color]);
  return null;
}
