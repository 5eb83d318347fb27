import { airconTexts } from "./aircon";
import { controlSharedTexts } from "./controlShared";
import { remotesTexts } from "./remotes";
import { scenesTexts } from "./scenes";
import { tabTexts } from "./tab";
import { widgetsTexts } from "./widgets";

/** Merge one file for each private folder of control/ here. */
export const controlTexts = {
  ...airconTexts,
  ...controlSharedTexts,
  ...remotesTexts,
  ...scenesTexts,
  ...tabTexts,
  ...widgetsTexts,
} as const;
