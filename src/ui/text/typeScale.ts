import { StyleSheet, type TextStyle } from "react-native";

import { i18n } from "@/i18n";
import { mediumFont } from "@/platform/fonts";
import { phone } from "@/platform/phone";

/** Japanese letters fill their box, so running text needs more air between the lines. */
const isTall = i18n.locale.startsWith("ja");

const style = (fontSize: number, lineHeight: number, japaneseLineHeight = lineHeight) => ({
  fontSize,
  lineHeight: isTall ? japaneseLineHeight : lineHeight,
});

const bold = <Style extends TextStyle>(base: Style) => ({ ...base, fontWeight: "bold" as const });

export const typeScale = StyleSheet.create({
  extraLarge: style(40, 47),
  largeTitle: style(34, 41),
  largeTitleBold: { ...bold(style(34, 41)), letterSpacing: 0.4 },
  title1: style(28, 34),
  title1Bold: bold(style(28, 34)),
  title2: style(22, 28),
  title2Bold: bold(style(22, 28)),
  title3: style(20, 24),
  title3Bold: bold(style(20, 24)),
  headerTitle:
    phone.os === "android" ? { ...style(20, 26), ...mediumFont } : { ...style(17, 22), fontWeight: "600" },
  headline: bold(style(17, 22)),
  body: style(17, 22, 24),
  bodyBold: bold(style(17, 22, 24)),
  callout: style(16, 21),
  calloutBold: bold(style(16, 21)),
  subheadline: style(15, 20),
  subheadlineBold: bold(style(15, 20)),
  description: style(13, 18, 20),
  descriptionBold: bold(style(13, 18)),
  caption1: style(12, 16, 18),
  caption1Bold: bold(style(12, 16, 18)),
  caption2: style(11, 13, 15),
  caption2Bold: bold(style(11, 13, 15)),
  caption3: style(10, 12),
});
