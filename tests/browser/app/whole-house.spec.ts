import type { Locator, Page } from "playwright-core";
import { expect, it, onTestFinished } from "vitest";

import { shown, textOf } from "../energy/steps";
import { anotherPhone, asked, standsOn } from "../homes/support";
import { hurryTo, PASSWORD, text } from "../setup/steps";
import { type App, start } from "../support/start";
import { button, sent, told } from "../support/steps";

type Name = string | RegExp;

/** Two phones, two set-ups and some hundred taps. */
const WHOLE_JOURNEY = 300_000;

const ROUTE_B = { "Route B Auth. ID": "0011 2233 4455 6677 8899 aabb ccdd eeff", Password: "ROUT EB12 3456" };

/** A tap on something that slides misses it, and under the page's clock a slide can stall for a few frames. */
async function touch(target: Locator) {
  let former = "";
  const isAtRest = async () => {
    const [before, now] = [former, JSON.stringify(await target.boundingBox())];
    former = now;
    return now === before;
  };
  await target.waitFor();
  await expect.poll(isAtRest, { interval: 150 }).toBe(true);
  await target.tap();
}

async function tap(page: Page, ...names: Name[]) {
  for (const name of names) await touch(button(page, name));
}

const agree = (page: Page, name: Name) =>
  touch(page.getByRole("alertdialog").getByRole("button", { name, exact: true }));

const openTab = (page: Page, name: string) => touch(page.getByRole("tab", { name }));

const type = (page: Page, field: string, words: string) =>
  page.getByRole("textbox", { name: field, exact: true }).last().fill(words);

const onTabs = (page: Page) =>
  page.locator("[aria-label=Close], [aria-label=Back]").first().waitFor({ state: "detached" });

async function signUp({ panel }: App, page: Page, nickname: string) {
  await tap(page, "Create Account");
  for (const name of ["I agree to Terms of Use.", "I agree to Privacy Policy."])
    await touch(page.getByRole("checkbox", { name }));
  await tap(page, "Next");
  await type(page, "Enter username", nickname);
  await type(page, "Email", `${nickname.toLowerCase()}@home.example`);
  await tap(page, "Next");
  await standsOn(page, "Check your email");
  await page.goto((await panel.mails())[0]!.link);
}

async function setUpHub({ page }: App, series: string, model: string) {
  await tap(page, series, "Next", model, "Next");
  await hurryTo(text(page, "Device found"));
  await tap(page, "Set this device");
  await page.getByPlaceholder("Password").last().fill(PASSWORD);
  await tap(page, "Next");
  await hurryTo(text(page, "Congratulations!"));
  // To a clock that has run ahead, every reading from the hub would be too old to show.
  await page.clock.setSystemTime(Date.now());
  await tap(page, "Save and finish Setup");
}

async function addAirConditioner({ page, panel }: App) {
  await told(page, "Let's start by registering the AC.");
  await tap(page, "Next");
  await told(page, "Place the Tavelo Ovra in the room");
  await tap(page, "Next");
  await told(page, "Waiting for a signal...");
  await panel.household({ remoteKey: {} });
  await touch(page.getByRole("switch", { name: "Power" }));
  await tap(page, "Working");
  await type(page, "Name", "Our AC");
  await tap(page, "Save");
  // A first air conditioner brings two offers of the Control tab.
  await told(page, "Let's set up automation");
  await tap(page, "Maybe next time");
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await tap(page, "Close");
}

async function runAirConditioner({ page }: App) {
  await tap(page, /^Our AC/);
  await openTab(page, "Cool");
  await told(page, "Successfully Sent");
  await tap(page, "Close");
  await onTabs(page);
}

async function makeScene({ page, panel }: App) {
  await tap(page, "Add", "Add new scene");
  await type(page, "Scene Name", "Good night");
  await tap(page, "Add action");
  await told(page, "Select Appliance");
  await tap(page, /^Our AC/, "Power Switch ON", "Save");
  await text(page, "Select Appliance").waitFor({ state: "detached" });
  await tap(page, "Save");
  await onTabs(page);
  await tap(page, "Good night");
  await expect.poll(() => sent(panel, /^POST \/1\/scenes\/.*\/send$/)).toHaveLength(1);
  await button(page, /^Our AC.*off/i).waitFor();
}

async function makeAutomation({ page }: App) {
  await openTab(page, "Automation");
  await tap(page, "Add Automation");
  await type(page, "Name", "Bedtime");
  await tap(page, "Add trigger", /^Time & Day Eg/);
  await told(page, "When to Control Appliance");
  await tap(page, "Save");
  await text(page, "When to Control Appliance").waitFor({ state: "detached" });
  await tap(page, "Add action");
  await told(page, "Select appliance/scene");
  await tap(page, "Good night", "Save");
  await page.getByText("Select appliance/scene").waitFor({ state: "detached" });
  await tap(page, "Save");
  await onTabs(page);
  await page.getByRole("switch", { name: "Bedtime", checked: true }).waitFor();
}

