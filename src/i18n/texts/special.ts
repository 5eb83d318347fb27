/** Keys that are not the English wording itself, because one wording plays several parts. */
export const specialTexts = {
  APPLIANCE_FAN: { en: "Fan", ja: "扇風機" },
} as const satisfies Record<string, { en: string; ja: string }>;
