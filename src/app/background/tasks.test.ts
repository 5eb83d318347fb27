import { beforeEach, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnknownError, ClientRequestId } from "@/api/errors";
import { Automation } from "@/model/automation";
import { toHome, toHomeDashboard } from "@/model/home";
import { clock } from "@/platform/clock";
import { geofences } from "@/platform/geofences";
import { Actions } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { emptyRules } from "@/store/rootState";
import type { Services } from "@/store/services";
import { homeDashboardJson, homeJson, locationAutomationJson, loginDone } from "@/store/testing";

import { BackgroundTask, BootCompleteWorker } from "./tasks";

const syncGeofences = vi.hoisted(() => vi.fn<Services["syncGeofences"]>());
const app = await vi.hoisted(async () =>
  (await import("@/store/testing")).createTestStore({ syncGeofences }),
);
vi.mock("@/store/store", () => app);

const { store } = app;
const Entered = vi.spyOn(client, "InvokeHomeLocationEnter");
const Left = vi.spyOn(client, "InvokeHomeLocationExit");
const Updated = vi.spyOn(client, "UpdateLocationState");
const Invoke = vi.spyOn(client, "InvokeAutomationActions");
const remove = vi.spyOn(geofences, "removeGeofenceList");

const location = { latitude: 35, longitude: 139, radius: 100 };
const home = toHomeDashboard({ ...homeDashboardJson("home"), home: homeJson("home", { location }) });
const automation = new Automation(locationAutomationJson("office"));
const others = new Automation(locationAutomationJson("school", ["other"]));

beforeEach(() => {
  vi.resetAllMocks();
  vi.spyOn(console, "log").mockImplementation(() => {});
  Entered.mockResolvedValue({});
  Invoke.mockResolvedValue({});
  remove.mockResolvedValue();
});

it("waits until the stored account has been read", async () => {
  const task = BackgroundTask({ ids: ["strange"], transition: "EXIT" });
  const wakeUp = BootCompleteWorker();
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(remove).not.toHaveBeenCalled();
  await app.start();
  await Promise.all([task, wakeUp]);
  expect(remove).toHaveBeenCalledWith(["strange"]);
});

it("tells the cloud of homes and the user's automations, and removes every other geofence", async () => {
  store.dispatch(loginDone("token", { user: { id: "user" } }));
  store.dispatch({
    type: ActionType.Dashboard,
    dashboard: { homes: [home], home: home.home, user: { id: "user" } },
    geofenceAutomationsFromEachHome: [others, automation],
  });
  await BackgroundTask({ ids: ["home", "office place", "strange", "school place"], transition: "ENTER" });
  expect(Entered).toHaveBeenCalledWith("home");
  expect(Invoke.mock.calls).toEqual([[automation]]);
  expect(remove.mock.calls).toEqual([[["strange"]], [["school place"]]]);

  // A geofence that waits for an arrival is kept when somebody leaves it.
  await BackgroundTask({ ids: ["office place"], transition: "EXIT" });
  expect([Invoke.mock.calls.length, remove.mock.calls.length]).toEqual([1, 2]);
});

it("ends after all have ended, and fails when one has failed", async () => {
  Entered.mockRejectedValue(new Error("offline"));
  let isInvoked = false;
  Invoke.mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    isInvoked = true;
    return {};
  });
  const task = BackgroundTask({ ids: ["home", "office place"], transition: "ENTER" });
  await expect(task).rejects.toMatchObject({ error: { message: "offline" } });
  expect(isInvoked).toBe(true);
});

const pause = (delay: number) => new Promise((resolve) => setTimeout(resolve, delay));
const lost = (neverLeft: boolean) =>
  new APIClientUnknownError(ClientRequestId.GetHome, 4, true, !neverLeft, true, neverLeft);

it("repeats a lost crossing, but none that a newer one has overtaken", async () => {
  vi.spyOn(clock, "after").mockImplementation((_, action) => (setTimeout(action), () => {}));
  const told: string[] = [];
  Left.mockImplementation(async () => {
    await pause(20);
    told.push("left");
    throw lost(false);
  });
  Entered.mockImplementation(async () => (told.push("entered") === 2 ? Promise.reject(lost(false)) : {}));
  const leaving = BackgroundTask({ ids: ["home"], transition: "EXIT" });
  await pause(1);
  const arriving = BackgroundTask({ ids: ["home"], transition: "ENTER" });
  await expect(leaving).rejects.toThrow("overtaken");
  await arriving;
  expect(told).toEqual(["left", "entered", "entered"]);
});

