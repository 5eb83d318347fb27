/*
 * Answers yes-or-no questions about the energy saving functions, one across a home's controls and
 * two for a single appliance.
 */
import type { ApplianceAirCon } from "@/model/appliance";
import { DeviceCapability } from "@/model/device";
import type { ControlItem } from "@/model/home";

/**
 * Only undefined is ruled out, so an auto_sem of null would count as well.
 */
export const hasAutoEcoRegisterdAC = (controls: ControlItem[]): boolean =>
  controls.some(
    (item) => item.type === "appliance" && item.payload.type === "AC" && item.payload.auto_sem !== undefined,
  );

export const offersSmartEco = ({ aircon_smart_eco_mode: mode }: ApplianceAirCon): boolean =>
  mode?.show_detail_screen === true;

export const offersAutoEco = ({ device }: ApplianceAirCon): boolean =>
  device.capabilityIncludes(DeviceCapability.CanUseAirConEnergySaving);
