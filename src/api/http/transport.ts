import { clock } from "@/platform/clock";

import { HttpFailure, NETWORK_ERROR } from "../errors/HttpFailure";

export interface HttpRequest {
  method: "GET" | "POST";
  url: string;
  headers?: Record<string, string>;
  body?: string;
  /** The whole reply must arrive within this many milliseconds. */
  timeout: number;
  as?: "json" | "text" | "bytes";
}

export interface HttpReply {
  status: number;
  headers: Headers;
  /** The body is parsed JSON, plain text, or a `Download` when bytes were asked for. */
  data: unknown;
}

/** A request for bytes is answered with a download. */
export interface Download {
  bytes: Uint8Array;
  contentType: string;
}

/** A transport resolves with a reply of status 200 to 299 and rejects with an `HttpFailure` otherwise. */
export type Transport = (request: HttpRequest) => Promise<HttpReply>;

function parse(text: string, response: Response): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    // If the connection breaks halfway, Android passes off what has arrived as the whole reply.
    if (response.ok && /^[[{]/.test(text)) throw error;
    return text;
  }
}

async function readBody(response: Response, as: HttpRequest["as"]): Promise<unknown> {
  // A refusal carries its reason as JSON, whatever was asked for.
  if (as === "bytes" && response.ok) {
    const bytes = new Uint8Array(await response.arrayBuffer());
    return { bytes, contentType: response.headers.get("content-type") ?? "" } satisfies Download;
  }
  const text = await response.text();
  return as === "text" ? text : parse(text, response);
}

/**
 * The cloud uses no cookies, and on Android the first request would wait until the system's browser is loaded to look
 * for some. A page's own server may need them.
 */
const credentials = globalThis.document ? "same-origin" : "omit";

export const fetchTransport: Transport = async ({ method, url, headers, body, timeout, as }) => {
  const aborter = new AbortController();
  const callOff = clock.after(timeout, () => aborter.abort());
  let reply: HttpReply;
  let ok: boolean;
  try {
    const response = await fetch(url, { method, headers, body, credentials, signal: aborter.signal });
    ok = response.ok;
    reply = { status: response.status, headers: response.headers, data: await readBody(response, as) };
    // On Android even a reply that was called off ends as if it were complete.
    if (aborter.signal.aborted) throw new Error("called off");
  } catch {
    throw aborter.signal.aborted
      ? new HttpFailure(`timeout of ${timeout}ms exceeded`, "ECONNABORTED")
      : new HttpFailure(NETWORK_ERROR);
  } finally {
    callOff();
  }
  if (ok) return reply;
  throw new HttpFailure(`Request failed with status code ${reply.status}`, "ERR_BAD_RESPONSE", reply);
};
