import type { Page } from "playwright-core";
import { expect, it } from "vitest";

import { askCloud, changeElsewhere } from "../support/cloud";
import { askForLogin, openHome, signUp } from "../support/flows";
import { startApp } from "../support/journey";
import { anotherPhone, asked, comeBack, openLink, pressBackKey } from "../support/phone";
import type { App } from "../support/start";
import { alerted, answer, button, leaveBy, press, sent, standsOn, told } from "../support/steps";
import { loseAnswer, quiet } from "../support/traffic";

let app: App;

/** Two applications start, and the second one twice. */
const TWO_PHONES = 150_000;

async function invite(): Promise<string> {
  await press(app.page, "Add a new user to Home", "Send Invite");
  await answer(app.page, "OK");
  await press(app.page, "Send Invite");
  await answer(app.page, "OK");
  await expect.poll(() => asked(app.page, "shareText")).toHaveLength(2);
  const [first, second] = (await asked(app.page, "shareText")) as { message: string }[];
  expect(second).toEqual(first);
  expect(first?.message).toContain("Let's join Haruka Home");
  await press(app.page, "Back");
  return first?.message.split("\n").at(-1) ?? "";
}

const hasButton = async (page: Page, name: string) => (await button(page, name).count()) > 0;

it(
  "a newcomer joins by the owner's link and is handed the home, and the former owner leaves",
  async () => {
    app = await startApp();
    const { page: haruka } = app;
    // What happens to a home in the settings doesn't depend on the one that is shown.
    await press(haruka, "Switch Home", "Cabin");
    await openHome(haruka, "Tokyo");
    const link = await invite();

    const ren = await anotherPhone(app);
    await ren.goto(link);
    await expect.poll(() => sent(app.panel, /^GET \/1\/invites/)).toHaveLength(1);
    await signUp(ren, app.panel, "Ren");
    await told(ren, /invited to join “Tokyo” by Haruka/);
    await quiet(ren);
    const homes = "**/api/3/dashboard*";
    await ren.route(homes, (route) => route.abort());
    await press(ren, "Join");
    await told(ren, "Welcome to Tokyo");
    await press(ren, "Get started");
    await alerted(ren, /^Network Error/);
    await ren.unroute(homes);
    await press(ren, "Get started");
    await told(ren, "Ceiling light");
    await openHome(ren, "Tokyo");
    await button(ren, "Haruka Owner: At home").waitFor();
    await button(ren, "Ren Me / Guest: Location Permission Off").waitFor();

    await press(haruka, "Back", /^Tokyo Owner/, /^Yui Guest/, "Remove guest");
    await answer(haruka, "Yes, remove");
    await answer(haruka, "Close");
    await press(haruka, /^Ren Guest/, "Transfer ownership");
    await standsOn(haruka, "Transfer Ownership");
    await press(haruka, "Transfer ownership");
    await answer(haruka, "Transfer");
    await answer(haruka, "OK");
    await button(haruka, "Haruka Me / Guest: At home").waitFor();
    await expect.poll(() => haruka.getByRole("button", { name: /^Yui/ }).count()).toBe(0);

    await press(haruka, "Leave Home");
    await answer(haruka, "Yes, leave");
    await button(haruka, /^Tokyo /).waitFor({ state: "detached" });
    await standsOn(haruka, "Settings");
    await press(haruka, "Close");
    await told(haruka, /Whenever you’re ready.*/);

    await press(ren, "Back", /^Tokyo /);
    await button(ren, "Delete Home").waitFor();
    await expect.poll(() => ren.getByRole("button", { name: /^Haruka/ }).count()).toBe(0);
  },
  TWO_PHONES,
);

