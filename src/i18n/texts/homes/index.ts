/** Merge one file for each private folder of homes/ here. */
export const homesTexts = {} as const;
