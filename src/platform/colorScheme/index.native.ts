import { Appearance } from "react-native";

import type { ColorScheme, ColorSchemeName } from "./contract";

export type { ColorSchemeName };

const STYLES = ["unspecified", "light", "dark"] as const;

const toName = (scheme: string | null | undefined): ColorSchemeName | undefined =>
  scheme === "light" || scheme === "dark" ? scheme : undefined;

export const colorScheme: ColorScheme = {
  current: () => toName(Appearance.getColorScheme()),
  subscribe(listener) {
    const subscription = Appearance.addChangeListener((change) => listener(toName(change.colorScheme)));
    return () => subscription.remove();
  },
  setStyle: (style) => Appearance.setColorScheme(STYLES[style]),
};
