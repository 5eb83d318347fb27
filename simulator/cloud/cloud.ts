import type { IncomingMessage, ServerResponse } from "node:http";
import { setTimeout as wait } from "node:timers/promises";

import type { JsonObject, JsonValue } from "@/model/json";

import { mediaType, originOf, Refusal, sendJson } from "../server/http";
import type { EventStream } from "../stream/stream";
import type { World } from "../world/world";
import { account } from "./account";
import { appliances } from "./appliances/appliances";
import { echonet } from "./appliances/echonet";
import { partners } from "./appliances/partners";
import { automations } from "./automations";
import { control } from "./control";
import { devices } from "./devices";
import { energy } from "./energy/energy";
import { energyAutomations } from "./energy/energyAutomations";
import { ratePlans } from "./energy/ratePlans";
import { savings } from "./energy/savings";
import { homes } from "./homes";
import type { Call, Operation, Operations } from "./operation";
import { registration } from "./registration";
import { inFahrenheit } from "./temperatures";
import { voice } from "./voice";

/** Each group is listed under the path of its file. */
const GROUPS: Record<string, Operations> = {
  account,
  homes,
  devices,
  "energy/energy": energy,
  "energy/energyAutomations": energyAutomations,
  "energy/ratePlans": ratePlans,
  "energy/savings": savings,
  voice,
  "appliances/appliances": appliances,
  "appliances/echonet": echonet,
  "appliances/partners": partners,
  "registration/index": registration,
  control,
  automations,
};

interface Route {
  group: string;
  template: string;
  pattern: RegExp;
  operation: Operation;
}

const toPattern = (template: string) =>
  new RegExp(`^${template.replaceAll(".", String.raw`\.`).replaceAll(/\{\w+\}/g, "([^/]+?)")}$`);

const literalLength = (template: string) => template.replaceAll(/\{\w+\}/g, "").length;

/** The most literal template comes first, so that "/1/users/me" is not taken for a user's id. */
const ROUTES: Route[] = Object.entries(GROUPS)
  .flatMap(([group, operations]) =>
    Object.entries(operations).map(([template, operation]) => ({
      group,
      template,
      pattern: toPattern(template),
      operation,
    })),
  )
  .sort((one, other) => literalLength(other.template) - literalLength(one.template));

export const operationNames = ROUTES.map(({ template }) => template);

/** An early acknowledgement is sent this many milliseconds before the reply, so that it arrives first. */
const EARLY_LEAD = 50;

interface CloudRequest {
  request: IncomingMessage;
  path: string;
  query: URLSearchParams;
  body: string;
}

export interface Reply {
  status: number;
  value?: JsonValue | Uint8Array;
  headers?: Record<string, string>;
  events?: Call["events"];
}

export function answer(world: World, { request, path, query, body }: CloudRequest): Reply {
  const asked = `${request.method} ${path}`;
  const route = ROUTES.find(({ pattern }) => pattern.test(asked));
  if (!route) return notPlayed(asked);
  const { operation, pattern } = route;
  const token = /^Bearer (.+)$/.exec(request.headers.authorization ?? "")?.[1];
  const user = world.userOf(token);
  if (!user && !operation.open) throw new Refusal(401, 401_000, "The access token is missing or not valid");
  const call: Call = {
    world,
    user: user ?? world.stranger,
    query,
    body: readMembers(operation, request, body),
    origin: originOf(request),
    headers: {},
    events: [],
  };
  const value = operation.answer(call, ...identifiers(pattern, asked)) ?? {};
  const unit = request.headers["x-tavelo-temp-unit"] ?? call.user.temp_unit;
  return {
    status: 200,
    value: unit === "f" && !(value instanceof Uint8Array) ? inFahrenheit(value) : value,
    headers: call.headers,
    events: call.events,
  };
}

function identifiers(pattern: RegExp, asked: string): string[] {
  try {
    return (pattern.exec(asked) ?? []).slice(1).map(decodeURIComponent);
  } catch {
    throw new Refusal(400, 400_000, "The path is not encoded correctly");
  }
}

function readMembers({ media, required }: Operation, request: IncomingMessage, body: string): JsonObject {
  if (media === "none") return {};
  const sent = mediaType(request);
  const wanted = media === "form" ? "application/x-www-form-urlencoded" : "application/json";
  if (sent !== wanted && (body !== "" || sent !== "")) {
    throw new Refusal(415, 415_000, `The body must be sent as ${wanted}`);
  }
  const members = media === "form" ? Object.fromEntries(new URLSearchParams(body)) : parseObject(body);
  const missing = required.filter((field) => members[field] === undefined || members[field] === null);
  if (missing.length > 0) throw new Refusal(400, 400_000, `Required: ${missing.join(", ")}`);
  return members;
}

function parseObject(body: string): JsonObject {
  try {
    const value = JSON.parse(body) as JsonValue;
    if (typeof value === "object" && value !== null && !Array.isArray(value)) return value;
  } catch {
    // Broken JSON is refused below, like every other body that is not an object.
  }
  throw new Refusal(400, 400_000, "The body is not a JSON object");
}

/** Points to the group that answers most requests of the same kind, or else to a file still to be written. */
function notPlayed(asked: string): Reply {
  const [, , kind = ""] = asked.split("/");
  const groups = ROUTES.filter(({ template }) => template.split("/")[2] === kind).map(({ group }) => group);
  const count = (group: string) => groups.filter((other) => other === group).length;
  const group = groups.toSorted((one, other) => count(other) - count(one))[0] ?? kind;
  const file = `simulator/cloud/${group}.ts`;
  return {
    status: 501,
    value: { code: 501_000, message: `${asked} is not answered yet: ${file} lacks it`, file },
  };
}

/** Sends the reply, and the hub's answers after it, or before it where the panel asks for that. */
export async function deliver(response: ServerResponse, reply: Reply, stream: EventStream) {
  const events = stream.ack === "none" ? [] : (reply.events ?? []);
  if (stream.ack === "early" && events.length > 0) {
    for (const { event } of events) stream.send(event);
    await wait(EARLY_LEAD);
  }
  if (reply.value instanceof Uint8Array) {
    response.writeHead(reply.status, reply.headers).end(reply.value);
  } else {
    sendJson(response, reply.status, reply.value, reply.headers);
  }
  if (stream.ack === "normal") for (const { event, delay } of events) stream.sendLater(event, delay);
}
