/** Merge one file for each private folder of blufi/ here. */
export const blufiTexts = {} as const;
