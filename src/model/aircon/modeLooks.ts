import { i18n } from "@/i18n";

import { IconName } from "../iconNames";
import { type AirConMode, toAirConMode } from "./capability";

const MODE_ICONS: Record<AirConMode, IconName> = {
  "": IconName.Unknown,
  auto: IconName.BatteryAuto,
  blow: IconName.ControlModeFan,
  cool: IconName.ControlsModeCool,
  dry: IconName.ControlsModeDry,
  warm: IconName.ControlsModeWarm,
};

export const aircomModeIcon = (mode: string | undefined): IconName => MODE_ICONS[toAirConMode(mode)];

export function airconModeName(mode: string | undefined): string | undefined {
  const known = toAirConMode(mode);
  return known ? i18n.t(known) : undefined;
}
