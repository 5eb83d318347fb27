import { phone } from "../phone";
import { secureStorage } from "../secureStorage";
import type { RouteBCredential } from "./contract";
import { createRouteBStore } from "./createRouteBStore";

export type { RouteBCredential };

const place = { service: `${phone.packageId}.route-b` };

export const RouteBAuthStore = createRouteBStore({
  keys: () => secureStorage.getAllKeys(place),
  async read(key) {
    const text = await secureStorage.getItem(key, place);
    return text ? (JSON.parse(text) as RouteBCredential) : undefined;
  },
  write: (key, credential) => secureStorage.setItem(key, JSON.stringify(credential), place),
  remove: (key) => secureStorage.removeItem(key, place),
});
