import { discoverTexts } from "./discover";
import { linksTexts } from "./links";
import { serverMessageTexts } from "./serverMessage";
import { sharedTexts } from "./shared";
import { signInTexts } from "./signIn";
import { tabsTexts } from "./tabs";
import { newsTexts } from "./news";

export const appTexts = {
  ...discoverTexts,
  ...serverMessageTexts,
  ...newsTexts,
  ...linksTexts,
  ...sharedTexts,
  ...signInTexts,
  ...tabsTexts,
} as const;
