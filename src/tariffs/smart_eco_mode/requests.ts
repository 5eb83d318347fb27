import type { SmartEcoMode } from "@/model/appliance";

export type SmartEcoRecord = Partial<SmartEcoMode>;

export const DEFAULT_ADJUST_TYPE = "adjust2";
export const DEFAULT_RESERVE = 30;

const areaOf = (mode: SmartEcoRecord) => mode.area ?? mode.contract_areas?.[0];

/** Leaving the campaign sends none of the choices: the cloud keeps them. */
export const toAirConBody = (mode: SmartEcoRecord) => ({
  enabled: mode.enabled ? ("true" as const) : ("false" as const),
  area: areaOf(mode),
  ...(mode.enabled && {
    adjust_type: mode.adjust_type ?? DEFAULT_ADJUST_TYPE,
    apply_all: mode.apply_all ?? false,
  }),
  campaign_slug: mode.campaign_slug,
});

/** The body is the whole record as received, with defaults for the choices that it lacks. */
export const toBatteryBody = (mode: SmartEcoRecord): SmartEcoRecord => ({
  ...mode,
  enabled: mode.enabled ?? false,
  area: areaOf(mode),
  safe_minimum: mode.safe_minimum ?? DEFAULT_RESERVE,
  apply_all: mode.apply_all ?? false,
});

export function isSameSmartEcoMode(one?: SmartEcoRecord, other?: SmartEcoRecord): boolean {
  if (!one || !other) return !one && !other;
  return (["enabled", "safe_minimum", "area", "apply_all"] as const).every((key) => one[key] === other[key]);
}
