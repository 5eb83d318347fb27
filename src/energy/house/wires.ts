import type { EnergyChartKey } from "@/store/rootState";

export const HOUSE_SIZE = [443, 320] as const;

/**
 * The wires meet at the switchboard on the front wall. Each is drawn the way that a positive value flows;
 * `pulses` keeps the pulses of all wires about equally far apart.
 */
export const WIRES: Record<EnergyChartKey, { d: string; pulses: number }> = {
  Grid: { d: "M33 101C42 146 66 170 96 175L147 183.5", pulses: 5 },
  Solar: { d: "M158 174V147Q158 143 160 139.5L165.5 130.5", pulses: 2 },
  Home: { d: "M169 187.2L249 200.5Q252 201 255 200L279 191.8Q284 190 284 185V180", pulses: 4 },
  EVCD: {
    d: "M152 195V204Q152 208 148 209.5L128 217Q124 218.5 120 218L108 216Q103 215.5 103 220",
    pulses: 2,
  },
  Battery: { d: "M158 196V221", pulses: 1 },
  FuelCell: { d: "M164 197V206Q164 211 169 212L209 218.5Q214 219 214 223", pulses: 2 },
};
