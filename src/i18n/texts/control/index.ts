import { airconTexts } from "./aircon";
import { controlSharedTexts } from "./controlShared";
/** Merge one file for each private folder of control/ here. */
export const controlTexts = {
  ...airconTexts,
  ...controlSharedTexts,
} as const;
