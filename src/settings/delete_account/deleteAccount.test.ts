import { expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { RouteBAuthStore } from "@/platform/routeBStore";
import { createTestStore, loginDone } from "@/store/testing";

import { deleteAccount } from "./deleteAccount";

it("removes the user's Route B pairs once the cloud has deleted the account", async () => {
  const { store } = createTestStore();
  store.dispatch(loginDone("token", { user: { id: "aki" } }));
  const pair = { id: "id", password: "secret" };
  await RouteBAuthStore.setValue(pair, "1", "aki");
  vi.spyOn(client, "DeleteAccount").mockRejectedValueOnce(new Error("no")).mockResolvedValue({});
  await expect(store.dispatch(deleteAccount())).rejects.toThrow("no");
  expect(await RouteBAuthStore.entries("aki")).toEqual({ 1: pair });
  await store.dispatch(deleteAccount());
  expect(await RouteBAuthStore.entries("aki")).toEqual({});
});
