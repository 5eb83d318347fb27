import { describeError, FormSubmissionError } from "@/api/errors";

/** Carries a failure that is no form error to a form or an alert; the first failure stays in `error`. */
export class WrappedError extends FormSubmissionError {
  override name = "WrappedError";

  constructor(readonly error: unknown) {
    const message = error instanceof Error ? error.message : "";
    super({ _error: message }, message);
  }
}

/** Passes a form error on unchanged, and wraps any other failure in one. */
export const toFormError = (failure: unknown): FormSubmissionError =>
  failure instanceof FormSubmissionError ? failure : new WrappedError(failure);

/** Awaits a step whose failure a form or an alert will show. */
export async function asFormStep<Result>(step: Promise<Result>, complaint?: string): Promise<Result> {
  try {
    return await step;
  } catch (failure) {
    if (complaint) console.log(complaint, describeError(failure));
    throw toFormError(failure);
  }
}

/** Awaits a refresh after a change. The change stands, whatever becomes of the refresh. */
export async function refreshed(refresh: Promise<unknown>, complaint: string): Promise<void> {
  try {
    await refresh;
  } catch (failure) {
    console.log(complaint, describeError(failure));
  }
}
