/** Merge one file for each private folder of partner_setup/ here. */
export const partnerSetupTexts = {} as const;
