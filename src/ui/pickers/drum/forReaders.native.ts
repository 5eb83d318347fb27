import type { ViewProps } from "react-native";

import { adjustable } from "@/ui/press";

/**
 * A screen reader scrolls each row that it visits into view, and the drum would take that for a choice. So the drum
 * is one control, and its rows are hidden.
 */
export const asOneControl = (name: string | undefined, value: string | undefined): ViewProps => ({
  ...adjustable,
  "aria-label": name,
  "aria-valuetext": value,
});

export const asRows = (_name: string | undefined): ViewProps => ({
  accessibilityElementsHidden: true,
  importantForAccessibility: "no-hide-descendants",
});
