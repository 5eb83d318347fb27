/** Merge one file for each private folder of tariffs/ here. */
export const tariffsTexts = {} as const;
