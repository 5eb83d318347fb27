import { beforeEach, describe, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnsuccessfulResponseError } from "@/api/errors";
import { Dashboard, toSettings } from "@/model/home";
import { GlobalNav } from "@/navigation/globalNav";
import { ActionType } from "@/store/actionTypes";
import { emptyRules } from "@/store/rootState";
import { type Services, services, setServices } from "@/store/services";
import { store } from "@/store/store";
import { deviceJson, homeDashboardJson, homeJson, loginDone } from "@/store/testing";

import { prepareAccountDataIfNeed, startup } from "./startup";

const asked: string[] = [];
const answer = <Value>(name: string, value: Value) => {
  asked.push(name);
  return Promise.resolve(value);
};
const dashboardIn = (temp_unit: "c" | "f") =>
  new Dashboard({ user: { id: "user", temp_unit }, homes: [homeDashboardJson("one")] }, "one");
const GetDashboard = vi.spyOn(client, "GetDashboard");
const refusal = (status: number) => new APIClientUnsuccessfulResponseError("", "no", 1, status, "", "");

const login = (email?: string) => store.dispatch(loginDone("token", { email, user: { temp_unit: "f" } }));

beforeEach(() => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  GetDashboard.mockReset().mockImplementation(() => answer("dashboard", dashboardIn("f")));
  vi.spyOn(client, "GetAutomations").mockImplementation(() => answer("automations", emptyRules()));
  vi.spyOn(client, "GetGeofenceAutomationsFromEachHome").mockImplementation(() => answer("geofences", []));
  vi.spyOn(client, "FetchSettings").mockImplementation(() =>
    answer("settings", toSettings({ homes: [homeJson("one")] })),
  );
  vi.spyOn(client, "GetDiscover").mockImplementation(() => answer("discover", {} as never));
  vi.spyOn(client, "SetTempUnitHeader").mockImplementation((unit) => void asked.push(`unit ${unit}`));
  setServices({
    syncGeofences: async (automations: unknown[]) => automations,
    fetchTodaysHomeEnergy: () => answer("energy", undefined),
    now: () => new Date(1000),
  } as Partial<Services> as Services);
  store.dispatch({ type: ActionType.Reset });
  asked.length = 0;
});

it("the start fetches everything of an account, and the settings while they lack a home", async () => {
  login("aki@example.com");
  await store.dispatch(startup());
  const all = ["dashboard", "geofences", "automations", "settings", "discover", "energy"];
  expect(asked).toEqual(["unit f", ...all]);
  expect(store.getState()).toMatchObject({ startup: { startupAt: 1000 }, account: { home: { id: "one" } } });

  asked.length = 0;
  await store.dispatch(prepareAccountDataIfNeed());
  expect(asked[0]).toBe("unit f");
  expect(new Set(asked.slice(1))).toEqual(new Set(all.filter((name) => name !== "settings")));
  expect(asked).toHaveLength(all.length);
});

it("everything is fetched again in a unit that was chosen on another phone", async () => {
  login("aki@example.com");
  GetDashboard.mockImplementation(() => answer("dashboard", dashboardIn("c")));
  await store.dispatch(startup());
  expect(asked.filter((name) => /unit|dashboard/.test(name))).toEqual([
    "unit f",
    "dashboard",
    "unit c",
    "dashboard",
  ]);
});

it("with a stored home nothing waits for an earlier answer", async () => {
  login("aki@example.com");
  await store.dispatch(startup());
  asked.length = 0;
  const silence = () => new Promise<never>(() => {});
  GetDashboard.mockImplementation(silence);
  void store.dispatch(prepareAccountDataIfNeed());
  await vi.waitFor(() =>
    expect(asked.toSorted()).toEqual(["automations", "discover", "energy", "geofences", "unit f"]),
  );
});

