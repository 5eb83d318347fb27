import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { HttpFailure } from "./errors";
import type { HttpRequest } from "./http/transport";
import { getTaveloServerStatus } from "./statusPage";

const ours = (status: string) => ({ name: "tavelo-ovra-tokyo", status });
const reply = (data: unknown, status = 200) => ({ status, data, headers: new Headers() });
const unavailable = new HttpFailure("", "ERR_BAD_RESPONSE", reply("", 503));

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, "log").mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it.each([
  [
    { components: [{ name: "Tavelo-Ovra-Tokyo", status: "a" }, ours("operational"), ours("b")] },
    "operational",
  ],
  [{ components: [ours("under_maintenance")] }, "under_maintenance"],
  [{ components: [{ name: "tavelo-ovra-tokyo ", status: "a" }] }, "Can not get response of public api"],
  [{}, "components is not a list"],
])("reads %j", async (summary, expected) => {
  const status = getTaveloServerStatus(async () => reply(summary)).catch((error: Error) => error.message);
  expect(await status).toBe(expected);
});

it.each([
  [4000, [15000, 10000]],
  [14500, [15000]],
])("gives the repeat what the first try of %i ms has left", async (duration, timeouts) => {
  const sent: HttpRequest[] = [];
  const status = getTaveloServerStatus(async (request) => {
    sent.push(request);
    if (sent.length > 1) return reply({ components: [ours("operational")] });
    vi.setSystemTime(Date.now() + duration);
    throw unavailable;
  }).catch(() => "failed");
  await vi.runAllTimersAsync();
  expect(await status).toBe(timeouts.length > 1 ? "operational" : "failed");
  expect(sent.map(({ timeout }) => timeout)).toEqual(timeouts);
});
