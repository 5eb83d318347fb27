/*
 * Saves a pair through the thunks against a test store and reads it back, first as the same user
 * and then as another.
 */
import { expect, it } from "vitest";

import { clock } from "@/platform/clock";
import { createTestStore, loginDone } from "@/store/testing";

import { listPairs, storePair } from "./storedPairs";

it("offers a stored pair with the time of saving, to the user who saved it alone", async () => {
  const { store } = createTestStore();
  const login = (id: string) => store.dispatch(loginDone(`token of ${id}`, { user: { id } }));
  const pair = { id: "id", password: "secret" };
  const before = clock.now();
  login("haruka");
  await store.dispatch(storePair(pair));
  const offered = await store.dispatch(listPairs());
  expect(offered).toEqual([{ ...pair, savedAt: expect.any(Number) }]);
  expect(offered[0]?.savedAt).toBeGreaterThanOrEqual(before);

  // The store stays the same and only the signed-in user changes, so the empty list shows that
  // pairs are kept per user.
  login("kenji");
  expect(await store.dispatch(listPairs())).toEqual([]);
});
