/*
 * Models the triggers that compare a smart meter's current buying or selling power with a limit in
 * watts. One class serves all four types, because they share a payload and differ only in the
 * sentence that name() looks up by type.
 */
import { i18n, type TextKey } from "@/i18n";

import { ApplianceBase } from "../appliance";
import { type JsonObject, type JsonOf, toNumber } from "../json";
import { AutomationTriggerBase } from "./AutomationTriggerBase";

class AutomationTriggerInstantaneousEnergyPayload {
  /** The value is in watts. */
  readonly value: number;
  /** The appliance is the smart meter. */
  readonly appliance: ApplianceBase;

  constructor(json: JsonObject) {
    this.value = toNumber(json.value) ?? 0;
    this.appliance = ApplianceBase.parse(json.appliance);
  }

  toJson(): JsonOf<AutomationTriggerInstantaneousEnergyPayload> {
    return { value: this.value, appliance: this.appliance.toJson() };
  }
}

/**
 * The template expands to four types, and the Record below fails to compile if one of them has no
 * text.
 */
export type EnergyTriggerType = `smartmeter_instantaneous_${"energy" | "sell"}_${"over" | "under"}`;

const NAMES: Record<EnergyTriggerType, TextKey> = {
  smartmeter_instantaneous_energy_over: "Buying power is higher than {{value}}W",
  smartmeter_instantaneous_energy_under: "Buying power is lower than {{value}}W",
  smartmeter_instantaneous_sell_over: "Selling power is higher than {{value}}W",
  smartmeter_instantaneous_sell_under: "Selling power is lower than {{value}}W",
};

export class AutomationTriggerInstantaneousEnergy extends AutomationTriggerBase<
  EnergyTriggerType,
  AutomationTriggerInstantaneousEnergyPayload
> {
  constructor(json: JsonObject) {
    super(json, AutomationTriggerInstantaneousEnergyPayload);
  }

  name(): string {
    // For a sell_over trigger with a value of 500 this gives "Selling power is higher than 500W".
    return i18n.t(NAMES[this.type], { value: this.trigger.value });
  }
}
