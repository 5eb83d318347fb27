import type { TextKey } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { CommonColors, type Palette } from "@/ui/theme";

const { amber, orange, red } = CommonColors;

interface AlertLook {
  title: TextKey;
  glyph: IconName;
  glyphColor: string;
  backgroundColor: string;
  /** The readings that caused the alert take this colour. */
  valueColor?: string;
}

const looks: Partial<Record<string, AlertLook>> = {
  warning: {
    title: "Warning",
    glyph: IconName.SentimentDissatisfied,
    glyphColor: amber.amber600,
    backgroundColor: amber.amber100,
  },
  high_alert: {
    title: "High alert",
    glyph: IconName.SentimentVeryDissatisfied,
    glyphColor: orange.orange500,
    backgroundColor: orange.orange100,
    valueColor: orange.orange500,
  },
  danger: {
    title: "Danger",
    glyph: IconName.SentimentExtremelyDissatisfied,
    glyphColor: red.red500,
    backgroundColor: red.red100,
    valueColor: red.red500,
  },
};

/** The level "none" has no look, nor has a level that this version doesn't know. */
export const alertLook = (level: unknown): AlertLook | undefined =>
  typeof level === "string" && Object.hasOwn(looks, level) ? looks[level] : undefined;

export function getSensorValueTextColor(level: unknown, { primary }: Palette["elements"]) {
  const color = alertLook(level)?.valueColor;
  return { temperature: color ?? primary.highEmphasis, humidity: color ?? primary.mediumEmphasis };
}
