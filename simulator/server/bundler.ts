import { request as ask, type IncomingMessage, type ServerResponse } from "node:http";
import { connect } from "node:net";
import type { Duplex } from "node:stream";

/** Hands everything that isn't the simulator's own to the bundler, so that hot reload has the same origin. */
export class Bundler {
  constructor(readonly port: number) {}

  answer(request: IncomingMessage, response: ServerResponse, body: string): void {
    const { method, url, headers } = request;
    const asked = ask(
      { host: "localhost", port: this.port, method, path: url, headers: this.#toBundler(headers) },
      (reply) => {
        response.writeHead(reply.statusCode ?? 502, reply.headers);
        reply.pipe(response);
      },
    );
    // The browser asks again after a second.
    asked.on("error", () =>
      response.writeHead(502, { Refresh: "1" }).end("The bundler does not answer yet.\n"),
    );
    asked.end(body);
  }

  connect(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    const to = connect(this.port, "localhost", () => {
      const headers = Object.entries(this.#toBundler(request.headers)).map(
        ([name, value]) => `${name}: ${String(value)}`,
      );
      to.write(`GET ${request.url} HTTP/1.1\r\n${headers.join("\r\n")}\r\n\r\n`);
      to.write(head);
      to.pipe(socket).pipe(to);
    });
    to.on("error", () => socket.destroy());
    socket.on("close", () => to.destroy());
  }

  /** The bundler refuses pages of another origin. */
  #toBundler(headers: IncomingMessage["headers"]) {
    const host = `localhost:${this.port}`;
    return { ...headers, host, ...(headers.origin && { origin: `http://${host}` }) };
  }
}
