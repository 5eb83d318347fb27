import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { Device } from "@/model/device";
import type { SocketHandlers } from "@/platform/socket";

import { appliances, devices } from "../../../simulator/world/samples";
import { type StreamEvent, StreamEventEchonetLiteSetGetResponse, StreamEventIr, TaveloStream } from "./index";

interface OpenedSocket extends SocketHandlers {
  url: string;
  accessToken: string;
  sent: string[];
}

function start(handle?: (event: StreamEvent) => void) {
  const sockets: OpenedSocket[] = [];
  const timers: { delay: number; action: () => void }[] = [];
  const events: StreamEvent[] = [];
  let chance = 0;
  const stream = new TaveloStream("token", handle ?? ((event) => events.push(event)), {
    url: "wss://cloud/stream",
    openSocket(url, accessToken, handlers) {
      const sent: string[] = [];
      sockets.push({ ...handlers, url, accessToken, sent });
      return { send: (text) => sent.push(text), close: () => handlers.onClose() };
    },
    clock: {
      now: () => 0,
      random: () => chance,
      after(delay, action) {
        const timer = { delay, action };
        timers.push(timer);
        return () => timers.includes(timer) && timers.splice(timers.indexOf(timer), 1);
      },
    },
  });
  stream.start();
  const socket = () => sockets.at(-1)!;
  return {
    stream,
    sockets,
    timers,
    events,
    socket,
    receive: (event: unknown) =>
      socket().onMessage(typeof event === "string" ? event : JSON.stringify(event)),
    setChance: (value: number) => {
      chance = value;
    },
    /** Drops the connection, runs the timer that reconnects, and returns that timer's delay. */
    reconnect: () => {
      socket().onOpen();
      socket().onError();
      socket().onClose();
      const timer = timers.at(-1)!;
      timer.action();
      return timer.delay;
    },
  };
}

beforeEach(() => {
  vi.spyOn(console, "debug").mockImplementation(() => {});
});
afterEach(() => {
  vi.restoreAllMocks();
});

it("comes back after every close, later each time", () => {
  const { reconnect, sockets, setChance, stream } = start();
  const shortest = [1, 2, 3, 4, 5, 6].map(reconnect);
  expect(shortest).toEqual([3000, 6000, 12000, 24000, 30000, 30000]);
  setChance(0.999);
  expect(reconnect()).toBeCloseTo(59970);
  stream.backoffEnabled = false;
  expect([reconnect(), reconnect()]).toEqual([3000, 3000]);
  expect(sockets).toHaveLength(10);
  expect(sockets[9]).toMatchObject({ url: "wss://cloud/stream", accessToken: "token" });
});

it("advances no delay while the back-off is off", () => {
  const { reconnect, stream } = start();
  const first = reconnect();
  stream.backoffEnabled = false;
  const flat = reconnect();
  stream.backoffEnabled = true;
  expect([first, flat, reconnect()]).toEqual([3000, 3000, 6000]);
});

it("replaces a connection at once that has fallen silent, also before it stands, and no other for its late close", () => {
  const { receive, sockets, timers } = start();
  const silence = () => timers.splice(0).map(({ delay, action }) => (action(), delay));
  expect([silence(), sockets.length]).toEqual([[180_000], 2]);

  receive({ type: "ping" });
  sockets[0]!.onClose();
  expect([silence(), sockets.length]).toEqual([[180_000], 3]);

  const [watch] = timers;
  receive({ type: "ack", event_id: "e" });
  expect(timers).toEqual([{ delay: 180_000, action: expect.any(Function) }]);
  expect(timers[0]).not.toBe(watch);
});

it("stays stopped, also when a reconnection was waiting", () => {
  const waiting = start();
  waiting.socket().onClose();
  waiting.stream.stop();
  waiting.timers[0]?.action();
  expect(waiting.sockets).toHaveLength(1);

  const open = start();
  open.stream.stop();
  open.stream.start();
  expect([open.sockets.length, open.timers.length]).toEqual([1, 0]);
});

it("outlives a browser that refuses the token, and does not repeat it", () => {
  const told = vi.spyOn(console, "error").mockImplementation(() => {});
  const stream = new TaveloStream("secret", () => {}, {
    url: "wss://cloud/stream",
    openSocket: (_url, accessToken) => {
      throw new SyntaxError(`The subprotocol '${accessToken}' is invalid.`);
    },
    clock: { now: () => 0, random: () => 0, after: () => () => {} },
  });
  stream.start();
  expect(told.mock.calls.join()).toBe("the event stream cannot be opened");
});

it("answers a ping before it hands it on", () => {
  const order: string[] = [];
  const { receive, socket } = start((event) => order.push(`${socket().sent.join()} ${event.type}`));
  receive({ type: "ping" });
  expect(order).toEqual(['{"type":"pong"} ping']);
});

const device = devices["Ovra-E2"];
const created_at = "2026-03-14T03:25:00.000Z";

it("drops what cannot be read and hands on what it doesn't know", () => {
  const { receive, events } = start();
  const broken = [
    "",
    "{",
    "null",
    "[]",
    "7",
    { type: "ir", created_at },
    { type: "sensor", device, created_at, metric: "te", val: "hot" },
    { type: "el.get.res", device, created_at, appliance: { type: "SPACESHIP" } },
    { type: "el.get.res", device, created_at, appliance: appliances.TV },
  ];
  broken.forEach(receive);
  const unknown = [{ type: "tide", height: 2 }, { type: "toString" }, {}];
  unknown.forEach(receive);
  expect(events).toEqual(unknown);
});

it("builds the records of typed events", () => {
  const { receive, events } = start();
  receive({ type: "sys.newdevice", id: 7, device, more: 1 });
  receive({ type: "ir", device, created_at, data: [1], freq: 38, format: "us" });
  const answer = { type: "el.set.res", device, created_at, event_id: "e", appliance: appliances.EL_EVCD };
  receive({ ...answer, state: { mode: "idle" } });
  receive({ ...answer, state: { type: "own" } });
  receive({ type: "matter.commissionee.fabric.updated", device });

  const [added, ir, first, second, fabric] = events;
  expect(added).toStrictEqual({ type: "sys.newdevice", id: 7, device: new Device(device), more: 1 });
  expect((ir as StreamEventIr).toSignal()).toEqual({ data: [1], freq: 38, format: "us" });
  expect(first).toBeInstanceOf(StreamEventEchonetLiteSetGetResponse);
  expect(first).toMatchObject({ eventID: "e", state: { type: "EL_EVCD", mode: "idle" } });
  expect(second).toMatchObject({ state: { type: "own" }, createdAt: new Date(created_at) });
  expect(fabric).toEqual({ type: "matter.commissionee.fabric.updated", device });
});

it("keeps every event of a burst, in order, whatever the handler makes of them", () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const seen: number[] = [];
  const { receive, timers } = start((event) => {
    if (event.type !== "sensor") return;
    seen.push(event.val);
    if (event.val % 1000 === 0) throw new Error("a handler's own fault");
  });
  // Unlike the time on the wall, the processor's does not grow on a busy machine.
  const begin = process.cpuUsage();
  for (let val = 0; val < 10_000; val++) {
    receive({ type: "sensor", device: devices.Ovra3, created_at, metric: "te", val });
    if (val % 100 === 0) receive("{");
  }
  expect(seen).toEqual(Array.from({ length: 10_000 }, (_, val) => val));
  expect(timers.map(({ delay }) => delay)).toEqual([180_000]);
  // A tenth of a millisecond per event leaves the page enough time to render.
  expect(process.cpuUsage(begin).user / 1000).toBeLessThan(2000);
});
