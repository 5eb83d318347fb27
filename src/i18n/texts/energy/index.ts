import { equipmentTexts } from "./equipment";
import { hubTexts } from "./hub";
import { sharedTexts } from "./shared";
import { tabTexts } from "./tab";
import { wholeHomeTexts } from "./wholeHome";

export const energyTexts = {
  ...equipmentTexts,
  ...hubTexts,
  ...sharedTexts,
  ...tabTexts,
  ...wholeHomeTexts,
} as const;
