/*
 * Runs the real client and its operations against a scripted transport, to pin down retries,
 * headers, paths, error types and reports. `start` builds the client together with arrays that
 * record what it sends and reports, and `outcomeOf` lets the fake time run until a call settles.
 * Each scripted outcome is used up by one request, so a test's list also fixes the order of its
 * replies. Changes to `network` after `start` take effect, because the client asks for the state
 * through a function.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { APIClientUnsuccessfulResponseError, APIClientUnknownError, HttpFailure } from "../errors";
import * as operations from "../operations";
import { createClient, type RequestFailureReport } from "./createClient";
import type { HttpRequest } from "./transport";

/**
 * A bare number is a status with the body `{}`. An HttpFailure is thrown as it is, as if no reply
 * had come.
 */
type Outcome = number | [status: number, data: unknown] | HttpFailure;

/**
 * This failure has no code, whereas the timeout below has one. The retries depend on the
 * difference.
 */
const NO_NETWORK = new HttpFailure("Network Error");
const TIMEOUT = new HttpFailure("timeout of 15000ms exceeded", "ECONNABORTED");
const REFUSED: Outcome = [404, { code: 404001, message: "Gone" }];
/**
 * This holds enough for a login to be read; the body `{}` fails with "session is not an object".
 */
const LOGIN = { account: {}, session: { access_token: "t" }, dashboard: { devices: [] } };

/** Creates a client whose requests get the given outcomes, one after the other. */
function start(outcomes: Outcome[], endpoint = "https://cloud", onSent = () => {}) {
  // By default the phone is on Wi-Fi but cannot tell whether the internet is reachable.
  const network = {
    typeCode: 4,
    isConnected: true as boolean | null,
    isInternetReachable: null as boolean | null,
  };
  const sent: (HttpRequest & { at: number })[] = [];
  const told: RequestFailureReport[] = [];
  const reported: string[] = [];
  const tasks: string[] = [];
  const begin = Date.now();
  const client = createClient(operations, {
    endpoint,
    headers: { "X-Client-Type": "ios" },
    async transport(request) {
      // The number of requests sent so far is the index of the next outcome. Requests beyond the
      // end of the list get 200 with `{}`.
      const outcome = outcomes[sent.length] ?? 200;
      sent.push({ ...request, at: Date.now() - begin });
      // The hook runs after the request is recorded and before its outcome, so a test can change
      // the network while the request is under way.
      onSent();
      if (outcome instanceof HttpFailure) throw outcome;
      const [status, data] = typeof outcome === "number" ? [outcome, {}] : outcome;
      const reply = { status, data, headers: new Headers() };
      // The reply travels inside the error, because the client reads the cloud's refusal from
      // there.
      if (status >= 300) throw new HttpFailure(`status ${status}`, "ERR_BAD_RESPONSE", reply);
      return reply;
    },
    backgroundTask: {
      async beginBackgroundTask() {
        tasks.push("begin");
        return "task";
      },
      async endBackgroundTaskWithUUID(id) {
        tasks.push(`end ${id}`);
      },
    },
    crashReporter: {
      captureMessage: (text) => text,
      captureException(failure) {
        reported.push(String(failure));
        return "report-1";
      },
    },
    networkState: () => network,
    captureTestUserError: (report) => told.push(report),
  });
  return { client, network, sent, told, reported, tasks };
}

// The fake timers replace `Date` too, so the times noted in `sent` are exact: a retry after a
// second is noted as 1000.
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, "log").mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

async function outcomeOf(call: Promise<unknown>) {
  // Both handlers are attached before the timers run, so a rejection on the way is never
  // unhandled. The error becomes a plain value that a test can compare.
  const settled = call.then(
    () => "done",
    (error: unknown) => error,
  );
  await vi.runAllTimersAsync();
  return settled;
}

/**
 * The letters mark the network type, the connection and the reachability. For request 13 the code
 * is "13t4c1r-1": type 4, connected, and -1 because `isInternetReachable` is null.
 */
const unknown = (requestId: number) => `APIClientUnknownError: Network Error\ncode: ${requestId}t4c1r-1`;
const refused = "APIClientUnsuccessfulResponseError: Gone";
const logic = "APIClientLogicError: Network Error\nid: report-1";

type Client = ReturnType<typeof start>["client"];
/**
 * A GET is sent once more, a second later, after a 5xx status or a missing network, but not after
 * a timeout or a refusal.
 */
const get = (client: Client) => client.GetElectricityLink();
/**
 * A POST is sent only once, because a lost reply does not prove that the cloud did nothing.
 */
