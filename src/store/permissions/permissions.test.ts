import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";

import { Alert } from "@/platform/alert";
import { phone } from "@/platform/phone";
import { set } from "@/platform/recorder.web";
import { storage } from "@/platform/storage";

import * as flows from "./androidFlows";
import { checkLocationPermissionOnDevice } from "./locationCheck";

const FINE = "ACCESS_FINE_LOCATION";
const COARSE = "ACCESS_COARSE_LOCATION";
const BACKGROUND = "ACCESS_BACKGROUND_LOCATION";
const ALWAYS = "LOCATION_ALWAYS";

const records = () => globalThis.__phone!.records;
const alert = vi.spyOn(Alert, "alert");
const before = { ...phone };

/** The user presses this button wherever an alert has it. */
let choice = "Continue";

beforeEach(async () => {
  choice = "Continue";
  alert
    .mockReset()
    .mockImplementation((_title, _message, buttons) =>
      buttons?.find(({ text }) => text === choice)?.onPress?.(),
    );
  await storage.removeItem("agreedToBackgroundLocation");
});
afterEach(() => {
  Object.assign(phone, before);
  set("appState", undefined);
});

interface Case {
  /** This is an API level of Android, or a major version of iOS. */
  version?: number;
  has?: Record<string, string>;
  /** The user gives these answers, and refuses where there is no entry. */
  answers?: Record<string, string>;
  gives: boolean | string;
  requests?: string[][];
  tells?: RegExp | RegExp[];
}

async function play(os: "android" | "ios", run: () => Promise<unknown>, expected: Case) {
  const { version = os === "ios" ? 18 : 35, has, answers, gives, requests = [], tells = [] } = expected;
  records().length = 0;
  alert.mockClear();
  Object.assign(phone, {
    os,
    apiLevel: os === "ios" ? 0 : version,
    majorVersion: os === "ios" ? version : 0,
  });
  set("permissions", has);
  set("permissionAnswers", answers);
  expect(await run()).toBe(gives);
  expect(records().map(({ data }) => (data as { names: string[] }).names)).toEqual(requests);
  const told = alert.mock.calls.map(([, message]) => message);
  expect(told).toEqual([tells].flat().map((message) => expect.stringMatching(message)));
}

const open = { [FINE]: "denied", [COARSE]: "denied", [BACKGROUND]: "denied" };
const EXPLAINS = /location.* while the app is closed/;
const yes = { [FINE]: "granted", [COARSE]: "granted", [BACKGROUND]: "granted" };

