import type { ComponentType, ReactNode } from "react";

export interface FocusScopeProps {
  isInFront: boolean;
  children: ReactNode;
}

/**
 * Wraps a screen so that the keyboard reaches it only while it is in front. When the screen returns to the
 * front, the focus goes back to where it was.
 */
export type FocusScopeFacility = ComponentType<FocusScopeProps>;
