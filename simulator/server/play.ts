import type { IncomingMessage, ServerResponse } from "node:http";
import { setTimeout as wait } from "node:timers/promises";

import type { JsonValue } from "@/model/json";

import { answer, deliver, type Reply } from "../cloud/cloud";
import { isObject } from "../json";
import { faultBody } from "../panel/faults";
import { type Language, translate } from "../world/languages/language";
import { addressOf, mediaType, Refusal } from "./http";
import { macroText } from "./macroTexts";
import type { Simulator } from "./simulator";
import { statusSummary } from "./statusPage";

// This plays everything the application talks to: the cloud, a hub in its set-up, the status page and the host of
// macros.

interface Part {
  /** The path is written as requests and faults name it: the cloud's paths have no "/api". */
  path: string;
  carryOut: () => Reply;
}

function partFor(simulator: Simulator, request: IncomingMessage, body: string): Part | undefined {
  const { path, query } = addressOf(request);
  if (path.startsWith("/api/")) {
    const inCloud = path.slice("/api".length);
    return {
      path: inCloud,
      carryOut: () => answer(simulator.world, { request, path: inCloud, query, body }),
    };
  }
  if (path.startsWith("/hub/")) {
    const asked = `${request.method} ${path.slice("/hub".length)}`;
    const carryOut = () => {
      const { accessPoint } = simulator.hubs;
      if (!accessPoint) throw new Refusal(404, 404_000, "No hub has its access point open");
      const value = accessPoint.answer(asked, new URLSearchParams(body));
      return { status: 200, value, headers: { Server: accessPoint.hub.device.firmware_version } };
    };
    return { path, carryOut };
  }
  if (path.startsWith("/macro-texts/")) return { path, carryOut: () => macroText(path) };
  return path.startsWith("/status-page/") ? { path, carryOut: () => statusSummary(path) } : undefined;
}

/**
 * A lost request gets this unreadable reply. Just ending the connection would not do: a browser then repeats
 * the request by itself, even a POST, where the connection had served another one before.
 */
const UNREADABLE = "HTTP/1.1 200 OK\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\n";

/** Records the request, applies a waiting fault, and answers. It returns false for paths that it doesn't play. */
export async function play(
  simulator: Simulator,
  request: IncomingMessage,
  response: ServerResponse,
  body: string,
): Promise<boolean> {
  const part = partFor(simulator, request, body);
  if (!part) return false;
  const { path, carryOut } = part;
  const recorded = {
    method: request.method ?? "",
    path,
    query: Object.fromEntries(addressOf(request).query),
    headers: request.headers,
    body: withoutPassword(readable(request, body)),
    status: 0,
  };
  simulator.record(recorded);
  const fault = simulator.faults.take(request.method, path);
  if (fault?.drop) {
    await wait(fault.delay ?? 0);
    request.socket.end(UNREADABLE);
    return true;
  }
  const replaced = fault?.status !== undefined || fault?.body !== undefined;
  const reply =
    fault && replaced
      ? { status: fault.status ?? 200, value: faultBody(fault) }
      : attempt(carryOut, simulator.world.language);
  if (fault?.delay) await wait(fault.delay);
  recorded.status = reply.status;
  await deliver(response, reply, simulator.stream);
  return true;
}

function attempt(carryOut: () => Reply, language: Language): Reply {
  try {
    return carryOut();
  } catch (error) {
    return translate(toReply(error), language);
  }
}

export function toReply(error: unknown): { status: number; value: JsonValue } {
  if (error instanceof Refusal) return { status: error.status, value: error.body };
  console.error(error);
  return { status: 500, value: { message: "The simulator failed; its log says more" } };
}

/** People who try the set-up out may type their real Wi-Fi password. */
const withoutPassword = (body: JsonValue): JsonValue =>
  isObject(body) && "password" in body ? { ...body, password: "(not recorded)" } : body;

function readable(request: IncomingMessage, body: string): JsonValue {
  if (body === "") return null;
  if (mediaType(request) === "application/x-www-form-urlencoded") {
    return Object.fromEntries(new URLSearchParams(body));
  }
  try {
    return JSON.parse(body) as JsonValue;
  } catch {
    return body;
  }
}
