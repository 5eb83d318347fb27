import type { ComponentType } from "react";
import type { ViewProps } from "react-native";

/** This view wraps the whole application, because on phones the swipe gestures of screens need it. */
export type GestureRoot = ComponentType<ViewProps>;