describe("the location check", () => {
  const asking = () => checkLocationPermissionOnDevice("always");
  const reading = () => checkLocationPermissionOnDevice("always", {}, false);

  it.each<[string, Case]>([
    [
      "asks for the foreground first",
      {
        has: open,
        answers: yes,
        gives: true,
        requests: [[FINE, COARSE], [BACKGROUND]],
        tells: EXPLAINS,
      },
    ],
    [
      "stops at the first refusal",
      { has: open, gives: false, requests: [[FINE, COARSE]], tells: /Use location/ },
    ],
    [
      "10 asks for the background, too",
      {
        version: 29,
        has: open,
        answers: yes,
        gives: true,
        requests: [[FINE], [BACKGROUND]],
        tells: EXPLAINS,
      },
    ],
    ["9 has no such question", { version: 28, has: open, answers: yes, gives: true, requests: [[FINE]] }],
    [
      "asks nothing when one is blocked",
      { has: { ...open, [COARSE]: "blocked" }, gives: false, tells: /Use location/ },
    ],
    [
      "does not take limited for granted",
      { has: { [FINE]: "limited" }, gives: false, tells: /Use location/ },
    ],
  ])("on Android %s", (_, expected) => play("android", asking, expected));

  it.each<[string, Case]>([
    ["takes limited for granted", { has: { [ALWAYS]: "limited" }, gives: true }],
    [
      "tells of a refusal",
      { has: { [ALWAYS]: "denied" }, gives: false, requests: [[ALWAYS]], tells: /Always and/ },
    ],
    ["needs the precise location", { has: { PRECISE_LOCATION: "denied" }, gives: false, tells: /Precise/ }],
    ["13 has no precise location", { version: 13, has: { PRECISE_LOCATION: "denied" }, gives: true }],
    [
      "15 points to Privacy",
      { version: 15, has: { [ALWAYS]: "unavailable" }, gives: false, tells: /Privacy >/ },
    ],
    [
      "16 points to Privacy & Security",
      { has: { [ALWAYS]: "unavailable" }, gives: false, tells: /& Security/ },
    ],
  ])("on iOS %s", (_, expected) => play("ios", asking, expected));

  it.each<["android" | "ios", Case]>([
    ["android", { has: open, gives: false }],
    ["android", { has: { [FINE]: "blocked" }, gives: false, tells: /Use location/ }],
    ["ios", { has: { [ALWAYS]: "denied" }, gives: false, requests: [[ALWAYS]] }],
    ["ios", { has: { PRECISE_LOCATION: "denied" }, gives: true }],
  ])("only reads on %s with %j", (os, expected) => play(os, reading, expected));

  it("explains the background location until the user agrees, and never again", async () => {
    const refused = { has: { [BACKGROUND]: "denied" }, gives: false };
    choice = "Cancel";
    await play("android", asking, { ...refused, tells: EXPLAINS });
    choice = "Continue";
    const requests = [[BACKGROUND]];
    await play("android", asking, { ...refused, requests, tells: [EXPLAINS, /Use location/] });
    await play("android", asking, { ...refused, requests, tells: /Use location/ });
  });

  it("shows no alert while no screen is shown", () => {
    set("appState", "background");
    return play("android", reading, { has: { [FINE]: "blocked" }, gives: false });
  });
});

describe("Android's own flows", () => {
  it.each<Case>([
    { has: { USE_LOCATION: "denied" }, gives: "use_location_disable", tells: /^Why$/ },
    { has: { LOCATION_ACCURACY: "denied" }, gives: "use_location_disable", tells: /Accuracy/ },
    { has: { [FINE]: "denied" }, gives: "denied", requests: [[COARSE, FINE]] },
    {
      has: open,
      answers: { [COARSE]: "blocked" },
      gives: "never_ask_again",
      requests: [[COARSE, FINE]],
      tells: /Why/,
    },
    { version: 30, has: open, answers: yes, gives: "granted", requests: [[FINE]] },
  ])("for the location: %j", (expected) =>
    play(
      "android",
      () => flows.checkUseLocationEnabledThenRequestAndroidLocationPermission("Why", "JP"),
      expected,
    ),
  );

  it.each<Case>([
    { version: 28, has: { [BACKGROUND]: "blocked" }, gives: "granted" },
    {
      version: 29,
      has: { [BACKGROUND]: "blocked" },
      gives: "never_ask_again",
      requests: [[BACKGROUND]],
      tells: [EXPLAINS, /Change your location permissions/],
    },
  ])("for the background: %j", (expected) =>
    play(
      "android",
      () => flows.checkUseLocationEnabledThenRequestAndroidLocationPermissionForAutomations("JP"),
      expected,
    ),
  );

  it.each<Case>([
    { gives: true },
    {
      has: { BLUETOOTH_SCAN: "denied" },
      gives: false,
      requests: [["BLUETOOTH_CONNECT", "BLUETOOTH_SCAN"]],
      tells: /Nearby/,
    },
    { version: 30, has: open, gives: true, requests: [[FINE]] },
    { version: 30, has: { [FINE]: "blocked" }, gives: false, requests: [[FINE]], tells: /connect Ovra/ },
  ])("for Bluetooth: %j", (expected) => play("android", flows.checkAndroidBluetoothPermission, expected));
});
