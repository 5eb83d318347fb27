import { mkdtemp, rm, writeFile } from "node:fs/promises";
import { request } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";

import { afterAll, beforeAll, beforeEach, describe, expect, it } from "vitest";
import { WebSocket } from "ws";

import { type RunningSimulator, startSimulator } from ".";
import { operationNames } from "../cloud/cloud";

let simulator: RunningSimulator;
let owner: { name: string; email: string; token: string; link: string };

beforeAll(async () => {
  simulator = await startSimulator();
});
afterAll(() => simulator.close());
beforeEach(async () => {
  owner = await panel("world", { name: "family" });
});

const jsonHeaders = { "content-type": "application/json" };

async function panel(path: string, body?: object) {
  const reply = await fetch(`${simulator.url}/panel/api/${path}`, {
    method: body ? "POST" : "GET",
    headers: jsonHeaders,
    body: body && JSON.stringify(body),
  });
  return reply.json();
}

async function ask(
  asked: string,
  body?: Record<string, string> | string,
  headers: Record<string, string> = {},
) {
  const [method, path] = asked.split(" ");
  const reply = await fetch(`${simulator.url}/api${path}`, {
    method,
    headers: { authorization: `Bearer ${owner.token}`, ...headers },
    body: typeof body === "object" ? new URLSearchParams(body) : body,
  });
  const text = await reply.text();
  return { status: reply.status, headers: reply.headers, body: text === "" ? undefined : JSON.parse(text) };
}

const homeOf = async (index = 0) => (await ask("GET /3/dashboard")).body.homes[index];

async function listen(token = owner.token) {
  const socket = new WebSocket(simulator.url.replace("http", "ws").concat("/stream"), ["tavelo", token]);
  const events: { type: string; event_id?: string }[] = [];
  socket.on("message", (data: Buffer) => events.push(JSON.parse(data.toString())));
  await new Promise((resolve, reject) => socket.on("open", resolve).on("error", reject));
  const until = (type: string) => expect.poll(() => events.find((event) => event.type === type)).toBeTruthy();
  return { socket, events, until };
}

