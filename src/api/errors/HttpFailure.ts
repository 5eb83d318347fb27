interface HttpFailureResponse {
  status: number;
  /** A JSON body is parsed; any other stays as it came. */
  data: unknown;
  headers: Headers;
}

export const NETWORK_ERROR = "Network Error";

/**
 * A request without a usable reply. It knows nothing of the request itself,
 * so that no token, password or address travels along into a log or a report.
 */
export class HttpFailure extends Error {
  override name = "HttpFailure";

  constructor(
    message: string,
    /** Absent for a bare transport failure, whose message is "Network Error". */
    readonly code?: "ECONNABORTED" | "ERR_CANCELED" | "ERR_BAD_RESPONSE",
    readonly response?: HttpFailureResponse,
  ) {
    super(message);
  }
}
