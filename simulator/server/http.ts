import type { IncomingMessage, ServerResponse } from "node:http";
import { isIP } from "node:net";

import type { JsonObject, JsonValue } from "@/model/json";

export class Refusal extends Error {
  readonly status: number;
  readonly body: JsonObject;

  constructor(status: number, code: number, message: string, more: JsonObject = {}) {
    super(message);
    this.status = status;
    this.body = { code, message, ...more };
  }
}

const MAX_BODY = 10_000_000;

export async function readBody(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > MAX_BODY) throw new Refusal(413, 413_000, "The request is too large");
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString("utf8");
}

export function sendJson(
  response: ServerResponse,
  status: number,
  value: JsonValue | undefined,
  headers: Record<string, string> = {},
) {
  response.writeHead(status, { "Content-Type": "application/json; charset=utf-8", ...headers });
  response.end(JSON.stringify(value ?? {}));
}

/** The address is split by hand, because a URL parser would throw on what a broken client may send. */
export function addressOf({ url = "/" }: IncomingMessage) {
  const [path = "/", ...query] = url.split("?");
  return { path, query: new URLSearchParams(query.join("?")) };
}

export const mediaType = (request: IncomingMessage) =>
  (request.headers["content-type"] ?? "").split(";")[0]?.trim().toLowerCase() ?? "";

/** The origin is the one that the browser knows, so that links lead back to the same page. */
export function originOf(request: IncomingMessage): string {
  const { origin, host } = request.headers;
  return origin && isLocalOrigin(origin) ? origin : `http://${host ?? "localhost"}`;
}

const isLocalOrigin = (origin: string) => /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin);

/** Any website can give its own name this machine's address, so only an address or "localhost" counts as ours. */
function isOwnHost(host: string): boolean {
  const name = host.replace(/:\d+$/, "").replace(/^\[(.*)\]$/, "$1");
  // A browser doesn't tell which website leads to 0.0.0.0, which is this machine, too.
  return name === "localhost" || (isIP(name) !== 0 && name !== "0.0.0.0");
}

/** Tells whether a page of somebody else has sent the request, which would obey it as it obeys the panel. */
export function isForeign({ headers }: IncomingMessage): boolean {
  const { origin, host = "" } = headers;
  if (!isOwnHost(host)) return true;
  if (origin === undefined) return headers["sec-fetch-site"] === "cross-site";
  return origin !== `http://${host}` && !isLocalOrigin(origin);
}

/** Lets a page of the bundler's development server, another port of this machine, call the simulator. */
export function allowLocalPages(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!origin || !isLocalOrigin(origin)) return;
  response.setHeader("Access-Control-Allow-Origin", origin);
  response.setHeader("Vary", "Origin");
  response.setHeader("Access-Control-Expose-Headers", "x-tavelo-event-id, Server");
  response.setHeader("Access-Control-Allow-Methods", "GET, POST");
  response.setHeader(
    "Access-Control-Allow-Headers",
    "Authorization, Content-Type, Accept, X-Tavelo-Temp-Unit, X-Client-Type, X-Requested-With",
  );
}
