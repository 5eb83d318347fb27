/*
 * Holds the labels, units and selectable sizes for the two ways in which an electricity contract
 * states its size.
 */
import type { TextKey } from "@/i18n";

export interface PlanTypeLabel {
  label: TextKey;
  unit: string;
  items: { value: number; label: string }[];
  section: TextKey;
}

/**
 * The number is what gets stored and the label is its text without decimals, so 6 gives { value:
 * 6, label: "6" }.
 */
const toItems = (values: number[]) => values.map((value) => ({ value, label: value.toFixed(0) }));

/** The plan's type decides how its contracted size is picked. */
export const PLAN_TYPE_LABELS: Record<"ampere_breaker" | "main_switch", PlanTypeLabel> = {
  ampere_breaker: {
    label: "Ampere",
    unit: "A",
    items: toItems([10, 15, 20, 30, 40, 50, 60]),
    section: "CONTRACTED AMPERE",
  },
  main_switch: {
    label: "Capacity",
    unit: "kVA",
    items: toItems([6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20]),
    section: "CONTRACTED CAPACITY",
  },
};
