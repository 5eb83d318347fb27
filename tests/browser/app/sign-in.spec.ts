/*
 * Follows a user through signing up, logging in by a mailed link and changing the address,
 * including links that are spent, lost or opened at an odd moment. The tests request a mail, take
 * its link from the panel and open it either in the running application or as the address it
 * starts with. Several then count the requests that used a link, since a link works once and a
 * second use would be refused. They all share `app`, which each test sets before it calls a
 * helper.
 */
import { expect, test } from "vitest";

import { changeElsewhere } from "../support/cloud";
import { askForLogin, newestMail } from "../support/flows";
import { startApp } from "../support/journey";
import { asked, comeBack, openLink, setPhone, storedLogin } from "../support/phone";
import type { App } from "../support/start";
import { alerted, onTabs, press, sent, told } from "../support/steps";
import { loseAnswer, quiet } from "../support/traffic";

let app: App;

async function submitEmail(address: string) {
  await app.page.getByRole("textbox", { name: "Email" }).fill(address);
  await press(app.page, "Next");
}

/** On a phone the mail application is in front when the link is tapped, so ours is in the background. */
async function tapInMail(link: string) {
  // The order matters: the link has to arrive while the application is in the background, and
  // coming to the front follows.
  await setPhone(app.page, { appState: "background" });
  await openLink(app.page, link);
  await setPhone(app.page, { appState: "active" });
}

/**
 * Resolves to the link in the mail, which the caller can open, spend or keep for later.
 */
const askForLoginMail = () => askForLogin(app.page, app.panel, app.household.email);

/**
 * The last dot demands something after the slash, so the use of a link counts while the request
 * for a mail, `/1/emails`, doesn't.
 */
const countLogins = async () => (await sent(app.panel, /^POST \/1\/emails\/./)).length;

const controlTab = () => app.page.getByRole("tab", { name: "Control" });

test("a new user signs up from nothing, by touch", async () => {
  app = await startApp({ signedOut: true, touch: true });
  await press(app.page, "Create Account");
  const next = app.page.getByRole("button", { name: "Next" });
  for (const line of ["I agree to Terms of Use.", "I agree to Privacy Policy."]) {
    // Checked before each tick, so Next must still be disabled when just the first of the two
    // boxes is ticked.
    await expect.poll(() => next.isDisabled()).toBe(true);
    await app.page.getByRole("checkbox", { name: line }).click();
  }
  await next.click();

  const name = app.page.getByRole("textbox", { name: "Enter username" });
  await name.fill("A name of more than twenty letters");
  // The limit is twenty characters, and the space after "than" is the twentieth.
  await expect.poll(() => name.inputValue()).toBe("A name of more than ");

  await submitEmail(app.household.email);
  await app.page.getByText("You have an account, please login").waitFor();
  await press(app.page, "OK");
  await submitEmail("no address");
  await app.page.getByText("no address looks invalid, please check again").waitFor();
  await press(app.page, "Help");
  // The sole address opened must be the help article, so the checks before it have opened nothing.
  await expect.poll(() => asked(app.page, "openURL")).toEqual([expect.stringContaining("900006795283")]);

  await submitEmail("new@home.example");
  await tapInMail(await newestMail(app.page, app.panel, "new@home.example"));
  // The home of a new user has no hub yet, so there is nothing to switch between.
  await app.page.getByText(/Whenever you’re ready/).waitFor();
});

test("a login link signs in a waiting application, once", async () => {
  app = await startApp({ signedOut: true });
  await press(app.page, "Login");
  await submitEmail("nobody@home.example");
  await app.page.getByText("Couldn't find that email").waitFor();
  // Going back to correct the address must keep what was typed.
  await press(app.page, "Edit email");
  await expect
    .poll(() => app.page.getByRole("textbox", { name: "Email" }).inputValue())
    .toBe("nobody@home.example");
  await submitEmail(app.household.email);
  await tapInMail(await newestMail(app.page, app.panel, app.household.email));
  await controlTab().waitFor();
  // The link reaches an application that is both waiting for it and coming to the front, yet it
  // may be used just once.
  expect(await countLogins()).toBe(1);
});

test("a login link starts the application signed in, also when it waited for that mail", async () => {
  app = await startApp({ signedOut: true });
  const link = await askForLoginMail();
  // The pending login takes a moment to be stored, which is less than a person needs to read the mail.
  await expect.poll(() => storedLogin(app.page)).toContain(app.household.email);
  // Started anew without a link, the application shows the address again, which it can know from
  // the stored login alone.
  await app.open();
  await app.page.getByText(app.household.email).waitFor();
  await app.open(link);
  await controlTab().waitFor();
  expect(await countLogins()).toBe(1);
});

