/*
 * Holds one household and the parts that act on it, and replaces or ends them together. Loading
 * sets the new world first, then resets what belonged to the old one, from recorded requests to
 * answers still under way. Stopping shuts the stream, phones and air down and resets the hubs.
 */
import type { JsonValue } from "@/model/json";

import { Air } from "../hub/air";
import { Hubs } from "../hub/hubs";
import { Faults } from "../panel/faults";
import { Phones } from "../panel/phone";
import { EventStream } from "../stream/stream";
import { households } from "../world/households";
import { family } from "../world/households/family";
import type { World } from "../world/world";
import { Refusal } from "./http";

/** The panel lists requests in this form. The status is 0 until the reply is out, and stays 0 for a lost one. */
interface RecordedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string | string[] | undefined>;
  body: JsonValue;
  status: number;
}

const KEPT_REQUESTS = 5000;

/** The simulator holds the current household and everything that is played around it. */
export class Simulator {
  world: World = family();
  requests: RecordedRequest[] = [];
  readonly faults = new Faults();
  readonly stream = new EventStream();
  readonly phones = new Phones();
  /**
   * Field order matters: Air needs the hubs below, while Hubs receives this simulator before its
   * air is set.
   */
  readonly hubs = new Hubs(this);
  readonly air = new Air(this.hubs);

  load(name: string) {
    // An inherited name such as “toString” counts as unknown, and the refusal leaves the current
    // household untouched.
    const household = Object.hasOwn(households, name) ? households[name] : undefined;
    if (!household) {
      throw new Refusal(
        404,
        404_000,
        `There is no household “${name}”, only ${Object.keys(households).join(", ")}`,
      );
    }
    this.world = household();
    this.requests = [];
    this.faults.clear();
    this.phones.forget();
    this.air.dropLinks();
    this.hubs.reset();
    this.stream.forgetAnswers();
    this.stream.ack = "normal";
    // The new world decides, so a connection survives the change only if its token belongs to a
    // user there too.
    this.stream.close((token) => this.world.userOf(token) !== undefined);
  }

  record(request: RecordedRequest) {
    this.requests.push(request);
    if (this.requests.length > KEPT_REQUESTS) this.requests.shift();
  }

  stop() {
    this.stream.stop();
    this.phones.stop();
    this.air.stop();
    this.hubs.reset();
  }
}
