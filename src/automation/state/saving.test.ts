import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnknownError, APIClientUnsuccessfulResponseError } from "@/api/errors";
import { Automation } from "@/model/automation";
import { toHome } from "@/model/home";
import type { JsonObject } from "@/model/json";
import type { Edit } from "@/model/values";
import { permissions } from "@/platform/permissions";
import { set } from "@/platform/recorder.web";
import { Actions } from "@/store/action";
import { emptyRules } from "@/store/rootState";
import { createTestStore, deviceJson, homeJson, locationAutomationJson, loginDone } from "@/store/testing";

import {
  asEdited,
  createAutomationOnce,
  maySave,
  removeAutomation,
  saveAutomation,
  saveEditedAutomation,
} from "./saving";

const lost = new APIClientUnknownError(0, 4, true, true);
const refused = new APIClientUnsuccessfulResponseError("", "Too many automations", 1, 400, "", "");

/** The cloud's copy has ids of its own, and tells what the hub measures now. */
const damp = (id: string, value = 60, humidity = 50) =>
  new Automation({
    id,
    name: "Damp",
    is_active: true,
    triggers: [
      {
        ...(id && { id: `${id}-trigger` }),
        type: "humidity_over",
        trigger: { value, device: deviceJson("hub", { newest_events: { hu: { val: humidity } } }) },
      },
    ],
    actions: [],
  });

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, "log").mockImplementation(() => {});
  vi.spyOn(client, "GetGeofenceAutomationsFromEachHome").mockResolvedValue([]);
});
afterEach(() => set("permissions", undefined));

it.each([
  ["the first try was lost", lost, [], "second"],
  ["only its answer was lost", lost, [damp("made", 60, 71)], "made"],
  ["another member has made one of that name meanwhile", lost, [damp("another's", 65)], "second"],
  ["it was refused and another member has made the same", refused, [damp("another's")], "second"],
])("saves a new automation when %s", async (_, failure, inCloud, id) => {
  const create = vi.spyOn(client, "CreateAutomation").mockRejectedValueOnce(failure);
  create.mockResolvedValueOnce({ id: "second" });
  const update = vi.spyOn(client, "UpdateAutomation").mockResolvedValue({});
  vi.spyOn(client, "GetAutomations").mockResolvedValue({ ...emptyRules(), home_appliances: inCloud });
  const { store } = createTestStore({ updateGeofence: async () => {} });
  store.dispatch(loginDone("token"));

  const save = createAutomationOnce();
  await expect(store.dispatch(save(damp("")))).rejects.toThrow(failure.message);
  await store.dispatch(save(damp("", 55)));
  expect(update.mock.calls.map(([{ id: changed }]) => changed)).toEqual(id === "made" ? ["made"] : []);
  expect(store.getState().account.rules.home_appliances).toContainEqual(
    expect.objectContaining({ id, triggers: damp("", 55).triggers }),
  );
});

it("needs no second try when the cloud has the automation whose answer was lost", async () => {
  const unanswered = new APIClientUnknownError(0, 4, true, true, true);
  const create = vi.spyOn(client, "CreateAutomation").mockRejectedValue(unanswered);
  const GetAutomations = vi.spyOn(client, "GetAutomations").mockResolvedValue(emptyRules());
  const { store } = createTestStore({ updateGeofence: async () => {} });
  store.dispatch(loginDone("token"));
  const save = createAutomationOnce();
  await expect(store.dispatch(save(damp("")))).rejects.toBeDefined();
  GetAutomations.mockResolvedValueOnce(emptyRules());
  GetAutomations.mockResolvedValue({ ...emptyRules(), home_appliances: [damp("made")] });
  await store.dispatch(save(damp("")));
  expect(create).toHaveBeenCalledTimes(2);
  expect(store.getState().account.rules.home_appliances).toMatchObject([{ id: "made" }]);

  create.mockResolvedValue({ id: "wanted" });
  await store.dispatch(save(damp("")));
  expect(store.getState().account.rules.home_appliances).toMatchObject([{ id: "made" }, { id: "wanted" }]);
});

it.each([
  ["other", true, 0],
  ["user", false, 1],
])("asks for the location only for the user's own automation: %s", async (member, may, times) => {
  set("permissions", { ACCESS_FINE_LOCATION: "denied" });
  const request = vi.spyOn(permissions, "requestMultiple");
  const { store } = createTestStore({});
  store.dispatch(loginDone("token", { user: { id: "user" } }));
  const automation = new Automation(locationAutomationJson("a", [member]));
  expect(await store.dispatch(maySave(automation))).toBe(may);
  expect(request).toHaveBeenCalledTimes(times);
});

it("takes an automation that another member has deleted for removed", async () => {
  const refusal = new APIClientUnsuccessfulResponseError("", "It was not found", 1, 404, "", "");
  vi.spyOn(client, "DeleteAutomation").mockRejectedValue(refusal);
  const { store } = createTestStore({ updateGeofence: async () => {} });
  const automations = { ...emptyRules(), home_appliances: [damp("gone")] };
  store.dispatch(Actions.Automations({ automations, geofenceAutomationsFromEachHome: [] }));
  await store.dispatch(removeAutomation("gone"));
  expect(store.getState().account.rules.home_appliances).toEqual([]);
});

it("saves a heatstroke alert with its own home, although the user has gone to another", async () => {
  const update = vi.spyOn(client, "UpdateHeatstrokeAlert").mockResolvedValue({});
  const { store } = createTestStore({ updateGeofence: async () => {} });
  store.dispatch(loginDone("token"));
  store.dispatch(Actions.SwitchHome({ home: toHome(homeJson("gone to")) }));
  const triggers = [{ id: "t", type: "heatstroke_alert", trigger: { devices: [] } }];
  const alert = new Automation({
    id: "a",
    name: "Heat",
    home: "own",
    is_active: true,
    triggers,
    actions: [],
  });
  await store.dispatch(saveAutomation(alert));
  expect(update).toHaveBeenCalledExactlyOnceWith("own", true, [], undefined);
});

const during = (filter_datetime: JsonObject | null, more: JsonObject = {}) =>
  asEdited(new Automation({ ...damp("a").toJson(), home: "one", filter_datetime, ...more }));
const mondays = { monday: true, start_time: "08:00", end_time: "13:00" };
const opened = during(mondays);
const without = during(null);
const atSeven = during(null, {
  triggers: [{ type: "datetime", trigger: { monday: true, fire_time: "22:00" } }],
});

it.each<[string, Edit<Automation>, stored: Automation]>([
  [
    "as a whole, although another phone has chosen other days",
    { opened, edited: during({ ...mondays, start_time: "09:00" }) },
    during({ ...mondays, monday: false }),
  ],
  [
    "that was put back after the answer to its removal was lost",
    { opened, edited: opened, tried: without },
    without,
  ],
  ["not beside a time, although another phone has added it", { opened: without, edited: atSeven }, opened],
])("saves a time filter %s", async (_, edit, stored) => {
  vi.spyOn(client, "GetAutomations").mockResolvedValue({ ...emptyRules(), home_appliances: [stored] });
  const update = vi.spyOn(client, "UpdateAutomation").mockResolvedValue({});
  const { store } = createTestStore({ updateGeofence: async () => {} });
  store.dispatch(loginDone("token"));
  store.dispatch(Actions.SwitchHome({ home: toHome(homeJson("one")) }));
  await store.dispatch(saveEditedAutomation(edit));
  expect(update.mock.lastCall?.[0].filterDatetime).toEqual(edit.edited.filterDatetime);
});