it("tells an arrival although a late departure still waits for the home", async () => {
  let isRead = false;
  vi.spyOn(client, "GetHome").mockImplementationOnce(async () => {
    await pause(20);
    isRead = true;
    return home.home;
  });
  const leaving = BackgroundTask({ ids: ["home"], transition: "EXIT", since: Date.now() - 70_000 });
  await BackgroundTask({ ids: ["home"], transition: "ENTER" });
  expect([Entered.mock.calls, isRead]).toEqual([[["home"]], false]);
  await expect(leaving).rejects.toThrow("overtaken");
});

it("repeats an automation only if its request never left the phone, and not hours later", async () => {
  const after = vi.spyOn(clock, "after").mockImplementation((_, action) => (setTimeout(action), () => {}));
  const arrive = () => BackgroundTask({ ids: ["office place"], transition: "ENTER" });
  Invoke.mockRejectedValueOnce(lost(true)).mockRejectedValueOnce(lost(false));
  await expect(arrive()).rejects.toMatchObject({ error: lost(false) });
  expect(Invoke).toHaveBeenCalledTimes(2);

  after.mockImplementation((_, action) => {
    vi.spyOn(clock, "now").mockReturnValue(Date.now() + 3_600_000);
    setTimeout(action);
    return () => {};
  });
  Invoke.mockRejectedValueOnce(lost(true));
  await expect(arrive()).rejects.toThrow("too late");
  expect(Invoke).toHaveBeenCalledTimes(3);
});

it.each([
  ["an arrival within the minute", "ENTER", 50_000, Entered, ["home"]],
  ["a late arrival, without starting automations", "ENTER", 70_000, Updated, ["home", "at_home"]],
  ["a late departure", "EXIT", 70_000, Left, ["home"]],
] as const)("tells what the phone reports again: %s", async (_, transition, age, request, told) => {
  for (const spy of [Entered, Left, Updated]) spy.mockResolvedValue({});
  const GetHome = vi.spyOn(client, "GetHome").mockResolvedValue(home.home);
  await BackgroundTask({ ids: ["home", "office place"], transition, since: Date.now() - age });
  expect(request).toHaveBeenCalledExactlyOnceWith(...told);
  expect([Entered, Left, Updated, Invoke].flatMap(({ mock }) => mock.calls)).toHaveLength(1);
  // The members' list on the screen is older than what the cloud has just learned.
  const [asked = 0] = GetHome.mock.invocationCallOrder.slice(-1);
  expect(asked > request.mock.invocationCallOrder[0]!).toBe(age > 60_000);
});

it("registers the geofences again after a restart", async () => {
  syncGeofences.mockImplementation(async (automations) => automations);
  vi.spyOn(client, "GetAutomations").mockResolvedValue(emptyRules());
  vi.spyOn(client, "GetGeofenceAutomationsFromEachHome").mockResolvedValue([automation]);
  await BootCompleteWorker();
  expect(syncGeofences).toHaveBeenCalledWith([automation], [home.home], { id: "user" });
});

it("keeps the geofence of an automation that was just switched off, but doesn't run it", async () => {
  const geofenceAutomationsFromEachHome = [automation.with({ isActive: false })];
  store.dispatch(Actions.Automations({ automations: emptyRules(), geofenceAutomationsFromEachHome }));
  await BackgroundTask({ ids: ["office place"], transition: "ENTER" });
  expect([Invoke.mock.calls, remove.mock.calls]).toEqual([[], []]);
});

it("tells nothing late if the user has stopped sharing the location on another phone", async () => {
  const unshared = toHome(homeJson("home", { location, users: [] }));
  vi.spyOn(client, "GetHome").mockResolvedValue(unshared);
  await BackgroundTask({ ids: ["home"], transition: "ENTER", since: Date.now() - 70_000 });
  expect([Entered.mock.calls, Updated.mock.calls]).toEqual([[], []]);
});
