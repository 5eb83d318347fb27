import { discoverTexts } from "./discover";
import { linksTexts } from "./links";
import { newsTexts } from "./news";
import { serverMessageTexts } from "./serverMessage";
import { sharedTexts } from "./shared";
import { signInTexts } from "./signIn";
import { tabsTexts } from "./tabs";

export const appTexts = {
  ...discoverTexts,
  ...serverMessageTexts,
  ...newsTexts,
  ...linksTexts,
  ...sharedTexts,
  ...signInTexts,
  ...tabsTexts,
} as const;
