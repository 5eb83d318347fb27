/*
 * Follows the energy tab through live polling, midnight, failed loads and a change of home. Tests
 * about time run on a clock that they move forward themselves, and they count the requests that
 * reached the simulated cloud to tell whether the tab is active. Before counting, they wait until
 * the traffic is quiet, so that no request under way blurs the result. Homes with little equipment
 * come from `startWithCabin` and are reached with `switchToCabin`. All helpers use the shared
 * `app`, which each test sets first.
 */
import { expect, it } from "vitest";

import { hurryTo, leap, linger } from "../support/clock";
import { startApp, startWith } from "../support/journey";
import { setPhone } from "../support/phone";
import type { App } from "../support/start";
import { alerted, answer, button, openTab, pickInSheet, press, sent, text, told } from "../support/steps";
import { holdAnswer, quiet } from "../support/traffic";
import { HUB, openGraph, shown, textOf } from "./steps";

let app: App;

const GARAGE = "hub-9w123080004402";
const flowOf = (hub: string) => `/1/devices/${hub}/electricity/energy_flow`;
/**
 * Counts what the cloud has received so far, so callers compare two counts rather than expect a
 * fixed one.
 */
const polls = async (hub = HUB) => (await sent(app.panel, `POST ${flowOf(hub)}`)).length;

const startWithCabin = (equipment: string[]) =>
  startWith({ energyHub: { home: "home-karuizawa", equipment } });

async function switchToCabin() {
  await press(app.page, "Switch Home");
  await pickInSheet(app.page, "Cabin");
}

it("shows live values that move, and polls only while the tab can be seen", async () => {
  app = await startApp({ clock: true });
  const { page, panel } = app;
  await openTab(page, "Energy");
  const house = () => textOf(page, "energy-house");
  await expect
    .poll(house)
    .toMatch(/Home[\d,]+WSolar[\d,]+WEneFarm[\d,]+WBattery[\d,]+WV2H[\d,]+WGrid[\d,]+W/);
  await shown(page, "energy-flows").locator("path").first().waitFor({ state: "attached" });
  await expect.poll(() => textOf(page, "energy-live")).toMatch(/^GarageCurrent-?\d+W$/);
  // Two different readings of the same text prove that the values are live.
  const first = await house();
  await expect.poll(house).not.toBe(first);

  const restsAndResumes = async (leave: () => Promise<unknown>, resume: () => Promise<unknown>) => {
    await leave();
    // The first leap may still end a running pause. After that, the tab sends nothing for two pauses.
    await leap(page, 5500);
    await quiet(page);
    const before = await polls();
    await leap(page, 5500);
    await leap(page, 5500);
    await quiet(page);
    // Equality matters here: a single poll during the two leaps means that the tab did not rest.
    expect(await polls()).toBe(before);
    await resume();
    await expect.poll(() => polls()).toBeGreaterThan(before);
  };
  await restsAndResumes(
    () => button(page, /^Utility room/).click(),
    () => press(page, "Back"),
  );
  await restsAndResumes(
    () => setPhone(page, { appState: "background" }),
    () => setPhone(page, { appState: "active" }),
  );

  const refusal = { method: "POST", status: 400, body: { code: 400_000, message: "The hub is busy" } };
  // With so many refusals the polls keep failing for the rest of the test, for both hubs on the
  // tab.
  for (const hub of [HUB, GARAGE]) await panel.fault({ ...refusal, path: flowOf(hub), times: 1000 });
  await hurryTo(text(page, "The hub is busy"), 5500);
  // Two events must end a long rest early: closing the alert, and the network coming back.
  const restarts = [() => answer(page, "OK"), () => setPhone(page, { network: { isConnected: true } })];
  for (const restart of restarts) {
    // The polls go on silently and ever more rarely: after four failures they rest for a minute.
    const first = await polls();
    // Each try leaps a whole minute, so even polls that have slowed down come due. More than three
    // new ones means that at least four have failed.
    await expect.poll(() => leap(page, 60_000).then(() => polls())).toBeGreaterThan(first + 3);
    await quiet(page);
    // Both counts are taken during the rest, since a restart has to wake the polls of both hubs.
    const resting = [await polls(), await polls(GARAGE)] as const;
    await restart();
    await expect.poll(() => polls()).toBeGreaterThan(resting[0]);
    await expect.poll(() => polls(GARAGE)).toBeGreaterThan(resting[1]);
  }
  // The failures went on after the alert was closed, but they must not raise another.
  expect(await page.getByRole("alertdialog").count()).toBe(0);
});

it("shows the hub's figures of today after a look at its year, and those of the new day after midnight", async () => {
  app = await startApp({ clock: true });
  const { page, panel } = app;
  await openGraph(page);
  // The graph and the card on the tab below it each list what was bought and sold.
  const figures = () => page.getByTestId("energy-trade").allTextContents();
  // The card's two rows come first in the document and the graph's follow, hence the split at 2
  // here and below.
  const today = (await figures()).slice(0, 2);
  expect(today[0]).toMatch(/^Buy\d/);
  await press(page, "1Y");
  // Waits until the graph really shows the year. Otherwise the next check could pass before
  // anything had changed.
  await expect.poll(async () => (await figures()).slice(2)).not.toEqual(today);
  expect((await figures()).slice(0, 2)).toEqual(today);
  await page.getByRole("button", { name: "Back", exact: true }).first().click();

  const asked = async () => (await sent(panel, "GET /1/homes/home-tokyo/energy")).length;
  const before = await asked();
  // Hour 24 rolls over to the next day, one second past midnight. At 22:30:00 the result is
  // 5,401,000 ms. It is worked out in the page because the page's clock is the one that leaps.
  const untilMidnight = await page.evaluate(() => new Date().setHours(24, 0, 1, 0) - Date.now());
  await leap(page, untilMidnight);
  await expect.poll(asked).toBeGreaterThan(before);
  await expect.poll(async () => (await figures())[0]).toMatch(/^Buy\d/);
});

