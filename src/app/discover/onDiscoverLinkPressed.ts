import { bannerLogEvent } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { Linking } from "@/api/links";
import type { DiscoverItem } from "@/model/values";
import { Alert } from "@/platform/alert";

import { withTrackingCode } from "./content";

/** Every card of the Discover tab calls this when it is pressed. */
export function onDiscoverLinkPressed({ link, click_analytics_event }: DiscoverItem): void {
  bannerLogEvent(click_analytics_event).catch(logFailure("the opened card was not logged:", "warn"));
  if (!link) return;
  Linking.openURL(withTrackingCode(link)).catch((error: unknown) =>
    Alert.alert("Can not open the URL", error instanceof Error ? error.message : undefined),
  );
}
