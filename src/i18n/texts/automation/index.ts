import { automationSharedTexts } from "./shared";

/** Merge one file for each private folder of automation/ here. */
export const automationTexts = {
  ...automationSharedTexts,
} as const;
