/*
 * Holds the rules that turn raw water heater values into display values, free of any user
 * interface so that they can be tested alone.
 */
import { IconName } from "@/model/iconNames";
import { toText } from "@/model/json";

import { type Properties, toQuantity } from "../echonet/properties";

const HEATING_MODES = ["auto", "manual_no_heating", "manual_heating"];

/** Turns the properties of a heat-pump water heater into what its screen shows. */
export function readElectricHeater(properties: Properties) {
  const reported = toText(properties.automatic_water_heating) ?? "";
  // Matching by part of the text lets "semi_auto" through unchanged, while text without a known
  // name becomes "auto".
  const mode = HEATING_MODES.some((known) => reported.includes(known)) ? reported : "auto";
  const activity = properties.water_heating_status === "true" ? "Heating" : "Prepare for heating";
  return {
    status: mode === "manual_no_heating" ? "Inactive" : activity,
    isHeatingOnDemand: mode === "manual_heating",
    nextMode: mode === "auto" ? "manual_heating" : "auto",
    mayHeatByDay: properties.daytime_reheating_permission === "true",
    litres: toQuantity(properties.remaining_water),
  } as const;
}

const TANKS = [IconName.Tank0, IconName.Tank1, IconName.Tank2, IconName.Tank3, IconName.Tank4];

/**
 * Levels beyond the list, 5 and above, fall back to Tank5, and negative ones are raised to 0.
 */
export const tankIconOfLevel = (level = 0): IconName => TANKS[Math.max(0, level)] ?? IconName.Tank5;

/**
 * An amount of 90 out of 180 gives 1 + floor(2.5) = 3. Zero or an unknown volume gives level 0, so
 * a tank with any water shows at least Tank1.
 */
export const tankIconOfAmount = (amount?: number, largest?: number): IconName =>
  tankIconOfLevel(amount && largest ? 1 + Math.floor((5 * amount) / largest) : 0);
