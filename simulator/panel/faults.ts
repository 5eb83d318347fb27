import type { JsonValue } from "@/model/json";

import { Refusal } from "../server/http";

interface Fault {
  method: string;
  path: string;
  status?: number;
  body?: JsonValue;
  /** The reply is held back for this many milliseconds. */
  delay?: number;
  /** The request is lost before it is carried out. */
  drop?: boolean;
  times: number;
}

/** A fault replaces the usual reply to the next matching requests. */
export class Faults {
  #waiting: Fault[] = [];

  add(fault: Partial<Fault>) {
    const { method, path, times = 1 } = fault;
    if (typeof method !== "string" || typeof path !== "string" || !path.startsWith("/")) {
      throw new Refusal(400, 400_000, "A fault needs a method and a path that begins with /");
    }
    this.#waiting.push({ ...fault, method: method.toUpperCase(), path, times });
  }

  take(method: string | undefined, path: string): Fault | undefined {
    const fault = this.#waiting.find((candidate) => candidate.method === method && candidate.path === path);
    if (!fault) return undefined;
    fault.times -= 1;
    if (fault.times <= 0) this.#waiting = this.#waiting.filter((other) => other !== fault);
    return fault;
  }

  clear() {
    this.#waiting = [];
  }
}

/** A refusal without a body of its own still says something, as the cloud's do. */
export function faultBody({ status = 200, body }: Fault): JsonValue {
  if (body !== undefined) return body;
  return status >= 400 && status < 500 ? { code: status * 1000, message: `Refused with ${status}` } : {};
}
