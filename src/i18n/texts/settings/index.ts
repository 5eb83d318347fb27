import { accountTexts } from "./account";
import { appearanceTexts } from "./appearance";
import { listTexts } from "./list";
import { stackTexts } from "./stack";

/** Merge one file for each private folder of settings/ here. */
export const settingsTexts = {
  ...accountTexts,
  ...appearanceTexts,
  ...listTexts,
  ...stackTexts,
} as const;
