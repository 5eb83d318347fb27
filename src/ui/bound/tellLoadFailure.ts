import { describeError } from "@/api/errors";
import { clock } from "@/platform/clock";
import { showAPIAlert } from "@/store/actions/serverStatus";

/** An alert may close without a word: by the cloud's own button, or on Android because another one opens. */
const LONGEST_ALERT = 15_000;

let told: { words?: string; until: number } = { until: 0 };

/**
 * A screen's loads often fail together, though not in the same second. One alert tells of all that began before
 * it was closed.
 */
export function tellLoadFailure(failure: unknown, began: number): void {
  // The lines behind the first hold a code, which differs from request to request.
  const [words] = failure instanceof Error ? failure.message.split("\n") : [""];
  if (words === told.words && began < told.until)
    return console.log("the load failed, too:", describeError(failure));
  const alert = { words, until: clock.now() + LONGEST_ALERT };
  told = alert;
  showAPIAlert(failure, { onOKButtonPress: () => void (alert.until = clock.now()) });
}
