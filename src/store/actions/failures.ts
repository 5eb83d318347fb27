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

/**
 * The phone knew of no internet for the request, so nobody needs to wait for an outcome. Android is sometimes
 * wrong about that, so what the store holds is still read anew.
 */
export function neverLeft(failure: unknown): boolean {
  const cause = causeOf(failure);
  return cause instanceof APIClientUnknownError && cause.neverLeft;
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

/** Awaits the refresh after a change. A failure is only logged, since the change itself has succeeded. */
export async function refreshed(refresh: Promise<unknown>, complaint: string): Promise<void> {
  try {
    await refresh;
  } catch (failure) {
    console.log(complaint, describeError(failure));
  }
}

/**
 * A request that nobody has answered may have been carried out, and the cloud refuses to do so once more. If `isDone`
 * finds the wish fulfilled, the failure is none.
 */
export async function unlessDone<Answer>(
  request: Promise<Answer>,
  isDone: (failure: unknown) => Promise<boolean>,
): Promise<Answer | undefined> {
  try {
    return await request;
  } catch (failure) {
    const mayBeDone = isUnanswered(failure) || failure instanceof APIClientUnsuccessfulResponseError;
    if (mayBeDone && (await isDone(failure).catch(() => false))) return undefined;
    throw failure;
  }
}

export const isGone = (failure: unknown): boolean =>
  failure instanceof APIClientUnsuccessfulResponseError && failure.status === 404;

/** What is to be removed and can't be found any more counts as removed. */
export const unlessGone = <Answer>(removal: Promise<Answer>): Promise<Answer | undefined> =>
  unlessDone(removal, async (failure) => isGone(failure));
