import { showAlertNow } from "@/platform/alert";
import type { AnalyticsParameters } from "@/platform/analytics";
import { links } from "@/platform/links";

import { logEvent } from "../analytics";
import { logFailure } from "../errors";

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

/** Opens pages outside the application and tells the user when one cannot be opened. */
export const Linking = {
  /**
   * The opening is logged when analytics parameters are given. The call rejects when the system refuses a
   * link that it claimed it could open.
   */
  async openURL(address: string, parameters?: AnalyticsParameters): Promise<void> {
    if (!(await canOpen(address))) return;
    if (parameters) {
      logEvent({
        name: "SELECT_CONTENT",
        parameters: { CONTENT_TYPE: "external_link", ...parameters },
      }).catch(logFailure("failed logEvent for openURL", "warn"));
    }
    await links.openURL(address);
  },
  canOpenURL: (address: string): Promise<boolean> => links.canOpenURL(address),
  openSettings: (): Promise<void> => links.openSettings(),
};
