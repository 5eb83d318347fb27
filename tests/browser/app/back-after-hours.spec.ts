import { afterEach, beforeEach, expect, it } from "vitest";

import { start } from "../support/start";

let app: Awaited<ReturnType<typeof start>>;

beforeEach(async () => {
  app = await start();
  await home().waitFor();
  await leave();
});
afterEach(() => app.close());

const home = () => app.page.getByRole("button", { name: /^Ceiling light/ });
const leave = () => app.panel.phone({ appState: "background" });
const comeBack = () => app.panel.phone({ appState: "active" });
const connections = async () => (await app.panel.event({ type: "ping" })).connections;
const dashboard = { method: "GET", path: "/3/dashboard" };

async function countRequests(path: string) {
  const requests = await app.panel.requests();
  return requests.filter((request) => request.path.endsWith(path)).length;
}

/** Freezes or wakes the page, as a browser does with one that nobody looks at. */
async function freeze(state: "frozen" | "active") {
  const session = await app.context.newCDPSession(app.page);
  await session.send("Page.setWebLifecycleState", { state });
}

it("stands there as it was left and can be operated, while everything is fetched behind it", async () => {
  await expect.poll(connections).toBe(0);
  await freeze("frozen");
  await freeze("active");
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  await app.page.route("**/api/3/dashboard?*", async (route) => {
    await held;
    await route.continue();
  });
  const refreshes = await countRequests("/3/dashboard");
  await comeBack();
  await home().click();
  await app.page.getByRole("button", { name: "Off", exact: true }).click();
  await app.page.getByText("Successfully Sent").waitFor();
  expect(await connections()).toBe(1);
  expect(await countRequests("/3/dashboard")).toBe(refreshes);
  answer();
  await expect.poll(() => countRequests("/3/dashboard")).toBe(refreshes + 1);
});

it("asks for a new login when the old one has ended meanwhile", async () => {
  const body = { code: 401_000, message: "Please log in again" };
  await app.panel.fault({ ...dashboard, status: 401, body });
  await comeBack();
  await app.page.getByRole("button", { name: "Create Account" }).waitFor();
  expect(await home().count()).toBe(0);
  expect(await app.page.getByRole("alertdialog").count()).toBe(0);
});

it("keeps quiet without a network, and catches up when there is one", async () => {
  await app.panel.phone({ network: { type: "none", isConnected: false, isInternetReachable: false } });
  await app.panel.fault({ ...dashboard, drop: true, times: 2 });
  const refreshes = await countRequests("/2/rules");
  await comeBack();
  await home().waitFor();
  await app.page.waitForTimeout(2000);
  expect(await app.page.getByRole("alertdialog").count()).toBe(0);
  expect(await countRequests("/2/rules")).toBe(refreshes);
  await app.panel.phone({ network: { type: "wifi", isConnected: true, isInternetReachable: true } });
  await expect.poll(() => countRequests("/2/rules")).toBe(refreshes + 1);
});
