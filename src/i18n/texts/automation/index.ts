/** Merge one file for each private folder of automation/ here. */
export const automationTexts = {} as const;
