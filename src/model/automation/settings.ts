import { i18n, type TextKey } from "@/i18n";

/** The level says how soon an automation or a scene may run again. */
export const IntervalLevel = { None: 0, Short: 1, Long: 2 } as const;
export type IntervalLevel = (typeof IntervalLevel)[keyof typeof IntervalLevel];

const INTERVAL_NAMES = new Map<number | undefined, TextKey>([
  [IntervalLevel.None, "None"],
  [IntervalLevel.Short, "Short"],
  [IntervalLevel.Long, "Long"],
]);

export function intervalLevelString(level: number | undefined): string {
  const name = INTERVAL_NAMES.get(level);
  return name ? i18n.t(name) : "";
}

/** A filter says who must be at home for the automation to run. The empty string sets no condition. */
export const AutomationFilterTypeValues = ["", "location_at_least_one_in", "location_everyone_out"] as const;

const FILTER_NAMES = new Map<string, TextKey>([
  ["", "Always_Home_Filter"],
  ["location_at_least_one_in", "Triggered when at home"],
  ["location_everyone_out", "Triggered when not at home"],
]);

export function getAutomationFilterTypeName(type: string): string {
  const name = FILTER_NAMES.get(type);
  return name ? i18n.t(name) : "";
}

/** "always" tells the user whenever the condition is met, even if nothing else is to be done. */
export type AutomationNotification = "always" | "never";

export const AUTOMATION_MAX_ACTION_COUNT = 5;
