import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import type { Duplex } from "node:stream";
import { fileURLToPath } from "node:url";

import { answerPanel, introduce } from "../panel/api";
import { answerAssistantPage } from "../panel/assistants";
import { answerPage } from "../panel/page";
import { streamToken } from "../stream/stream";
import { toLanguage } from "../world/languages/language";
import { opensApplication, WebApplication } from "./application";
import { Bundler } from "./bundler";
import { addressOf, allowLocalPages, isForeign, originOf, readBody, Refusal, sendJson } from "./http";
import { play, toReply } from "./play";
import { Simulator } from "./simulator";

const BUILT = process.env.WEB_BUILD || fileURLToPath(new URL("../../dist/web", import.meta.url));
const PANEL_API = "/panel/api/";

interface SimulatorOptions {
  /** Port 0 takes any free port. */
  port?: number;
  /** The built web application is served from this folder. */
  dist?: string;
  /** Tests switch compression off, because a simulator that lives for one journey would do little else. */
  compresses?: boolean;
  /** With this, the application comes from the bundler on this port instead, with hot reload. */
  bundler?: number;
  /** By default only this machine can connect; "0.0.0.0" lets a phone on the same network in. */
  host?: string;
}

export interface RunningSimulator {
  url: string;
  port: number;
  /** This link signs the present household's owner in. */
  link: string;
  close: () => Promise<void>;
}

export async function startSimulator({
  port = 0,
  dist = BUILT,
  compresses,
  host = "127.0.0.1",
  bundler: bundlerPort,
}: SimulatorOptions = {}): Promise<RunningSimulator> {
  const simulator = new Simulator();
  const application = new WebApplication(dist, compresses);
  const bundler = bundlerPort ? new Bundler(bundlerPort) : undefined;
  const server = createServer((request, response) => {
    serve(simulator, bundler ?? application, request, response).catch((error: unknown) => {
      const { status, value } = toReply(error);
      if (response.headersSent) response.destroy();
      else sendJson(response, status, value);
    });
  });
  // On a busy machine an idle connection would be closed just as a client sends its next request on it.
  server.keepAliveTimeout = 0;
  server.on("upgrade", (request: IncomingMessage, socket: Duplex, head: Buffer) =>
    connect(simulator, bundler, request, socket, head),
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
  application: WebApplication | Bundler,
  request: IncomingMessage,
  response: ServerResponse,
) {
  allowLocalPages(request, response);
  if (request.method === "OPTIONS") {
    response.writeHead(204).end();
    return;
  }
  const { path, query } = addressOf(request);
  if ((path.startsWith("/panel") || query.has("world")) && isForeign(request)) {
    throw new Refusal(
      403,
      403_000,
      "The simulated home obeys its own pages only. Type its address in, with localhost or an IP address.",
    );
  }
  const body = await readBody(request);
  if (answerAssistantPage(response, path)) return;
  if (await play(simulator, request, response, body)) return;
  const world = query.get("world");
  if (opensApplication(path))
    simulator.world.speak(toLanguage(query.get("lang") || request.headers["accept-language"]));
  if (path.startsWith(PANEL_API)) {
    sendJson(response, 200, answerPanel(simulator, request, path.slice(PANEL_API.length), body));
  } else if (path === "/panel" || path.startsWith("/panel/")) {
    answerPage(response, path, query);
  } else if (opensApplication(path) && world !== null) {
    openHousehold(simulator, request, response, world, query);
  } else if (application instanceof Bundler) {
    application.answer(request, response, body);
  } else if (!(await application.answer(request, response, path))) {
    answerMissing(response, path, query);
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
  const { pathname } = new URL(introduce(simulator, originOf(request)).link);
  query.delete("world");
  response.writeHead(302, { Location: `${pathname}?${query}`, "Cache-Control": "no-store" }).end();
}

function answerMissing(response: ServerResponse, path: string, query: URLSearchParams) {
  if (path === "/favicon.ico") {
    answerPage(response, "/panel/pictures/icon-tavelo.svg", query);
    return;
  }
  const text = opensApplication(path) ? "The web application is not built yet: run npm start." : "Not found.";
  response.writeHead(404, { "Content-Type": "text/plain; charset=utf-8" }).end(`${text}\n`);
}

function connect(
  simulator: Simulator,
  bundler: Bundler | undefined,
  request: IncomingMessage,
  socket: Duplex,
  head: Buffer,
) {
  const { path } = addressOf(request);
  socket.on("error", () => socket.destroy());
  // The stream asks for a token, so a phone may reach it by any name of this machine.
  if (path !== "/stream" && isForeign(request)) {
    refuse(socket, "403 Forbidden");
    return;
  }
  if (path === "/panel/phone") {
    simulator.phones.accept(request, socket, head);
    return;
  }
  if (path === "/hub/air") {
    simulator.air.accept(request, socket, head);
    return;
  }
  const token = streamToken(request);
  if (path === "/stream" && token !== undefined && simulator.world.userOf(token)) {
    simulator.stream.accept(request, socket, head, token);
    return;
  }
  if (path !== "/stream" && bundler) {
    bundler.connect(request, socket, head);
    return;
  }
  refuse(socket, path === "/stream" ? "401 Unauthorized" : "404 Not Found");
}

const refuse = (socket: Duplex, status: string) =>
  socket.end(`HTTP/1.1 ${status}\r\nConnection: close\r\n\r\n`);
