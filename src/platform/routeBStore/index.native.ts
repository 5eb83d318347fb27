import { clock } from "../clock";
import { phone } from "../phone";
import { secureStorage } from "../secureStorage";
import type { RouteBCredential, Vault } from "./contract";
import { createRouteBStore } from "./createRouteBStore";

export type { RouteBCredential };

const place = { service: `${phone.packageId}.route-b` };

// The secure store refuses keys with a colon.
const toStoredKey = (key: string) => key.replace(":", ".");

const vault: Vault = {
  keys: async () => (await secureStorage.getAllKeys(place)).map((key) => key.replace(".", ":")),
  async read(key) {
    const text = await secureStorage.getItem(toStoredKey(key), place);
    return text ? (JSON.parse(text) as RouteBCredential) : undefined;
  },
  write: (key, credential) => secureStorage.setItem(toStoredKey(key), JSON.stringify(credential), place),
};

export const RouteBAuthStore = createRouteBStore(phone.os, vault, () => clock.now());
