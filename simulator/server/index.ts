import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import type { Duplex } from "node:stream";
import { setTimeout as wait } from "node:timers/promises";
import { fileURLToPath } from "node:url";

import type { JsonValue } from "@/model/json";

import { answer, deliver, type Reply } from "../cloud/cloud";
import { answerPanel, introduce } from "../panel/api";
import { faultBody } from "../panel/faults";
import { answerPage } from "../panel/page";
import { streamToken } from "../stream/stream";
import { WebApplication } from "./application";
import { allowLocalPages, mediaType, originOf, readBody, Refusal, sendJson } from "./http";
import { Simulator } from "./simulator";
import { statusSummary } from "./statusPage";

const BUILT = fileURLToPath(new URL("../../dist/web", import.meta.url));

export interface SimulatorOptions {
  /** 0 takes any free port. */
  port?: number;
  /** The folder of the built web application. */
  dist?: string;
  /** Only this machine by default; "0.0.0.0" lets a phone on the same network in. */
  host?: string;
}

export interface RunningSimulator {
  url: string;
  port: number;
  /** Signs the present household's owner in. */
  link: string;
  close: () => Promise<void>;
}

export async function startSimulator({
  port = 0,
  dist = BUILT,
  host = "127.0.0.1",
}: SimulatorOptions = {}): Promise<RunningSimulator> {
  const simulator = new Simulator();
  const application = new WebApplication(dist);
  const server = createServer((request, response) => {
    serve(simulator, application, request, response).catch((error: unknown) => refuse(response, error));
  });
  server.on("upgrade", (request: IncomingMessage, socket: Duplex, head: Buffer) =>
    upgrade(simulator, request, socket, head),
  );
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject);
    server.listen(port, host, resolve);
  });
  const { port: taken } = server.address() as AddressInfo;
  const url = `http://localhost:${taken}`;
  return {
    url,
    port: taken,
    link: introduce(simulator, url).link,
    close: () =>
      new Promise((resolve) => {
        simulator.stop();
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

async function serve(
  simulator: Simulator,
  application: WebApplication,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const { pathname, searchParams } = new URL(request.url ?? "/", "http://localhost");
  allowLocalPages(request, response);
  if (request.method === "OPTIONS") {
    response.writeHead(204).end();
    return;
  }
  const body = await readBody(request);
  const inside = (folder: string) =>
    pathname.startsWith(`/${folder}/`) ? pathname.slice(folder.length + 1) : undefined;

  const panel = inside("panel/api");
  if (panel !== undefined) {
    sendJson(response, 200, answerPanel(simulator, request, panel.slice(1), body));
    return;
  }
  const cloud = inside("api");
  if (cloud !== undefined) {
    await play(simulator, request, response, cloud, searchParams, body, () =>
      answer(simulator.world, { request, path: cloud, query: searchParams, body }),
    );
    return;
  }
  const hub = inside("hub");
  if (hub !== undefined) {
    await play(simulator, request, response, pathname, searchParams, body, () => ({
      status: 200,
      value: simulator.hub.answer(`${request.method} ${hub}`, new URLSearchParams(body)),
      headers: { Server: "Ovra-mini/2.0.1" },
    }));
    return;
  }
  if (inside("status-page") !== undefined) {
    await play(simulator, request, response, pathname, searchParams, body, () => statusSummary(pathname));
    return;
  }
  if (pathname === "/panel" || pathname.startsWith("/panel/")) {
    answerPage(response, pathname, searchParams);
    return;
  }
  const world = searchParams.get("world");
  if (pathname === "/" && world !== null) {
    openHousehold(simulator, request, response, world, searchParams);
    return;
  }
  if (!(await application.answer(request, response, pathname))) {
    response.writeHead(404, { "Content-Type": "text/plain; charset=utf-8" });
    response.end(
      application.opens(pathname) ? "The web application is not built yet: run npm start.\n" : "Not found.\n",
    );
  }
}

/** Puts the named household in place, unless it is there already, and signs its owner in. */
function openHousehold(
  simulator: Simulator,
  request: IncomingMessage,
  response: ServerResponse,
  name: string,
  query: URLSearchParams,
) {
  if (simulator.world.name !== name) simulator.load(name);
  const link = new URL(introduce(simulator, originOf(request)).link);
  query.delete("world");
  link.search = query.toString();
  response.writeHead(302, { Location: link.pathname + link.search, "Cache-Control": "no-store" }).end();
}

/** Records the request, lets a waiting fault have its way, and answers. */
async function play(
  simulator: Simulator,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  query: URLSearchParams,
  body: string,
  carryOut: () => Reply,
) {
  const recorded = {
    method: request.method ?? "",
    path,
    query: Object.fromEntries(query),
    headers: request.headers,
    body: readable(request, body),
    status: 0,
  };
  simulator.record(recorded);
  const fault = simulator.faults.take(request.method, path);
  if (fault?.drop) {
    await wait(fault.delay ?? 0);
    request.socket.destroy();
    return;
  }
  const replaced = fault?.status !== undefined || fault?.body !== undefined;
  const reply =
    fault && replaced ? { status: fault.status ?? 200, value: faultBody(fault) } : attempt(carryOut);
  if (fault?.delay) await wait(fault.delay);
  recorded.status = reply.status;
  await deliver(response, reply, simulator.stream);
}

function attempt(carryOut: () => Reply): Reply {
  try {
    return carryOut();
  } catch (error) {
    return toReply(error);
  }
}

function toReply(error: unknown): Reply {
  if (error instanceof Refusal) return { status: error.status, value: error.body };
  console.error(error);
  return { status: 500, value: { message: "The simulator failed; its log says more" } };
}

function refuse(response: ServerResponse, error: unknown) {
  const { status, value } = toReply(error);
  if (response.headersSent) response.destroy();
  else sendJson(response, status, value as JsonValue);
}

function readable(request: IncomingMessage, body: string): JsonValue {
  if (body === "") return null;
  if (mediaType(request) === "application/x-www-form-urlencoded")
    return Object.fromEntries(new URLSearchParams(body));
  try {
    return JSON.parse(body) as JsonValue;
  } catch {
    return body;
  }
}

function upgrade(simulator: Simulator, request: IncomingMessage, socket: Duplex, head: Buffer) {
  const { pathname } = new URL(request.url ?? "/", "http://localhost");
  socket.on("error", () => socket.destroy());
  if (pathname === "/panel/phone") {
    simulator.phones.accept(request, socket, head);
    return;
  }
  const token = streamToken(request);
  if (pathname === "/stream" && token !== undefined && simulator.world.userOf(token)) {
    simulator.stream.accept(request, socket, head, token);
    return;
  }
  socket.end(
    `HTTP/1.1 ${pathname === "/stream" ? "401 Unauthorized" : "404 Not Found"}\r\nConnection: close\r\n\r\n`,
  );
}
