import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";

import { WebSocketServer } from "ws";

import { advertisementOf, BluetoothLink, CHARACTERISTICS } from "./bluetooth";
import type { Hubs } from "./hubs";

/** A phone's radios ask these questions. Bytes are written in Base64. */
type Question =
  | { type: "accessPoint" }
  | { type: "listen"; services: string[] }
  | { type: "connect" | "disconnect" | "characteristics"; id: string }
  | { type: "notify"; id: string; characteristic: string }
  | { type: "write"; id: string; characteristic: string; bytes: string };

type Heard = { type: "value"; id: string; bytes: string } | { type: "disconnected"; id: string };

class Radios {
  readonly #links = new Map<string, BluetoothLink>();

  constructor(
    private readonly hubs: Hubs,
    private readonly tell: (heard: Heard) => void,
  ) {}

  /** Throws where the radio would fail. */
  ask(question: Question): unknown {
    if (question.type === "accessPoint") return this.hubs.accessPoint?.ssid;
    if (question.type === "listen") return this.#listen(question.services);
    if (question.type === "connect") return this.#connect(question.id);
    const link = this.#links.get(question.id);
    if (question.type === "disconnect") {
      this.#links.delete(question.id);
      return link?.close();
    }
    if (!link) throw new Error("The peripheral is not connected");
    if (question.type === "notify") link.isNotifying = question.characteristic === "ff02";
    if (question.type === "write" && question.characteristic === "ff01")
      link.write(Buffer.from(question.bytes, "base64"));
    return question.type === "characteristics" ? CHARACTERISTICS : undefined;
  }

  dropLinks() {
    for (const link of this.#links.values()) link.drop();
  }

  /** A hub stops advertising while it is connected. */
  #advertisers = () =>
    this.hubs.inRange().filter((hub) => hub.traits.advertises && !this.#links.has(advertisementOf(hub).id));

  #listen(services: string[]) {
    const heard = this.#advertisers().map(advertisementOf);
    return heard.filter(
      (one) => services.length === 0 || one.services.some((uuid) => services.includes(uuid)),
    );
  }

  #connect(id: string) {
    const hub = this.#advertisers().find((one) => advertisementOf(one).id === id);
    if (!hub) throw new Error("The peripheral does not answer");
    const notify = (frame: Buffer) => this.tell({ type: "value", id, bytes: frame.toString("base64") });
    const dropped = () => {
      this.#links.delete(id);
      this.tell({ type: "disconnected", id });
    };
    this.#links.set(id, new BluetoothLink(hub, { notify, dropped }));
  }
}

/** Carries the questions of the phones' stand-ins over WebSockets, and the hubs' notifications back. */
export class Air {
  readonly #server = new WebSocketServer({ noServer: true });
  readonly #phones = new Set<Radios>();

  constructor(private readonly hubs: Hubs) {}

  accept(request: IncomingMessage, socket: Duplex, head: Buffer) {
    this.#server.handleUpgrade(request, socket, head, (page) => {
      const send = (message: object) => page.send(JSON.stringify(message));
      // The effects of a write are delivered after its acknowledgement.
      const radios = new Radios(this.hubs, (heard) => queueMicrotask(() => send(heard)));
      this.#phones.add(radios);
      page.on("error", () => page.terminate());
      page.on("close", () => this.#phones.delete(radios));
      page.on("message", (data: Buffer) => send(answer(radios, data.toString())));
    });
  }

  dropLinks() {
    for (const radios of this.#phones) radios.dropLinks();
  }

  stop() {
    for (const page of this.#server.clients) page.terminate();
    this.#server.close();
  }
}

function answer(radios: Radios, text: string) {
  let question = 0;
  try {
    const asked = JSON.parse(text) as Question & { question: number };
    ({ question } = asked);
    return { question, value: radios.ask(asked) };
  } catch (error) {
    return { question, error: (error as Error).message };
  }
}
