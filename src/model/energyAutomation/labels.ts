/*
 * Makes the functions that turn an automation's codes into text for the screen. Each one closes
 * over its own table from code to text key, and asks `i18n` for the text at the time of the call,
 * not when the table is made.
 */
import { i18n, type TextKey } from "@/i18n";

import { EcoCuteShiftAggressiveness } from "./ecoCute";

/**
 * Makes a function that labels values. It gives the prompt while nothing is chosen, and the empty string for
 * a value that has no text.
 */
const labelsOf = (texts: Record<string, TextKey>, prompt?: TextKey) => {
  // A Map knows only the keys put into it, so "toString" finds nothing here.
  const keys = new Map(Object.entries(texts));
  return (value: string | number | null | undefined): string => {
    // Null and undefined take the prompt, but 0 goes on to the lookup, as "0".
    const key = value == null ? prompt : keys.get(String(value));
    return key ? i18n.t(key) : "";
  };
};

export const jepxSemAdjustTypeName = labelsOf(
  { adjust1: "adjust by 1°", adjust2: "adjust by 2°", stop: "turn off", fan: "change to fan mode" },
  "+ Action",
);

export const jepxSemTriggerName = labelsOf(
  { automatic: "High in the day", manual: "Higher than" },
  "+ Trigger",
);

export const jepxSemTriggerOptionName = labelsOf(
  { automatic: "(Price is) High in the day", manual: "(Price is) Higher than" },
  "+ Trigger",
);

export const jepxThresholdLogicName = labelsOf(
  { max1h: "1 hour", max2h: "2 hours", max3h: "3 hours" },
  "+ Period",
);

export const notificationDirectionName = labelsOf({ up: "Price higher than", down: "Price lower than" });

export const getEcoCuteThresholdTypeLabel = labelsOf({
  buy: "Buy",
  sell: "Sell",
  battery_discharge: "Battery",
  evps_discharge: "V2H",
});

/**
 * The codes are the same four as in the labels above, so a new one needs an entry in both tables.
 */
export const getEcoCuteThresholdTypeDescription = labelsOf({
  buy: "If the amount of electricity bought exceed the End Threshold value, the EcoCute stops boiling.",
  sell: "If the amount of electricity sold is below the End Threshold value, the EcoCute stops boiling.",
  battery_discharge:
    "If the discharge from the storage battery exceeds the set value, the EcoCute stops boiling.",
  evps_discharge: "If the discharge from the V2H exceeds the set value, the EcoCute stops boiling.",
});

/**
 * The numbers become the keys "1" and "0", which the lookup matches by turning its value into
 * text.
 */
export const getShiftAggressivenessText = labelsOf({
  [EcoCuteShiftAggressiveness.Aggressive]: "Aggressive shift",
  [EcoCuteShiftAggressiveness.Conservative]: "Moderate shift",
});
