import { expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { Device } from "@/model/device";
import { Dashboard } from "@/model/home";
import type { JsonObject } from "@/model/json";
import { Actions } from "@/store/action";
import { createTestStore, deviceJson, homeDashboard, homeDashboardJson, loginDone } from "@/store/testing";

import { askForRegistration } from "./askCloud";
import { fotaReducer } from "./reducers";
import { storeNewDevice } from "./requests";

const dashboardOf = (...homes: Dashboard["homes"]) =>
  Actions.Dashboard({ dashboard: { homes, user: {} } as Dashboard });

it.each([
  ["hub", ["hub renewed"]],
  ["new", ["hub hub", "hub renewed"]],
])("lists the hub %s once when the cloud cannot be asked", async (id, names) => {
  vi.spyOn(client, "GetHomeDevices").mockRejectedValue(new Error("no network"));
  const { store } = createTestStore();
  store.dispatch(dashboardOf(homeDashboard("one")));
  await store.dispatch(storeNewDevice({ id: "one" }, new Device(deviceJson(id, { name: "hub renewed" }))));
  expect(store.getState().account.homes[0]?.dashboard.devices.map(({ name }) => name)).toEqual(names);
});

it.each([
  ["a new hub, online or not", "one", [], false, "hub"],
  ["no listed hub that is still offline", "one", ["hub"], false, undefined],
  ["a listed hub that is back", "one", ["hub"], true, "hub"],
  ["no hub of another home", "two", [], true, undefined],
])("takes for registered %s", async (_, home, listed, online, found) => {
  const dashboardWith = (devices: JsonObject[]) =>
    new Dashboard({ homes: [homeDashboardJson("one", { devices }), homeDashboardJson("two", {})] }, "one");
  const hub = (id: string) => deviceJson(id, { online, serial_number: "8N2" });
  vi.spyOn(client, "GetDashboard").mockResolvedValue(dashboardWith([hub("hub")]));
  const { store } = createTestStore();
  store.dispatch(loginDone("token"));
  store.dispatch(Actions.Dashboard({ dashboard: dashboardWith(listed.map(hub)) }));
  const { device } = await store.dispatch(askForRegistration({ id: home }, { serial: "8N2" }));
  expect(device?.id).toBe(found);
});

it("lists the new hub without undoing what came in while the cloud was asked", async () => {
  const hub = (more?: JsonObject) => new Device(deviceJson("hub", more));
  let answer = (_devices: Device[]) => {};
  vi.spyOn(client, "GetHomeDevices")
    .mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)))
    .mockResolvedValue([hub({ name: "Lounge" }), new Device(deviceJson("new"))]);
  const { store } = createTestStore();
  store.dispatch(dashboardOf(homeDashboard("one")));
  const listed = store.dispatch(storeNewDevice({ id: "one" }, new Device(deviceJson("new"))));
  store.dispatch(Actions.Device({ device: hub({ name: "Lounge" }) }));
  const createdAt = new Date("2024-03-01T00:00:00Z");
  store.dispatch(
    Actions.StreamSensor({ sensor: { device: { id: "hub" }, metric: "te", val: 25, createdAt } }),
  );
  answer([hub()]);
  await listed;
  const devices = store.getState().account.homes[0]!.dashboard.devices;
  expect(devices.map((device) => [device.name, device.newestTemperature()])).toEqual([
    ["Lounge", 25],
    ["hub new", 20],
  ]);
});

it("counts the updates that hubs online can take", () => {
  const { home, dashboard } = homeDashboard("one");
  const updatableDevices = [deviceJson("on"), deviceJson("off", { online: false })].map(
    (json) => new Device(json),
  );
  expect(
    fotaReducer(
      undefined,
      dashboardOf({ home, dashboard: { ...dashboard, updatableDevices } }, homeDashboard("two")),
    ),
  ).toEqual({
    homeUpdatableDevices: { one: { on: "Ovra/2.0.0" }, two: {} },
    updatableDeviceCount: 1,
  });
});
