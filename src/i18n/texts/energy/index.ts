/** Merge one file for each private folder of energy/ here. */
export const energyTexts = {} as const;
