/** Merge one file for each private folder of setup/ here. */
export const setupTexts = {} as const;
