import { beforeEach, describe, expect, onTestFinished, test, vi } from "vitest";

import type { JsonObject } from "@/model/json";
import { set } from "@/platform/recorder";

import { ActionType } from "../actionTypes";
import { createAppStore } from "../createAppStore";
import { stillFeatures } from "../rootReducer";
import { initialAccountState, type RootState } from "../rootState";
import type { Services } from "../services";
import {
  applianceItem,
  batteryJson,
  homeDashboard,
  homeDashboardJson,
  homeJson,
  locationAutomationJson,
  memoryStorage,
  loginDone,
} from "../testing";
import type { PersistenceOptions } from "./createPersistence";
import { whenIdle } from "./whenIdle";

const auth = { accessToken: "token", email: "aki@example.com" };

/** Simulates a phone whose storages survive a restart of the application. */
function makePhone(
  records: Record<string, string> = {},
  whenIdle: PersistenceOptions["whenIdle"] = async () => {},
) {
  const storage = memoryStorage(records);
  const secureStorage = memoryStorage();
  const captureException = vi.fn();
  const setAccessToken = vi.fn();
  const launch = () => {
    const persistence = {
      storage,
      secureStorage,
      captureException,
      setAccessToken,
      whenIdle,
    };
    return createAppStore({ persistence, services: () => ({}) as Services });
  };
  return { storage, secureStorage, captureException, setAccessToken, launch };
}

const storedAccount: JsonObject = {
  homes: [homeDashboardJson("one")],
  rules: { home_appliances: [], energy: [] },
  geofenceAutomationsFromEachHome: [],
  selectedTheme: "dark",
};

async function launched(phone: ReturnType<typeof makePhone>) {
  const app = phone.launch();
  await app.start(stillFeatures);
  return app;
}

async function restored(account: JsonObject, version?: number): Promise<RootState["account"]> {
  const phone = makePhone({ root: JSON.stringify({ version, account: { ...storedAccount, ...account } }) });
  phone.secureStorage.records.auth = JSON.stringify(auth);
  return (await launched(phone)).store.getState().account;
}

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(() => {
  vi.spyOn(console, "error").mockImplementation(() => {});
});

