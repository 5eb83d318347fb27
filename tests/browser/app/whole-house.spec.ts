/*
 * Takes one new account through a whole household by touch, from sign-up to the deletion of that
 * account. What links the helpers is the state that each leaves in the page and the panel, so
 * their order is fixed: the scene switches the air conditioner, the automation runs the scene, and
 * removal goes the other way round. The panel plays the world outside the page (a hub plugged in,
 * a remote pressed) and records the requests that the checks read.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";

import { shown, stepBack, textOf } from "../energy/steps";
import { PASSWORD } from "../setup/steps";
import { hurryTo } from "../support/clock";
import { signUp } from "../support/flows";
import { startApp } from "../support/journey";
import { anotherPhone, asked } from "../support/phone";
import type { App } from "../support/start";
import { button, field, gone, type Name, onTabs, sent, standsOn, text, told } from "../support/steps";

/** The journey takes two phones, two set-ups and some hundred taps. */
const WHOLE_JOURNEY = 300_000;

/**
 * Each key is the label of a group of text boxes, and each space marks where one box ends and the
 * next begins: eight boxes for the ID, three for the password.
 */
const ROUTE_B = { "Route B Auth. ID": "0011 2233 4455 6677 8899 aabb ccdd eeff", Password: "ROUT EB12 3456" };

/**
 * Taps strictly in the order given, so one call can lead through several screens. It returns after
 * the last tap, not after its effect, which the caller has to wait for.
 */
async function tap(page: Page, ...names: Name[]) {
  for (const name of names) {
    // The trial waits until a sheet has begun to slide in, and the tap until it has stopped.
    await button(page, name).tap({ trial: true });
    await button(page, name).tap();
  }
}

const agree = (page: Page, name: Name) =>
  page.getByRole("alertdialog").getByRole("button", { name, exact: true }).tap();

const tapTab = (page: Page, name: string) => page.getByRole("tab", { name }).tap();

/**
 * Needs the hub plugged in on the panel beforehand, or there is no device to find. It ends on the
 * tap itself; the caller waits for the screen that follows.
 */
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
  // The remote sends its key only after the screen says that it is waiting; an earlier signal
  // could come before the page listens.
  await panel.household({ remoteKey: {} });
  await page.getByRole("switch", { name: "Power" }).tap();
  await tap(page, "Working");
  await field(page, "Name").fill("Our AC");
  await tap(page, "Save");
  // A first air conditioner brings two offers of the Control tab, one after the other.
  await told(page, "Let's set up automation");
  await tap(page, "Close", "Maybe next time");
  // Until the last offer is gone, a tap meant for the tabs behind it could land on the dialog.
  await page.getByRole("dialog").waitFor({ state: "detached" });
}

async function runAirConditioner({ page }: App) {
  await tap(page, /^Our AC/);
  await tapTab(page, "Cool");
  await told(page, "Successfully Sent");
  await tap(page, "Close");
  await onTabs(page);
}

async function makeScene({ page, panel }: App) {
  await tap(page, "Add", "Add new scene");
  await field(page, "Scene Name").fill("Good night");
  await tap(page, "Add action");
  await told(page, "Select Appliance");
  await tap(page, /^Our AC/, "Power Switch ON", "Save");
  // The picker and the scene's sheet both have a "Save". Without this wait, the next tap could
  // find the picker's button again and leave the scene unsaved.
  await gone(page, "Select Appliance");
  await tap(page, "Save");
  await onTabs(page);
  await tap(page, "Good night");
  await expect.poll(() => sent(panel, /^POST \/1\/scenes\/.*\/send$/)).toHaveLength(1);
  await button(page, /^Our AC.*off/i).waitFor();
}

async function makeAutomation({ page }: App) {
  await tapTab(page, "Automation");
  await tap(page, "Add Automation");
  await field(page, "Name").fill("Bedtime");
  await tap(page, "Add trigger", /^Time & Day Eg/);
  await told(page, "When to Control Appliance");
  await tap(page, "Save");
  await gone(page, "When to Control Appliance");
  await tap(page, "Add action");
  await told(page, "Select appliance/scene");
  await tap(page, "Good night", "Save");
  await page.getByText("Select appliance/scene").waitFor({ state: "detached" });
  await tap(page, "Save");
  await onTabs(page);
  // Nothing here has touched the switch: a new automation has to come up turned on.
  await page.getByRole("switch", { name: "Bedtime", checked: true }).waitFor();
}

