import type { ViewProps } from "react-native";

import { phone } from "@/platform/phone";

/**
 * A screen reader's user turns a view with these props up and down, by the actions "increment" and "decrement". It
 * also wants a name, and its value as a text: an iPhone makes a percentage of a number.
 */
export const adjustable: ViewProps = {
  accessible: true,
  // An iPhone doesn't know the role "slider".
  accessibilityRole: "adjustable",
  // It knows the actions by the role, and would offer them a second time under their English names.
  accessibilityActions: phone.os === "ios" ? undefined : [{ name: "increment" }, { name: "decrement" }],
};
