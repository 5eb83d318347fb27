/*
 * Turns an air conditioner's settings into the text and colour for the corner of its tile. The
 * mode selects a label and a colour, and the mode's range decides whether they are used.
 */
import { i18n, type TextKey } from "@/i18n";
import { type AirConMode, modeRangeOf } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";
import { CommonColors } from "@/ui/theme";

const MODES: Record<AirConMode, { color: string; label?: TextKey }> = {
  cool: { color: CommonColors.blue.blue400 },
  warm: { color: CommonColors.amber.amber600 },
  dry: { color: CommonColors.green.green300, label: "DRY" },
  blow: { color: CommonColors.monochrome.grey400, label: "FAN" },
  auto: { color: CommonColors.sand.sand100, label: "AUTO" },
  "": { color: CommonColors.monochrome.grey400 },
};

/** A running air conditioner shows its temperature, or its mode where there is no temperature to choose. */
export function airConTileState(appliance: ApplianceAirCon): { text: string; color: string } | undefined {
  if (!appliance.isOn()) return undefined;
  const { settings, aircon } = appliance;
  const range = modeRangeOf(aircon, settings.mode);
  const { label, color } = MODES[settings.mode];
  // A range with a single temperature leaves no choice, so ["0"] when drying gives the label. A
  // missing range does not hide the temperature: 26 is still shown, but in the grey of the empty
  // mode.
  const hasTemperature = settings.temp !== "" && range?.temp.length !== 1;
  return {
    text: hasTemperature
      ? appliance.tempWithUnit(settings.settingTemp(appliance))
      : label
        ? i18n.t(label)
        : "",
    color: range ? color : MODES[""].color,
  };
}
