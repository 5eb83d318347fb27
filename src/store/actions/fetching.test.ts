/*
 * Checks how the fetching thunks merge the cloud's answers into the store, above all when the
 * store has changed between question and answer. The client's methods and the services are mocks
 * shared by the whole module, and they are reset and given defaults before each test. Many tests
 * start a fetch, change the store or the login while it is pending, and then let the answer
 * arrive. What the user did last has to survive, and answers that are out of date are dropped,
 * merged or asked for again.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";

import { client } from "@/api/client";
import { Automation } from "@/model/automation";
import { Dashboard, toSettings } from "@/model/home";
import type { JsonObject } from "@/model/json";
import { Discover } from "@/model/values";

import { Actions } from "../action";
import { ActionType } from "../actionTypes";
import { emptyRules } from "../rootState";
import type { Services } from "../services";
import {
  applianceItem,
  batteryJson,
  createTestStore,
  deviceJson,
  homeDashboardJson,
  homeJson,
  lightJson,
  locationAutomationJson,
  loginDone,
} from "../testing";
import * as fetching from "./fetching";

/**
 * The first id becomes the current home: dashboardOf("one", "two") holds both homes and stands at
 * "one".
 */
const dashboardOf = (...ids: string[]) =>
  new Dashboard({ user: { id: "user" }, homes: ids.map((id) => homeDashboardJson(id)) }, ids[0]);

const services = {
  syncGeofences: vi.fn<Services["syncGeofences"]>(),
  energyGraphUIFetch: vi.fn<Services["energyGraphUIFetch"]>(),
  fetchTodaysHomeEnergy: vi.fn<Services["fetchTodaysHomeEnergy"]>(),
  // A plain function, so the reset before each test leaves it alone. This instant is still
  // 2024-02-29, 15:30, in UTC, so a day taken from UTC would fail the energy test, which expects
  // 2024-03-01.
  now: () => new Date("2024-03-01T00:30:00+09:00"),
};
const GetDashboard = vi.spyOn(client, "GetDashboard");
const GetAutomations = vi.spyOn(client, "GetAutomations");
const GetGeofences = vi.spyOn(client, "GetGeofenceAutomationsFromEachHome");
const FetchSettings = vi.spyOn(client, "FetchSettings");
const GetDiscover = vi.spyOn(client, "GetDiscover");

let store: ReturnType<typeof createTestStore>["store"];
/**
 * Logging in once more with another token ends the login before it, which the tests of late
 * answers rely on.
 */
const login = (access_token: string) =>
  store.dispatch(loginDone(access_token, { email: "aki@example.com", user: { id: "user" } }));

beforeEach(() => {
  // Has to come first: the defaults below would be wiped by a reset that followed them.
  vi.resetAllMocks();
  vi.spyOn(console, "log").mockImplementation(() => {});
  // By default the geofences change nothing, so the automations come back as they were given.
  services.syncGeofences.mockImplementation(async (automations) => automations);
  GetAutomations.mockResolvedValue(emptyRules());
  GetGeofences.mockResolvedValue([]);
  ({ store } = createTestStore(services));
});

test("without a login nothing is asked for", async () => {
  await store.dispatch(fetching.fetchDashboardWithAutomations());
  await store.dispatch(fetching.fetchDashboard());
  await store.dispatch(fetching.fetchDiscover());
  await expect(store.dispatch(fetching.fetchAutomations())).resolves.toEqual(emptyRules());
  // Gathers the calls of all three methods in one list, so a single unwanted request shows up in
  // the message.
  expect([GetDashboard, GetAutomations, GetDiscover].flatMap((method) => method.mock.calls)).toEqual([]);
});

