/** Merge one file for each private folder of appliance_control/ here. */
export const applianceControlTexts = {} as const;
