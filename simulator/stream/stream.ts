import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";

import { WebSocketServer, type WebSocket } from "ws";

import type { JsonValue } from "@/model/json";

export type AckMode = "normal" | "none" | "early";

const PING_EVERY = 30_000;
/** A browser can't set the token's header, so it sends its token as a subprotocol beside this one. */
const PROTOCOL = "tavelo";

export function streamToken(request: IncomingMessage): string | undefined {
  const header = request.headers["x-access-token"];
  if (typeof header === "string") return header;
  const [protocol, token] = (request.headers["sec-websocket-protocol"] ?? "")
    .split(",")
    .map((part) => part.trim());
  return protocol === PROTOCOL ? token : undefined;
}

/** The cloud sends its events to every connected application over this stream. */
export class EventStream {
  ack: AckMode = "normal";
  readonly #server = new WebSocketServer({
    noServer: true,
    handleProtocols: (offered) => (offered.has(PROTOCOL) ? PROTOCOL : false),
  });
  /** Each connected socket maps to its token. A frozen socket stays open and receives nothing more. */
  readonly #sockets = new Map<WebSocket, string>();
  readonly #timers = new Set<NodeJS.Timeout>();
  readonly #pings = setInterval(() => this.send({ type: "ping" }), PING_EVERY).unref();

  get size() {
    return this.#sockets.size;
  }

  accept(request: IncomingMessage, socket: Duplex, head: Buffer, token: string) {
    this.#server.handleUpgrade(request, socket, head, (client) => {
      this.#sockets.set(client, token);
      client.on("close", () => this.#sockets.delete(client));
      client.on("error", () => client.terminate());
    });
  }

  send(event: JsonValue) {
    const text = JSON.stringify(event);
    for (const client of this.#sockets.keys()) client.send(text);
  }

  sendLater(event: JsonValue, delay: number) {
    const timer = setTimeout(() => {
      this.#timers.delete(timer);
      this.send(event);
    }, delay);
    this.#timers.add(timer);
  }

  freeze() {
    this.#sockets.clear();
  }

  /** Ends the connections whose token no longer counts, by default all of them. */
  close(keep: (token: string) => boolean = () => false) {
    for (const [client, token] of this.#sockets) if (!keep(token)) client.close(1001);
  }

  /** Forgets the answers still under way, which belong to a household that is gone. */
  forgetAnswers() {
    for (const timer of this.#timers) clearTimeout(timer);
    this.#timers.clear();
  }

  stop() {
    clearInterval(this.#pings);
    this.forgetAnswers();
    for (const client of this.#server.clients) client.terminate();
    this.#server.close();
  }
}