const post = (client: Client) => client.DeleteHome("h1");
/**
 * This POST is repeated at once, but only after a failure without a code. If the repeat is
 * refused, the caller gets the first failure, since the first try may have used up the link.
 */
const magicLink = (client: Client) => client.loginWithMagicLink("secret");
/**
 * The repeat works as for the login, but the caller gets a logic error with a report id instead of
 * the raw HttpFailure.
 */
const changeEmail = (client: Client) => client.UpdateEmailWithMagicLink("secret");

// The table says which failures are retried, when the requests go out, and what the caller gets in the end.
it.each<[string, Outcome[], (client: Client) => Promise<unknown>, times: number[], outcome: string]>([
  ["a GET after a 503", [503, 200], get, [0, 1000], "done"],
  ["a GET that gets 503 twice", [503, 503], get, [0, 1000], unknown(13)],
  ["a GET without a network", [NO_NETWORK, 200], get, [0, 1000], "done"],
  ["a GET that times out", [TIMEOUT], get, [0], unknown(13)],
  ["a GET that is refused", [REFUSED], get, [0], refused],
  ["a 500 with a reason", [[500, { code: 1, message: "Sorry" }], 200], get, [0, 1000], "done"],
  ["a refusal without a reason", [[401, { message: "No" }]], get, [0], unknown(13)],
  ["a refusal with code 0", [[400, { code: 0, message: "No" }]], get, [0], unknown(13)],
  ["a POST that gets 503", [503], post, [0], unknown(23)],
  ["a POST without a network", [NO_NETWORK], post, [0], unknown(23)],
  [
    "a macro, under its older id",
    [503],
    (client) => client.PostBleMacroExec("a", "t", "click"),
    [0],
    unknown(136),
  ],
  ["a mail's link, once at once", [NO_NETWORK, [200, LOGIN]], magicLink, [0, 0], "done"],
  [
    "a mail's link without a network",
    [NO_NETWORK, NO_NETWORK],
    magicLink,
    [0, 0],
    "HttpFailure: Network Error",
  ],
  [
    "a mail's link that the first try has used up",
    [NO_NETWORK, REFUSED],
    magicLink,
    [0, 0],
    "HttpFailure: Network Error",
  ],
  ["a mail's link that times out", [TIMEOUT], magicLink, [0], "HttpFailure: timeout of 15000ms exceeded"],
  ["a mail's link that gets 500", [500], magicLink, [0], "HttpFailure: status 500"],
  ["a mail's link that is refused", [REFUSED], magicLink, [0], refused],
  ["a login that cannot be read", [[200, {}]], magicLink, [0], "TypeError: session is not an object"],
  ["a new address without a network", [NO_NETWORK, NO_NETWORK], changeEmail, [0, 0], logic],
  ["a reply that cannot be read", [[200, { homes: [] }]], (client) => client.GetDashboard(""), [0], logic],
  [
    "the same address again",
    [[200, {}]],
    (client) => client.UpdateEmail("a"),
    [0],
    "UpdateEmailIsSameAsCurrentError: This email address is same as your current one and cannot be update",
  ],
])("%s", async (_name, outcomes, call, times, expected) => {
  const { client, sent, tasks } = start(outcomes);
  expect(String(await outcomeOf(call(client)))).toBe(expected);
  // This checks the number of requests as well as their times: [0, 1000] means exactly two, the
  // second after a second's wait.
  expect(sent.map(({ at }) => at)).toEqual(times);
  // One background task spans the whole call with its retries, and it ends on failure too.
  expect(tasks).toEqual(["begin", "end task"]);
});

// Nothing advances the fake timers here, so a wait before a retry would leave the test hanging.
it("sends nothing, and waits for nothing, without an address", async () => {
  const { client, sent } = start([], "");
  await expect(client.GetDashboard("")).rejects.toBeInstanceOf(APIClientUnknownError);
  await expect(client.loginWithMagicLink("t")).rejects.toBeInstanceOf(HttpFailure);
  expect(sent).toEqual([]);
});

it("sends the token and the unit from the moment they are set", async () => {
  const { client, sent } = start([]);
  await client.DeleteHome("h1");
  client.SetAccessToken("abc");
  client.SetTempUnitHeader("f");
  await client.DeleteHome("h1");
  // An empty token takes the Authorization header away again, while the unit stays.
  client.SetAccessToken("");
  await client.DeleteHome("h1");
  expect(sent.map(({ headers }) => headers)).toEqual([
    { "X-Client-Type": "ios" },
    { "X-Client-Type": "ios", Authorization: "Bearer abc", "X-Tavelo-Temp-Unit": "f" },
    { "X-Client-Type": "ios", "X-Tavelo-Temp-Unit": "f" },
  ]);
  expect(sent.map(({ timeout }) => timeout)).toEqual([15_000, 15_000, 15_000]);
});

