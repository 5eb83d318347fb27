import { afterEach, expect, it, vi } from "vitest";

import { type App, start } from "../support/start";
import { answer, button, press, sent, told } from "../support/steps";
import { goBack, HUB, openGraph, openTab, shown, textOf } from "./steps";

let app: App;
afterEach(() => app.close());

const PATIENT = { timeout: 15_000 };
const FLOW = `/1/devices/${HUB}/electricity/energy_flow`;
const polls = async () => (await sent(app.panel, `POST ${FLOW}`)).length;

/** The start of the application asks once for the summary; that request must not get what is meant for the tab. */
const summaryAsked = (times = 1) =>
  expect.poll(() => sent(app.panel, "GET /1/homes/home-tokyo/energy"), PATIENT).toHaveLength(times);

/** The application learns of the new hub when it returns to the foreground. */
async function equipCabin(equipment: string[]) {
  await summaryAsked();
  await app.panel.household({ energyHub: { home: "home-karuizawa", equipment } });
  await app.panel.phone({ appState: "background" });
  await app.panel.phone({ appState: "active" });
  await summaryAsked(2);
}

async function switchHome(from: string, to: string) {
  await app.page
    .getByRole("button", { name: new RegExp(`${from}|Switch Home`) })
    .last()
    .click();
  await app.page.getByRole("dialog").getByRole("button", { name: to }).click();
}

it("shows live values that move, and polls only while the tab can be seen", async () => {
  app = await start();
  const { page, panel } = app;
  await page.clock.install();
  await openTab(page);
  const house = () => textOf(page, "energy-house");
  await expect
    .poll(house, PATIENT)
    .toMatch(/Home[\d,]+WSolar[\d,]+WEneFarm[\d,]+WBattery[\d,]+WV2H[\d,]+WGrid[\d,]+W/);
  await shown(page, "energy-flows").locator("path").first().waitFor({ state: "attached" });
  await expect.poll(() => textOf(page, "energy-live"), PATIENT).toMatch(/^GarageCurrent-?\d+W$/);
  const first = await house();
  await expect.poll(house, PATIENT).not.toBe(first);

  const restsAndResumes = async (leave: () => Promise<unknown>, comeBack: () => Promise<unknown>) => {
    await leave();
    // A stopped tab lets two pauses pass in silence. The first jump may still end a pause that had begun.
    await vi.waitFor(async () => {
      const before = await polls();
      await page.clock.fastForward(5500);
      await page.evaluate(() => fetch("/panel/api/mails"));
      await page.clock.fastForward(5500);
      await page.evaluate(() => fetch("/panel/api/mails"));
      expect(await polls()).toBe(before);
    }, PATIENT);
    const before = await polls();
    await comeBack();
    await expect.poll(polls, PATIENT).toBeGreaterThan(before);
  };
  await restsAndResumes(
    () => button(page, /^Utility room/).click(),
    () => goBack(page),
  );
  await restsAndResumes(
    () => panel.phone({ appState: "background" }),
    () => panel.phone({ appState: "active" }),
  );

  await panel.fault({
    method: "POST",
    path: FLOW,
    status: 400,
    body: { code: 400_000, message: "The hub is busy" },
  });
  await page.clock.fastForward(5500);
  await told(page, "The hub is busy");
  const before = await polls();
  await answer(page, "OK");
  await expect.poll(polls, PATIENT).toBeGreaterThan(before);
});

it("loads again after a failure, by the button or when the tab is opened anew", async () => {
  app = await start();
  const { page, panel } = app;
  await summaryAsked();
  const body = { code: 400_000, message: "No energy today" };
  await panel.fault({ method: "GET", path: "/1/homes/home-tokyo/energy", status: 400, body, times: 2 });
  await openTab(page);
  await told(page, body.message);
  await answer(page, "OK");
  await press(page, "Retry");
  await answer(page, "OK");
  expect(await page.getByTestId("energy-house").count()).toBe(0);

  await page.getByRole("tab", { name: "Control" }).click();
  await openTab(page);
  await shown(page, "energy-house").waitFor();

  await page.getByRole("button", { name: /^Battery operating schedule/ }).click();
  await expect
    .poll(async () => JSON.stringify(await panel.phone()), PATIENT)
    .toContain("tavelo.example/battery");
});

it("shows a home without a meter, and nothing of the home before it whose answer comes late", async () => {
  app = await start();
  const { page } = app;
  await equipCabin([]);

  const late: (() => Promise<void>)[] = [];
  await page.route("**/home-tokyo/energy", (route) => void late.push(() => route.continue()));
  await openTab(page);
  await expect.poll(() => late, PATIENT).toHaveLength(1);
  await switchHome("Tokyo", "Cabin");
  await told(page, "Collect data from your ECHONET Lite home appliances.");

  const answered = page.waitForEvent("requestfinished", (request) =>
    request.url().endsWith("/home-tokyo/energy"),
  );
  await late[0]?.();
  await answered;
  await page.getByRole("tab", { name: "Control" }).click();
  await openTab(page);
  await told(page, "Weather for the next hours");
  expect(await page.getByText(/Battery operating schedule|EcoCute Automation/).count()).toBe(0);
});

it("shows a hub that reads only a meter without views, shares or a sale", async () => {
  app = await start();
  const { page } = app;
  await equipCabin(["EL_SMART_METER"]);
  await openTab(page);
  await switchHome("Tokyo", "Cabin");
  await expect.poll(() => textOf(page, "energy-live"), PATIENT).toMatch(/^MeterboxCurrent\d+W$/);

  await openGraph(page, /^Meter box/);
  await expect.poll(() => textOf(page, "energy-legend"), PATIENT).toMatch(/^Home:[\d.]+kWh$/);
  expect(await textOf(page, "energy-trade")).toMatch(/^Buy[\d.]+kWh-yen$/);
  expect(await page.getByRole("button", { name: /^Show .* graph$|Switch Device/ }).count()).toBe(0);
  expect(await page.getByText("Supply (From)").count()).toBe(0);
  await press(page, "Select Rate Plan");
  await told(page, "Rate Setting");
});