describe("what the dashboard names anew", () => {
  const energyHub = (id: string) => deviceJson(id, { serial_number: "9W100000000001" });
  const withHubs = (home: string, ...ids: string[]) =>
    new Dashboard({ user: {}, homes: [homeDashboardJson(home, { devices: ids.map(energyHub) })] }, home);
  /** The cloud refuses whatever is asked about a home or hub that is gone. */
  const unlessGone =
    <Answer>(answer?: Answer) =>
    async (id: unknown) => {
      if (id === "one" || id === "deleted") throw refusal(404);
      return answer as Answer;
    };
  const graphs = vi.fn<Services["energyGraphUIFetch"]>();

  beforeEach(async () => {
    login("aki@example.com");
    GetDashboard.mockResolvedValueOnce(withHubs("one", "deleted"));
    graphs.mockReset().mockResolvedValue();
    setServices({ ...services(), energyGraphUIFetch: graphs });
    await store.dispatch(startup());
    graphs.mockClear();
  });

  it("a hub that was added elsewhere gets its energy", async () => {
    GetDashboard.mockResolvedValueOnce(withHubs("one", "deleted", "added"));
    await store.dispatch(prepareAccountDataIfNeed());
    expect(graphs.mock.calls.map(([id]) => id)).toContain("added");
  });

  it("a home and a hub that were deleted elsewhere don't end the start", async () => {
    GetDashboard.mockResolvedValueOnce(withHubs("two", "hub"));
    vi.spyOn(client, "GetAutomations").mockImplementation(unlessGone(emptyRules()));
    const GetDiscover = vi.spyOn(client, "GetDiscover").mockImplementation(unlessGone());
    graphs.mockImplementation(unlessGone());
    await store.dispatch(prepareAccountDataIfNeed());
    expect(store.getState().account.home?.id).toBe("two");
    expect(GetDiscover).toHaveBeenLastCalledWith("two");
  });

  it("any other refusal ends it", async () => {
    GetDashboard.mockResolvedValueOnce(withHubs("one", "deleted"));
    graphs.mockRejectedValue(refusal(500));
    await expect(store.dispatch(prepareAccountDataIfNeed())).rejects.toThrow("no");
  });
});

it("nothing is fetched without an account, or before a first set-up has closed", async () => {
  await store.dispatch(startup());
  login();
  await store.dispatch(startup());
  login("aki@example.com");
  const state = { index: 2, routes: [] };
  const listeners = new Set<() => void>();
  const addListener = (_event: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  GlobalNav.navigationRef.current = { getRootState: () => state, addListener } as never;
  const goTo = (index: number) => {
    state.index = index;
    for (const listener of listeners) listener();
  };
  await store.dispatch(prepareAccountDataIfNeed());
  await store.dispatch(prepareAccountDataIfNeed());
  goTo(3);
  goTo(2);
  expect(asked).toEqual([]);
  goTo(1);
  goTo(0);
  await vi.waitFor(() => expect(asked).toContain("energy"));
  expect(asked.filter((name) => name === "dashboard")).toHaveLength(1);
});

it("the settings are fetched again while they are open", async () => {
  login("aki@example.com");
  await store.dispatch(startup());
  asked.length = 0;
  const state = { index: 1, routes: [{ name: "RootTab" }, { name: "RootSettings" }] };
  GlobalNav.navigationRef.current = { getRootState: () => state } as never;
  await store.dispatch(prepareAccountDataIfNeed());
  expect(asked).toContain("settings");
});

it("a login that has ended logs out; any other failure is the caller's", async () => {
  login("aki@example.com");
  GetDashboard.mockRejectedValueOnce(refusal(500));
  await expect(store.dispatch(prepareAccountDataIfNeed())).rejects.toThrow("no");
  expect(store.getState().logout.needLogout).toBe(false);
  GetDashboard.mockRejectedValueOnce(refusal(401));
  await store.dispatch(prepareAccountDataIfNeed());
  expect(store.getState().logout.needLogout).toBe(true);
});

it("a late refusal of the old login doesn't end the next one", async () => {
  login("aki@example.com");
  let refuse = () => {};
  GetDashboard.mockReturnValueOnce(new Promise((_resolve, reject) => (refuse = () => reject(refusal(401)))));
  const late = store.dispatch(prepareAccountDataIfNeed());
  await vi.waitFor(() => expect(GetDashboard).toHaveBeenCalled());
  store.dispatch({ type: ActionType.Reset });
  login("kenji@example.com");
  refuse();
  await late;
  expect(store.getState()).toMatchObject({
    logout: { needLogout: false },
    auth: { email: "kenji@example.com" },
  });
});