it("keeps an identifier inside its own segment of the path", async () => {
  const { client, sent } = start([[200, LOGIN]]);
  await client.loginWithMagicLink("../accounts/me/delete?a#b");
  expect(sent[0]?.url).toBe("https://cloud/1/emails/..%2Faccounts%2Fme%2Fdelete%3Fa%23b");
  // Percent-encoding leaves dots as they are, and a URL parser would resolve "." and ".." as steps
  // in the path. They are therefore refused, like an empty identifier, before anything is sent.
  for (const id of ["", ".", ".."]) {
    await expect(client.loginWithMagicLink(id)).rejects.toThrow("no identifier");
    await expect(client.DeleteHome(id)).rejects.toThrow("id: report-1");
  }
  expect(sent).toHaveLength(1);
});

it("tells of a failure nothing but its kind, status, verb and template", async () => {
  // The login does not repeat after a 503, so the second outcome is left for `UpdateHome`.
  const { client, told, reported } = start([503, [200, "<html>secret</html>"]]);
  client.SetAccessToken("secret");
  await outcomeOf(client.loginWithMagicLink("secret"));
  await outcomeOf(client.UpdateHome("secret", "secret"));
  // Only the failed request reaches this listener. The page with status 200 arrived but could not
  // be read, so it goes to the crash reporter instead.
  expect(told).toEqual([
    { kind: "HttpFailure", status: 503, isUnanswered: false, verb: "POST", path: "/1/emails/{token}" },
  ]);
  expect(reported).toEqual(["Error: TypeError: home is not an object (POST /1/homes/{home})"]);
});

type Flags = [isConnected: boolean | null, isInternetReachable: boolean | null];

// The flags are compared before and after sending. A Wi-Fi without internet counts as `neverLeft`
// only if it is still without it afterwards; an error page proves that the request arrived, so
// both results are false.
it.each<[string, Outcome, before: Flags, after: Flags, isUnanswered: boolean, neverLeft: boolean]>([
  ["a lost answer", NO_NETWORK, [true, true], [true, true], true, false],
  ["an answer lost together with the network", TIMEOUT, [null, null], [false, false], true, false],
  ["a phone without a network", NO_NETWORK, [false, false], [true, true], false, true],
  ["a Wi-Fi without internet", TIMEOUT, [true, false], [true, false], true, true],
  ["a Wi-Fi that was joined a moment ago", TIMEOUT, [true, false], [true, true], true, false],
  ["an error page", 503, [true, false], [true, false], false, false],
])("tells whether %s may hide a success", async (_name, outcome, before, after, isUnanswered, neverLeft) => {
  // `network` is defined only by the next line, which works because `become` is not called before
  // then.
  const become = ([isConnected, isInternetReachable]: Flags) =>
    Object.assign(network, { isConnected, isInternetReachable });
  // The `undefined` keeps the default address.
  const { client, network, told } = start([outcome], undefined, () => become(after));
  become(before);
  expect(await outcomeOf(client.DeleteHome("h1"))).toMatchObject({ isUnanswered, neverLeft });
  expect(told).toMatchObject([{ isUnanswered }]);
});

// The caller sees only the report id; the reason, with the appliance type, goes to the crash
// reporter.
it("refuses what cannot be registered alone before anything is sent", async () => {
  const { client, sent, reported } = start([]);
  const info = { name: "Cell", icon: { name: "ico_ene_farm" }, type: "EL_FUEL_CELL" as const };
  await expect(client.CreateAppliance({ info, device: { id: "d" } })).rejects.toThrow("id: report-1");
  expect(reported[0]).toContain("not support appliance type: EL_FUEL_CELL");
  expect(sent).toEqual([]);
});

// The HTTP status and the cloud's own code stay separate, so a caller can recognise a missing
// login by 401 alone.
it("hands on the cloud's refusal with its status", async () => {
  const { client } = start([[401, { code: 401000, message: "Sign in again" }]]);
  const failure = await outcomeOf(client.GetDashboard(""));
  expect(failure).toBeInstanceOf(APIClientUnsuccessfulResponseError);
  expect(failure).toMatchObject({ status: 401, code: 401000 });
});
