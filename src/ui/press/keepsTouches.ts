import type { ViewStyle } from "react-native";

/** This style stops a browser from scrolling or selecting text while a finger drags the view. */
export const keepsTouches = { touchAction: "none", userSelect: "none" } as ViewStyle;
