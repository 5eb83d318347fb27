import { describeError } from "@/api/errors";
import { crashReporter } from "@/platform/crashReporter";
import { incomingLinks } from "@/platform/incomingLinks";

import { handleOpenUrl } from "./handleOpenUrl";

let launchLinkTaken = false;

/** Acts on the launch link, once in the life of the process, and on every later one. */
export function subscribeToLinks(initialUrl: string | null): () => void {
  if (initialUrl && !launchLinkTaken)
    handleOpenUrl({ url: initialUrl }).catch((error: unknown) =>
      crashReporter.captureException(new Error(describeError(error))),
    );
  launchLinkTaken = true;
  return incomingLinks.subscribe(
    (event) =>
      void handleOpenUrl(event).catch((error: unknown) =>
        console.warn("a link was not handled:", describeError(error)),
      ),
  );
}
