/*
 * Answers the panel's requests. answerPanel joins method and path into a key of ANSWERS, parses
 * the body and calls the entry it finds, which reads or changes the simulator's world, stream,
 * faults or phones. Input that doesn't fit is thrown as a Refusal with an HTTP status, and an
 * entry that returns nothing is answered with an empty object.
 */
import type { IncomingMessage } from "node:http";

import type { JsonObject, JsonValue } from "@/model/json";

import { asText, isObject } from "../json";
import { originOf, Refusal } from "../server/http";
import type { Simulator } from "../server/simulator";
import type { AckMode } from "../stream/stream";
import { updateHeatstrokeAlert } from "../world/heatstroke";
import { changeHousehold } from "./household";

type Answer = (simulator: Simulator, body: JsonObject, request: IncomingMessage) => JsonValue | void;

/** Tells how the owner of the present household signs in. */
export function introduce({ world }: Simulator, origin: string) {
  const { name, owner, ownerToken, loginCode } = world;
  return { name, email: owner.email ?? "", token: ownerToken, link: `${origin}/app/1/emails/${loginCode}` };
}

const isAckMode = (mode: unknown): mode is AckMode =>
  mode === "normal" || mode === "none" || mode === "early";

const ANSWERS: Record<string, Answer> = {
  "GET world": (simulator, _, request) => introduce(simulator, originOf(request)),

  "POST world": (simulator, { name }, request) => {
    // The world is read only after load has run. Taking it from the parameters, as other entries
    // do, would fetch it before.
    simulator.load(asText(name));
    return introduce(simulator, originOf(request));
  },

  "GET mails": ({ world }) => world.mails.map((mail) => ({ ...mail })),

  "GET requests": ({ requests }) => requests as unknown as JsonValue,

  "POST events": ({ stream }, event) => {
    stream.send(event);
    return { connections: stream.size };
  },

  "POST faults": ({ faults }, fault) => faults.add(fault),

  "POST stream": ({ stream }, { ack, cut }) => {
    // Both values are checked before either takes effect, so a wrong cut leaves the ack mode as it
    // was.
    if (ack !== undefined && !isAckMode(ack)) throw new Refusal(400, 400_000, "ack is normal, none or early");
    if (cut !== undefined && cut !== "close" && cut !== "freeze") {
      throw new Refusal(400, 400_000, "cut is close or freeze");
    }
    if (ack) stream.ack = ack;
    if (cut === "close") stream.close();
    if (cut === "freeze") stream.freeze();
  },

  "POST household": changeHousehold,

  "GET phone": ({ phones }) => phones.records.map((record) => ({ ...record })),

  "POST phone": ({ phones }, changes) => phones.change(changes),

  // The remaining requests serve the panel's own page.
  "GET hubs": ({ world }) => world.homesOf(world.owner).flatMap((home) => home.devices),

  /** This plays a hub's sensor reading: the cloud stores it and sends it on the event stream. */
  "POST reading": ({ world, stream }, { device: id, metric, val }) => {
    const device = world.homes.flatMap((home) => home.devices).find((candidate) => candidate.id === id);
    if (!device || typeof metric !== "string" || typeof val !== "number") {
      throw new Refusal(400, 400_000, "A reading needs a hub's id as device, a metric and a number as val");
    }
    const created_at = new Date().toISOString();
    // The reading replaces the last one of its metric and keeps the other metrics. It is stored,
    // and the alert updated, before the event goes out with the device.
    device.newest_events = { ...device.newest_events, [metric]: { val, created_at } };
    updateHeatstrokeAlert(device);
    stream.send({ type: "sensor", created_at, device, metric, val });
  },

  "POST news": ({ world }) => {
    world.hasNews = true;
    world.newsReadBy.clear();
  },
};

export function answerPanel(
  simulator: Simulator,
  request: IncomingMessage,
  path: string,
  body: string,
): JsonValue {
  // An unknown request is refused before its body is parsed, so it gets a 404 even if the body is
  // broken too.
  const asked = `${request.method} ${path}`;
  const answer = ANSWERS[asked];
  if (!answer) throw new Refusal(404, 404_000, `The panel knows no ${asked}`);
  const value = readJson(body);
  // An event goes out unchecked, even one that no cloud would send, because the application must survive it.
  if (!isObject(value) && asked !== "POST events")
    throw new Refusal(400, 400_000, "The body is not a JSON object");
  return answer(simulator, value as JsonObject, request) ?? {};
}

function readJson(body: string): JsonValue {
  try {
    // An empty body, as a GET usually has, counts as an empty object and so passes the check in
    // answerPanel.
    return body === "" ? {} : (JSON.parse(body) as JsonValue);
  } catch {
    throw new Refusal(400, 400_000, "The body is not JSON");
  }
}
