import {
  APIClientUnknownError,
  APIClientUnsuccessfulResponseError,
  describeError,
  FormSubmissionError,
} from "@/api/errors";
import { i18n } from "@/i18n";

/** Wraps any other failure so that a form or an alert can show it. The original failure stays in `error`. */
export class WrappedError extends FormSubmissionError {
  override name = "WrappedError";

  constructor(readonly error: unknown) {
    const message = error instanceof Error ? error.message : "";
    super({ _error: message }, message);
  }
}

/** Gives the failure's words for the user. */
export const messageOf = (failure: unknown): string =>
  (failure instanceof Error && failure.message) || i18n.t("Network Error");

/** Passes a form error on unchanged, and wraps any other failure in one. */
export const toFormError = (failure: unknown): FormSubmissionError =>
  failure instanceof FormSubmissionError ? failure : new WrappedError(failure);

export const causeOf = (failure: unknown): unknown =>
  failure instanceof WrappedError ? failure.error : failure;

/** No reply came at all, so the cloud may have carried the request out. */
export function isUnanswered(failure: unknown): boolean {
  const cause = causeOf(failure);
  return cause instanceof APIClientUnknownError && cause.isUnanswered;
}

/** Awaits a step whose failure a form or an alert will show. */
export async function asFormStep<Result>(step: Promise<Result>, complaint?: string): Promise<Result> {
  try {
    return await step;
  } catch (failure) {
    if (complaint) console.log(complaint, describeError(failure));
    throw toFormError(failure);
  }
}

/** Awaits a write to a record, and reads the list anew if another member has deleted that record. */
export async function orForget<Result>(write: Promise<Result>, refresh: () => Promise<unknown>) {
  try {
    return await write;
  } catch (failure) {
    const cause = causeOf(failure);
    if (cause instanceof APIClientUnsuccessfulResponseError && cause.status === 404)
      void refreshed(refresh(), "the list without the deleted record was not read:");
    throw failure;
  }
}

/** Awaits the refresh after a change. A failure is only logged, since the change itself has succeeded. */
export async function refreshed(refresh: Promise<unknown>, complaint: string): Promise<void> {
  try {
    await refresh;
  } catch (failure) {
    console.log(complaint, describeError(failure));
  }
}
