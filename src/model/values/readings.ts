import { i18n, type TextKey } from "@/i18n";

interface IlluminationRange {
  name: string;
  triggerName: string;
  range: [lowest: number, highest: number];
}

/** The names are looked up when they are read, since the texts are loaded after this module. */
const level = (
  name: TextKey,
  triggerName: TextKey,
  range: IlluminationRange["range"],
): IlluminationRange => ({
  get name() {
    return i18n.t(name);
  },
  get triggerName() {
    return i18n.t(triggerName);
  },
  range,
});

/** The first generation of illumination sensors reports a number, and these ranges give it a name. */
export const IlluminationValueRangeAndName: IlluminationRange[] = [
  level("Dark", "Room darkness", [1, 50]),
  level("Low dark", "Low darkened room", [51, 127]),
  level("Low bright", "Low brightened room", [128, 205]),
  level("Bright", "Room brightness", [206, 255]),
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
