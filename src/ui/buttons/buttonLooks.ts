import { StyleSheet } from "react-native";

import { DarkColors, LightColors } from "@/ui/theme";

export const BUTTON_HEIGHT = 54;

const container = {
  height: BUTTON_HEIGHT,
  paddingHorizontal: 16,
  alignItems: "center",
  justifyContent: "center",
  borderRadius: 16,
  overflow: "hidden",
} as const;

const filled = (backgroundColor: string) => ({ ...container, backgroundColor });
const outlined = (borderColor: string) => ({ ...container, borderColor, borderWidth: 1 });
const label = (color: string) => ({ color, fontSize: 17, fontWeight: "bold" }) as const;

const light = LightColors.elements;
const dark = DarkColors.elements;

/** Every look, state and theme has one container style and one label style, which all buttons share. */
const styles = StyleSheet.create({
  buttonFilledLight: filled(light.primary.highEmphasis),
  buttonFilledDisabledLight: filled(light.primary.disabled),
  buttonFilledDark: filled(dark.sand.highEmphasis),
  buttonFilledDisabledDark: filled(dark.sand.lowEmphasis),
  buttonOutlinedLight: outlined(light.primary.highEmphasis),
  buttonOutlinedDisabledLight: outlined(light.primary.disabled),
  buttonOutlinedDark: outlined(dark.sand.highEmphasis),
  buttonOutlinedDisabledDark: outlined(dark.sand.lowEmphasis),

  buttonFilledTextLight: label(light.secondary.highEmphasis),
  buttonFilledDisabledTextLight: label(light.secondary.lowEmphasis),
  buttonFilledTextDark: label(dark.secondary.highEmphasis),
  buttonFilledDisabledTextDark: label(dark.secondary.lowEmphasis),
  buttonOutlinedTextLight: label(light.primary.highEmphasis),
  buttonOutlinedDisabledTextLight: label(light.primary.disabled),
  buttonOutlinedTextDark: label(dark.sand.highEmphasis),
  buttonOutlinedDisabledTextDark: label(dark.sand.lowEmphasis),
});

const underlay = {
  FilledLight: "#01151F",
  FilledDark: "#988F82",
  OutlinedLight: light.primary.disabled,
  OutlinedDark: dark.sand.lowEmphasis,
};

/** Any theme but "light" gives the dark look. */
export function buttonLook(theme: string, isOutlined = false, isDisabled = false) {
  const look = isOutlined ? "Outlined" : "Filled";
  const state = isDisabled ? "Disabled" : "";
  const shade = theme === "light" ? "Light" : "Dark";
  return {
    container: styles[`button${look}${state}${shade}`],
    label: styles[`button${look}${state}Text${shade}`],
    underlayColor: underlay[`${look}${shade}`],
  };
}
