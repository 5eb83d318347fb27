import type { backgroundTask } from "@/platform/backgroundTask";
import type { crashReporter } from "@/platform/crashReporter";

import {
  APIClientLogicError,
  apiClientUnsuccessfulResponseError,
  APIClientUnknownError,
  ClientRequestId,
  type ClientRequestName,
  type ConnectionFlag,
  describeError,
  FormSubmissionError,
  HttpFailure,
  NETWORK_ERROR,
} from "../errors";
import type { Operation } from "./declare";
import { repeatedOnce, repeatedOnNetworkError } from "./repeat";
import type { HttpReply, HttpRequest, Transport } from "./transport";

const TIMEOUT = 15_000;

interface NetworkState {
  /** The number tells support staff the kind of connection. It is -1 while that is unknown. */
  typeCode: number;
  isConnected?: ConnectionFlag;
  isInternetReachable?: ConnectionFlag;
}

/**
 * A report holds the template of the failed request's path and never the path itself, which can carry a
 * token.
 */
export interface RequestFailureReport {
  kind: string;
  status?: number;
  /** No reply came at all, so the cloud may have carried the request out. */
  isUnanswered: boolean;
  verb: string;
  path: string;
}

interface ClientSurroundings {
  /** The endpoint is empty when the build names no cloud. */
  endpoint: string;
  transport: Transport;
  headers: Record<string, string>;
  backgroundTask: Pick<typeof backgroundTask, "beginBackgroundTask" | "endBackgroundTaskWithUUID">;
  crashReporter: Pick<typeof crashReporter, "captureMessage" | "captureException">;
  networkState: () => NetworkState;
  captureTestUserError: (report: RequestFailureReport) => void;
}

// The client passes arguments and results through without looking at them, so their types do not matter here.
type AnyOperation = Operation<never, unknown>;
type Operations = { [Name in ClientRequestName]?: AnyOperation };

/** Users read an operation's number out to the support, so an operation without one doesn't compile. */
type Numbered<Declared> = {
  [Name in keyof Declared]: Name extends ClientRequestName ? unknown : "add the name to ClientRequestId";
};

type Methods<Declared> = {
  [Name in keyof Declared]: Declared[Name] extends Operation<infer Arguments, infer Result>
    ? (...args: Arguments) => Promise<Awaited<Result>>
    : never;
};

type CloudClient<Declared> = Methods<Declared> & {
  /** Sets the token for every later request; a logout sets the empty text. */
  SetAccessToken: (token: string) => void;
  SetTempUnitHeader: (unit: "c" | "f") => void;
};

function reportOf(operation: AnyOperation, failure: unknown, isUnanswered: boolean): RequestFailureReport {
  const status = failure instanceof HttpFailure ? failure.response?.status : undefined;
  const kind = failure instanceof Error ? failure.name : typeof failure;
  return { kind, ...(status && { status }), isUnanswered, verb: operation.verb, path: operation.path };
}

/** Every declared operation becomes a method of the same name on the returned client. */
export function createClient<const Declared extends Operations>(
  operations: Declared & Numbered<Declared>,
  surroundings: ClientSurroundings,
): CloudClient<Declared> {
  let accessToken = "";
  let unit = "";

  function toRequest({ encode, options, verb }: AnyOperation, args: never): HttpRequest {
    const { path, body, contentType } = encode(args);
    return {
      method: verb,
      url: surroundings.endpoint + path,
      headers: {
        ...surroundings.headers,
        ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
        ...(unit && { "X-Tavelo-Temp-Unit": unit }),
        ...(contentType && { "Content-Type": contentType }),
        ...options.headers,
      },
      body,
      timeout: TIMEOUT,
      as: options.as,
    };
  }

  function send(operation: AnyOperation, request: HttpRequest): Promise<HttpReply> {
    const attempt = () => surroundings.transport(request);
    if (operation.options.magicLink) return repeatedOnNetworkError(attempt);
    return operation.verb === "GET" ? repeatedOnce(attempt) : attempt();
  }

  function toUnknownError(name: ClientRequestName, isUnanswered: boolean, neverLeft: boolean) {
    const { typeCode, isConnected, isInternetReachable } = surroundings.networkState();
    const id = ClientRequestId[name];
    return new APIClientUnknownError(id, typeCode, isConnected, isInternetReachable, isUnanswered, neverLeft);
  }

  async function sendInBackgroundTask(name: ClientRequestName, operation: AnyOperation, args: never) {
    const request = toRequest(operation, args);
    const task = await surroundings.backgroundTask.beginBackgroundTask();
    // In a lift the network is gone by the time of the failure, so only its state before counts.
    const canLeave = surroundings.endpoint !== "" && surroundings.networkState().isConnected !== false;
    // Android finds the internet of a Wi-Fi a moment after joining it, so there the state afterwards counts as well.
    const hasInternet = () => surroundings.networkState().isInternetReachable !== false;
    const hadInternet = hasInternet();
    try {
      // Without an endpoint the request, token included, would go to whichever server serves the page.
      if (!surroundings.endpoint) throw new HttpFailure(NETWORK_ERROR);
      return await send(operation, request);
    } catch (failure) {
      const hasNoReply = failure instanceof HttpFailure && !failure.response;
      const isUnanswered = hasNoReply && canLeave;
      const neverLeft = hasNoReply && !(canLeave && (hadInternet || hasInternet()));
      surroundings.captureTestUserError(reportOf(operation, failure, isUnanswered));
      const refusal = apiClientUnsuccessfulResponseError(failure);
      throw (
        refusal ?? (operation.options.magicLink ? failure : toUnknownError(name, isUnanswered, neverLeft))
      );
    } finally {
      await surroundings.backgroundTask.endBackgroundTaskWithUUID(task);
    }
  }

  /**
   * Any remaining failure is a reply that could not be read. It is reported, and the user can read out the
   * report's id.
   */
  function toLogicError(operation: AnyOperation, failure: unknown): unknown {
    if (failure instanceof FormSubmissionError || failure instanceof APIClientUnknownError) return failure;
    const text = `${describeError(failure)} (${operation.verb} ${operation.path})`;
    surroundings.crashReporter.captureMessage(`APIClientLogicError: ${text}`);
    return new APIClientLogicError(surroundings.crashReporter.captureException(new Error(text)));
  }

  async function run(name: ClientRequestName, operation: AnyOperation, args: never): Promise<unknown> {
    try {
      return operation.read(await sendInBackgroundTask(name, operation, args), args);
    } catch (failure) {
      throw operation.options.bareFailures ? failure : toLogicError(operation, failure);
    }
  }

  const methods = Object.entries(operations).map(([name, operation]) => [
    name,
    (...args: unknown[]) => run(name as ClientRequestName, operation, args as never),
  ]);

  return Object.assign(Object.fromEntries(methods) as Methods<Declared>, {
    SetAccessToken(token: string) {
      accessToken = token;
    },
    SetTempUnitHeader(newUnit: "c" | "f") {
      // A stored account may hold any text here, and one that is no valid header would stop every request.
      unit = newUnit === "f" ? "f" : "c";
    },
  });
}
