/*
 * Converts between a stored power trigger and the picker's state, which holds a position in WATTS
 * instead of the value itself. A stored value between two steps therefore moves to the nearest one
 * when it is saved again.
 */
import type { ApplianceBase } from "@/model/appliance";
import { AutomationTriggerInstantaneousEnergy } from "@/model/automationTrigger";
import { nearestIndex } from "@/model/values";
import { range } from "@/ui/pickers/times";

type PowerTrigger = AutomationTriggerInstantaneousEnergy;

/** The picker offers these values. */
export const WATTS = range(100, 20_000, 100);

export interface PowerChoice {
  isSelling: boolean;
  isRisesAbove: boolean;
  smartMeter: ApplianceBase;
  index: number;
}

/**
 * A loaded value of 1540 gives index 14, which is 1500. A new trigger starts at index 0, which is
 * 100.
 */
export const toPowerChoice = (
  type: PowerTrigger["type"],
  smartMeter: ApplianceBase,
  loaded?: PowerTrigger,
): PowerChoice => ({
  isSelling: type.includes("_sell_"),
  isRisesAbove: type.endsWith("_over"),
  smartMeter,
  index: loaded ? nearestIndex(WATTS, loaded.trigger.value) : 0,
});

/**
 * A difference in isSelling alone doesn't count.
 */
export const isSamePowerChoice = (one: PowerChoice, other: PowerChoice): boolean =>
  one.isRisesAbove === other.isRisesAbove &&
  one.index === other.index &&
  one.smartMeter.id === other.smartMeter.id;

/** Unlike the other triggers this one keeps its id when its direction changes. */
export const toPowerTrigger = (
  { isSelling, isRisesAbove, smartMeter, index }: PowerChoice,
  loaded?: PowerTrigger,
): PowerTrigger =>
  new AutomationTriggerInstantaneousEnergy({
    id: loaded?.id,
    type: `smartmeter_instantaneous_${isSelling ? "sell" : "energy"}_${isRisesAbove ? "over" : "under"}`,
    trigger: { value: WATTS[index], appliance: smartMeter.toJson() },
  });
