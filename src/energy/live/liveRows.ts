/*
 * Turns a hub's equipment types and live power into display rows. Each kind ties a type to its
 * reading and its look, and the groups set which kinds share a row and the order of the rows. The
 * order of the types passed in has no effect.
 */
import type { TextKey } from "@/i18n";
import { IconName } from "@/model/iconNames";
import type { EnergyChartKey } from "@/store/rootState";

import type { LivePower } from "../state/livePower";

interface Kind {
  type: string;
  flow: keyof LivePower;
  label: TextKey;
  iconName: IconName;
  color: EnergyChartKey;
}

const { ControlGrid, ControlSolar, ControlBattery, ApplianceEnefarm, Ev } = IconName;
const grid: Kind = {
  type: "EL_SMART_METER",
  flow: "grid",
  label: "Grid",
  iconName: ControlGrid,
  color: "Grid",
};
const solar: Kind = {
  type: "EL_SOLAR_POWER",
  flow: "solar",
  label: "Solar",
  iconName: ControlSolar,
  color: "Solar",
};
const fuelCell: Kind = {
  type: "EL_FUEL_CELL",
  flow: "fuelCell",
  label: "EneFarm",
  iconName: ApplianceEnefarm,
  color: "FuelCell",
};
const car: Kind = { type: "EL_EVCD", flow: "evcd", label: "V2H", iconName: Ev, color: "EVCD" };
const battery: Kind = {
  type: "EL_STORAGE_BATTERY",
  flow: "battery",
  label: "Battery",
  iconName: ControlBattery,
  color: "Battery",
};

/** Two kinds of a group share one row, which has the look of the leading one. */
const GROUPS = [
  { kinds: [grid], leading: grid },
  { kinds: [solar, fuelCell], leading: solar },
  { kinds: [car, battery], leading: battery },
];

export function liveRows(types: string[], power: LivePower) {
  // Returning an empty array drops a group that has no equipment present.
  return GROUPS.flatMap(({ kinds, leading }) => {
    const present = kinds.filter(({ type }) => types.includes(type));
    // The leading look applies only when both kinds are there. A fuel cell without solar panels
    // keeps its own icon and colour.
    const look = present.length > 1 ? leading : present[0];
    if (!look) return [];
    // Unknown readings vanish here, while a 0 stays and counts as known.
    const known = present.flatMap(({ flow }) => power[flow] ?? []);
    // The length check is needed because reduce without a start value throws on an empty array.
    // With 700 from the fuel cell and nothing from the panels, the sum is 700; with neither known
    // it is undefined.
    const watts = known.length > 0 ? known.reduce((sum, value) => sum + value) : undefined;
    return { labels: present.map(({ label }) => label), iconName: look.iconName, color: look.color, watts };
  });
}
