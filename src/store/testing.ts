import { type HomeDashboard, toHomeDashboard, type User } from "@/model/home";
import type { JsonObject } from "@/model/json";

import { Actions } from "./action";
import { createAppStore } from "./createAppStore";
import { stillFeatures } from "./rootReducer";
import type { Services } from "./services";

/** These helpers build the smallest records that the cloud could send, for any test that uses the store. */
export const deviceJson = (id: string, more: JsonObject = {}): JsonObject => ({
  id,
  name: `hub ${id}`,
  created_at: "2024-01-01T00:00:00.000Z",
  updated_at: "2024-02-01T00:00:00.000Z",
  firmware_version: "Ovra/2.0.0",
  mac_address: "00:00:00:00:00:01",
  serial_number: "3W000000000001",
  online: true,
  newest_events: { te: { val: 20, created_at: "2024-02-01T00:00:00Z" } },
  ...more,
});

const modelJson = {
  id: "m",
  manufacturer: "",
  remote_name: "",
  series: "",
  name: "",
  image: "",
  country: "JP",
};

const applianceJson = (type: string, id: string, own: JsonObject): JsonObject => ({
  id,
  type,
  nickname: id,
  image: "",
  device: deviceJson("hub"),
  model: modelJson,
  ...own,
});

export const airConJson = (id: string) =>
  applianceJson("AC", id, {
    settings: { temp: "26", mode: "cool", vol: "auto", dir: "auto", dirh: "", button: "" },
    aircon: { range: { modes: {}, fixedButtons: [] }, tempUnit: "c" },
  });

export const lightJson = (id: string) =>
  applianceJson("LIGHT", id, { signals: [], light: { buttons: [], state: { power: "on" } } });

export const batteryJson = (id: string) =>
  applianceJson("EL_STORAGE_BATTERY", id, { echonetlite: { state: { charge: 10, mode: "auto" } } });

export const applianceItem = (payload: JsonObject): JsonObject => ({ type: "appliance", payload });

export const sceneItem = (id: string): JsonObject => ({
  type: "scene",
  payload: { id, name: id, actions: [] },
});

export const homeJson = (id: string, more: JsonObject = {}): JsonObject => ({
  id,
  name: `home ${id}`,
  users: [
    {
      id: "user",
      nickname: "Aki",
      role: "owner",
      location_state: "at_home",
      joined_at: "2024-01-01T00:00:00.000Z",
    },
  ],
  features: [],
  area: 3,
  ...more,
});

interface DashboardParts {
  devices?: JsonObject[];
  controls?: JsonObject[];
  widgets?: JsonObject[];
}

export const homeDashboardJson = (
  id: string,
  { devices, controls, widgets }: DashboardParts = {},
): JsonObject => ({
  home: homeJson(id),
  dashboard: {
    devices: devices ?? [deviceJson("hub")],
    updatable_devices: [],
    controls: controls ?? [],
    widgets: widgets ?? [],
  },
});

export const homeDashboard = (id: string, parts?: DashboardParts): HomeDashboard =>
  toHomeDashboard(homeDashboardJson(id, parts));

export const locationAutomationJson = (id: string, users = ["user"]): JsonObject => ({
  id,
  name: id,
  home: "one",
  is_active: true,
  triggers: [
    {
      id: "",
      type: "location_enter",
      trigger: { identifier: `${id} place`, radius: 100, latitude: 35, longitude: 139, users },
    },
  ],
  actions: [],
});

export const loginDone = (
  access_token: string,
  { email, user }: { email?: string; user?: Partial<User> } = {},
) =>
  Actions.LoginDone({
    res: { account: { email }, session: { access_token }, dashboard: { user, devices: [] } },
  });

/** A test can replace this storage's methods to make them slow or faulty. */
export function memoryStorage(records: Record<string, string> = {}) {
  return {
    records,
    getItem: async (key: string): Promise<string | null> => records[key] ?? null,
    setItem: async (key: string, value: string): Promise<void> => {
      records[key] = value;
    },
    removeItem: async (key: string): Promise<void> => {
      delete records[key];
    },
  };
}

/**
 * Creates a separate store with empty storages. Call `await start()` first when the stored records matter.
 */
export function createTestStore(services: Partial<Services> = {}) {
  const storage = memoryStorage();
  const secureStorage = memoryStorage();
  const app = createAppStore({
    services: () => services as Services,
    persistence: {
      storage,
      secureStorage,
      captureException: () => {},
      setAccessToken: () => {},
      whenIdle: () => Promise.resolve(),
    },
  });
  return { ...app, start: () => app.start(stillFeatures), storage, secureStorage };
}
