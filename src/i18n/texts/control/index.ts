import { airconTexts } from "./aircon";
import { controlSharedTexts } from "./controlShared";
import { remotesTexts } from "./remotes";
import { scenesTexts } from "./scenes";
import { tabTexts } from "./tab";
import { widgetsTexts } from "./widgets";

export const controlTexts = {
  ...airconTexts,
  ...controlSharedTexts,
  ...remotesTexts,
  ...scenesTexts,
  ...tabTexts,
  ...widgetsTexts,
} as const;
