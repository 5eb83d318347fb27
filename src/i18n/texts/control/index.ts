/** Merge one file for each private folder of control/ here. */
export const controlTexts = {} as const;
