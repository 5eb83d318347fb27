import { APIClientUnknownError } from "@/api/errors";
import { i18n } from "@/i18n";
import { showAlertNow } from "@/platform/alert";
import { crashReporter } from "@/platform/crashReporter";
import { network } from "@/platform/network";
import { holdLogin } from "@/store/actions/login";
import { checkServerStatus } from "@/store/actions/serverStatus";
import type { AppThunk } from "@/store/hooks";
import { store } from "@/store/store";

const NO_NETWORK = 2;
const WIFI = 4;

/** No network, or a Wi-Fi without internet such as a hub's own while it is set up: the user knows. */
const isExpected = (error: unknown): boolean =>
  error instanceof APIClientUnknownError &&
  (error.netInfoStateTypeCode === NO_NETWORK ||
    (error.netInfoStateTypeCode === WIFI && error.connected === 1 && error.reachable === 0));

function whenInternetIsBack(run: () => void): void {
  const unsubscribe = network.subscribe(({ isInternetReachable }) => {
    if (!isInternetReachable) return;
    unsubscribe();
    run();
  });
}

let newestRun = 0;

/** Runs an action of the application's own; a failure offers to run it again. Never fails. */
export async function retryableDispatch(
  action: AppThunk<Promise<unknown>>,
  breadcrumb: { message: string },
): Promise<void> {
  const run = (newestRun += 1);
  const isSameLogin = holdLogin(() => store.getState());
  // A refresh that slept with the phone fails at the next return, beside the new one that has just begun.
  const isOfInterest = () => run === newestRun && isSameLogin();
  const retry = () => void retryableDispatch(action, breadcrumb);
  try {
    await store.dispatch(action);
  } catch (error) {
    if (!isOfInterest()) return;
    if (isExpected(error)) return whenInternetIsBack(() => isOfInterest() && retry());
    crashReporter.addBreadcrumb(breadcrumb);
    const message = (error instanceof Error && error.message) || i18n.t("Network Error");
    const showRetryAlert = () => {
      if (!isOfInterest()) return;
      showAlertNow("", message, [{ text: i18n.t("Retry"), onPress: retry }], { cancelable: false });
    };
    void store.dispatch(checkServerStatus(action, showRetryAlert));
  }
}
