import { clock } from "../clock";
import { phone } from "../phone";
import { given, perform } from "../recorder";
import type { RouteBCredential, Vault } from "./contract";
import { createRouteBStore, KEY_PREFIX } from "./createRouteBStore";

export type { RouteBCredential };

/** A browser has no place that is safe enough for these passwords, so they last only as long as the page. */
const saved = new Map<string, RouteBCredential>();

const GIVEN_KEY = `${KEY_PREFIX}${Date.UTC(2025, 3, 1, 12)}`;

const vault: Vault = {
  keys: async () => [GIVEN_KEY, ...saved.keys()],
  read: async (key) => (key === GIVEN_KEY ? given("routeBPair") : saved.get(key)),
  async write(key, credential) {
    await perform("routeBStore", "write");
    saved.set(key, credential);
  },
};

export const RouteBAuthStore = createRouteBStore(phone.os, vault, () => clock.now());
