/*
 * Links and unlinks the account with partner services, from the settings as well as through links
 * that open the application from outside. `sendLink` is the way in, `goOutsideBy` the way out to a
 * second page, and `allowOn` gives consent there and closes it. The screens show how a link ends
 * for the user, and the recorded requests show what the cloud was told. The helpers work on the
 * shared `app`, so a test has to start it before it calls them.
 */
import { createHmac } from "node:crypto";

import type { Page } from "playwright-core";
import { expect, it } from "vitest";

import { changeElsewhere } from "../support/cloud";
import { startApp } from "../support/journey";
import { pressBackKey, openLink, setPhone } from "../support/phone";
import type { App } from "../support/start";
import { answer, button, glimpsed, onTabs, press, sent, standsOn, tick, told } from "../support/steps";
import { loseAnswer } from "../support/traffic";

let app: App;

/** Presses a button that leads out of the application, and gives the page there. */
async function goOutsideBy(name: string): Promise<Page> {
  // The wait starts together with the press, since a page that opens at once would be missed
  // otherwise.
  const [outside] = await Promise.all([app.context.waitForEvent("page"), press(app.page, name)]);
  await outside.getByRole("heading").waitFor();
  return outside;
}

async function allowOn(outside: Page): Promise<void> {
  await outside.getByRole("link", { name: "Allow" }).click();
  await told(outside, "Done. Go back to Tavelo.");
  await outside.close();
}

/** Builds the state that the application sends to Amazon, valid for the given number of seconds. */
function stateOf(accessToken: string, seconds: number): string {
  // Forms a JWT: header and payload as base64url, joined by a dot, then an HMAC over both with the
  // access token as its key. `exp` counts whole seconds, so -1 gives a state that has already run
  // out.
  const content = [{ alg: "HS256" }, { exp: Math.floor(Date.now() / 1000) + seconds }]
    .map((part) => Buffer.from(JSON.stringify(part)).toString("base64url"))
    .join(".");
  return `${content}.${createHmac("sha256", accessToken).update(content).digest("base64url")}`;
}

const sendLink = (path: string) => openLink(app.page, app.simulator.url + path);

it("links Alexa from here, also if the answer is lost, and unlinks it", async () => {
  app = await startApp();
  const { page, panel } = app;
  await press(page, "Settings", "Amazon Alexa");
  await tick(page, "Cabin");
  await tick(page, "Tokyo");
  await press(page, "Next");
  // The cloud activates the skill, but the application does not hear of it and still has to reach
  // the end.
  await loseAnswer(page, "**/api/1/alexa/skill/activate");
  await allowOn(await goOutsideBy("Set Up"));
  await standsOn(page, "Congratulations!");
  // The ids stand in the order of the ticks, Cabin before Tokyo.
  expect(await sent(panel, "POST /1/alexa/homes")).toEqual([{ homes: "home-karuizawa,home-tokyo" }]);
  await press(page, "Done");
  await onTabs(page);

  await press(page, "Settings", "Amazon Alexa Tokyo, Cabin", "Next", "Unlink");
  await standsOn(page, "Set Up Alexa");
});

it("refuses a return from Amazon that is forged, too old or of another login", async () => {
  app = await startApp();
  const { page, panel } = app;
  // A valid state is signed with the token of the current login, which the latest dashboard
  // request carries.
  const { headers } = (await panel.requests()).findLast(({ path }) => path === "/3/dashboard")!;
  const accessToken = (headers as { authorization: string }).authorization.replace("Bearer ", "");
  // The first is no token at all, the second ran out a second ago, and the third has an hour left
  // but is signed with the wrong key.
  for (const state of ["forged", stateOf(accessToken, -1), stateOf("another login", 3600)]) {
    await sendLink(`/alexa/link?code=stolen&state=${state}`);
    await told(page, "invalid state");
    await answer(page, "OK");
    // The screen of this round has to go first, so that the next `invalid state` can come only
    // from the next link.
    await page.getByText("Amazon Alexa").waitFor({ state: "detached" });
    await onTabs(page);
  }
  expect(await sent(panel, "POST /1/alexa/skill/activate")).toEqual([]);

  // A valid return link also counts when the phone has closed the application meanwhile.
  await app.open(`/alexa/link?code=granted&state=${stateOf(accessToken, 3600)}`);
  await standsOn(page, "Congratulations!");
  await press(page, "Done");
  await onTabs(page);
});

