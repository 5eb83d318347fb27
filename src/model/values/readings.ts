import { i18n } from "@/i18n";

export interface IlluminationRange {
  name: string;
  triggerName: string;
  range: [lowest: number, highest: number];
}

/** The brightness levels that the first illumination sensors report, by name. */
export const IlluminationValueRangeAndName: IlluminationRange[] = [
  { name: i18n.t("Dark"), triggerName: i18n.t("Room darkness"), range: [1, 50] },
  { name: i18n.t("Low dark"), triggerName: i18n.t("Low darkened room"), range: [51, 127] },
  { name: i18n.t("Low bright"), triggerName: i18n.t("Low brightened room"), range: [128, 205] },
  { name: i18n.t("Bright"), triggerName: i18n.t("Room brightness"), range: [206, 255] },
];

export const illuminationValue = (value: number): IlluminationRange =>
  (IlluminationValueRangeAndName.find(({ range }) => value <= range[1]) ??
    IlluminationValueRangeAndName.at(-1)) as IlluminationRange;

export const formatIlluminationVer2 = (value: number | undefined): string =>
  value == null ? "--" : String(value);

export function formatHumidity(value: number | undefined): string {
  if (value == null) return "--";
  if (value <= 20) return "<20%";
  if (value >= 80) return ">80%";
  return `${value}%`;
}