const scroll = async (distance: number) => {
  // The wheel acts where the pointer is, so it is moved over the page first.
  await app.page.mouse.move(200, 400);
  await app.page.mouse.wheel(0, distance);
  // A page tells of its last position a moment after it has come to rest.
  await linger(app.page, 500);
};

// The steps are functions because `app` is not yet set when this table is built.
it.each([
  ["behind another tab", () => openTab(app.page, "Control"), () => openTab(app.page, "Energy")],
  ["above the window's edge", () => scroll(900), () => scroll(-900)],
])("keeps flows still that change %s, until they can be seen", async (_, lookAway, lookBack) => {
  app = await startApp({ clock: true });
  const { page } = app;
  const flows = page.getByTestId("energy-flows");
  const house = () => page.getByTestId("energy-house").textContent();
  // Compares the drawing with itself 300 ms later. Waiting for a path first keeps an empty drawing
  // from passing as a still one.
  const moves = async () => {
    await flows.locator("path[d]").first().waitFor({ state: "attached" });
    const before = await flows.innerHTML();
    await linger(page, 300);
    return (await flows.innerHTML()) !== before;
  };
  await openTab(page, "Energy");
  await expect.poll(moves).toBe(true);
  await expect.poll(house).toMatch(/Battery[1-9]/);

  // The battery's reading outlives the others, so the animation is replaced by one of its flow alone.
  await lookAway();
  // The grid's figure goes once its reading is too old. That proves the flows were changed while
  // out of sight, which is when a new animation might start by mistake.
  await expect.poll(() => leap(page, 25_000).then(house)).not.toMatch(/Grid\d/);
  expect(await moves()).toBe(false);

  await lookBack();
  await expect.poll(moves).toBe(true);
});

it("shows what is stored after a failed load, or else loads again, by the button or by itself", async () => {
  app = await startWithCabin(["EL_SMART_METER"]);
  const { page, panel } = app;
  const body = { code: 400_000, message: "No energy today" };
  const refusal = { method: "GET", status: 400, body };
  // Set before the tab opens, so that it is the tab's own load that fails.
  await panel.fault({ ...refusal, path: "/1/homes/home-tokyo/energy" });
  await openTab(page, "Energy");
  await alerted(page, body.message);
  // The launch has loaded it before.
  await shown(page, "energy-house").waitFor();
  await page.getByRole("button", { name: /^Battery operating schedule/ }).click();
  await expect.poll(async () => JSON.stringify(await panel.phone())).toContain("tavelo.example/battery");

  // One refusal is for the load after the switch and one for the button. The third load succeeds.
  await panel.fault({ ...refusal, path: "/1/homes/home-karuizawa/energy", times: 2 });
  await switchToCabin();
  await alerted(page, body.message);
  await press(page, "Reload");
  await alerted(page, body.message);
  await button(page, "Reload").waitFor();
  // Nothing is pressed this time: the return of the network alone must start the load.
  await setPhone(page, { network: { isConnected: true } });
  await told(page, "Weather for the next hours");
});

it("shows a home without a meter, and nothing of the home before it whose answer comes late", async () => {
  app = await startWithCabin([]);
  const { page } = app;

  const release = await holdAnswer(page, "**/home-tokyo/energy");
  // Listening starts before the tab opens, since a request sent earlier would be missed. It is
  // awaited below, so that the switch happens while the answer is still due.
  const asking = page.waitForRequest("**/home-tokyo/energy");
  await openTab(page, "Energy");
  await asking;
  await switchToCabin();
  await told(page, "Collect data from your ECHONET Lite home appliances.");

  release();
  await quiet(page);
  // Leaving the tab and returning makes it show what it now holds, which would bring out a late
  // answer stored for the wrong home.
  await page.getByRole("tab", { name: "Control" }).click();
  await openTab(page, "Energy");
  await told(page, "Weather for the next hours");
  await expect.poll(() => page.getByText(/Battery operating schedule|EcoCute Automation/).count()).toBe(0);
});

it("shows a hub that reads only a meter without views, shares or a sale", async () => {
  app = await startWithCabin(["EL_SMART_METER"]);
  const { page } = app;
  await openTab(page, "Energy");
  await switchToCabin();
  // No minus sign is allowed, unlike for the garage, and the name has lost its space in `textOf`.
  await expect.poll(() => textOf(page, "energy-live")).toMatch(/^MeterboxCurrent\d+W$/);

  await openGraph(page, /^Meter box/);
  await expect.poll(() => textOf(page, "energy-legend")).toMatch(/^Home:[\d.]+kWh$/);
  // Without a rate plan the price is a dash. The pattern ends after it, so a row for sold energy
  // would fail.
  await expect.poll(() => textOf(page, "energy-trade")).toMatch(/^Buy[\d.]+kWh-yen$/);
  await expect
    .poll(() => page.getByRole("button", { name: /^Show .* graph$|Switch Device/ }).count())
    .toBe(0);
  await expect.poll(() => page.getByText("Supply (From)").count()).toBe(0);
  await press(page, "Select Rate Plan");
  await told(page, "Rate Setting");
});
