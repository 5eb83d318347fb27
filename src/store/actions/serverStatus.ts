import { describeError, isAPIClientUnsuccessfulResponseErrorWithAction, logFailure } from "@/api/errors";
import type { RequestFailureReport } from "@/api/http/createClient";
import { settings } from "@/api/settings";
import { getTaveloServerStatus } from "@/api/statusPage";
import { i18n } from "@/i18n";
import { openScreen } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { clock } from "@/platform/clock";
import { crashReporter } from "@/platform/crashReporter";
import { links } from "@/platform/links";

import { Actions } from "../action";
import type { AppThunk, ServerStatusState } from "../rootState";
import { store } from "../store";
import { WrappedError } from "./failures";

const OPERATIONAL = "operational";

export const updateServerStatus = (status: string, action: ServerStatusState["action"]) =>
  Actions.UpdateServerStatus({ status, action });

const updateOnlyServerStatus = (status: string) => Actions.UpdateOnlyServerStatus({ status });

/** A status page that can't be read never stops the application. */
async function readStatus(): Promise<string> {
  try {
    return await getTaveloServerStatus();
  } catch (failure) {
    console.log("the status page can't be read:", describeError(failure));
    return OPERATIONAL;
  }
}

const showServerMessageModal = (): AppThunk<void> => () => {
  clock.after(300, () => openScreen("RootServerMessage"));
};

/**
 * This runs after a failed action. If the server is in trouble, its message opens and keeps the action for
 * another try.
 */
export const checkServerStatus =
  (action: ServerStatusState["action"], onOperational: () => void): AppThunk =>
  async (dispatch) => {
    const status = await readStatus();
    if (status === OPERATIONAL) {
      dispatch(updateOnlyServerStatus(status));
      onOperational();
    } else {
      dispatch(updateServerStatus(status, action));
      dispatch(showServerMessageModal());
    }
  };

export const reloadServerStatus = (): AppThunk => async (dispatch) => {
  dispatch(updateOnlyServerStatus(await readStatus()));
};

export const checkServerStatusShowModalIfTrouble = (): AppThunk => async (dispatch, getState) => {
  await dispatch(reloadServerStatus());
  if (getState().serverStatus.status !== OPERATIONAL) dispatch(showServerMessageModal());
};

interface APIAlertOptions {
  onOKButtonPress?: () => void;
  fallbackMessage?: string;
  title?: string;
  /** This function shows the message instead of the usual alert. */
  alert?: typeof Alert.alert;
}

const NO_CONNECTION = 2;

/** Shows an alert for any failure, with the cloud's own message and link if it sent them. */
export function showAPIAlert(error: unknown, options: APIAlertOptions = {}): void {
  const cause = error instanceof WrappedError ? error.error : error;
  console.log("API alert:", describeError(cause));
  const { title, message, netInfoStateTypeCode } = (cause ?? {}) as {
    title?: string;
    message?: string;
    netInfoStateTypeCode?: number;
  };
  if (netInfoStateTypeCode === NO_CONNECTION) void store.dispatch(checkServerStatusShowModalIfTrouble());
  const help = isAPIClientUnsuccessfulResponseErrorWithAction(cause) && {
    text: cause.detail.action_title,
    onPress: () => void links.openURL(cause.detail.action_url).catch(reportUnopenedLink),
  };
  const ok = { text: i18n.t("OK"), onPress: () => options.onOKButtonPress?.() };
  (options.alert ?? Alert.alert)(
    title || (options.title ?? ""),
    message || (options.fallbackMessage ?? i18n.t("Network Error")),
    help ? [help, ok] : [ok],
  );
}

const reportUnopenedLink = logFailure("the cloud's link can't be opened:");

/** Reports failed requests of the maker's own testers, without token, address or body. */
export function captureTestUserError(report: RequestFailureReport): void {
  const userId = crashReporter.getUserId();
  if (!userId || !settings.tavelo_internal_user_ids.includes(userId)) return;
  const { kind, status = "without a reply", verb, path } = report;
  crashReporter.captureException(new Error(`${kind} ${status} (${verb} ${path})`));
}
