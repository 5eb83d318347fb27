import { accessPointTexts } from "./accessPoint";
import { bluetoothTexts } from "./bluetooth";
import { choiceTexts } from "./choice";
import { completeTexts } from "./complete";
import { firmwareTexts } from "./firmware";
import { kitTexts } from "./kit";
import { wifiFormTexts } from "./wifiForm";

export const setupTexts = {
  ...accessPointTexts,
  ...bluetoothTexts,
  ...choiceTexts,
  ...completeTexts,
  ...firmwareTexts,
  ...kitTexts,
  ...wifiFormTexts,
} as const;