it("answers the newest request of the Alexa app, and leaves the homes linked that are by now", async () => {
  app = await startApp();
  const { page, panel } = app;
  await changeElsewhere(app, "/1/alexa/homes", { homes: "home-tokyo,home-karuizawa" });
  const request = {
    client_id: "alexa",
    redirect_uri: `${app.simulator.url}/panel/alexa`,
    scope: "home",
    response_type: "code",
  };
  // The second request arrives while the first one still waits for consent, and it alone is
  // answered in the end.
  for (const state of ["first", "second"]) {
    await sendLink(`/app/1/alexa/link_from_alexa?${new URLSearchParams({ ...request, state })}`);
    await button(page, "Next").waitFor();
    // The homes change after the link has opened but before Next, which must not bring the old
    // choice back.
    if (state === "second") await changeElsewhere(app, "/1/alexa/homes", { homes: "home-karuizawa" });
    await press(page, "Next");
    await standsOn(page, "Link Tavelo Home account with Amazon Alexa");
  }
  const outside = await goOutsideBy("Allow");
  expect(outside.url()).toMatch(/\/panel\/alexa\?code=\w+&state=second$/);
  await outside.close();
  await onTabs(page);
  expect(await sent(panel, "POST /1/alexa/skill/oauth2/auth")).toEqual([{ ...request, state: "second" }]);
  const both = { homes: "home-tokyo,home-karuizawa" };
  const one = { homes: "home-karuizawa" };
  // Changes made elsewhere are recorded, too. `both` comes from there and from the first Next,
  // `one` from there and from the second.
  expect(await sent(panel, "POST /1/alexa/homes")).toEqual([both, both, one, one]);
});

it("chooses Google's homes, and offers both ways to Siri", async () => {
  app = await startApp({ os: "ios" });
  const { page } = app;
  await press(page, "Settings", "Google Assistant Tokyo");
  // Tokyo is linked at the start, so this takes its tick away, and the next line sets that of
  // Cabin.
  await tick(page, "Tokyo");
  await tick(page, "Cabin");
  const google = await goOutsideBy("Next");
  expect(google.url()).toContain("/1/go/googleassistant?country=JP&");
  await google.close();
  await press(page, "Back");
  await button(page, "Google Assistant Cabin").waitFor();

  await press(page, "Apple Siri");
  const siri = await goOutsideBy("Shortcut App");
  await standsOn(siri, "Shortcuts");
  await siri.close();
  await press(page, "Matter", "Tokyo Owner / 3 members", "Kids' room Status: Online");
  await button(page, "Start pairing").waitFor();
});

it("links a hub with the partner retailer, and greets the partner utility's customers", async () => {
  app = await startApp();
  const { page, panel } = app;
  // Meant for `token=old`. The link before it is cancelled and sends nothing, so it does not use
  // the refusal up.
  await panel.fault({
    method: "POST",
    path: "/1/zeel/link",
    status: 400,
    body: { code: 400001, message: "Too late" },
  });
  await sendLink("/zeel/link?token=a-strangers");
  await told(page, /^A link has asked to connect/);
  await answer(page, "Cancel");
  await onTabs(page);
  expect(await sent(panel, "POST /1/zeel/link")).toEqual([]);

  await sendLink("/zeel/link?token=old");
  await answer(page, "Continue");
  await told(page, "Too late");
  await answer(page, "OK");
  await onTabs(page);

  await sendLink("/zeel/link?token=new");
  await answer(page, "Continue");
  await standsOn(page, "The integration is complete");
  await press(page, "Close");
  await onTabs(page);

  await panel.household({
    hub: { id: "hub-6w124050003678", zeel: { linked: false } },
    splashScreen: "pelmoria",
  });
  // The watch begins before the restart, because the greeting goes away by itself.
  await Promise.all([glimpsed(page, /Glimmora/), app.restart()]);
  await page.getByText("Glimmora").waitFor({ state: "detached" });

  await press(page, "Link", /^Annexe/);
  // With intents refused, the phone behaves as if the partner's application were not installed.
  await setPhone(page, { refusals: ["intents"] });
  await press(page, "Open ze Denki app");
  await told(page, "The latest ze Denki application is not installed.");
  await answer(page, "OK");
  await setPhone(page, { refusals: [] });
  await loseAnswer(page, "**/api/1/zeel/link");
  await allowOn(await goOutsideBy("Open ze Denki app"));
  await standsOn(page, "The integration is complete");
  // The back key has to lead to the tabs just as the Close button did above.
  await pressBackKey(page);
  await onTabs(page);
  await expect.poll(() => page.getByText("Requires linking with ze Denki").count()).toBe(0);
});
