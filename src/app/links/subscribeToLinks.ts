import { describeError } from "@/api/errors";
import { crashReporter } from "@/platform/crashReporter";
import { incomingLinks } from "@/platform/incomingLinks";

import { handleOpenUrl } from "./handleOpenUrl";

let taken: string | undefined;

/** Acts on the link that opened the views, but once: the same is there again after a logout, or when Android rebuilds them. */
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
    (event) =>
      void handleOpenUrl(event).catch((error: unknown) =>
        console.warn("a link was not handled:", describeError(error)),
      ),
  );
