import { ecocuteTexts } from "./ecocute";
import { listTexts } from "./list";
import { marketLinkedTexts } from "./marketLinked";
import { schedulesTexts } from "./schedules";

export const energyAutomationTexts = {
  ...ecocuteTexts,
  ...listTexts,
  ...marketLinkedTexts,
  ...schedulesTexts,
} as const;