describe("the cloud", () => {
  it("refuses what a real one refuses, with a code and a message", async () => {
    const tv = "POST /1/appliances/tv-living-room/tv";
    const refusals: {
      asked: string;
      body?: Record<string, string> | string;
      headers?: Record<string, string>;
      status: number;
    }[] = [
      { asked: "GET /3/dashboard", headers: { authorization: "" }, status: 401 },
      { asked: "GET /3/dashboard", headers: { authorization: "Bearer someone" }, status: 401 },
      { asked: tv, body: '{"button":"power"}', headers: jsonHeaders, status: 415 },
      { asked: "POST /1/scenes", body: { name: "Evening" }, status: 415 },
      { asked: tv, body: {}, status: 400 },
      { asked: tv, body: { button: "self-destruct" }, status: 400 },
      { asked: "POST /1/scenes", body: "[]", headers: jsonHeaders, status: 400 },
      { asked: "GET /1/homes/home-of-others", status: 404 },
      { asked: "POST /1/signals/signal-stereo-power/send", status: 409 },
      { asked: "POST /1/homes/home-tokyo/dishes", status: 501 },
    ];
    for (const { asked, body, headers, status } of refusals) {
      const reply = await ask(asked, body, headers);
      expect({ asked, status: reply.status }).toEqual({ asked, status });
      expect(reply.body).toMatchObject({ code: expect.any(Number), message: expect.stringMatching(/./) });
    }
    expect((await ask("POST /1/homes/home-tokyo/dishes")).body.file).toBe("simulator/cloud/homes.ts");
  });

  it("answers every operation, whatever it is sent, without failing", async () => {
    const seen = new Map<number, string[]>();
    for (const asked of operationNames) {
      const path = asked.replaceAll(/\{\w+\}/g, "nothing");
      for (const headers of [jsonHeaders, { "content-type": "application/x-www-form-urlencoded" }]) {
        const body = asked.startsWith("GET")
          ? undefined
          : headers === jsonHeaders
            ? '{"device":7}'
            : "device=7&home=%00";
        const { status } = await ask(path, body, headers);
        seen.set(status, [...(seen.get(status) ?? []), asked]);
        if (status === 401) await panel("world", { name: "family" });
      }
    }
    expect(seen.get(500)).toBeUndefined();
    expect(seen.get(501)).toBeUndefined();
  });

  it("carries a command out and lets the hub acknowledge it after the reply", async () => {
    const { events, until, socket } = await listen();
    const reply = await ask("POST /2/appliances/aircon-living-room/aircon_settings", {
      temperature: "24.0",
      operation_mode: "cool",
      "extra.powerful": "on",
    });
    expect(reply.body.settings).toMatchObject({
      temp: "24",
      mode: "cool",
      extra: { powerful: "on", autoclean: "on" },
    });
    expect(events).toEqual([]);
    await until("ack");
    expect(events).toEqual([{ type: "ack", event_id: reply.headers.get("x-tavelo-event-id") }]);
    const { dashboard } = await homeOf();
    expect(dashboard.controls[0].payload.settings.temp).toBe("24");
    socket.close();
  });

  it("only moves the louver while a one-shot direction button is sent along", async () => {
    const path = "POST /2/appliances/aircon-bedroom/aircon_settings";
    const warm = { temperature: "23", operation_mode: "warm", button: "" };
    const { settings } = (await ask(path, warm)).body;
    expect(settings).toMatchObject({ temp: "23", mode: "warm" });
    const reply = await ask(path, { ...warm, temperature: "25", button: "airdir-tilt" });
    expect(reply.body.settings).toEqual(settings);
  });

  it("keeps what is saved, and lets a deleted appliance take its actions along", async () => {
    await ask("POST /1/appliances/light-living-room", { nickname: "Big light", image: "ico_light" });
    const sceneActions = async () => {
      const { dashboard } = await homeOf();
      const scene = dashboard.controls.find(
        (control: { payload: { id: string } }) => control.payload.id === "scene-morning",
      );
      return scene.payload.actions.map(
        (step: { action: { appliance: { nickname: string } } }) => step.action.appliance.nickname,
      );
    };
    expect(await sceneActions()).toEqual(["Curtains", "Big light", "Coffee machine", "TV"]);
    await ask("POST /1/appliances/light-living-room/delete");
    expect(await sceneActions()).toEqual(["Curtains", "Coffee machine", "TV"]);
  });

  it("converts readings for users who think in Fahrenheit", async () => {
    const reply = await ask("GET /1/homes/home-tokyo/devices", undefined, { "x-tavelo-temp-unit": "f" });
    expect(reply.body[0].newest_events.te.val).toBeCloseTo(74.12);
  });
});

describe("signing in", () => {
  const login = (link: string) => ask(`POST ${new URL(link).pathname.replace("/app", "")}`);

  it("works once by a mailed link, and any number of times by the panel's", async () => {
    await ask("POST /1/emails", { email: "kenji@example.com" });
    const [mail] = await panel("mails");
    expect(mail).toEqual({ to: "kenji@example.com", subject: expect.any(String), link: expect.any(String) });
    expect(new URL(mail.link).origin).toBe(simulator.url);

    const { body } = await login(mail.link);
    expect(body).toMatchObject({
      account: { email: "kenji@example.com" },
      dashboard: { user: { nickname: "Kenji" } },
    });
    expect((await login(mail.link)).status).toBe(400);

    expect((await login(owner.link)).body.session.access_token).toBe(owner.token);
    expect((await login(owner.link)).status).toBe(200);
  });

  it("turns an anonymous user into an account, once per address", async () => {
    const anonymous = await ask("POST /1/users", { jwt: "a.b.c" }, { authorization: "" });
    const authorization = `Bearer ${anonymous.body.session.access_token}`;
    expect(anonymous.body.account.email).toBeUndefined();
    const account = { email: "new@example.com", nickname: "Nao", agreement: "y" };
    await ask("POST /2/accounts/emails", account, { authorization });
    const code = new URL((await panel("mails"))[0].link).searchParams.get("code");
    expect((await ask(`POST /2/accounts/emails/${code}`)).body.account.email).toBe("new@example.com");
    expect((await ask("POST /2/accounts/emails", account, { authorization })).body.code).toBe(400_002);
  });
});