it(
  "a guest who is removed loses the home on their own phone",
  async () => {
    app = await startApp();
    const { page: haruka, panel } = app;
    const kenji = await anotherPhone(app);
    await kenji.goto(app.simulator.url);
    await kenji.goto(await askForLogin(kenji, panel, "kenji@example.com"));
    await told(kenji, "Ceiling light");
    await press(kenji, /^Kids' AC/, "Auto Eco function");
    await kenji
      .getByText(/current selected area/)
      .getByRole("link")
      .click();
    await alerted(kenji, "Please ask owner to change this area.");
    await leaveBy(kenji, "Close");
    await leaveBy(kenji, "Close");
    // The owner's link to Google is her own.
    await press(kenji, "Settings", "Google Assistant");
    await expect.poll(() => kenji.getByRole("checkbox", { name: "Tokyo" }).isChecked()).toBe(false);
    await press(kenji, "Back", /^Tokyo Guest/);
    await button(kenji, "Leave Home").waitFor();

    await openHome(haruka, "Tokyo");
    await press(haruka, /^Kenji Guest/, "Remove guest");
    await answer(haruka, "Yes, remove");
    await told(haruka, "User has been removed successfully.");

    await comeBack(kenji);
    await button(kenji, "Leave Home").waitFor({ state: "detached" });
    await button(kenji, "Home Owner / 1 member").waitFor();
    await press(kenji, "Close");
    await told(kenji, /Whenever you’re ready.*/);
  },
  TWO_PHONES,
);

it("a guest is offered nothing that is the owner's, and the cloud refuses it", async () => {
  app = await startApp({ world: "guest" });
  const { page } = app;
  await press(page, "Link");
  await told(page, "Please ask the homeowner to link with ze Denki.");
  await answer(page, "OK");
  await openHome(page, "Shared flat");
  await button(page, "Leave Home").waitFor();
  for (const name of [
    "Shared flat's location",
    "Add a new user to Home",
    "Tokyo",
    "Transfer Ovra to Another Home",
    "Delete Home",
  ])
    expect(await hasButton(page, name), name).toBe(false);
  await press(page, /^Mio Me/);
  await told(page, "Joined");
  expect(await hasButton(page, "Remove guest")).toBe(false);

  await press(page, "Back");
  await page.getByRole("switch", { name: "Join home location" }).click();
  await button(page, "Mio Me / Guest: Location Permission Off").waitFor();
  await press(page, "Back", "Close");
  // An automation's hint is a guest's one way to the map.
  await page.getByRole("tab", { name: "Automation" }).click();
  await press(page, /^It gets dark/);
  await page
    .getByText(/^It seems you are not part/)
    .getByRole("link")
    .click();
  await told(page, "Distance");
  await button(page, "Save").waitFor({ state: "detached" });
  for (const name of ["Zoom in", "Clear location"]) expect(await hasButton(page, name), name).toBe(false);

  const form = {
    user: "user-mio",
    area: "1",
    town_code: "11002",
    devices: "",
    latitude: "1",
    longitude: "1",
    radius: "100",
  };
  for (const path of [
    "delete",
    "invites",
    "kick",
    "owner",
    "area",
    "town",
    "location",
    "location/delete",
    "transfer/x",
  ])
    expect(
      (await askCloud(app, `/1/homes/home-shared-flat/${path}`, new URLSearchParams(form))).status,
      path,
    ).toBe(403);
  expect((await askCloud(app, "/1/devices/hub-7w325110004217/zeel/link")).status).toBe(403);
});

it("who has joined without an answer is welcomed, also over the first set-up", async () => {
  const { page, panel } = await startApp({ world: "newcomer" });
  await told(page, "Which device are you setting up?");
  await panel.household({ invitation: "Beach house" });
  await told(page, "Join Home");
  await loseAnswer(page, "**/api/1/invites/*");
  await press(page, "Join");
  await told(page, "Welcome to Beach house");
  await press(page, "Get started");
  await button(page, "Switch Home").getByText("Beach house").waitFor();
});

it("an invitation that can't be used leaves the user on the tabs, and does not come back", async () => {
  app = await startApp();
  const { page, panel } = app;
  const onTabs = async () => {
    await page.getByText(/^(Join Home|Invitation link is incorrect)$/).waitFor({ state: "detached" });
    await button(page, "Settings").waitFor();
  };

  await app.open("/app/1/invites?token=unknown");
  await standsOn(page, "Invitation link is incorrect");
  await press(page, "OK");
  await onTabs();

  const { invitation } = await panel.household({ invitation: "Beach house" });
  await panel.fault({ method: "POST", path: `/1/invites/${invitation.split("=")[1]}`, drop: true });
  await press(page, "Join");
  await told(page, /^Network Error/);
  await answer(page, "OK");
  await panel.household({ expireInvitations: true });
  await press(page, "Join");
  await told(page, /^Your invitation code was expired/);
  await answer(page, "OK");
  await onTabs();

  const { url } = await (await changeElsewhere(app, "/1/homes/home-karuizawa/invites")).json();
  // The request is repeated once.
  await panel.fault({ method: "GET", path: url.replace(/.*token=/, "/1/invites/"), drop: true, times: 2 });
  await openLink(page, url);
  await standsOn(page, "Network Error");
  await press(page, "Retry", "Join");
  await told(page, "You've already joined this home.");
  await answer(page, "OK");
  await onTabs();
  await expect.poll(() => button(page, "Switch Home").textContent()).toContain("Cabin");
  expect(await sent(panel, /^POST \/1\/invites/)).toHaveLength(2);

  await panel.household({ invitation: "Beach house" });
  await standsOn(page, "Join Home");
  await pressBackKey(page);
  await onTabs();
  await press(page, "Switch Home", "Tokyo");
  await told(page, "Ceiling light");
  await app.restart();
  await told(page, "Ceiling light");
  await press(page, "Settings");
  await standsOn(page, "ACCOUNT");
});
