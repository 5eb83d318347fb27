import { beforeEach, expect, it } from "vitest";

import { startApp } from "../support/journey";
import type { App } from "../support/start";
import { sent } from "../support/steps";
import { holdAnswer, quiet } from "../support/traffic";

let app: App;

beforeEach(async () => {
  app = await startApp();
  await home().waitFor();
  await leave();
  await expect.poll(app.panel.listeners).toBe(0);
});

const home = () => app.page.getByRole("button", { name: /^Ceiling light/ });
const leave = () => app.panel.phone({ appState: "background" });
const toFront = () => app.panel.phone({ appState: "active" });
const dashboard = { method: "GET", path: "/3/dashboard" };

const count = async (path: string) => (await sent(app.panel, `GET ${path}`)).length;

/** Freezes or wakes the page, as a browser does with one that nobody looks at. */
async function freeze(state: "frozen" | "active") {
  const session = await app.context.newCDPSession(app.page);
  await session.send("Page.setWebLifecycleState", { state });
}

it("stands there as it was left and can be operated, while everything is fetched behind it", async () => {
  await freeze("frozen");
  await freeze("active");
  const release = await holdAnswer(app.page, "**/api/3/dashboard?*");
  const counts = () => Promise.all([count("/3/dashboard"), count("/2/rules")]);
  const [dashboards, rules] = await counts();
  await toFront();
  await expect.poll(app.panel.listeners).toBe(1);
  await home().click();
  await app.page.getByRole("button", { name: "Off", exact: true }).click();
  await app.page.getByText("Successfully Sent").waitFor();
  expect(await counts()).toEqual([dashboards + 1, rules + 1]);
  release();
  // The held answer is older than the light's new state, so it is asked for again.
  await expect.poll(counts).toEqual([dashboards + 2, rules + 2]);
});

it("asks for a new login when the old one has ended meanwhile", async () => {
  const body = { code: 401_000, message: "Please log in again" };
  await app.panel.fault({ ...dashboard, status: 401, body });
  await toFront();
  await app.page.getByRole("button", { name: "Create Account" }).waitFor();
  expect(await home().count()).toBe(0);
  expect(await app.page.getByRole("alertdialog").count()).toBe(0);
});

it("keeps quiet without a network, and catches up when there is one", async () => {
  await app.panel.phone({ network: { type: "none", isConnected: false, isInternetReachable: false } });
  await app.panel.fault({ ...dashboard, drop: true, times: 2 });
  const dashboards = await count("/3/dashboard");
  await toFront();
  await home().waitFor();
  await expect.poll(() => count("/3/dashboard")).toBe(dashboards + 2);
  // An alert would come after a look at the status page.
  await quiet(app.page);
  expect(await app.page.getByRole("alertdialog").count()).toBe(0);
  expect(await count("/3/dashboard")).toBe(dashboards + 2);
  await app.panel.phone({ network: { type: "wifi", isConnected: true, isInternetReachable: true } });
  await expect.poll(() => count("/3/dashboard")).toBe(dashboards + 3);
});
