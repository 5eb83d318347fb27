/*
 * Tests the actions on homes against a mocked API client, position and geofences. Each test signs
 * in a store that knows the homes "one" and "two", dispatches an action, and checks what was sent
 * or what the state holds afterwards. Several rules recur: an action whose own request succeeded
 * doesn't fail because of what follows it, a repeated action that has already taken effect counts
 * as done, and the state is right even when the settings can't be fetched again.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnsuccessfulResponseError } from "@/api/errors";
import { Dashboard, getInitialSettings, type Home, toHome, toSettings } from "@/model/home";
import { geofences } from "@/platform/geofences";
import { position } from "@/platform/position";
import { Actions } from "@/store/action";
import type { HomeInvite } from "@/store/rootState";
import { getLoginUserHomeRole } from "@/store/selectors";
import { createTestStore, deviceJson, homeDashboardJson, homeJson, loginDone } from "@/store/testing";

import * as actions from ".";

/**
 * The radius is in metres. The positions below differ in latitude only, where 0.001 degrees are
 * about 111 metres: 35.001 lies inside the circle, and 35.002, at about 222 metres, outside.
 */
const location = { latitude: 35, longitude: 139, radius: 200 };
const home = toHome(homeJson("one", { location }));
const other = toHome(homeJson("two"));
const offline = new Error("offline");
const removeGeofence = vi.fn(async () => {});
const addGeofences = vi.fn(async () => {});

/**
 * The first id becomes the current home, so a store filled with "one" and "two" starts on "one".
 * The deletion tests rely on that.
 */
const dashboardOf = (...ids: string[]) =>
  new Dashboard({ user: { id: "user" }, homes: ids.map((id) => homeDashboardJson(id)) }, ids[0] ?? "");

/**
 * Both homes go into the dashboard and into the settings, since the actions and selectors read
 * from both. The signed-in user has the id "user" and owns home "one".
 */
function signedIn() {
  // Removing a geofence is injected into the store, while adding one is replaced on the platform
  // module in the setup below.
  const { store } = createTestStore({ removeGeofence });
  store.dispatch(loginDone("token", { email: "aki@example.com" }));
  store.dispatch(Actions.Dashboard({ dashboard: dashboardOf("one", "two") }));
  store.dispatch(Actions.UpdateSettings({ settings: { ...getInitialSettings(), homes: [home, other] } }));
  return store;
}

beforeEach(() => {
  vi.restoreAllMocks();
  // These two mocks belong to the module and outlive a test. Some tests make them reject or count
  // their calls, so both are reset before each one.
  removeGeofence.mockReset();
  addGeofences.mockReset();
  vi.spyOn(console, "log").mockImplementation(() => {});
  vi.spyOn(console, "error").mockImplementation(() => {});
  vi.spyOn(client, "UpdateLocationState").mockResolvedValue({});
  // This answers with home "one" whatever id is asked for; a test that needs another record
  // replaces it.
  vi.spyOn(client, "GetHome").mockResolvedValue(home);
  vi.spyOn(geofences, "addGeofenceList").mockImplementation(addGeofences);
});

describe("joining a home's location", () => {
  // The last column counts the registered geofences. A failed position still registers one, since
  // the circle is known from the home; a home without a location has no circle, so even a known
  // position gives "unavailable" and no geofence.
  it.each([
    ["inside the circle", home, { latitude: 35.001, longitude: 139 }, "at_home", 1],
    ["outside it", home, { latitude: 35.002, longitude: 139 }, "away_from_home", 1],
    ["without a position", home, undefined, "unavailable", 1],
    ["for a home without a location", other, location, "unavailable", 0],
  ])("%s", async (_, joined, here, state, fences) => {
    // The rejection is made inside the mock, so it arises only when the position is asked for. A
    // rejected promise made beforehand could end up unhandled.
    vi.spyOn(position, "current").mockImplementation(async () => here ?? Promise.reject(offline));
    await signedIn().dispatch(actions.joinHomeLocation(joined));
    expect(client.UpdateLocationState).toHaveBeenCalledExactlyOnceWith(joined.id, state);
    expect(addGeofences).toHaveBeenCalledTimes(fences);
  });

  // This fixes the order of the steps: the geofence is registered first and the server is told
  // afterwards. The other way round, the server would hold a state that no geofence keeps up to
  // date.
  it("fails when the phone refuses the geofence, and tells nobody that the user is at home", async () => {
    vi.spyOn(position, "current").mockResolvedValue(location);
    addGeofences.mockRejectedValue(offline);
    await expect(signedIn().dispatch(actions.joinHomeLocation(home))).rejects.toThrow(
      "Failed to register location",
    );
    expect(client.UpdateLocationState).not.toHaveBeenCalled();
  });

  // The store still lists the user in this home, so the test also shows that membership is judged
  // by the home passed in.
  it("sends nothing for somebody who is no member", async () => {
    await signedIn().dispatch(actions.joinHomeLocation({ ...home, users: [] }));
    expect(client.UpdateLocationState).not.toHaveBeenCalled();
  });

  it("is undone with the geofence", async () => {
    await signedIn().dispatch(actions.disjoinHomeLocation(home));
    expect(client.UpdateLocationState).toHaveBeenCalledWith("one", "no_permission");
    expect(removeGeofence).toHaveBeenCalledWith("one");
  });
});

