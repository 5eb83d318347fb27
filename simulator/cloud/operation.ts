import { randomUUID } from "node:crypto";

import type { JsonObject, JsonValue } from "@/model/json";

import { asText } from "../json";
import { Refusal } from "../server/http";
import type { User, World } from "../world/world";

/** A call is one request while it is being answered. */
export interface Call {
  world: World;
  user: User;
  query: URLSearchParams;
  /** The body holds the fields of a form, as texts, or the members of a JSON body. */
  body: JsonObject;
  /** Links in mails and replies point to this origin of the application. */
  origin: string;
  headers: Record<string, string>;
  /** The event stream sends these once the reply is out, each after its delay. */
  events: { event: JsonObject; delay: number }[];
}

type Answer = (call: Call, ...identifiers: string[]) => JsonValue | Uint8Array | undefined | void;

export interface Operation {
  media: "none" | "form" | "json";
  required: string[];
  /** An open request needs no token, since it proves by itself who asks. */
  open: boolean;
  answer: Answer;
}

/** Operations are keyed by "METHOD /path/{identifier}". An answer gets the identifiers in the path's order. */
export type Operations = Record<string, Operation>;

const operation =
  (media: Operation["media"]) =>
  (required: string[], answer: Answer): Operation => ({
    media,
    required,
    open: false,
    answer,
  });

/** The first argument lists the fields that a request must have. */
export const form = operation("form");
export const json = operation("json");
export const plain = (answer: Answer) => operation("none")([], answer);
export const open = (declared: Operation): Operation => ({ ...declared, open: true });

export const notFound = (what: string) => new Refusal(404, 404_000, `${what} was not found`);
export const forbidden = (message: string) => new Refusal(403, 403_000, message);
export const invalid = (message: string, code = 400_000) => new Refusal(400, code, message);

/** An absent field reads as the empty text. */
export const text = (call: Call, field: string) => asText(call.body[field]);

export function number(call: Call, field: string, lowest = -Infinity, highest = Infinity): number {
  const raw = call.body[field];
  const value = typeof raw === "string" && raw.trim() !== "" ? Number(raw) : raw;
  if (typeof value !== "number" || !Number.isFinite(value) || value < lowest || value > highest) {
    throw invalid(`${field} is not a valid number`);
  }
  return value;
}

export const list = (call: Call, field: string) => text(call, field).split(",").filter(Boolean);

/** The panel can ask an appliance to refuse its next command. This check uses that request up. */
export function isRefused({ world }: Call): boolean {
  const { refusesNextCommand } = world;
  world.refusesNextCommand = false;
  return refusesNextCommand;
}

const HUB_ANSWERS_AFTER = 300;

export function tell(call: Call, event: JsonObject, delay = HUB_ANSWERS_AFTER) {
  call.events.push({ event, delay });
}

/** Names the command in the reply's header and lets the hub acknowledge it on the event stream. */
export function acknowledge(
  call: Call,
  toEvent = (id: string): JsonObject => ({ type: "ack", event_id: id }),
) {
  const id = randomUUID();
  call.headers["x-tavelo-event-id"] = id;
  tell(call, toEvent(id));
  return id;
}
