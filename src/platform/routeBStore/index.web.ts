import { given, perform } from "../recorder";
import type { RouteBCredential, RouteBStore } from "./contract";
import { createRouteBStore } from "./createRouteBStore";

export type { RouteBCredential };

/** A browser has no place that is safe enough for these passwords, so they last only as long as the page. */
const saved = new Map<string, RouteBCredential>();

const store = createRouteBStore({
  keys: async () => [...saved.keys()],
  read: async (key) => saved.get(key),
  async write(key, credential) {
    await perform("routeBStore", "write");
    saved.set(key, credential);
  },
  remove: async (key) => void saved.delete(key),
});

const GIVEN_KEY = String(Date.UTC(2025, 3, 1, 12));

export const RouteBAuthStore: RouteBStore = {
  ...store,
  async entries(userId) {
    const pair = given("routeBPair");
    return { ...(pair && { [GIVEN_KEY]: pair }), ...(await store.entries(userId)) };
  },
};