// In each row the action's own request succeeds, while fetching the home, the settings and the
// dashboard and removing the geofence all fail. `as const` keeps the request names as literals,
// which `spyOn` needs to accept them as methods of the client.
it.each([
  ["removing a guest", "KickHomeUserByOwner", actions.removeGuestUserFromHome("guest", "one")],
  ["leaving", "PartHomeByGuestSelf", actions.removeLoggedUserFromHome(home)],
  ["handing over", "TransferOwnership", actions.transferHomeOwnershipTo("one", "guest")],
  ["moving hubs", "MoveOvrasBetweenHomes", actions.moveOvras(home, other, ["hub"])],
  ["joining a location", "UpdateLocationState", actions.updateHomeUserLocationState("at_home", home)],
  ["leaving a location", "UpdateLocationState", actions.disjoinHomeLocation(home)],
  ["clearing a location", "DeleteHomeLocation", actions.deleteHomeLocation(home)],
] as const)("%s succeeds although what follows it fails", async (_, request, action) => {
  // One answer serves requests with different result types, hence the cast.
  vi.spyOn(client, request).mockResolvedValue(home as never);
  vi.spyOn(client, "GetHome").mockRejectedValue(offline);
  removeGeofence.mockRejectedValue(offline);
  vi.spyOn(client, "FetchSettings").mockRejectedValue(offline);
  vi.spyOn(client, "GetDashboard").mockRejectedValue(offline);
  const store = signedIn();
  // The main check is that this await doesn't throw. The count after it shows that the failed
  // fetches didn't empty the list of homes.
  await store.dispatch(action as ReturnType<typeof actions.moveOvras>);
  expect(store.getState().account.homes).toHaveLength(2);
});

/**
 * Only the status differs between refusals. The actions need it to tell a request that has already
 * been carried out from one that was turned down.
 */
const refusal = (status: number) => new APIClientUnsuccessfulResponseError("", "refused", 1, status, "", "");

// The answer to the first try was lost, so the user tries again.
it.each([
  ["removing a guest", "KickHomeUserByOwner", 404, actions.removeGuestUserFromHome("guest", "one")],
  ["leaving", "PartHomeByGuestSelf", 404, actions.removeLoggedUserFromHome(home)],
  ["deleting a home", "DeleteHome", 404, actions.deleteHome(home)],
  ["handing over", "TransferOwnership", 403, actions.transferHomeOwnershipTo("one", "heir")],
  ["moving hubs", "MoveOvrasBetweenHomes", 404, actions.moveOvras(home, other, ["moved"])],
  [
    "joining",
    "AcceptHomeInvite",
    404,
    actions.acceptHomeInvite({ token: "t", url: "", user: {}, home: other } as HomeInvite),
  ],
] as const)(
  "%s a second time is no failure, unless the first one has failed",
  async (_, request, status, action) => {
    const store = signedIn();
    const act = () => store.dispatch(action as ReturnType<typeof actions.moveOvras>);
    vi.spyOn(client, request).mockRejectedValue(refusal(status));
    // Together the fetched settings and dashboard show each action as done. Home "one" has the
    // heir as owner and no guest, the dashboard no longer has home "one", and home "two" is there
    // and holds the hub "moved".
    const users = [{ id: "heir", role: "owner" }];
    vi.spyOn(client, "FetchSettings").mockResolvedValue(toSettings({ homes: [homeJson("one", { users })] }));
    const homes = [homeDashboardJson("two", { devices: [deviceJson("moved")] })];
    vi.spyOn(client, "GetDashboard").mockResolvedValue(new Dashboard({ homes }, "two"));
    // The server refuses, yet this must not throw, since the goal has been reached.
    await act();

    // Now the status is 400, the settings list no homes and the dashboard has only home "one",
    // without the moved hub. Nothing suggests that an earlier try went through, so the refusal
    // itself has to reach the caller.
    vi.mocked(client[request]).mockRejectedValue(refusal(400));
    vi.mocked(client.FetchSettings).mockResolvedValue(getInitialSettings());
    vi.mocked(client.GetDashboard).mockResolvedValue(dashboardOf("one"));
    await expect(act()).rejects.toThrow("refused");
  },
);

