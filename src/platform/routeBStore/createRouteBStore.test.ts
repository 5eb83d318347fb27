import { expect, it } from "vitest";

import type { RouteBCredential } from "./contract";
import { createRouteBStore } from "./createRouteBStore";

const pair = (id: string) => ({ id, password: "secret" });

function storeOf(os: "android" | "ios") {
  const kept = new Map<string, RouteBCredential>([
    ["rba:", pair("no key")],
    ["login", pair("foreign")],
  ]);
  let now = 1_700_000_000_000;
  const vault = {
    keys: async () => [...kept.keys()],
    read: async (key: string) => kept.get(key),
    write: async (key: string, credential: RouteBCredential) => void kept.set(key, credential),
  };
  return createRouteBStore(os, vault, () => (now += 1));
}

it("lists on iOS every saved pair and nothing else", async () => {
  const store = storeOf("ios");
  await store.setValue(pair("a"), "1");
  await store.setValue(pair("a"), "2");
  expect(await store.entries()).toEqual({ 1: pair("a"), 2: pair("a") });
  await expect(store.getCredential()).rejects.toThrow("Not supported on this platform");
});

it("offers on Android the pair that was saved last", async () => {
  const store = storeOf("android");
  await expect(store.getCredential()).rejects.toThrow("No credential");
  await store.saveCredential(pair("a"));
  await store.saveCredential(pair("b"));
  expect(await store.getCredential()).toEqual(pair("b"));
});
