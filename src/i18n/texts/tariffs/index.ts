import { autoEcoTexts } from "./autoEco";
import { marketTexts } from "./market";
import { ratePlansTexts } from "./ratePlans";
import { savingsTexts } from "./savings";
import { smartEcoModeTexts } from "./smartEcoMode";

/** Merge one file for each private folder of tariffs/ here. */
export const tariffsTexts = {
  ...autoEcoTexts,
  ...marketTexts,
  ...ratePlansTexts,
  ...savingsTexts,
  ...smartEcoModeTexts,
} as const;
