import { afterEach, expect, it, vi } from "vitest";

import { HttpFailure } from "./errors";
import type { HttpRequest } from "./http/transport";
import { createHub } from "./hub";

function answering(data: unknown, headers: Record<string, string> = { Server: "Ovra-mini/2.0.1" }) {
  const sent: HttpRequest[] = [];
  const transport = async (request: HttpRequest) => {
    sent.push(request);
    return { status: 200, data, headers: new Headers(headers) };
  };
  return { sent, transport };
}

afterEach(() => {
  vi.restoreAllMocks();
});

it.each([
  [
    '{"state":4,"reason":15,"device_code":1,"device_token":0,"mac":"aa:bb","rev":"x"}',
    { state: 4, reason: 15, deviceCode: true, deviceToken: false, mac: "aa:bb", rev: "Ovra-mini/2.0.1" },
  ],
  // Early firmware sends this, which is not JSON but holds the numbers.
  [
    '{"state":2,"reason": 7,"mac":"aa",}',
    { state: 2, reason: 0, deviceCode: false, mac: "", rev: "Ovra-mini/2.0.1" },
  ],
])("reads the status %s", async (text, status) => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  const { sent, transport } = answering(text);
  expect(await createHub(transport).Status()).toMatchObject(status);
  expect(sent[0]).toMatchObject({ method: "GET", url: "http://tavelo-ovra.local/status", timeout: 5000 });
});

it("fails for a status that is none", async () => {
  await expect(createHub(answering("null").transport).Status()).rejects.toThrow(
    "failed to create status object",
  );
});

it("has the hub look for networks", async () => {
  const { sent, transport } = answering({ aps: [{ ssid: "Home", rssi: -40 }] });
  expect(await createHub(transport).Scan()).toEqual({ aps: [{ ssid: "Home", rssi: -40 }] });
  expect(sent[0]).toMatchObject({
    url: "http://tavelo-ovra.local/scan",
    body: "regdomain=t",
    timeout: 900_000,
  });
});

const BODY = "ssid=Home%20net&password=p%26w&device_code=c";

it.each([undefined, false, true])(
  "posts the keys over HTTPS only; the phone's own client: %s",
  async (native) => {
    const { sent, transport } = answering("ok");
    const post = vi.fn(async () => ({ data: "ok" }));
    const module = native === undefined ? undefined : { useOpenssl: async () => native, post };
    expect(await createHub(transport, module).PostKeys("Home net", "p&w", "c")).toBe("ok");
    if (native) {
      expect(post).toHaveBeenCalledWith("/keys", "X-Requested-With: android", BODY, { timeout: 30_000 });
      expect(sent).toEqual([]);
    } else {
      expect(sent[0]).toMatchObject({ url: "https://tavelo-ovra.local/keys", body: BODY, timeout: 30_000 });
    }
  },
);

it("hands on a failure as it comes", async () => {
  const failure = new HttpFailure("timeout of 5000ms exceeded", "ECONNABORTED");
  const transport = vi.fn(async () => Promise.reject(failure));
  await expect(createHub(transport).Status()).rejects.toBe(failure);
  expect(transport).toHaveBeenCalledTimes(1);
});
