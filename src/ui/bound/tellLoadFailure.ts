import { describeError } from "@/api/errors";
import { clock } from "@/platform/clock";
import { showAPIAlert } from "@/store/actions/serverStatus";

/** Loads that began together have all ended after this time. */
const LONGEST_LOAD = 15_000;

let told: string | undefined;
let callOff = () => {};

function forget(): void {
  callOff();
  told = undefined;
}

/** A screen's loads often fail together. While the alert of one is open, it tells of the others, too. */
export function tellLoadFailure(failure: unknown): void {
  // The lines behind the first hold a code, which differs from request to request.
  const [words] = failure instanceof Error ? failure.message.split("\n") : [""];
  if (words === told) return console.log("the load failed, too:", describeError(failure));
  forget();
  told = words;
  // An alert may close without a word: by the cloud's own button, or on Android because another one opens.
  callOff = clock.after(LONGEST_LOAD, forget);
  showAPIAlert(failure, { onOKButtonPress: forget });
}
