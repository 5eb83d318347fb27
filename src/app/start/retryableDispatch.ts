import { APIClientUnknownError } from "@/api/errors";
import { i18n } from "@/i18n";
import { showAlertNow } from "@/platform/alert";
import { appState } from "@/platform/appState";
import { crashReporter } from "@/platform/crashReporter";
import { network } from "@/platform/network";
import { checkServerStatus } from "@/store/actions/serverStatus";
import { holdLogin } from "@/store/actions/sign_in/login";
import type { AppThunk } from "@/store/hooks";
import { store } from "@/store/store";

const NO_NETWORK = 2;
const WIFI = 4;

/**
 * Being offline, or on a Wi-Fi without internet such as a hub's during set-up, is no surprise to the user. On a hub's
 * Wi-Fi, Android can tell of the internet that its mobile network has.
 */
const isExpected = (error: unknown): boolean =>
  error instanceof APIClientUnknownError &&
  (store.getState().setup.connectedToOvra ||
    error.netInfoStateTypeCode === NO_NETWORK ||
    (error.netInfoStateTypeCode === WIFI && error.connected === 1 && error.reachable === 0));

/** The returned function ends the wait. */
export function whenInternetIsBack(run: () => void): () => void {
  const unsubscribe = network.subscribe(({ isInternetReachable }) => {
    if (!isInternetReachable) return;
    unsubscribe();
    run();
  });
  return unsubscribe;
}

let newestRun = 0;

/** Runs an action that the user didn't start, and offers a retry if it fails. The promise never rejects. */
export async function retryableDispatch(
  action: AppThunk<Promise<unknown>>,
  breadcrumb: { message: string },
): Promise<void> {
  const run = (newestRun += 1);
  const isSameLogin = holdLogin(() => store.getState());
  // A refresh that was suspended with the phone fails on waking, when a newer one has begun. That is ignored.
  const isOfInterest = () => run === newestRun && isSameLogin();
  const retry = () => void retryableDispatch(action, breadcrumb);
  try {
    await store.dispatch(action);
  } catch (error) {
    if (!isOfInterest()) return;
    if (isExpected(error)) return void whenInternetIsBack(() => isOfInterest() && retry());
    crashReporter.addBreadcrumb(breadcrumb);
    const message = (error instanceof Error && error.message) || i18n.t("Network Error");
    const showRetryAlert = () => {
      // A return to the application refreshes anyway.
      if (!isOfInterest() || appState.current() !== "active") return;
      showAlertNow("", message, [{ text: i18n.t("Retry"), onPress: retry }], { cancelable: false });
    };
    void store.dispatch(checkServerStatus(action, showRetryAlert));
  }
}