// The settings can't be fetched, so the change has to come from the action itself. Both homes
// start with one user; removing "user" from "one" leaves 0 and 1, which also shows that the other
// home isn't touched.
it("a removed guest is gone at once, also when the settings can't be fetched", async () => {
  vi.spyOn(client, "KickHomeUserByOwner").mockResolvedValue({});
  vi.spyOn(client, "FetchSettings").mockRejectedValue(offline);
  const store = signedIn();
  await store.dispatch(actions.removeGuestUserFromHome("user", "one"));
  const { homes } = store.getState().account.settings;
  expect(homes.map(({ users }) => users.length)).toEqual([0, 1]);
});

it("a new name outlasts a home's record that was asked for before it", async () => {
  const renamed = { ...home, name: "New" };
  // A placeholder until the first `GetHome` call puts the promise's `resolve` here. The test can
  // then choose when the old record arrives.
  let answer = (_old: Home) => {};
  vi.spyOn(client, "GetHome")
    .mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)))
    .mockResolvedValue(renamed);
  vi.spyOn(client, "UpdateHome").mockResolvedValue(renamed);
  const store = signedIn();
  const names: string[] = [];
  // Not awaited on purpose: this request has to be under way while the rename runs, and it can't
  // finish before `answer` is called.
  const opening = store.dispatch(actions.fetchHome("one"));
  await store.dispatch(actions.updateHome(home, "New"));
  // Subscribing after the rename means that only changes caused by the late answer are collected.
  store.subscribe(() => names.push(store.getState().account.settings.homes[0]!.name));
  answer(home);
  await opening;
  // Comparing sets checks two things. The old name must not show up even for a moment, and the
  // store must change at least once, since an empty list would give an empty set and fail.
  expect(new Set(names)).toEqual(new Set(["New"]));
});

it("a former owner is a guest at once, also when the settings can't be fetched", async () => {
  // The server's answer to the handover already lists the user as a guest. With the settings out
  // of reach, it is the only source for the new role.
  const handedOver = toHome(homeJson("one", { users: [{ id: "user", role: "guest" }] }));
  vi.spyOn(client, "TransferOwnership").mockResolvedValue(handedOver);
  vi.spyOn(client, "FetchSettings").mockRejectedValue(offline);
  const store = signedIn();
  // Checks the starting point; if the user weren't the owner before, the last line would prove
  // nothing.
  expect(getLoginUserHomeRole(store.getState().account, "one")).toBe("owner");
  await store.dispatch(actions.transferHomeOwnershipTo("one", "guest"));
  expect(getLoginUserHomeRole(store.getState().account, "one")).toBe("guest");
});

// Home "one" is current at first. Deleting it moves on to "two", and deleting "two" leaves "one"
// in place. Deleting "two" and then "one" leaves no known home, so the current one has to come
// from the server.
it.each([
  ["the current home", [home], "two"],
  ["another home", [other], "one"],
  ["every home", [other, home], "new"],
])("after deleting %s, a home that exists is current", async (_, deleted, current) => {
  vi.spyOn(client, "DeleteHome").mockResolvedValue({});
  // A request for "one" is answered with a home called "new", as if the server had put another in
  // place of the deleted one. Any other id is answered with that home itself.
  vi.spyOn(client, "GetDashboard").mockImplementation(async (id) => dashboardOf(id === "one" ? "new" : id));
  vi.spyOn(client, "GetDiscover").mockResolvedValue({} as never);
  const store = signedIn();
  // The same two steps as behind the delete button, in the same order. Each home is finished
  // before the next, so the second deletion starts from the state that the first one left.
  for (const gone of deleted) {
    await store.dispatch(actions.deleteHome(gone));
    await store.dispatch(actions.switchAwayFrom(gone));
  }
  expect(store.getState().account.home?.id).toBe(current);
});
