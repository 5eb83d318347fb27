import type { ComponentType } from "react";
import type { ViewProps } from "react-native";

/** Stands around everything; on phones the screens' swipes need it. */
export type GestureRoot = ComponentType<ViewProps>;
