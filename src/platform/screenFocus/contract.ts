import type { ComponentType, ReactNode } from "react";

export interface FocusScopeProps {
  isInFront: boolean;
  children: ReactNode;
}

/** Holds a screen. The keyboard reaches it only while it is in front, and goes on where it was when it returns there. */
export type FocusScopeFacility = ComponentType<FocusScopeProps>;
