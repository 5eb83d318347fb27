/** Merge one file for each private folder of settings/ here. */
export const settingsTexts = {} as const;
