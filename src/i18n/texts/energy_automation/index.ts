import { ecocuteTexts } from "./ecocute";
import { listTexts } from "./list";
import { marketLinkedTexts } from "./marketLinked";
import { schedulesTexts } from "./schedules";

/** Merge one file for each private folder of energy_automation/ here. */
export const energyAutomationTexts = {
  ...ecocuteTexts,
  ...listTexts,
  ...marketLinkedTexts,
  ...schedulesTexts,
} as const;