test("a spent link is refused in words, and the next one works", async () => {
  app = await startApp({ signedOut: true });
  const spent = await askForLoginMail();
  // Uses up the link directly at the cloud, without the application knowing.
  await fetch(spent.replace("/app/", "/api/"), { method: "POST" });
  await app.open(spent);
  const refusal = app.page.getByRole("alertdialog", { name: "This link is invalid or has been used" });
  await refusal.waitFor();
  await press(app.page, "OK");
  // The same refusal must appear in both cases: when the application starts with the link, as
  // above, and when it is already running.
  await tapInMail(spent);
  await refusal.waitFor();
  await press(app.page, "OK");

  await press(app.page, "Back");
  await tapInMail(await askForLoginMail());
  await controlTab().waitFor();
});

test("a link whose answer was lost is not called used, and is not tried again by itself", async () => {
  app = await startApp({ signedOut: true });
  const link = await askForLoginMail();
  // The cloud does accept the link here, so a further try would find it used and could mislead the
  // user.
  await loseAnswer(app.page, "**/api/1/emails/*");
  await tapInMail(link);
  await alerted(app.page, "Login failed");
  await comeBack(app.page);
  await quiet(app.page);
  // Two requests used the link in all, and no dialog is open after the return to the front, so no
  // new refusal was shown.
  expect([await countLogins(), await app.page.getByRole("alertdialog").count()]).toEqual([2, 0]);
});

test("a login whose first requests fail waits for the home, and shows it as soon as it comes", async () => {
  app = await startApp({ signedOut: true });
  const { page } = app;
  const link = await askForLoginMail();
  // Blocks each request for the home until the route is removed, while the login itself goes
  // through.
  await page.route("**/api/3/dashboard*", (route) => route.abort());
  await tapInMail(link);
  await page
    .getByRole("alertdialog")
    .getByText(/^Network Error/)
    .waitFor();
  await page.getByRole("progressbar", { name: "Loading" }).last().waitFor();
  // The home is unknown at this point, not empty. Offering to set up a first device would be
  // wrong, so neither of those texts may be there.
  expect(await page.getByText(/Whenever you’re ready|Which device are you setting up/).count()).toBe(0);
  // The way has to be free before Retry, or the next request would fail like the others.
  await page.unroute("**/api/3/dashboard*");
  await press(page, "Retry");
  await told(page, "Ceiling light");
  await onTabs(page);
});

test("without a network the form stays as it was", async () => {
  app = await startApp({ signedOut: true });
  await press(app.page, "Login");
  // Enough drops are prepared that automatic repeats, should there be some, fail too.
  await app.panel.fault({ method: "POST", path: "/1/emails", drop: true, times: 9 });
  await submitEmail(app.household.email);
  await app.page.getByRole("alertdialog", { name: "Network Error" }).waitFor();
  await press(app.page, "OK");
  await expect
    .poll(() => app.page.getByRole("textbox", { name: "Email" }).inputValue())
    .toBe(app.household.email);
});

test("a changed e-mail address counts once its link was used, wherever the user is then", async () => {
  app = await startApp();
  await press(app.page, "Settings");
  await app.page.getByRole("button", { name: /^Haruka/ }).click();
  await app.page.getByRole("button", { name: app.household.email }).click();
  // The field still holds the present address, which must be refused without a mail.
  await press(app.page, "Next");
  await app.page.getByText(/same as your current one/).waitFor();
  await press(app.page, "OK");
  await submitEmail("moved@home.example");
  const link = await newestMail(app.page, app.panel, "moved@home.example");

  // The link is opened after a restart, so confirming the address can't depend on the form that
  // asked for it.
  await app.restart();
  await openLink(app.page, link);
  await app.page.getByRole("alertdialog", { name: "Update Email Success" }).waitFor();
  await press(app.page, "OK");
  // After the dialog the account is opened from where the user was, and it has to show the new
  // address already.
  await app.page.getByRole("button", { name: /^Haruka/ }).click();
  await app.page.getByRole("button", { name: "moved@home.example" }).waitFor();
});

test("an address that is confirmed without a login signs nobody in", async () => {
  app = await startApp({ signedOut: true });
  // The change is made from outside, so this application holds no login when the link is opened.
  await changeElsewhere(app, "/2/accounts/me/emails", { email: "moved@home.example" });
  const [mail] = await app.panel.mails();
  await app.open(mail?.link);
  const confirmations = async () =>
    (await app.panel.requests()).filter(({ path }) => path.includes("/accounts/me/emails/"));
  // The link was used exactly once and accepted. That alone must not count as a login, so the
  // Login button has to be there next.
  await expect.poll(confirmations).toMatchObject([{ status: 200 }]);
  await press(app.page, "Login");
  await submitEmail("moved@home.example");
  // A login mail to the new address shows that the change itself took effect.
  await newestMail(app.page, app.panel, "moved@home.example");
});
