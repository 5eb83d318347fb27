import { createServer, type RequestListener, type Server } from "node:http";
import type { AddressInfo } from "node:net";

import { afterAll, beforeAll, expect, it, vi } from "vitest";

import { fetchTransport } from "./transport";

const answers: Record<string, RequestListener> = {
  "/json": (request, response) => request.pipe(response),
  "/text": (_request, response) => response.end("plain, not JSON"),
  "/empty": (_request, response) => response.writeHead(204).end(),
  "/archive": (_request, response) =>
    response.writeHead(200, { "Content-Type": "application/zip" }).end(Buffer.from([80, 75, 0, 255])),
  "/refused": (_request, response) => response.writeHead(400).end('{"code":7}'),
  "/silent": () => {},
  "/half": (_request, response) => response.writeHead(200).write('{"half":'),
  "/cut-off": (_request, response) => response.writeHead(200).end('{"half":'),
  "/broken": (request) => request.socket.destroy(),
};

let server: Server;
let origin = "";

beforeAll(async () => {
  server = createServer((request, response) => answers[request.url ?? ""]?.(request, response));
  await new Promise<void>((resolve) => {
    server.listen(0, "127.0.0.1", resolve);
  });
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

const timedOut = { message: "timeout of 200ms exceeded", code: "ECONNABORTED", response: undefined };
const noReply = { message: "Network Error", code: undefined, response: undefined };

it.each<[path: string, as: "json" | "bytes" | "text" | undefined, outcome: object]>([
  ["/json", undefined, { status: 200, data: { a: 1 } }],
  ["/json", "text", { status: 200, data: '{"a":1}' }],
  ["/text", undefined, { status: 200, data: "plain, not JSON" }],
  ["/empty", undefined, { status: 204, data: "" }],
  [
    "/archive",
    "bytes",
    { data: { bytes: new Uint8Array([80, 75, 0, 255]), contentType: "application/zip" } },
  ],
  ["/refused", "bytes", { code: "ERR_BAD_RESPONSE", response: { status: 400, data: { code: 7 } } }],
  ["/silent", undefined, timedOut],
  ["/half", undefined, timedOut],
  ["/cut-off", undefined, noReply],
  ["/broken", undefined, noReply],
])("%s as %s", async (path, as, outcome) => {
  const timeout = outcome === timedOut ? 200 : 10_000;
  const reply = fetchTransport({ method: "POST", url: origin + path, body: '{"a":1}', timeout, as });
  expect(await reply.catch((failure: unknown) => failure)).toMatchObject(outcome);
});

it("fails by time although the phone then hands over what has arrived", async () => {
  vi.stubGlobal("fetch", async (_url: string, { signal }: { signal: AbortSignal }) => ({
    ok: true,
    text: () => new Promise((resolve) => signal.addEventListener("abort", () => resolve(""))),
  }));
  const reply = fetchTransport({ method: "GET", url: origin, timeout: 200 });
  await expect(reply).rejects.toMatchObject(timedOut);
  vi.unstubAllGlobals();
});
