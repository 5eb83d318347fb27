import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { CommonColors, type Palette } from "@/ui/theme";

const { amber, orange, red } = CommonColors;

interface AlertLook {
  title: string;
  glyph: IconName;
  glyphColor: string;
  backgroundColor: string;
  /** Of the readings that caused the alert. */
  valueColor?: string;
}

const looks: Partial<Record<string, AlertLook>> = {
  warning: {
    title: i18n.t("Warning"),
    glyph: IconName.SentimentDissatisfied,
    glyphColor: amber.amber600,
    backgroundColor: amber.amber100,
  },
  high_alert: {
    title: i18n.t("High alert"),
    glyph: IconName.SentimentVeryDissatisfied,
    glyphColor: orange.orange500,
    backgroundColor: orange.orange100,
    valueColor: orange.orange500,
  },
  danger: {
    title: i18n.t("Danger"),
    glyph: IconName.SentimentExtremelyDissatisfied,
    glyphColor: red.red500,
    backgroundColor: red.red100,
    valueColor: red.red500,
  },
};

/** Nothing for "none" and for levels that this version doesn't know. */
export const alertLook = (level: unknown): AlertLook | undefined =>
  typeof level === "string" && Object.hasOwn(looks, level) ? looks[level] : undefined;

export function getSensorValueTextColor(level: unknown, { primary }: Palette["elements"]) {
  const color = alertLook(level)?.valueColor;
  return { temperature: color ?? primary.highEmphasis, humidity: color ?? primary.mediumEmphasis };
}
