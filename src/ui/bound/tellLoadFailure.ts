import { describeError, isAPIClientUnsuccessfulResponseErrorWithAction } from "@/api/errors";
import { showAPIAlert } from "@/store/actions/serverStatus";

let told: string | undefined;

/** A screen's loads often fail together. While the alert of one is open, it tells of the others, too. */
export function tellLoadFailure(failure: unknown): void {
  const words = failure instanceof Error ? failure.message : "";
  if (words === told) return console.log("the load failed, too:", describeError(failure));
  // The alert can also be closed by the cloud's own button, which tells nothing.
  told = isAPIClientUnsuccessfulResponseErrorWithAction(failure) ? undefined : words;
  showAPIAlert(failure, { onOKButtonPress: () => (told = undefined) });
}
