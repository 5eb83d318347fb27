import { showAlertNow } from "@/platform/alert";
import type { AnalyticsParameters } from "@/platform/analytics";
import { links } from "@/platform/links";

import { logEvent } from "../analytics";
import { describeError } from "../errors";

async function canOpen(address: string): Promise<boolean> {
  try {
    const supported = await links.canOpenURL(address);
    if (!supported) showAlertNow(`This URL is not supported: ${address}`);
    return supported;
  } catch (error) {
    showAlertNow("Can not open the URL", error instanceof Error ? error.message : String(error));
    return false;
  }
}

/** Pages outside the application, with the user told when one cannot be opened. */
export const Linking = {
  /** With analytics parameters the opening is counted. Fails when the system refuses a link that it said it could open. */
  async openURL(address: string, parameters?: AnalyticsParameters): Promise<void> {
    if (!(await canOpen(address))) return;
    if (parameters) {
      logEvent({
        name: "SELECT_CONTENT",
        parameters: { CONTENT_TYPE: "external_link", ...parameters },
      }).catch((error: unknown) => console.warn("failed logEvent for openURL", describeError(error)));
    }
    await links.openURL(address);
  },
  canOpenURL: (address: string): Promise<boolean> => links.canOpenURL(address),
  openSettings: (): Promise<void> => links.openSettings(),
};
