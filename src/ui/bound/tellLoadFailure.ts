import { describeError } from "@/api/errors";
import { clock } from "@/platform/clock";
import { showAPIAlert } from "@/store/actions/serverStatus";

/** An alert may close without a word: by the cloud's own button, or on Android because another one opens. */
const LONGEST_ALERT = 15_000;

interface LoadAlert {
  words?: string;
  until: number;
  retries: Set<() => void>;
}

let told: LoadAlert = { until: 0, retries: new Set() };

/**
 * A screen's loads often fail together, though not in the same second. One alert tells of all that began before
 * it was closed, and its "OK" calls `retry` of each.
 */
export function tellLoadFailure(failure: unknown, began: number, retry = () => {}): void {
  // The lines behind the first hold a code, which differs from request to request.
  const [words] = failure instanceof Error ? failure.message.split("\n") : [""];
  if (words === told.words && began < told.until) {
    told.retries.add(retry);
    return console.log("the load failed, too:", describeError(failure));
  }
  const alert = { words, until: clock.now() + LONGEST_ALERT, retries: new Set([retry]) };
  told = alert;
  showAPIAlert(failure, {
    onOKButtonPress() {
      alert.until = clock.now();
      for (const again of alert.retries) again();
    },
  });
}