describe("the panel", () => {
  it("puts households in place and forgets what was before", async () => {
    await ask("POST /1/emails", { email: owner.email });
    await panel("faults", { method: "GET", path: "/3/dashboard", status: 503 });
    const guest = await panel("world", { name: "guest" });
    expect(guest).toMatchObject({ name: "guest", email: "mio@example.com" });
    expect(await panel("mails")).toEqual([]);
    expect(await panel("requests")).toEqual([]);
    expect((await ask("GET /3/dashboard")).status).toBe(401);
    owner = guest;
    expect((await ask("GET /3/dashboard")).status).toBe(200);
    expect((await panel("world", { name: "nobody" })).message).toContain("family, newcomer, guest, crowd");
  });

  it.each<[string, Record<string, string>, boolean]>([
    ["a tool of this machine", {}, true],
    ["a phone in the same network", { host: "192.168.1.5:4600", origin: "http://192.168.1.5:4600" }, true],
    ["the bundler's page", { origin: "http://localhost:8081", "sec-fetch-site": "same-site" }, true],
    ["an address that was typed in", { host: "[::1]:4600", "sec-fetch-site": "none" }, true],
    ["another website", { origin: "https://localhost.example", "sec-fetch-site": "cross-site" }, false],
    ["another website's hidden frame", { origin: "null" }, false],
    ["another website's link", { "sec-fetch-site": "cross-site" }, false],
    ["another website under this address", { host: "example.com:4600" }, false],
    ["another website's link to any address", { host: "0.0.0.0:4600" }, false],
    ["another website in the same network", { host: "192.168.1.5", origin: "http://192.168.1.6" }, false],
  ])("answers %s: %j %s", async (_, headers, isAnswered) => {
    const status = (path: string, more?: object) =>
      new Promise((resolve, reject) => {
        const asked = request(simulator.url + path, { headers: { ...headers, ...more } });
        asked.on("response", (reply) => resolve(reply.resume().statusCode)).on("error", reject);
        asked.on("upgrade", (reply, socket) => resolve((socket.destroy(), reply.statusCode))).end();
      });
    const upgrade = {
      connection: "upgrade",
      upgrade: "websocket",
      "sec-websocket-version": "13",
      "sec-websocket-key": "AAAAAAAAAAAAAAAAAAAAAA==",
    };
    expect([
      await status("/panel/api/world"),
      await status("/?world=guest"),
      await status("/panel/phone", upgrade),
    ]).toEqual(isAnswered ? [200, 302, 101] : [403, 403, 403]);
  });

  it("never shows a password that was typed", async () => {
    const body = new URLSearchParams({ ssid: "Home", password: "a real one" });
    await fetch(`${simulator.url}/hub/keys`, { method: "POST", body });
    expect(await panel("requests")).toMatchObject([{ body: { ssid: "Home", password: "(not recorded)" } }]);
  });

  it("records requests and lets the next matching ones fail", async () => {
    const path = "/1/appliances/tv-living-room/tv";
    await panel("faults", { method: "POST", path, status: 400, body: { code: 7, message: "No" } });
    await panel("faults", { method: "POST", path, drop: true });
    const press = () => ask(`POST ${path}`, { button: "power" });
    expect(await press()).toMatchObject({ status: 400, body: { code: 7 } });
    await expect(press()).rejects.toThrow();
    expect((await press()).status).toBe(200);
    const seen = await panel("requests");
    expect(seen.map(({ status }: { status: number }) => status)).toEqual([400, 0, 200]);
    expect(seen[2]).toMatchObject({ method: "POST", path, query: {}, body: { button: "power" } });
  });

  it("controls the event stream", async () => {
    await expect(listen("someone")).rejects.toThrow("401");
    const { events, until, socket } = await listen();
    await panel("events", ["no event at all"]);
    await panel("events", { type: "sensor", val: 21 });
    await until("sensor");
    expect(events[0]).toEqual(["no event at all"]);

    await panel("stream", { ack: "early" });
    const signal = await ask("POST /1/signals/signal-fan-power/send");
    expect(events.at(-1)).toEqual({ type: "ack", event_id: signal.headers.get("x-tavelo-event-id") });

    await panel("stream", { cut: "close" });
    await expect.poll(() => socket.readyState).toBe(WebSocket.CLOSED);
  });

  it("talks with the page that plays the phone", async () => {
    const page = new WebSocket(simulator.url.replace("http", "ws").concat("/panel/phone"));
    const orders: unknown[] = [];
    page.on("message", (data: Buffer) => orders.push(JSON.parse(data.toString())));
    await new Promise((resolve) => page.on("open", resolve));
    await panel("phone", { colorScheme: "dark", back: true });
    await expect
      .poll(() => orders)
      .toEqual([
        { type: "set", facility: "colorScheme", value: "dark" },
        { type: "send", what: "back", value: true },
      ]);
    page.send(JSON.stringify({ type: "record", facility: "haptics", name: "trigger", data: "impactLight" }));
    await expect
      .poll(() => panel("phone"))
      .toEqual([{ facility: "haptics", name: "trigger", data: "impactLight" }]);
    page.close();
  });
});

