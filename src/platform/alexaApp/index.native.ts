import { requireOptionalNativeModule } from "expo";
import * as IntentLauncher from "expo-intent-launcher";

import { links } from "../links";
import { phone } from "../phone";
import type { AlexaApp } from "./contract";

interface ApplicationLinks {
  /** Answers whether an application has taken the link. */
  open(link: string): Promise<boolean>;
}

/** `app.config.ts` declares this package, or Android would hide whether it is installed. */
const PACKAGE = "com.amazon.dee.app";

/** The cloud's link begins with "https", so any browser would take it as well, and show nothing of use there. */
export const alexaApp: AlexaApp = {
  async open(link) {
    if (phone.os === "android") {
      // This fails when the application is missing; nobody needs the icon.
      await IntentLauncher.getApplicationIconAsync(PACKAGE);
      return links.openURL(link);
    }
    const isOpen = await requireOptionalNativeModule<ApplicationLinks>("ApplicationLinksModule")?.open(link);
    if (!isOpen) throw new Error("This iPhone has no Alexa app");
  },
};