test("homes and automations change together, and the geofences decide which are active", async () => {
  login("token");
  const own = new Automation(locationAutomationJson("own"));
  // Names another user than the one logged in, so this phone must not watch its place.
  const others = new Automation(locationAutomationJson("others", ["somebody"]));
  GetDashboard.mockResolvedValue(dashboardOf("one", "two"));
  GetGeofences.mockResolvedValue([others, own]);
  // Switches off whatever it is given, which makes visible below which automations went through
  // it.
  services.syncGeofences.mockImplementation(async (automations) =>
    automations.map((automation) => automation.with({ isActive: false })),
  );
  const homes: number[] = [];
  // Notes the number of homes at each change of the store. A result of [2] therefore means a
  // single change: had homes and automations been stored one after the other, there would be two
  // entries.
  store.subscribe(() => homes.push(store.getState().account.homes.length));
  // No home in the answer has this id, so the automations are asked for with the answer's current
  // home, "one".
  await store.dispatch(fetching.fetchDashboardWithAutomations("deleted meanwhile"));
  expect(homes).toEqual([2]);
  expect(GetAutomations).toHaveBeenCalledWith("one");
  expect(services.syncGeofences.mock.calls[0]?.[0]).toEqual([own]);
  // The list keeps its order: the other user's automation stays active, and the own one has the
  // state that syncGeofences returned.
  expect(store.getState().account.geofenceAutomationsFromEachHome.map(({ isActive }) => isActive)).toEqual([
    true,
    false,
  ]);
});

describe("an answer that comes after its login has ended is dropped", () => {
  test.each([
    ["dashboard", () => fetching.fetchDashboard()],
    ["dashboard with automations", () => fetching.fetchDashboardWithAutomations()],
    ["settings", () => fetching.fetchSettings()],
  ])("%s", async (_, fetch) => {
    login("first");
    GetDashboard.mockResolvedValue(dashboardOf("first"));
    FetchSettings.mockResolvedValue(toSettings({ homes: [homeJson("first")] }));
    // The cast gives the thunks, whose results differ, one type that dispatch accepts.
    const late = store.dispatch(fetch() as ReturnType<typeof fetching.fetchDiscover>);
    // Runs before the mocked answer can be handled, since even a resolved promise continues only
    // after the current synchronous code.
    login("second");
    await late;
    expect(store.getState().account).toMatchObject({ homes: [], settings: { homes: [] } });
  });
});

test("a refresh that ends after the user has gone to another home leaves them there", async () => {
  login("token");
  const [one, two] = dashboardOf("one", "two").homes;
  store.dispatch({ type: ActionType.SwitchHome, home: one!.home });
  // The rules of home "two" are put in place early, to be recognised by identity at the end.
  const ofTwo = { ...emptyRules(), energy: [] };
  store.dispatch({ type: ActionType.Automations, automations: ofTwo, geofenceAutomationsFromEachHome: [] });
  GetDashboard.mockResolvedValue(dashboardOf("one", "two"));
  GetAutomations.mockResolvedValue({ ...emptyRules(), home_appliances: [] });
  const refreshes = [
    fetching.fetchDashboardWithAutomations(),
    fetching.fetchDashboard(),
    fetching.fetchAutomations(),
  ].map((refresh) => store.dispatch(refresh as ReturnType<typeof fetching.fetchDiscover>));
  // The three requests were made for "one", and their answers arrive when "two" is current
  // already.
  store.dispatch({ type: ActionType.SwitchHome, home: two!.home });
  await Promise.all(refreshes);
  // The homes themselves are still updated, both of them, but the answer's current home "one"
  // doesn't replace the user's choice.
  expect(store.getState().account).toMatchObject({ home: { id: "two" }, homes: [{}, {}] });
  // Compares by identity, because the fetched list is empty too and toEqual couldn't tell the two
  // apart.
  expect(store.getState().account.rules.home_appliances).toBe(ofTwo.home_appliances);
});

test("a switch brings the other home's tiles, and what its Discover tab shows", async () => {
  login("token");
  const [, two] = dashboardOf("one", "two").homes;
  // Answers with the requested home alone, so the homes stored below show which one was asked for.
  GetDashboard.mockImplementation(async (id) => dashboardOf(id));
  GetDiscover.mockResolvedValue(new Discover({ tips: [{ title: "Two rooms" }] }));
  await store.dispatch(fetching.switchHome(two!.home));
  const { homes, discover } = store.getState().account;
  expect(homes.map(({ home }) => home.id)).toEqual(["two"]);
  expect(GetDiscover).toHaveBeenCalledWith("two");
  expect(discover.tips).toEqual([{ title: "Two rooms" }]);
});

