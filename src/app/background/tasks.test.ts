import { beforeEach, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { Automation } from "@/model/automation";
import { toHomeDashboard } from "@/model/home";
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
