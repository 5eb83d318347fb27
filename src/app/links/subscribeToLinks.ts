import { describeError, logFailure } from "@/api/errors";
import { crashReporter } from "@/platform/crashReporter";
import { incomingLinks } from "@/platform/incomingLinks";

import { handleOpenUrl } from "./handleOpenUrl";

let taken: string | undefined;

/**
 * Handles the link that launched the application, but only once. The system reports the same link again after
 * a logout, or when Android recreates the views.
 */
export function takeLaunchLink(url: string | null): void {
  if (!url || url === taken) return;
  taken = url;
  handleOpenUrl({ url }).catch((error: unknown) =>
    crashReporter.captureException(new Error(describeError(error))),
  );
}

/** Handles the links that arrive while the application runs. */
export const subscribeToLinks = (): (() => void) =>
  incomingLinks.subscribe(
    (event) => void handleOpenUrl(event).catch(logFailure("a link was not handled:", "warn")),
  );
