import { expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { Device } from "@/model/device";
import type { Dashboard } from "@/model/home";
import { Actions } from "@/store/action";
import { createTestStore, deviceJson, homeDashboard } from "@/store/testing";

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
