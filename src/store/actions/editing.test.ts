/*
 * Checks which requests the editing actions send, and that a failed change reaches the caller
 * while a failed refresh does not. The client's methods are spies, and a test store is filled with
 * home "one" before each test. GetDashboard rejects by default, so an action that refreshes
 * afterwards can resolve here only by tolerating that failure.
 */
import { beforeEach, expect, test, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnknownError, APIClientUnsuccessfulResponseError, InvalidEmailError } from "@/api/errors";
import { Automation } from "@/model/automation";

import { ActionType } from "../actionTypes";
import { emptyRules } from "../rootState";
import type { Services } from "../services";
import {
  airConJson,
  applianceItem,
  batteryJson,
  createTestStore,
  deviceJson,
  homeDashboard,
  locationAutomationJson,
  sceneItem,
  loginDone,
} from "../testing";
import { createAutomation, deleteAutomation, updateAutomation } from "./automations";
import * as editing from "./editing";
import { WrappedError } from "./failures";

/**
 * It is no 404 answer, so unlessGone passes it on as a real failure when a deletion meets it.
 */
const noNetwork = new APIClientUnknownError(0, 2, false, false);
const updateGeofence = vi.fn<Services["updateGeofence"]>();
const removeGeofence = vi.fn<Services["removeGeofence"]>();
const home = homeDashboard("one", {
  controls: [
    applianceItem(airConJson("A")),
    sceneItem("S"),
    { type: "appliance_group", payload: { ...batteryJson("G"), type: "EL_ENE_FARM", appliances: [] } },
  ],
  widgets: [
    { type: "ovra", payload: { device: deviceJson("D") } },
    { type: "save_ac_energy", payload: {} },
  ],
});
let store: ReturnType<typeof createTestStore>["store"];

beforeEach(() => {
  // Drops the client spies of the test before, so that the call counts below start from zero.
  vi.restoreAllMocks();
  vi.spyOn(console, "log").mockImplementation(() => {});
  vi.spyOn(client, "GetDashboard").mockRejectedValue(noNetwork);
  ({ store } = createTestStore({ updateGeofence, removeGeofence }));
  store.dispatch(loginDone("token"));
  // Stored directly, because GetDashboard can't deliver it here. The order requests take their
  // home id from this current home.
  store.dispatch({ type: ActionType.Dashboard, dashboard: { homes: [home], home: home.home } });
});

test("the new orders, whose refresh may fail", async () => {
  const controls = vi.spyOn(client, "UpdateControlOrder").mockResolvedValue({});
  const widgets = vi.spyOn(client, "UpdateWidgetOrder").mockResolvedValue({});
  await store.dispatch(editing.updateControlOrder(home.dashboard.controls));
  await store.dispatch(editing.updateWidgetOrder(home.dashboard.widgets));
  // Items become `type:id` in the order given, whatever their type. Among the widgets only "ovra"
  // gets an id, that of its device, so the other one is sent as its bare type.
  expect(controls).toHaveBeenCalledWith("appliance:A,scene:S,appliance_group:G", "one");
  expect(widgets).toHaveBeenCalledWith("ovra:D,save_ac_energy", "one");
});

test("a deletion by kind: it counts without its refresh, and its own failure reaches the form", async () => {
  const single = vi.spyOn(client, "DeleteAppliance").mockRejectedValue(noNetwork);
  const group = vi.spyOn(client, "DeleteApplianceGroup").mockResolvedValue({});
  // The type alone sends this to the group request: the reference holds no other hint that "G" is
  // a group.
  await store.dispatch(editing.deleteAppliance({ id: "G", type: "EL_ENE_FARM" }));
  expect(group).toHaveBeenCalledWith("G");
  const hub = vi.spyOn(client, "DeleteDevice").mockResolvedValue({});
  await store.dispatch(editing.deleteDevice(home.dashboard.devices[0]!));
  expect(hub).toHaveBeenCalledOnce();
  // Turns the rejection into a value, so that both its class and its fields can be checked.
  const failure = await store
    .dispatch(editing.deleteAppliance({ id: "A", type: "AC" }))
    .catch((error) => error);
  expect(failure).toBeInstanceOf(WrappedError);
  // The form reads `_error`, while `error` keeps the very object that the client threw.
  expect(failure).toMatchObject({ error: noNetwork, errors: { _error: noNetwork.message } });
  expect(single).toHaveBeenCalledOnce();
});

