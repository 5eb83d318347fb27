import { beforeEach, describe, expect, test, vi } from "vitest";

import { client } from "@/api/client";
import {
  APIClientUnknownError,
  APIClientUnsuccessfulResponseError,
  HasAccountError,
  HttpFailure,
  InvalidEmailError,
} from "@/api/errors";
import { LoginDashboard } from "@/model/home";
import { GlobalNav } from "@/navigation/globalNav";

import { ActionType } from "../../actionTypes";
import type { Services } from "../../services";
import { createTestStore, deviceJson, homeDashboard, loginDone } from "../../testing";
import { WrappedError } from "../failures";
import * as session from "./session";

const answer = (access_token: string, email?: string) => ({
  account: { ...(email && { email }) },
  session: { access_token },
  dashboard: new LoginDashboard({ user: { id: "user" }, devices: [] }),
});

const services = {
  prepareAccountData: vi.fn<Services["prepareAccountData"]>(),
  getGeofences: vi.fn<Services["getGeofences"]>(),
  removeGeofence: vi.fn<Services["removeGeofence"]>(),
};
const SetAccessToken = vi.spyOn(client, "SetAccessToken");
const CreateUser = vi.spyOn(client, "CreateUser");
const loginWithMagicLink = vi.spyOn(client, "loginWithMagicLink");
const navigate = vi.fn();

const email = "aki@example.com";
let store: ReturnType<typeof createTestStore>["store"];

beforeEach(() => {
  vi.resetAllMocks();
  vi.spyOn(console, "log").mockImplementation(() => {});
  vi.spyOn(console, "error").mockImplementation(() => {});
  CreateUser.mockResolvedValue(answer("anonymous"));
  services.prepareAccountData.mockResolvedValue();
  services.getGeofences.mockResolvedValue([]);
  services.removeGeofence.mockResolvedValue();
  ({ store } = createTestStore(services));
});

test("one anonymous user is made, and only where there is no login", async () => {
  await store.dispatch(session.ensureUserAndSessionExists());
  await store.dispatch(session.ensureUserAndSessionExists());
  expect(CreateUser).toHaveBeenCalledOnce();
  expect(SetAccessToken).toHaveBeenLastCalledWith("anonymous");
  expect(store.getState()).toMatchObject({
    auth: { accessToken: "anonymous" },
    account: { user: { id: "user" } },
  });
});

describe("creating an account", () => {
  const valid = { is_valid: true, has_account: false, address: email };
  const refusal = (code: number) => new APIClientUnsuccessfulResponseError("", "no", code, 400, "", "");
  const noNetwork = new APIClientUnknownError(0, 2, false, false);

  test.each([
    ["a taken address", { ...valid, has_account: true }, undefined, HasAccountError],
    ["a strange address", { ...valid, is_valid: false }, undefined, InvalidEmailError],
    ["an address taken meanwhile", valid, refusal(400002), HasAccountError],
    ["another refusal", valid, refusal(1), APIClientUnsuccessfulResponseError],
    ["no network", valid, noNetwork, WrappedError],
  ])("%s", async (_, validity, failure, kind) => {
    vi.spyOn(client, "ValidateEmail").mockResolvedValue(validity);
    vi.spyOn(client, "CreateAccount").mockRejectedValue(failure);
    const creation = store.dispatch(session.createAccount({ nickname: "Aki", email }));
    await expect(creation).rejects.toBeInstanceOf(kind);
    expect(store.getState().auth.sentEmail).toBeUndefined();
  });

  test("the mail's link may have worked although its answer was lost", async () => {
    const lost = new HttpFailure("Network Error");
    vi.spyOn(client, "CreateAccountWithMagicLink").mockRejectedValue(lost);
    vi.spyOn(client, "ValidateEmail").mockResolvedValueOnce({ ...valid, has_account: true });
    store.dispatch({ type: ActionType.CreateAccountRequest, email });
    const open = () => store.dispatch(session.createAccountWithMagicLink("code"));
    await expect(open()).rejects.toBeInstanceOf(HasAccountError);
    vi.mocked(client.ValidateEmail).mockResolvedValue(valid);
    await expect(open()).rejects.toBe(lost);

    // The user has asked for a login with another address since.
    vi.mocked(client.ValidateEmail).mockResolvedValue({ ...valid, has_account: true });
    store.dispatch({ type: ActionType.LoginRequest, email: "other@example.com" });
    await expect(open()).rejects.toBe(lost);
  });

  test("the mail's link signs in, and the client has the new token at once", async () => {
    vi.spyOn(client, "ValidateEmail").mockResolvedValue(valid);
    vi.spyOn(client, "CreateAccount").mockResolvedValue({});
    vi.spyOn(client, "CreateAccountWithMagicLink").mockResolvedValue(answer("token", email));
    await expect(store.dispatch(session.createAccount({ nickname: "Aki", email }))).resolves.toBe(email);
    expect(store.getState().auth).toMatchObject({ sentEmail: email, type: "create_account" });
    await store.dispatch(session.createAccountWithMagicLink("code"));
    expect(store.getState().auth).toEqual({ accessToken: "token", email });
    expect(SetAccessToken).toHaveBeenLastCalledWith("token");
  });
});

