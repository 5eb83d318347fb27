/** Merge one file for each private folder of energy_automation/ here. */
export const energyAutomationTexts = {} as const;
