/** Merge one file for each private folder of app/ here. */
export const appTexts = {} as const;