describe("the web application", () => {
  it("has a household that speaks its language, which it takes from the address or the browser", async () => {
    const openings = [
      { address: "/", preferred: "ja-JP,ja;q=0.9,en;q=0.8", home: "東京の家" },
      { address: "/app/1/emails/abc?lang=en", preferred: "ja", home: "Tokyo" },
      { address: "/?lang=ja", preferred: "en-US", home: "東京の家" },
      { address: "/", preferred: "en-US,ja;q=0.5", home: "Tokyo" },
    ];
    for (const { address, preferred, home } of openings) {
      await fetch(simulator.url + address, { headers: { "accept-language": preferred } });
      expect((await homeOf()).home.name).toBe(home);
    }
  });

  it("opens by its links, and only hands out its own files", async () => {
    const dist = await mkdtemp(join(tmpdir(), "simulator-"));
    const script = "index-0123456789abcdef0123456789abcdef.js";
    await writeFile(join(dist, "index.html"), "<title>Tavelo</title>");
    await writeFile(join(dist, script), "start();");
    const { url, close } = await startSimulator({ dist });
    const get = (path: string) => fetch(url + path, { redirect: "manual" });
    for (const path of [
      "/",
      "/app/1/emails/abc",
      "/launch?sn=1",
      "/alexa/link?code=1",
      "/zeel/link?token=1",
    ]) {
      expect(await (await get(path)).text()).toBe("<title>Tavelo</title>");
    }
    const file = await get(`/${script}`);
    expect(await file.text()).toBe("start();");
    expect(Object.fromEntries(file.headers)).toMatchObject({
      "cache-control": expect.stringContaining("immutable"),
      "content-encoding": expect.stringMatching(/br|gzip/),
    });
    expect((await get("/%2e%2e/package.json")).status).toBe(404);
    for (const path of ["/", "/app/1/emails/abc"])
      expect((await get(`${path}?world=guest&os=ios`)).headers.get("location")).toMatch(
        /^\/app\/1\/emails\/(?!abc)\w+\?os=ios$/,
      );
    await close();
    await rm(dist, { recursive: true });
  });
});
