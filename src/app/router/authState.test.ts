import { expect, it } from "vitest";

import { type AccountState, type AuthState, initialSlices } from "@/store/rootState";
import { homeDashboard } from "@/store/testing";

import { routeForAuth } from "./authState";

const user: AuthState = { accessToken: "token", email: "aki@example.com" };
const anonymous: AuthState = { accessToken: "token" };
const homeInvite = { token: "t", url: "", user: {}, home: { id: "", name: "" } };
const withHub = { homes: [homeDashboard("one")] };
const withoutHub = { homes: [homeDashboard("one", { devices: [] })] };
const pelmoria = { ...withHub, splashScreen: "pelmoria" };
const start = { initial: true, openedByLink: false };
const later = { initial: false, openedByLink: false };

it.each<[string, AuthState, Partial<AccountState>, typeof start, object | undefined]>([
  ["nobody", anonymous, {}, start, undefined],
  [
    "a changed address without a login",
    { ...anonymous, sentEmail: "a", type: "update" },
    {},
    start,
    undefined,
  ],
  [
    "a login mail is on its way",
    { ...anonymous, sentEmail: "a", type: "login" },
    {},
    later,
    { name: "SetupRoot", params: { screen: "LoginEmailSent", params: { email: "a" }, merge: true } },
  ],
  [
    "a sign-up mail is on its way",
    { ...anonymous, sentEmail: "a", type: "create_account" },
    {},
    start,
    { name: "SetupRoot", params: { screen: "CreateAccountEmailSent", params: { email: "a" } } },
  ],
  ["an invitation", { ...user, homeInvite }, withoutHub, start, { name: "RootJoinHome" }],
  [
    "a start without hubs",
    user,
    withoutHub,
    start,
    { name: "RootSelectOvra", params: { screen: "SelectOvraSeries", params: { home: { id: "one" } } } },
  ],
  ["no hubs, later", user, withoutHub, later, { name: "RootTab" }],
  ["a start", user, withHub, start, { name: "RootTab" }],
  ["a start of the partner's customer", user, pelmoria, start, { name: "RootPelmoriaGlimmoraStartup" }],
  ["the same by a link", user, pelmoria, { ...start, openedByLink: true }, { name: "RootTab" }],
  ["the same, later", user, pelmoria, later, { name: "RootTab" }],
])("%s", (_, auth, account, when, target) => {
  const state = {
    ...initialSlices,
    isAccountRestored: true,
    auth,
    account: { ...initialSlices.account, ...account },
  };
  const action = routeForAuth(state, when);
  if (target) expect(action).toMatchObject({ type: "NAVIGATE", payload: target });
  else expect(action).toBeUndefined();
});
