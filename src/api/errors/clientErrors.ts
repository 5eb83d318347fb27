import { i18n } from "@/i18n";
import { isObject, toText } from "@/model/json";

import { MyError } from "./formErrors";
import { HttpFailure } from "./HttpFailure";
import type { ClientRequestId } from "./requestIds";

/** The cloud refused the request, with a message for the user and perhaps a link that helps. */
export class APIClientUnsuccessfulResponseError extends MyError {
  override name = "APIClientUnsuccessfulResponseError";
  readonly detail: { action_title: string; action_url: string };

  constructor(
    readonly title: string,
    message: string,
    readonly code: number | string,
    readonly status: number,
    actionTitle: string,
    actionUrl: string,
  ) {
    super(message);
    this.detail = { action_title: actionTitle, action_url: this.isValidHttpUrl(actionUrl) ? actionUrl : "" };
  }

  isValidHttpUrl(text: string): boolean {
    try {
      return ["http:", "https:"].includes(new URL(text).protocol);
    } catch (error) {
      // Only the error's name is logged, because its message quotes the link, which can carry a token.
      console.log("the cloud's action link is no web address:", error instanceof Error ? error.name : "");
      return false;
    }
  }
}

export type ConnectionFlag = boolean | null | undefined;

// A flag is `null` when the phone cannot tell.
const flagCode = (flag: ConnectionFlag): number => (flag === null ? -1 : flag ? 1 : 0);

/** No usable reply came. The message ends in a short code that a user can read out to the support. */
export class APIClientUnknownError extends Error {
  override name = "APIClientUnknownError";
  readonly connected: number;
  readonly reachable: number;

  constructor(
    requestId: ClientRequestId,
    readonly netInfoStateTypeCode: number,
    connected: ConnectionFlag,
    reachable: ConnectionFlag,
    /**
     * No reply came at all, although the request may have left the phone: the cloud may have carried it out. A
     * refusal, an error page and a phone without a network leave this off.
     */
    readonly isUnanswered = false,
    /** The phone had no network at the time of sending, or knew all the while that this had no internet. */
    readonly neverLeft = false,
  ) {
    const flags = [flagCode(connected), flagCode(reachable)] as const;
    super(`${i18n.t("Network Error")}\ncode: ${requestId}t${netInfoStateTypeCode}c${flags[0]}r${flags[1]}`);
    [this.connected, this.reachable] = flags;
  }
}

/** The reply came, but no result could be made of it. */
export class APIClientLogicError extends Error {
  override name = "APIClientLogicError";

  constructor(crashReportId: string) {
    super(`${i18n.t("Network Error")}\nid: ${crashReportId}`);
  }
}

/** Returns the cloud's refusal if the failure carries one with a message for the user. */
export function apiClientUnsuccessfulResponseError(
  failure: unknown,
): APIClientUnsuccessfulResponseError | undefined {
  const response = failure instanceof HttpFailure ? failure.response : undefined;
  if (!response || response.status >= 500 || !isObject(response.data)) return undefined;
  const { code, message, title, detail } = response.data;
  if ((typeof code !== "number" && typeof code !== "string") || !code || !toText(message)) return undefined;
  const action = isObject(detail) ? detail : {};
  return new APIClientUnsuccessfulResponseError(
    toText(title) ?? "",
    toText(message) ?? "",
    code,
    response.status,
    toText(action.action_title) ?? "",
    toText(action.action_url) ?? "",
  );
}

export function isUnauthorizedError(failure: unknown): boolean {
  if (failure instanceof HttpFailure) return failure.response?.status === 401;
  return failure instanceof APIClientUnsuccessfulResponseError && failure.status === 401;
}

export function isAPIClientUnsuccessfulResponseErrorWithAction(
  failure: unknown,
): failure is APIClientUnsuccessfulResponseError {
  return (
    failure instanceof APIClientUnsuccessfulResponseError &&
    Boolean(failure.message && failure.detail.action_title && failure.detail.action_url)
  );
}
