import type { Page } from "playwright-core";

import { refused } from "./cloud";
import type { App } from "./start";
import { button, field, leaveBy, press, sent, standsOn } from "./steps";
import { quiet, until } from "./traffic";

// Journeys of several folders go these ways.

/** Creates an account from the welcome screen, by mouse or by finger, and follows the link in its mail. */
export async function signUp(
  page: Page,
  panel: App["panel"],
  nickname: string,
  by: "click" | "tap" = "click",
) {
  await button(page, "Create Account")[by]();
  for (const name of ["I agree to Terms of Use.", "I agree to Privacy Policy."])
    await page.getByRole("checkbox", { name })[by]();
  await button(page, "Next")[by]();
  await field(page, "Enter username").fill(nickname);
  const email = `${nickname.toLowerCase()}@home.example`;
  await field(page, "Email").fill(email);
  await button(page, "Next")[by]();
  await page.goto(await newestMail(page, panel, email));
}

/** Asks for a login mail from the welcome screen, and gives its link. */
export async function askForLogin(page: Page, panel: App["panel"], email: string): Promise<string> {
  await press(page, "Login");
  await field(page, "Email").fill(email);
  await press(page, "Next");
  return newestMail(page, panel, email);
}

/** Waits until the application says that it has mailed to this address, and gives the mail's link. */
export async function newestMail(page: Page, panel: App["panel"], to: string): Promise<string> {
  await standsOn(page, "Check your email");
  await page.getByText(to).waitFor();
  const [mail] = await panel.mails();
  if (mail?.to !== to) throw new Error(`the newest mail went to ${mail?.to}, not to ${to}`);
  return mail.link;
}

/** Opens the settings of a home from the tabs. */
export async function openHome(page: Page, name: string): Promise<void> {
  await press(page, "Settings", new RegExp(`^${name} (Owner|Guest) /`));
  await button(page, "Save").waitFor();
}

/** Opens an appliance's control screen and waits for it, since the tab beneath has an "Edit" and an "Add", too. */
export async function openControl(page: Page, tile: string | RegExp): Promise<void> {
  await press(page, tile);
  await button(page, "Close").waitFor();
}

/** The first Save is refused, which must keep the editor with its changes; the second one closes it. */
export async function saveAtSecondTry(app: App, request: string): Promise<void> {
  await refused(app, request, () => press(app.page, "Save"));
  await leaveBy(app.page, "Save");
}

/** A lock takes no tap before its animation has ended, so this taps until its command has left. */
export async function turnLock({ page, panel }: App, name: "lock" | "unlock", request: string | RegExp) {
  await button(page, name).waitFor();
  const before = (await sent(panel, request)).length;
  await until(`the command to ${name}`, async () => {
    await press(page, name);
    await quiet(page);
    return (await sent(panel, request)).length > before;
  });
}
