import { APIClientUnsuccessfulResponseError } from "./clientErrors";
import { InvalidEmailError } from "./formErrors";
import { HttpFailure } from "./HttpFailure";

/**
 * Describes a failure for a log or a report by its kind and status, never by a body, a header or an address.
 */
export function describeError(error: unknown): string {
  if (!(error instanceof Error)) return typeof error;
  if (error instanceof APIClientUnsuccessfulResponseError)
    return `${error.name} ${error.status} code ${error.code}`;
  if (error instanceof HttpFailure)
    return `${error.name} ${error.response?.status ?? error.code ?? "without a reply"}`;
  // These two errors quote their input (unreadable JSON, an e-mail address), so their messages are left out.
  return error instanceof SyntaxError || error instanceof InvalidEmailError
    ? error.name
    : `${error.name}: ${error.message.replaceAll("\n", " ")}`;
}

/** Makes the `catch` handler of a step whose failure is no concern of the user. */
export const logFailure =
  (complaint: string, level: "log" | "warn" = "log") =>
  (failure: unknown): void =>
    console[level](complaint, describeError(failure));
