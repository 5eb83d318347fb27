import { autoEcoTexts } from "./autoEco";
import { marketTexts } from "./market";
import { ratePlansTexts } from "./ratePlans";
import { savingsTexts } from "./savings";
import { smartEcoModeTexts } from "./smartEcoMode";

export const tariffsTexts = {
  ...autoEcoTexts,
  ...marketTexts,
  ...ratePlansTexts,
  ...savingsTexts,
  ...smartEcoModeTexts,
} as const;
