import { createHmac } from "node:crypto";

import type { Page } from "playwright-core";
import { afterEach, expect, it } from "vitest";

import { standsOn } from "../homes/support";
import { type App, start } from "../support/start";
import { answer, button, press, sent, told } from "../support/steps";

let app: App;
afterEach(() => app.close());

/** Presses a button that leads out of the application, and gives the page there. */
async function leaveBy(name: string): Promise<Page> {
  const [outside] = await Promise.all([app.context.waitForEvent("page"), press(app.page, name)]);
  await outside.getByRole("heading").waitFor();
  return outside;
}

async function allowOn(outside: Page): Promise<void> {
  await outside.getByRole("link", { name: "Allow" }).click();
  await told(outside, "Done. Go back to Tavelo.");
  await outside.close();
}

/** The state that the application sends to Amazon, with so many seconds left to live. */
function stateOf(accessToken: string, seconds: number): string {
  const content = [{ alg: "HS256" }, { exp: Math.floor(Date.now() / 1000) + seconds }]
    .map((part) => Buffer.from(JSON.stringify(part)).toString("base64url"))
    .join(".");
  return `${content}.${createHmac("sha256", accessToken).update(content).digest("base64url")}`;
}

const tick = (name: string) => app.page.getByRole("checkbox", { name }).click();
const onTabs = () => app.page.getByRole("tab", { name: "Control" }).waitFor();
const sendLink = (path: string) => app.panel.phone({ link: app.simulator.url + path });

it("links Alexa from here, and unlinks it", async () => {
  app = await start();
  const { page, panel } = app;
  await press(page, "Settings", "Amazon Alexa");
  await tick("Cabin");
  await tick("Tokyo");
  await press(page, "Next");
  await allowOn(await leaveBy("Set Up"));
  await standsOn(page, "Congratulations!");
  expect(await sent(panel, "POST /1/alexa/homes")).toEqual([{ homes: "home-karuizawa,home-tokyo" }]);
  await press(page, "Done");
  await onTabs();

  await press(page, "Settings", "Amazon Alexa Tokyo, Cabin", "Next", "Unlink");
  await standsOn(page, "Set Up Alexa");
});

it("refuses a return from Amazon that is forged, too old or of another login", async () => {
  app = await start();
  const { page, panel } = app;
  const { headers } = (await panel.requests()).findLast(({ path }) => path === "/3/dashboard")!;
  const accessToken = (headers as { authorization: string }).authorization.replace("Bearer ", "");
  for (const state of ["forged", stateOf(accessToken, -1), stateOf("another login", 3600)]) {
    await sendLink(`/alexa/link?code=stolen&state=${state}`);
    await told(page, "invalid state");
    await answer(page, "OK");
    await page.getByText("Amazon Alexa").waitFor({ state: "detached" });
    await onTabs();
  }
  expect(await sent(panel, "POST /1/alexa/skill/activate")).toEqual([]);

  // A good return counts also when the phone has closed the application meanwhile.
  await app.open(`/alexa/link?code=granted&state=${stateOf(accessToken, 3600)}`);
  await standsOn(page, "Congratulations!");
  await press(page, "Done");
  await onTabs();
});

it("answers the newest request of the Alexa app", async () => {
  app = await start();
  const { page, panel } = app;
  const request = {
    client_id: "alexa",
    redirect_uri: `${app.simulator.url}/panel/alexa`,
    scope: "home",
    response_type: "code",
  };
  for (const state of ["first", "second"]) {
    await sendLink(`/app/1/alexa/link_from_alexa?${new URLSearchParams({ ...request, state })}`);
    await press(page, "Next");
    await standsOn(page, "Link Tavelo Home account with Amazon Alexa");
  }
  const outside = await leaveBy("Allow");
  expect(outside.url()).toMatch(/\/panel\/alexa\?code=\w+&state=second$/);
  await outside.close();
  await onTabs();
  expect(await sent(panel, "POST /1/alexa/skill/oauth2/auth")).toEqual([{ ...request, state: "second" }]);
});

it("chooses Google's homes, and offers both ways to Siri", async () => {
  app = await start({ os: "ios" });
  const { page } = app;
  await press(page, "Settings", "Google Assistant Tokyo");
  await tick("Tokyo");
  await tick("Cabin");
  const google = await leaveBy("Next");
  expect(google.url()).toContain("/1/go/googleassistant?country=JP&");
  await google.close();
  await press(page, "Back");
  await button(page, "Google Assistant Cabin").waitFor();

  await press(page, "Apple Siri");
  const siri = await leaveBy("Shortcut App");
  await standsOn(siri, "Shortcuts");
  await siri.close();
  await press(page, "Matter", "Tokyo Owner / 3 members", "Kids' room Status: Online");
  await button(page, "Start pairing").waitFor();
});

it("links a hub with the partner retailer, and greets the partner utility's customers", async () => {
  app = await start();
  const { page, panel } = app;
  await panel.fault({
    method: "POST",
    path: "/1/zeel/link",
    status: 400,
    body: { code: 400001, message: "Too late" },
  });
  await sendLink("/zeel/link?token=old");
  await told(page, "Too late");
  await answer(page, "OK");
  await onTabs();

  await panel.household({
    hub: { id: "hub-6w124050003678", zeel: { linked: false } },
    splashScreen: "pelmoria",
  });
  await page.reload();
  await page.getByText("Glimmora").waitFor({ state: "attached" });
  await page.getByText("Glimmora").waitFor({ state: "detached" });

  await press(page, "Link", /^Annexe/);
  await panel.phone({ refusals: ["intents"] });
  await press(page, "Open ze Denki app");
  await told(page, "The latest ze Denki application is not installed.");
  await answer(page, "OK");
  await panel.phone({ refusals: [] });
  await allowOn(await leaveBy("Open ze Denki app"));
  await standsOn(page, "The integration is complete");
  await press(page, "Close");
  await onTabs();
  expect(await page.getByText("Requires linking with ze Denki").count()).toBe(0);
});