async function addEnergyHub(app: App) {
  const { page, panel } = app;
  await panel.household({ plugHub: "Ovra-E2" });
  await tap(page, "Settings", /Owner \//, "Set up new ovra");
  await setUpHub(app, "Tavelo Ovra E Series", "Tavelo Ovra E");
  await onTabs(page);
  await openTab(page, "Control");
}

async function addMeter({ page }: App) {
  await tap(page, "Add", "Connect to smart meter");
  await standsOn(page, "Select device");
  await tap(page, "Ovra E");
  for (const [field, code] of Object.entries(ROUTE_B))
    for (const [index, piece] of code.split(" ").entries())
      // Four characters at once would count as pasted.
      await page.getByRole("textbox", { name: `${field} ${index + 1}` }).pressSequentially(piece);
  await tap(page, "Next");
  await text(page, "Confirm New Appliance").waitFor({ timeout: 60_000 });
  await type(page, "Name", "Our meter");
  await tap(page, "Save");
  await onTabs(page);
}

async function readGraph({ page }: App) {
  await openTab(page, "Energy");
  await expect.poll(() => textOf(page, "energy-live")).toMatch(/Current\d+W/);
  await tap(page, /^Ovra E/);
  // Just after midnight today has nothing to show yet.
  await touch(shown(page, "energy-stepper").getByRole("button", { name: "Back" }));
  await expect.poll(() => textOf(page, "energy-trade")).toMatch(/Buy[1-9][\d.]*kWh/);
  await shown(page, "energy-series").locator("path[d^=M]").first().waitFor({ state: "attached" });
  await touch(page.getByRole("button", { name: "Back", exact: true }).first());
  await onTabs(page);
}

async function inviteGuest(app: App) {
  const { page } = app;
  await openTab(page, "Control");
  await tap(page, "Settings", /Owner \//, "Add a new user to Home", "Send Invite");
  await agree(page, "OK");
  await expect.poll(() => asked(app, "shareText")).toHaveLength(1);
  const [{ message }] = (await asked(app, "shareText")) as [{ message: string }];
  await tap(page, "Back");

  const guest = await anotherPhone(app, { isMobile: true, hasTouch: true });
  await guest.goto(message.split("\n").at(-1)!);
  await expect.poll(() => sent(app.panel, /^GET \/1\/invites/)).toHaveLength(1);
  await signUp(app, guest, "Ren");
  await tap(guest, "Join", "Get started");
  await button(guest, /^Our AC/).waitFor();
  await guest.close();
}

async function removeGuest({ page }: App) {
  await tap(page, "Back", /Owner \//, /^Ren Guest/, "Remove guest");
  await agree(page, "Yes, remove");
  await agree(page, "Close");
  await button(page, /^Ren Guest/).waitFor({ state: "detached" });
}

/** A hub can go only after everything that hangs on it: each row's name, with the answer that removes it. */
async function removeHub({ page }: App, hub: string, rows: Record<string, string>) {
  await tap(page, new RegExp(`^${hub}( Status.*| \\d)?$`), "Delete");
  for (const [row, yes] of Object.entries(rows)) {
    await standsOn(page, `Remove ${hub}`);
    await tap(page, new RegExp(`^${row}`), "Remove");
    await agree(page, yes);
  }
  await standsOn(page, `Remove ${hub}`);
  await tap(page, "Delete");
  await agree(page, "Remove");
  await told(page, `${hub} has been removed from the Home.`);
  await agree(page, "Close");
}

async function deleteAccount({ page }: App) {
  await tap(page, "Back", /^Nao/, "Delete Account");
  await touch(page.getByRole("checkbox", { name: /permanently deleted/ }));
  await tap(page, "Delete Account");
  await told(page, "Account deleted");
  await tap(page, "OK");
  await button(page, "Create Account").waitFor();
}

it(
  "furnishes an empty account by touch, shares it, and takes everything away again",
  async () => {
    const app = await start({ signedOut: true, touch: true });
    onTestFinished(() => app.close());
    const { page, panel } = app;
    const crashes: Error[] = [];
    page.on("pageerror", (error) => crashes.push(error));
    await page.clock.install();

    await signUp(app, page, "Nao");
    await panel.household({ plugHub: "Ovra3" });
    await tap(page, "Add a Ovra");
    await setUpHub(app, "Tavelo Ovra Series", "Tavelo Ovra 3");
    await addAirConditioner(app);
    await runAirConditioner(app);
    await makeScene(app);
    await makeAutomation(app);

    await addEnergyHub(app);
    await addMeter(app);
    await readGraph(app);
    await inviteGuest(app);

    await removeGuest(app);
    await removeHub(app, "Ovra E", { "Our meter": "Yes, delete" });
    await removeHub(app, "Ovra", { Bedtime: "OK", "Good night": "Yes, delete", "Our AC": "Yes, delete" });
    expect((await panel.requests()).filter(({ status }) => status >= 400)).toEqual([]);
    await deleteAccount(app);

    expect(crashes).toEqual([]);
  },
  WHOLE_JOURNEY,
);