describe("what was stored after the question stays", () => {
  /** Every request waits until the test answers it. */
  function answerLater<Answer>(method: { mockImplementation(ask: () => Promise<Answer>): unknown }) {
    // Holds the resolver of each request in the order asked. Numbers count from 0 and from the
    // call of answerLater, so earlier requests of the same method are not included.
    const waiting: ((answer: Answer) => void)[] = [];
    method.mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
    return async (request: number, answer: Answer) => {
      // A repeated question is asked only after the first answer has been handled, so its resolver
      // may not be there yet. If it is never asked, the wait fails the test.
      await vi.waitFor(() => expect(waiting.length).toBeGreaterThan(request));
      waiting[request]?.(answer);
    };
  }

  // The light is always the first control, which `light` below depends on.
  const withLight = (power: string, ...others: JsonObject[]) => {
    const changed = applianceItem({ ...lightJson("light"), light: { buttons: [], state: { power } } });
    const controls = [changed, ...others];
    return new Dashboard({ user: {}, homes: [homeDashboardJson("one", { controls })] }, "one");
  };
  // The round trip through JSON turns the stored models into plain objects that can be read by
  // path.
  const light = () => JSON.parse(JSON.stringify(store.getState().account.homes))[0].dashboard.controls[0];
  const press = (power: string) =>
    store.dispatch(Actions.LightState({ applianceId: "light", state: { power } as never }));
  const rulesOf = (...ids: string[]) => ({
    ...emptyRules(),
    home_appliances: ids.map((id) => new Automation(locationAutomationJson(id))),
  });
  const rules = () => store.getState().account.rules.home_appliances.map(({ id }) => id);
  const saveRules = (...ids: string[]) =>
    store.dispatch(
      Actions.Automations({ automations: rulesOf(...ids), geofenceAutomationsFromEachHome: [] }),
    );

  beforeEach(async () => {
    login("token");
    GetDashboard.mockResolvedValue(withLight("off"));
    // Leaves a light that is off in the store, and one call on GetDashboard's count, which later
    // totals include.
    await store.dispatch(fetching.fetchDashboard());
  });

  test.each([
    ["dashboard", () => fetching.fetchDashboard()],
    ["dashboard with automations", () => fetching.fetchDashboardWithAutomations()],
  ])("a %s that may lack a command is asked for again", async (_, fetch) => {
    const answer = answerLater(GetDashboard);
    const refresh = store.dispatch(fetch() as ReturnType<typeof fetching.fetchDiscover>);
    // The first call is that of the setup, so the second is the refresh under test. Pressing
    // earlier would put the command before the question, and nothing would be out of date.
    await vi.waitFor(() => expect(GetDashboard).toHaveBeenCalledTimes(2));
    press("on");
    const powers: string[] = [];
    // Subscribed after the press, so it sees just what the refresh stores.
    store.subscribe(() => powers.push(light().payload.light.state.power));
    // This answer was asked for before the press and still says "off". Storing it would make the
    // light flicker back until the second answer.
    await answer(0, withLight("off"));
    await answer(1, withLight("on"));
    await refresh;
    // The set must hold "on" and nothing else, so at least one change has to be stored and none
    // may show "off".
    expect(new Set(powers)).toEqual(new Set(["on"]));
  });

  test.each([
    ["dashboard", () => fetching.fetchDashboard()],
    ["dashboard with automations", () => fetching.fetchDashboardWithAutomations()],
  ])("a home that never rests still gets what is new, by a %s", async (_, fetch) => {
    const added = applianceItem(lightJson("added"));
    // Presses the light during each request, so no answer is ever up to date and asking again
    // can't help. The refresh has to stop at some point and merge what it has.
    GetDashboard.mockImplementation(async () => {
      press("on");
      return withLight("off", added);
    });
    await store.dispatch(fetch() as ReturnType<typeof fetching.fetchDiscover>);
    // The pressed light keeps its state although the answer says "off", while the added appliance
    // is taken over.
    expect(light().payload.light.state.power).toBe("on");
    expect(store.getState().account.homes[0]?.dashboard.controls).toHaveLength(2);
    // The setup's call counts too, so at most five calls means at most four by this refresh.
    expect(GetDashboard.mock.calls.length).toBeLessThan(6);
  });

  test("a reading, without another question, beside what else the answer tells of the appliance", async () => {
    const battery = applianceItem(batteryJson("battery"));
    const stored = () =>
      store.getState().account.homes[0]?.dashboard.controls.find(({ payload }) => payload.id === "battery");
    GetDashboard.mockResolvedValue(withLight("off", battery));
    await store.dispatch(fetching.fetchDashboard());
    // Forgets the two calls so far, so that the count at the end covers this refresh alone.
    GetDashboard.mockClear();
    const answer = answerLater(GetDashboard);
    const refresh = store.dispatch(fetching.fetchDashboard());
    // A reading is no command: it arrives while the request is pending, yet must not cause a
    // second one.
    store.dispatch(Actions.EchonetLiteState({ applianceId: "battery", state: { charge: 50 } }));
    await answer(0, withLight("on", applianceItem({ ...batteryJson("battery"), nickname: "Renamed" })));
    await refresh;
    // Both sources are merged within one appliance: the nickname from the answer, the charge from
    // the later reading. The light, which nobody touched meanwhile, follows the answer.
    expect(stored()).toMatchObject({
      payload: { nickname: "Renamed", echonetlite: { state: { charge: 50 } } },
    });
    expect(light().payload.light.state.power).toBe("on");
    expect(GetDashboard).toHaveBeenCalledOnce();
  });

  test("of two dashboards the one that was asked for last", async () => {
    const answer = answerLater(GetDashboard);
    GetAutomations.mockResolvedValue(rulesOf("fetched"));
    const refreshes = [fetching.fetchDashboardWithAutomations(), fetching.fetchDashboard()].map((refresh) =>
      store.dispatch(refresh as ReturnType<typeof fetching.fetchDiscover>),
    );
    // Request 1 belongs to the second refresh and is answered first, so the older answer arrives
    // last.
    await answer(1, withLight("on"));
    await refreshes[1];
    await answer(0, withLight("off"));
    await refreshes[0];
    expect(light().payload.light.state.power).toBe("on");
    // The older refresh loses its dashboard but not its automations, as nothing newer has replaced
    // those.
    expect(rules()).toEqual(["fetched"]);
    // One call by the setup and one by each refresh: an overtaken answer is dropped without a
    // further question.
    expect(GetDashboard).toHaveBeenCalledTimes(3);
  });

  test("of two Discover pages the one that was asked for last", async () => {
    const answer = answerLater(GetDiscover);
    const page = (...news: string[]) => ({ news }) as never;
    const loads = [1, 2].map(() => store.dispatch(fetching.fetchDiscover()));
    await answer(1, page("new"));
    // The older page has no news, so storing it would empty the list.
    await answer(0, page());
    await Promise.all(loads);
    expect(store.getState().account.discover.news).toEqual(["new"]);
  });

  test.each([
    ["alone", () => fetching.fetchAutomations()],
    ["with the dashboard", () => fetching.fetchDashboardWithAutomations()],
  ])("automations, fetched %s", async (_, fetch) => {
    const answer = answerLater(GetAutomations);
    const refresh = store.dispatch(fetch() as ReturnType<typeof fetching.fetchDiscover>);
    await vi.waitFor(() => expect(GetAutomations).toHaveBeenCalled());
    saveRules("old", "saved");
    // Asked for before "saved" was stored, so it lacks that automation and must lead to a second
    // question.
    await answer(0, rulesOf("old"));
    await vi.waitFor(() => expect(GetAutomations).toHaveBeenCalledTimes(2));
    // Between the two answers the store keeps what the user saved.
    expect(rules()).toEqual(["old", "saved"]);
    await answer(1, rulesOf("old", "saved", "new"));
    await refresh;
    expect(rules()).toEqual(["old", "saved", "new"]);
  });

  test("geofences are not registered from automations that are out of date", async () => {
    const answer = answerLater(GetGeofences);
    const refreshes = [fetching.fetchAutomations(), fetching.fetchAutomations()].map((refresh) =>
      store.dispatch(refresh),
    );
    await answer(1, []);
    await refreshes[1];
    // The older answer still names an automation that the newer one no longer has. Registering it
    // would make the phone watch a place for nothing.
    await answer(0, [new Automation(locationAutomationJson("deleted"))]);
    await refreshes[0];
    expect(store.getState().account.geofenceAutomationsFromEachHome).toEqual([]);
    // Looks at the automations passed, not at the number of calls, so a call with an empty list is
    // allowed.
    expect(services.syncGeofences.mock.calls.flatMap(([automations]) => automations)).toEqual([]);
  });

  test("a home's new name outlasts older settings", async () => {
    const answer = answerLater(FetchSettings);
    const home = { ...withLight("off").home, name: "New" };
    const refresh = store.dispatch(fetching.fetchSettings());
    store.dispatch(Actions.UpdateHome({ home }));
    // Still has the home's former name, since it answers a question from before the change. The
    // next line waits for a second question and fails if there is none.
    await answer(0, toSettings({ homes: [homeJson("one")] }));
    await answer(1, toSettings({ homes: [homeJson("one", { name: "New" })] }));
    await refresh;
    expect(store.getState().account.home?.name).toBe("New");
  });
});

