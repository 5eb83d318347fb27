import { sharedTexts } from "./shared";

/** Merge one file for each private folder of app/ here. */
export const appTexts = { ...sharedTexts } as const;