describe("restoring", () => {
  test("a first launch reports completion, hands over no token and writes nothing over a record", async () => {
    const phone = makePhone();
    const app = phone.launch();
    const onRestored = vi.fn();
    app.persistor.subscribe(onRestored);
    app.store.dispatch({ type: ActionType.UpdateItemViewed, id: "too early" });
    expect(app.persistor.isRestored()).toBe(false);
    await app.start(stillFeatures);
    expect(onRestored).toHaveBeenCalledOnce();
    expect(app.persistor.isRestored()).toBe(true);
    expect(phone.setAccessToken).not.toHaveBeenCalled();
    expect(phone.storage.records).toEqual({});
  });

  test("a very slow read is waited for, and the client has the token before anybody is told", async () => {
    const phone = makePhone({ root: JSON.stringify({ version: 4, account: storedAccount }) });
    phone.secureStorage.records.auth = JSON.stringify(auth);
    const record = phone.storage.records.root as string;
    let answer = (_text: string) => {};
    phone.storage.getItem = () => new Promise((resolve) => (answer = resolve));
    const app = phone.launch();
    app.persistor.subscribe(() => expect(phone.setAccessToken).toHaveBeenCalledWith("token"));
    const start = app.start(stillFeatures);
    await settle();
    expect(app.store.getState()).toMatchObject({ auth: { isRestored: true }, isAccountRestored: false });
    expect(phone.storage.records.root).toBe(record);
    answer(record);
    await start;
    expect(app.store.getState().account).toMatchObject({ selectedTheme: "dark", currentTheme: "light" });
    expect.assertions(4);
  });

  test("a login that can't be read this time doesn't cost the account", async () => {
    const phone = makePhone({ root: JSON.stringify({ version: 4, account: storedAccount }) });
    phone.secureStorage.getItem = () => Promise.reject(new Error("locked"));
    expect((await launched(phone)).store.getState().account.selectedTheme).toBe("dark");
  });

  test("an iPhone that a geofence wakes before it was unlocked is asked until it hands the login out", async () => {
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    set("appState", "background");
    const phone = makePhone();
    phone.secureStorage.records.auth = JSON.stringify(auth);
    const { getItem } = phone.secureStorage;
    phone.secureStorage.getItem = () => Promise.reject(new Error("locked"));
    const app = phone.launch();
    const start = app.start(stillFeatures);
    await vi.advanceTimersByTimeAsync(60_000);
    expect(app.persistor.isRestored()).toBe(false);
    phone.secureStorage.getItem = getItem;
    set("appState", "active");
    await vi.advanceTimersByTimeAsync(1_000);
    await start;
    expect(app.store.getState().auth).toMatchObject(auth);
  });

  test("an automation that can't be read makes the account unusable, but not the login", async () => {
    const strange = { id: "x", triggers: [{ type: "full moon", trigger: {} }], actions: [] };
    const phone = makePhone({
      root: JSON.stringify({ account: { ...storedAccount, geofenceAutomationsFromEachHome: [strange] } }),
    });
    phone.secureStorage.records.auth = JSON.stringify(auth);
    const state = (await launched(phone)).store.getState();
    expect(state.account).toEqual(initialAccountState);
    expect(state.auth).toMatchObject(auth);
  });

  test("what was written comes back equal, without recommendations and nameless automations", async () => {
    const phone = makePhone();
    phone.secureStorage.records.auth = JSON.stringify(auth);
    const { store } = await launched(phone);
    const dashboard = {
      homes: [homeDashboard("one")],
      home: homeDashboard("one").home,
      dev: { staff: true },
    };
    store.dispatch({ type: ActionType.Dashboard, dashboard });
    store.dispatch({
      type: ActionType.UpdateSettings,
      settings: { ...initialAccountState.settings, homes: [homeDashboard("one").home] },
    });
    const kept = store.getState().account;
    const rules = { home_appliances: [], energy: [{ toJson: () => ({}) }], recommendations: [{}] };
    store.dispatch({
      type: ActionType.Automations,
      automations: rules as never,
      geofenceAutomationsFromEachHome: [],
    });
    await settle();
    const { account } = (await launched(phone)).store.getState();
    expect(account).toEqual(kept);
    expect(account.settings.homes[0]?.users[0]?.joinedAt).toEqual(new Date("2024-01-01"));
  });
});

describe("older layouts", () => {
  const settings = {
    homes: [homeJson("one", { features: ["old"] })],
    smartspeakers: { alexa: { homes: [] }, google: { homes: [] } },
  };
  const banners = { top: [{ id: "b" }], bottom: [] };

  test.each([
    [undefined, []],
    [1, []],
    [2, ["old"]],
    [3, ["old"]],
    [4, ["old"]],
    [5, ["old"]],
  ])("version %s, settings with banners", async (version, features) => {
    const account = await restored({ settings: { ...settings, banners } }, version);
    expect(account.settings.homes[0]?.features).toEqual(features);
  });

  test.each([
    [2, []],
    [3, ["old"]],
  ])("version %s, settings without banners", async (version, features) => {
    const account = await restored({ settings }, version);
    expect(account.settings.homes[0]?.features).toEqual(features);
  });

  test("seen hints move to their new place, where the newer ones win", async () => {
    const seen = { tooltipViewed: { A: true, B: true }, itemViewed: { B: true, C: true }, settings };
    const account = await restored(seen, 3);
    expect(account.itemViewed).toEqual({ A: true, B: true, C: true });
    expect(account).not.toHaveProperty("tooltipViewed");
  });

  test.each(["Invalid date", null, undefined])(
    "the earliest releases, with the update date %s",
    async (date) => {
      const broken = { created_at: "2020-01-01T00:00:00.000Z", updated_at: date };
      const { dashboard, home } = JSON.parse(JSON.stringify(homeDashboardJson("one")));
      Object.assign(dashboard.devices[0], broken);
      const automation = locationAutomationJson("a");
      const movement = {
        id: "",
        type: "movement",
        trigger: { device: { ...dashboard.devices[0] } },
      };
      const account = await restored({
        homes: [{ home, dashboard }],
        rules: [],
        geofenceAutomationsFromEachHome: [{ ...automation, triggers: [movement] }],
        settings,
      });
      expect(account.rules).toEqual({ home_appliances: [], energy: [], recommendations: [] });
      const created = new Date(broken.created_at);
      expect(account.homes[0]?.dashboard.devices[0]?.updatedAt).toEqual(created);
      expect(account.geofenceAutomationsFromEachHome[0]?.triggers[0]).toMatchObject({
        trigger: { device: { updatedAt: created } },
      });
    },
  );
});

