import type { ManualPlanSetting, MeteredRate } from "../planForm";

type PricingType = ManualPlanSetting["pricing_type"];

export const MOST_SLOTS = 4;
export const FEWEST_SLOTS = 2;
const HIGHEST_TIER_END = 999;

export const DEFAULT_RATES: Record<PricingType, MeteredRate[]> = {
  usage: [
    { from: 0, unit_price: 19.88 },
    { from: 120, unit_price: 26.46 },
    { from: 300, unit_price: 30.57 },
  ],
  time: [
    { from: 6, unit_price: 25.8 },
    { from: 1, unit_price: 17.78 },
  ],
};

/** The form starts from the given values, and from the defaults for the rest. */
export function completeSetting(given: Partial<ManualPlanSetting>): ManualPlanSetting {
  const pricing_type = given.pricing_type === "time" ? "time" : "usage";
  const rates = given.pricing_table?.metered_rates;
  return {
    pricing_type,
    retailer_name: given.retailer_name ?? "",
    plan_name: given.plan_name ?? "",
    pricing_table: {
      basic: given.pricing_table?.basic ?? 1144,
      metered_rates: rates?.length ? rates : DEFAULT_RATES[pricing_type],
    },
  };
}

/** A pasted text, or a keyboard with letters, may bring anything but digits. */
export const toBasicRate = (text: string): number => Number(text.replace(/\D/g, ""));

export const withRate = (rates: MeteredRate[], index: number, changes: Partial<MeteredRate>) =>
  rates.map((rate, place) => (place === index ? { ...rate, ...changes } : rate));

const countFrom = (first: number, count: number) =>
  Array.from({ length: Math.max(0, count) }, (_, step) => first + step);

export interface RateRange {
  start: number;
  /** The last tier has no end. */
  end?: number;
  /** The user can choose among these ends, which leave every neighbour at least one kWh or hour. */
  ends: number[];
}

export const tierRanges = (tiers: MeteredRate[]): RateRange[] =>
  tiers.map(({ from }, index) => {
    const end = tiers[index + 1]?.from;
    const limit = tiers[index + 2]?.from ?? HIGHEST_TIER_END + 1;
    const ends = end === undefined ? [] : countFrom(from + 1, limit - from - 1);
    return { start: index === 0 ? from : from + 1, end, ends };
  });

export const slotRanges = (slots: MeteredRate[]): RateRange[] =>
  slots.map(({ from }, index) => {
    const startOf = (later: number) => slots[(index + later) % slots.length]?.from ?? from;
    const between = (startOf(2) - from + 23) % 24;
    return { start: from, end: startOf(1), ends: countFrom(from + 1, between).map((hour) => hour % 24) };
  });

/** A range ends where the next begins. */
export const withEnd = (rates: MeteredRate[], index: number, end: number) =>
  withRate(rates, (index + 1) % rates.length, { from: end });

/** The last slot keeps its first hour and the new one takes the rest. A slot of one hour can't be split. */
export function withNewSlot(slots: MeteredRate[]): MeteredRate[] | undefined {
  const last = slots[slots.length - 1];
  if (!last) return undefined;
  const from = (last.from + 1) % 24;
  return from === slots[0]?.from ? undefined : [...slots, { from, unit_price: last.unit_price }];
}
