import type { ComponentType, ReactNode } from "react";

export interface TopLayerProps {
  label: string;
  children: ReactNode;
}

/**
 * Covers the whole window and takes its touches, open sheets included. Unlike a sheet it never has to wait for
 * them to close.
 */
export type TopLayerFacility = ComponentType<TopLayerProps>;