describe("writing", () => {
  const see = (id: string) => ({ type: ActionType.UpdateItemViewed, id });
  const login = loginDone("token", { email: auth.email });
  const reading = (val: number) => ({
    type: ActionType.StreamSensor,
    sensor: { device: { id: "hub" }, metric: "te", val, createdAt: new Date() },
  });
  const seenIn = (text: string | undefined) => Object.keys(JSON.parse(text ?? "{}").account.itemViewed ?? {});

  /** Holds every write until it is let through. */
  function holdWrites(phone: ReturnType<typeof makePhone>) {
    const held: (() => void)[] = [];
    const { setItem } = phone.storage;
    phone.storage.setItem = (key, value) =>
      new Promise((resolve) => held.push(() => resolve(setItem(key, value))));
    return held;
  }

  test("one write at a time, and of those that wait only the newest", async () => {
    const phone = makePhone();
    const { store } = await launched(phone);
    const held = holdWrites(phone);
    store.dispatch(see("A"));
    await settle();
    for (const id of ["B", "C", "D"]) store.dispatch(see(id));
    await settle();
    expect(held).toHaveLength(1);
    held[0]?.();
    await settle();
    expect(held).toHaveLength(2);
    expect(seenIn(phone.storage.records.root)).toEqual(["A"]);
    held[1]?.();
    await settle();
    expect(held).toHaveLength(2);
    expect(seenIn(phone.storage.records.root)).toEqual(["A", "B", "C", "D"]);
  });

  test("changes wait for a refresh, readings far longer, and neither when the application or the account is left", async () => {
    const phone = makePhone({}, whenIdle);
    const { store, persistor } = await launched(phone);
    const setItem = vi.spyOn(phone.storage, "setItem");
    const home = homeDashboard("家", { controls: [applianceItem(batteryJson("battery"))] });
    store.dispatch({ type: ActionType.Dashboard, dashboard: { homes: [home], home: home.home } });
    await settle();
    expect(setItem).toHaveBeenCalledOnce();

    let endStart = () => {};
    persistor.writeAfter(new Promise<void>((resolve) => (endStart = resolve)));
    store.dispatch(see("A"));
    await settle();
    expect(setItem).toHaveBeenCalledOnce();
    endStart();
    await settle();
    expect(seenIn(phone.storage.records.root)).toEqual(["A"]);

    for (let val = 0; val < 30; val++) store.dispatch(reading(val));
    store.dispatch({ type: ActionType.EchonetLiteState, applianceId: "battery", state: { charge: 50 } });
    persistor.writeAfter(new Promise(() => {}));
    store.dispatch(see("B"));
    await settle();
    expect(setItem).toHaveBeenCalledTimes(2);
    set("appState", "background");
    await settle();
    set("appState", "active");
    const { account } = JSON.parse(phone.storage.records.root ?? "");
    expect(Object.keys(account.itemViewed)).toEqual(["A", "B"]);
    expect(account.homes[0].home.name).toBe("home 家");
    expect(account.homes[0].dashboard.devices[0].newest_events.te.val).toBe(29);

    // A logout waits for nothing.
    store.dispatch(see("C"));
    await persistor.purge();
    expect(phone.storage.records).toEqual({});
  });

  test("a failed write is reported once, and the next change writes again", async () => {
    const phone = makePhone();
    const { store } = await launched(phone);
    const { setItem } = phone.storage;
    phone.storage.setItem = () => Promise.reject(new Error("disk full"));
    store.dispatch(see("A"));
    await settle();
    expect(phone.captureException).toHaveBeenCalledOnce();
    phone.storage.setItem = setItem;
    store.dispatch(see("B"));
    await settle();
    expect(seenIn(phone.storage.records.root)).toEqual(["A", "B"]);
  });

  test("after a logout neither a late write nor a late answer brings the account back", async () => {
    const phone = makePhone();
    const { store, persistor } = await launched(phone);
    store.dispatch(login);
    await settle();
    const held = holdWrites(phone);
    store.dispatch(see("old"));
    await settle();
    let answer = () => {};
    const late = store.dispatch(async (dispatch) => {
      await new Promise<void>((resolve) => (answer = resolve));
      dispatch(login);
      dispatch((again) => again(see("late")));
    });
    const purge = persistor.purge();
    store.dispatch(see("old, too"));
    held.shift()?.();
    await purge;
    expect([phone.storage.records, phone.secureStorage.records]).toEqual([{}, {}]);

    store.dispatch({ type: ActionType.Reset });
    answer();
    await late;
    await settle();
    held.shift()?.();
    await settle();
    expect(held).toEqual([]);
    expect(store.getState().auth).toEqual({ isRestored: true });
    const next = (await launched(phone)).store.getState();
    expect(next.account).toEqual(initialAccountState);
    expect(next.auth).toEqual({ isRestored: true });

    // The next login is stored again.
    store.dispatch(login);
    await settle();
    expect((await launched(phone)).store.getState().auth).toMatchObject(auth);
  });

  test("nor do readings that still wait to be written", async () => {
    const phone = makePhone();
    const { store, persistor } = await launched(phone);
    const home = homeDashboard("one");
    store.dispatch({ type: ActionType.Dashboard, dashboard: { homes: [home], home: home.home } });
    store.dispatch(reading(21));
    await persistor.purge();
    set("appState", "background");
    await settle();
    set("appState", "active");
    expect(phone.storage.records).toEqual({});
  });

  test("killed at any step of a login, a change or a logout, the phone starts with a whole state", async () => {
    const operations = async (phone: ReturnType<typeof makePhone>) => {
      const { store, persistor } = await launched(phone);
      store.dispatch(login);
      await settle();
      store.dispatch({
        type: ActionType.Dashboard,
        dashboard: { homes: [homeDashboard("one")], home: homeDashboard("one").home },
      });
      await settle();
      store.dispatch(see("A"));
      await settle();
      await persistor.purge().catch(() => {});
      store.dispatch({ type: ActionType.Reset });
      await settle();
    };
    const seen = new Set<string>();
    for (let lastStep = 0; lastStep < 10; lastStep += 1) {
      const phone = makePhone();
      let steps = 0;
      for (const storage of [phone.storage, phone.secureStorage]) {
        const { setItem, removeItem } = storage;
        // The writes that the killed process still had waiting never happen.
        storage.setItem = async (key, value) => {
          if ((steps += 1) <= lastStep) await setItem(key, value);
        };
        storage.removeItem = async (key) => {
          if ((steps += 1) <= lastStep) await removeItem(key);
        };
      }
      await operations(phone);
      const state = (await launched(phone)).store.getState();
      const isLoggedIn = Boolean(state.auth.accessToken);
      const hasHomes = state.account.homes.length > 0;
      // Without a login no trace of the account may be left.
      expect(isLoggedIn || !hasHomes, `after step ${lastStep}`).toBe(true);
      seen.add(`${isLoggedIn ? "in" : "out"} ${hasHomes ? "with" : "without"} homes`);
    }
    expect([...seen].toSorted()).toEqual(["in with homes", "in without homes", "out without homes"]);
  });
});
