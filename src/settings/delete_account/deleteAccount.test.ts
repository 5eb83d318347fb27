import { expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnknownError, APIClientUnsuccessfulResponseError } from "@/api/errors";
import { getInitialSettings } from "@/model/home";
import { RouteBAuthStore } from "@/platform/routeBStore";
import { createTestStore, loginDone } from "@/store/testing";

import { deleteAccount } from "./deleteAccount";

const unanswered = new APIClientUnknownError(0, 4, true, true, true);
const signedOut = new APIClientUnsuccessfulResponseError("", "no session", 1, 401, "", "");
const PAIR = { id: "id", password: "secret" };

it.each([
  ["is done", undefined, undefined, true, {}],
  ["fails", new Error("no"), signedOut, false, { 1: PAIR }],
  ["gets no reply, and the session has ended", unanswered, signedOut, true, {}],
  ["gets no reply, and the account still answers", unanswered, undefined, false, { 1: PAIR }],
  ["gets no reply, nor does the next question", unanswered, unanswered, false, {}],
])("when the deletion %s", async (_, failure, answer, isDone, pairs) => {
  const { store } = createTestStore();
  store.dispatch(loginDone("token", { user: { id: "aki" } }));
  await RouteBAuthStore.setValue(PAIR, "1", "aki");
  const outcome = <Value>(reason: unknown, value: Value) =>
    reason ? Promise.reject(reason) : Promise.resolve(value);
  vi.spyOn(client, "DeleteAccount").mockImplementation(() => outcome(failure, {}));
  vi.spyOn(client, "FetchSettings").mockImplementation(() => outcome(answer, getInitialSettings()));
  const deletion = store.dispatch(deleteAccount()).then(
    () => true,
    () => false,
  );
  expect(await deletion).toBe(isDone);
  expect(await RouteBAuthStore.entries("aki")).toEqual(pairs);
});
