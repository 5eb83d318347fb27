import { convertHhMmToNumber } from "@/energy/shared/timeOfDay";
import { type AutomationEnergyEcoCute, DefaultEcoCuteWorkingHours } from "@/model/energyAutomation";
import { HOUR, hourInJapan } from "@/tariffs/shared/charts/japanClock";

/** A block is given in hours of Japan's day, from 0 to 24. */
type Block = [from: number, to: number];

/** A block that passes midnight continues at the day's beginning. */
function blocksFrom(utcStart: string, hours: number): Block[] {
  const start = hourInJapan(convertHhMmToNumber(utcStart) * HOUR);
  const pieces: Block[] = [
    [start, Math.min(start + hours, 24)],
    [0, start + hours - 24],
  ];
  return pieces.filter(([from, to]) => to > from);
}

/** Tells when the heater boils. On a day shifted to noon, the night boils only what the morning needs. */
export function boilingBlocks({ params, plan }: AutomationEnergyEcoCute): Block[] {
  const nightStart = params.nightBoilStartTime || "13:00";
  if (!plan.fullShift) return blocksFrom(nightStart, DefaultEcoCuteWorkingHours);
  return [
    ...blocksFrom(nightStart, params.morningUse ?? 0),
    ...blocksFrom(params.noonBoilStartTime || "01:00", DefaultEcoCuteWorkingHours),
  ];
}
