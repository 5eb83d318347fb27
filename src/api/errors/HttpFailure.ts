interface HttpFailureResponse {
  status: number;
  /** A JSON body is parsed; any other stays as it came. */
  data: unknown;
  headers: Headers;
}

export const NETWORK_ERROR = "Network Error";

/**
 * A request got no usable reply. The error holds nothing of the request itself, so that no token, password or
 * address can end up in a log or a report.
 */
export class HttpFailure extends Error {
  override name = "HttpFailure";

  constructor(
    message: string,
    /** The code is absent for a plain transport failure, whose message is "Network Error". */
    readonly code?: "ECONNABORTED" | "ERR_CANCELED" | "ERR_BAD_RESPONSE",
    readonly response?: HttpFailureResponse,
  ) {
    super(message);
  }
}
