import type { EnergyChartKey } from "@/store/rootState";

import type { LivePower } from "../state/livePower";

/** At 1 power runs into the home, the battery or the car, or comes from the grid; at -1 it runs the other way. */
export type Directions = Partial<Record<EnergyChartKey, 1 | -1>>;

const bySign = (watts = 0) => (watts === 0 ? undefined : watts > 0 ? 1 : -1);

/** Solar panels and fuel cells only produce power, so their flow never reverses. */
export const directionsOf = ({ home = 0, solar, fuelCell, battery, evcd, grid }: LivePower): Directions => ({
  Home: home > 0 ? 1 : undefined,
  Solar: solar ? -1 : undefined,
  FuelCell: fuelCell ? -1 : undefined,
  Battery: bySign(battery),
  EVCD: bySign(evcd),
  Grid: bySign(grid),
});