test.each([
  ["DeleteAppliance", editing.deleteAppliance({ id: "A", type: "AC" })],
  ["DeleteDevice", editing.deleteDevice(home.dashboard.devices[0]!)],
  ["DeleteSignal", editing.deleteSignal("S")],
  ["DeleteAutomation", deleteAutomation("a")],
] as const)("%s of what is gone already is no failure", async (request, action) => {
  // A 404 makes isGone true, so unlessDone resolves with undefined instead of rethrowing, and the
  // dispatch below must not reject.
  vi.spyOn(client, request).mockRejectedValue(
    new APIClientUnsuccessfulResponseError("", "not found", 1, 404, "", ""),
  );
  await store.dispatch(action);
  expect(client[request]).toHaveBeenCalledOnce();
});

test("a strange address is refused before a mail is asked for", async () => {
  const validity = { is_valid: false, has_account: false, address: "aki@" };
  vi.spyOn(client, "ValidateEmail").mockResolvedValue(validity);
  const UpdateEmail = vi.spyOn(client, "UpdateEmail").mockResolvedValue({});
  // asFormStep wraps whatever is not a form error already, so this also shows that
  // InvalidEmailError arrives unwrapped.
  await expect(store.dispatch(editing.updateEmail("aki@"))).rejects.toBeInstanceOf(InvalidEmailError);
  expect(UpdateEmail).not.toHaveBeenCalled();
});

test("an automation whose place the phone can't watch is not saved", async () => {
  const CreateAutomation = vi.spyOn(client, "CreateAutomation").mockResolvedValue({ id: "new" });
  const automation = new Automation(locationAutomationJson("a"));
  // Rejects a single call, so the first save fails at the geofence and the second one below gets
  // past it.
  updateGeofence.mockRejectedValueOnce(new Error("denied"));
  await expect(store.dispatch(createAutomation(automation))).rejects.toThrow("denied");
  expect(CreateAutomation).not.toHaveBeenCalled();
  // Without a home of its own, the automation is saved for the current one, "one".
  await store.dispatch(createAutomation(automation.with({ home: undefined })));
  expect(CreateAutomation.mock.calls[0]?.[0].home).toBe("one");
});

test("a deleted automation loses its geofence, also while another home is the current one", async () => {
  vi.spyOn(client, "DeleteAutomation").mockResolvedValue({});
  // It belongs to "two" while "one" is current, and the rules stored below are empty. Its place
  // can therefore be found only in the list that spans the homes.
  const elsewhere = new Automation({ ...locationAutomationJson("a"), home: "two" });
  store.dispatch({
    type: ActionType.Automations,
    automations: emptyRules(),
    geofenceAutomationsFromEachHome: [elsewhere],
  });
  await store.dispatch(deleteAutomation("a"));
  expect(removeGeofence).toHaveBeenCalledWith("a place");
});

test("a heatstroke alert goes to its home, and fails when there is none", async () => {
  const UpdateHeatstrokeAlert = vi.spyOn(client, "UpdateHeatstrokeAlert").mockResolvedValue({});
  const devices = [true, false].map((is_active, index) => ({
    device: deviceJson(`hub ${index}`),
    is_active,
  }));
  const triggers = [{ id: "", type: "heatstroke_alert", trigger: { devices } }];
  const alert = new Automation({
    id: "a",
    is_active: true,
    triggers,
    filters: [{ type: "location_everyone_out" }],
  });
  await store.dispatch(updateAutomation(alert));
  // The alert names no home, so "one" comes from the store. The devices are cut down to id and
  // state: index 0 is active, index 1 is not.
  expect(UpdateHeatstrokeAlert).toHaveBeenCalledWith(
    "one",
    true,
    [
      { id: "hub 0", is_active: true },
      { id: "hub 1", is_active: false },
    ],
    [{ type: "location_everyone_out" }],
  );
  // Leaves the store without a current home, so there is nowhere to send the alert and the update
  // must reject.
  store.dispatch({ type: ActionType.Reset });
  await expect(store.dispatch(updateAutomation(alert))).rejects.toThrow("home");
});
