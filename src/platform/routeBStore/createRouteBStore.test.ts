import { expect, it } from "vitest";

import type { RouteBCredential } from "./contract";
import { createRouteBStore } from "./createRouteBStore";

const pair = (id: string) => ({ id, password: "secret" });

it("lists every pair that the user has saved, and removes no other user's", async () => {
  const kept = new Map<string, RouteBCredential>();
  const store = createRouteBStore({
    keys: async () => [...kept.keys()],
    read: async (key) => kept.get(key),
    write: async (key, credential) => void kept.set(key, credential),
    remove: async (key) => void kept.delete(key),
  });
  await store.setValue(pair("a"), "1", "aki");
  await store.setValue(pair("b"), "1", "kenji");
  await store.setValue(pair("a"), "2", "aki");
  expect(await store.entries("aki")).toEqual({ 1: pair("a"), 2: pair("a") });

  await store.removeAll("aki");
  expect(await store.entries("aki")).toEqual({});
  expect(await store.entries("kenji")).toEqual({ 1: pair("b") });
});
