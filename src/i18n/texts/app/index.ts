import { linksTexts } from "./links";
import { sharedTexts } from "./shared";
import { tabsTexts } from "./tabs";

/** Merge one file for each private folder of app/ here. */
export const appTexts = { ...linksTexts, ...sharedTexts, ...tabsTexts } as const;
