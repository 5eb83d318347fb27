import { StatusBar as ToolkitStatusBar } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";

import { phone } from "../phone";
import type { StatusBar } from "./contract";

export type { BarStyle } from "./contract";

export const statusBar: StatusBar = {
  getHeight: async () => ToolkitStatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0,
  setBarStyle: (style, animated) => ToolkitStatusBar.setBarStyle(style, animated),
  setBackgroundColor(color, animated) {
    if (phone.os === "android") ToolkitStatusBar.setBackgroundColor(color, animated);
  },
};
