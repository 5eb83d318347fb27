import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";

import { type WebSocket, WebSocketServer } from "ws";

import type { JsonObject, JsonValue } from "@/model/json";

/** A record notes one thing that a phone's stand-in was asked to do. */
interface PhoneRecord {
  facility: string;
  name: string;
  data: JsonValue;
}

const SENT = new Set(["back", "push", "link", "geofence", "androidTask"]);
const KEPT = 5000;

/** Pages report here what they would have asked of a phone, and are told the phone's situation. */
export class Phones {
  readonly #server = new WebSocketServer({ noServer: true });
  #records: PhoneRecord[] = [];
  /** Every page that connects is sent the situation, so that it outlives a reload. */
  #situation = new Map<string, JsonValue>();

  get records() {
    return this.#records;
  }

  accept(request: IncomingMessage, socket: Duplex, head: Buffer) {
    this.#server.handleUpgrade(request, socket, head, (page) => {
      page.on("error", () => page.terminate());
      page.on("message", (data: Buffer) => this.#read(data.toString("utf8")));
      for (const [facility, value] of this.#situation) tell(page, { type: "set", facility, value });
    });
  }

  /** A state such as `colorScheme: "dark"` is kept for later pages; an event such as `back: true` is only sent. */
  change(changes: JsonObject): JsonObject {
    for (const [name, value = null] of Object.entries(changes)) {
      if (!SENT.has(name)) this.#situation.set(name, value);
      const order = SENT.has(name)
        ? { type: "send", what: name, value }
        : { type: "set", facility: name, value };
      for (const page of this.#server.clients) tell(page, order);
    }
    return { pages: this.#server.clients.size };
  }

  forget() {
    this.#records = [];
    for (const facility of this.#situation.keys()) this.change({ [facility]: null });
    this.#situation.clear();
  }

  stop() {
    for (const page of this.#server.clients) page.terminate();
    this.#server.close();
  }

  #read(text: string) {
    try {
      const { type, facility, name, data } = JSON.parse(text) as Partial<PhoneRecord> & { type?: string };
      if (type !== "record" || !facility || !name) return;
      this.#records.push({ facility, name, data: data ?? null });
      if (this.#records.length > KEPT) this.#records.shift();
    } catch {
      // A message that can't be read is ignored, since it may come from a page of another version.
    }
  }
}

const tell = (page: WebSocket, order: JsonObject) => page.send(JSON.stringify(order));
