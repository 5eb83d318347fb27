export const uiTexts = {} as const;