test("a refresh that is under way at a logout doesn't bring the geofences back", async () => {
  login("token");
  GetDashboard.mockResolvedValue(dashboardOf("one"));
  const late = store.dispatch(fetching.fetchDashboardWithAutomations());
  // Logs out while the dashboard is pending, so the rest of the refresh runs without a login and
  // must stop before it reaches the geofences.
  store.dispatch({ type: ActionType.Logout });
  await late;
  expect(services.syncGeofences).not.toHaveBeenCalled();
});

test("the settings are fetched when they lack a home, and a failure doesn't count", async () => {
  login("token");
  const refresh = () => store.dispatch(fetching.fetchSettingsOfNewHomes());
  // With no homes in the store, none can be missing from the settings, so nothing is fetched.
  await refresh();
  expect(FetchSettings).not.toHaveBeenCalled();
  GetDashboard.mockResolvedValue(dashboardOf("one"));
  await store.dispatch(fetching.fetchDashboard());
  FetchSettings.mockResolvedValue(toSettings({ homes: [homeJson("one")] }));
  await refresh();
  // The first refresh has stored the settings of "one", so the second finds nothing missing and
  // the count stays at one.
  await refresh();
  expect(FetchSettings).toHaveBeenCalledOnce();
});

test("the energy of the current home's energy hubs, for the local day", async () => {
  login("token");
  // The two hubs differ in the serial number, and only the second is expected to be asked for
  // energy data.
  const hubs = [deviceJson("plain"), deviceJson("energy", { serial_number: "9W100000000001" })];
  const homes = [homeDashboardJson("one", { devices: hubs })];
  GetDashboard.mockResolvedValue(new Dashboard({ user: {}, homes }, "one"));
  await store.dispatch(fetching.fetchDashboard());
  // One failing part has to reject the whole, while the request for the graph is still made.
  services.fetchTodaysHomeEnergy.mockRejectedValue(new Error("offline"));
  const fetch = store.dispatch(fetching.initEnergy({ needTodayHomeEnergy: true }));
  await expect(fetch).rejects.toThrow("offline");
  // The exact list of calls shows that "plain" is left out, and that `force` is false when it
  // isn't given.
  expect(services.energyGraphUIFetch.mock.calls).toEqual([
    ["energy", "HOURLY", "2024-03-01", { force: false }],
  ]);
});

// Android knows the background permission since API level 29, so 28 must not ask for it. From 31
// on, the precise location has to be requested together with the coarse one.
test.each([
  ["ios" as const, 0, ["LOCATION_ALWAYS"]],
  ["android" as const, 28, ["ACCESS_FINE_LOCATION"]],
  ["android" as const, 30, ["ACCESS_FINE_LOCATION", "ACCESS_BACKGROUND_LOCATION"]],
  ["android" as const, 31, ["ACCESS_FINE_LOCATION", "ACCESS_BACKGROUND_LOCATION", "ACCESS_COARSE_LOCATION"]],
])("location permissions of %s %s", (os, apiLevel, expected) => {
  expect(fetching.locationPermissions({ os, apiLevel })).toEqual(expected);
});