describe("the login link", () => {
  const { home } = homeDashboard("one");
  const withHubs = (devices: number) => {
    const hubs = Array.from({ length: devices }, (_, index) => deviceJson(`hub ${index}`));
    store.dispatch({
      type: ActionType.Dashboard,
      dashboard: { homes: [homeDashboard("one", { devices: hubs })], home },
    });
  };

  beforeEach(() => {
    GlobalNav.makeReady();
    GlobalNav.navigationRef.current = { dispatch: navigate, getRootState: () => undefined } as never;
    loginWithMagicLink.mockResolvedValue(answer("token", email));
  });

  test.each([
    ["with hubs", 1, undefined, { name: "RootTab" }],
    ["without hubs", 0, undefined, { name: "RootSelectOvra", params: { params: { home } } }],
    ["with an invitation", 1, "invitation", { name: "RootJoinHome" }],
  ])("%s", async (_, hubs, invitation, target) => {
    if (invitation) {
      vi.spyOn(client, "GetHomeInvite").mockRejectedValue(new Error("gone"));
      await expect(store.dispatch(session.setHomeInvite(invitation))).rejects.toThrow("gone");
      expect(store.getState().auth.homeInvite).toMatchObject({ token: invitation, home: { id: "" } });
    }
    services.prepareAccountData.mockImplementation(async () => withHubs(hubs));
    await store.dispatch(session.loginWithMagicLink("secret"));
    expect(navigate.mock.lastCall?.[0]).toMatchObject({ payload: target });
    expect(store.getState()).toMatchObject({
      auth: { accessToken: "token", email },
      emailAuth: { loading: false },
    });
  });

  test("a refused link ends the wait, and its token is in no log line", async () => {
    loginWithMagicLink.mockRejectedValue(
      new HttpFailure("/1/emails/secret", { response: { status: 401 } } as never),
    );
    const login = store.dispatch(session.loginWithMagicLink("secret"));
    expect(store.getState().emailAuth.loading).toBe(true);
    await expect(login).rejects.toBeInstanceOf(HttpFailure);
    expect(store.getState().emailAuth.loading).toBe(false);
    expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain("secret");
  });
});

test.each([
  ["an account has it", true, "new@example.com"],
  ["nobody has it", false, email],
])("a new address whose confirmation got no answer counts if %s", async (_, has_account, expected) => {
  store.dispatch(loginDone("token", { email }));
  store.dispatch({ type: ActionType.UpdateEmailRequest, email: "new@example.com" });
  vi.spyOn(client, "UpdateEmailWithMagicLink").mockRejectedValue(new Error("Network Error"));
  vi.spyOn(client, "ValidateEmail").mockResolvedValue({ has_account, is_valid: true, address: "" });
  await store.dispatch(session.updateEmailWithMagicLink("code")).catch(() => {});
  expect(store.getState().auth.email).toBe(expected);
});

test.each([
  [401, false],
  [404, true],
])("an invitation that is answered with %i counts as refused: %s", async (status, isRefused) => {
  const failure = new APIClientUnsuccessfulResponseError("", "no", 1, status, "", "");
  vi.spyOn(client, "GetHomeInvite").mockRejectedValue(failure);
  await expect(store.dispatch(session.setHomeInvite("invitation"))).rejects.toBe(failure);
  expect(store.getState().auth.homeInvite).toMatchObject({ isRefused });
});

test("a login whose answer comes after a logout leaves neither store nor client signed in", async () => {
  loginWithMagicLink.mockResolvedValue(answer("late", email));
  const late = store.dispatch(session.loginWithMagicLink("secret"));
  store.dispatch({ type: ActionType.Reset });
  await late;
  expect(store.getState().auth.accessToken).toBeUndefined();
  expect(SetAccessToken).not.toHaveBeenCalled();
});

test("a logout ends the session even when neither geofences nor records can be removed", async () => {
  store.dispatch({ type: ActionType.LoginDone, res: answer("token", email) });
  const entry = homeDashboard("one");
  store.dispatch({ type: ActionType.Dashboard, dashboard: { homes: [entry], home: entry.home } });
  services.getGeofences.mockResolvedValue([{ identifier: "one" }, { identifier: "two" }]);
  services.removeGeofence.mockRejectedValue(new Error("denied"));
  await store.dispatch(session.resetState(() => Promise.reject(new Error("locked"))));
  expect(services.removeGeofence.mock.calls).toEqual([["one"], ["two"]]);
  expect(SetAccessToken).toHaveBeenLastCalledWith("");
  expect(store.getState()).toMatchObject({ auth: {}, account: { homes: [] } });
});

test("a logout removes the stored login before anything else, and the next login outlasts a restart", async () => {
  const phone = createTestStore(services);
  const storedToken = () => JSON.parse(phone.secureStorage.records.auth ?? "{}").accessToken;
  const logIn = (token: string) => phone.store.dispatch(loginDone(token, { email, user: { id: token } }));
  await phone.start();
  logIn("first");
  await vi.waitFor(() => expect(storedToken()).toBe("first"));
  let storedMeanwhile: unknown;
  services.getGeofences.mockImplementation(async () => {
    storedMeanwhile = [{ ...phone.secureStorage.records }, { ...phone.storage.records }];
    return [];
  });
  await phone.store.dispatch(session.resetState(() => phone.persistor.purge()));
  expect(storedMeanwhile).toEqual([{}, {}]);

  logIn("second");
  await vi.waitFor(() => expect(storedToken()).toBe("second"));
  const restarted = createTestStore();
  Object.assign(restarted.storage.records, phone.storage.records);
  Object.assign(restarted.secureStorage.records, phone.secureStorage.records);
  await restarted.start();
  expect(restarted.store.getState()).toMatchObject({
    auth: { accessToken: "second", email },
    account: { user: { id: "second" } },
  });
});