async function addEnergyHub(app: App) {
  const { page, panel } = app;
  await panel.household({ plugHub: "Ovra-E2" });
  await tap(page, "Settings", /Owner \//, "Set up new ovra");
  await setUpHub(app, "Tavelo Ovra E Series", "Tavelo Ovra E");
  await onTabs(page);
  // The automation left the page on another tab, and `addMeter` looks for its "Add" button on this
  // one.
  await tapTab(page, "Control");
}

async function addMeter({ page }: App) {
  await tap(page, "Add", "Connect to smart meter");
  await standsOn(page, "Select device");
  await tap(page, "Ovra E");
  // Boxes are numbered from 1 and `entries` from 0, so the ID's third group, index 2, goes into
  // "Route B Auth. ID 3".
  for (const [label, code] of Object.entries(ROUTE_B))
    for (const [index, piece] of code.split(" ").entries())
      // Four characters at once would count as pasted.
      await page.getByRole("textbox", { name: `${label} ${index + 1}` }).pressSequentially(piece);
  await tap(page, "Next");
  await text(page, "Confirm New Appliance").waitFor({ timeout: 60_000 });
  await field(page, "Name").fill("Our meter");
  await tap(page, "Save");
  await onTabs(page);
}

async function readGraph({ page }: App) {
  await tapTab(page, "Energy");
  await expect.poll(() => textOf(page, "energy-live")).toMatch(/Current\d+W/);
  await tap(page, /^Ovra E/);
  // Just after midnight today has nothing to show yet.
  await stepBack(page).tap();
  // The first digit can't be 0, so "Buy0kWh" is polled further while "Buy12.3kWh" passes.
  await expect.poll(() => textOf(page, "energy-trade")).toMatch(/Buy[1-9][\d.]*kWh/);
  // Attached is enough, as Playwright takes a perfectly flat line, whose box has no height, for
  // hidden.
  await shown(page, "energy-series").locator("path[d^=M]").first().waitFor({ state: "attached" });
  await tap(page, "Back");
  await onTabs(page);
}

async function inviteGuest(app: App) {
  const { page } = app;
  await tapTab(page, "Control");
  await tap(page, "Settings", /Owner \//, "Add a new user to Home", "Send Invite");
  await agree(page, "OK");
  await expect.poll(() => asked(app.page, "shareText")).toHaveLength(1);
  const [{ message }] = (await asked(app.page, "shareText")) as [{ message: string }];
  // One step back only: `removeGuest` starts with a "Back" of its own from here.
  await tap(page, "Back");

  const guest = await anotherPhone(app, { isMobile: true, hasTouch: true });
  // The invitation's link stands on the last line of the shared text, hence `at(-1)` after the
  // split.
  await guest.goto(message.split("\n").at(-1)!);
  await expect.poll(() => sent(app.panel, /^GET \/1\/invites/)).toHaveLength(1);
  await signUp(guest, app.panel, "Ren", "tap");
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

/** A hub can be removed only after all that uses it. `rows` maps each row's name to the answer that removes it. */
async function removeHub({ page }: App, hub: string, rows: Record<string, string>) {
  // The name is anchored at both ends so that "Ovra" finds "Ovra", "Ovra 3" or "Ovra Status" with
  // any text after it, but not "Ovra E", the other hub.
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
  await page.getByRole("checkbox", { name: /permanently deleted/ }).tap();
  await tap(page, "Delete Account");
  await told(page, "Account deleted");
  await tap(page, "OK");
  await button(page, "Create Account").waitFor();
}

it(
  "furnishes an empty account by touch, shares it, and takes everything away again",
  async () => {
    const app = await startApp({ signedOut: true, touch: true, clock: true });
    const { page, panel } = app;
    const crashes: Error[] = [];
    page.on("pageerror", (error) => crashes.push(error));

    await signUp(page, panel, "Nao", "tap");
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
    // `Object.entries` keeps this order: the automation goes before the scene it runs, and the
    // scene before the air conditioner it switches.
    await removeHub(app, "Ovra", { Bedtime: "OK", "Good night": "Yes, delete", "Our AC": "Yes, delete" });
    expect((await panel.requests()).filter(({ status }) => status >= 400)).toEqual([]);
    await deleteAccount(app);

    expect(crashes).toEqual([]);
  },
  WHOLE_JOURNEY,
);
