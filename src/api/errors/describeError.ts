import { APIClientUnsuccessfulResponseError } from "./clientErrors";
import { InvalidEmailError } from "./formErrors";
import { HttpFailure } from "./HttpFailure";

/** A failure for a log line or a report: its kind and status, never a body, a header or an address. */
export function describeError(error: unknown): string {
  if (!(error instanceof Error)) return typeof error;
  if (error instanceof APIClientUnsuccessfulResponseError)
    return `${error.name} ${error.status} code ${error.code}`;
  if (error instanceof HttpFailure)
    return `${error.name} ${error.response?.status ?? error.code ?? "without a reply"}`;
  // These two quote what they were given: the text that JSON.parse could not read, an e-mail address.
  return error instanceof SyntaxError || error instanceof InvalidEmailError
    ? error.name
    : `${error.name}: ${error.message.replaceAll("\n", " ")}`;
}
