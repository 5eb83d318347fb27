import { afterEach, expect, it } from "vitest";

import { type App, start } from "../support/start";
import { button, press, sent, told } from "../support/steps";

let app: App;
afterEach(() => app.close());

// oxlint-disable-next-line typescript/no-explicit-any -- The replies are spoilt at any depth.
type Reply = any;

async function spoil(path: string, change: (reply: Reply) => void) {
  await app.page.route(`**/api${path}`, async (route) => {
    const json: Reply = await (await route.fetch()).json();
    change(json);
    await route.fulfill({ json });
  });
}

async function comeBack() {
  const before = (await sent(app.panel, /discover$/)).length;
  await app.panel.phone({ appState: "background" });
  await app.panel.phone({ appState: "active" });
  await expect
    .poll(async () => (await sent(app.panel, /discover$/)).length, { timeout: 15_000 })
    .toBeGreaterThan(before);
}

it("goes on after a strange unit and a name that is no text, and while the banner comes and goes", async () => {
  app = await start();
  await spoil("/3/dashboard?*", ({ user }) => Object.assign(user, { temp_unit: "℃", nickname: { a: 1 } }));
  await comeBack();
  await comeBack();
  await press(app.page, "Settings");
  await told(app.page, /^Refer a friend/);
  await spoil("/1/settings", (settings) => delete settings.banners);
  await app.panel.fault({ method: "GET", path: "/1/settings", delay: 1500 });
  await press(app.page, "Close", "Settings");
  await told(app.page, /^Refer a friend/);
  await app.page.getByText(/^Refer a friend/).waitFor({ state: "detached" });
  await button(app.page, "Licenses").waitFor();
});

it("leaves out only the broken item of Discover, and shows it once it is sound", async () => {
  app = await start();
  await app.page.getByRole("tab", { name: "Discover" }).click();
  await told(app.page, "Learn a signal");
  await spoil("/1/homes/*/discover", ({ tips }) => (tips[0].description = { a: 1 }));
  await comeBack();
  await app.page.getByText("Learn a signal").waitFor({ state: "detached" });
  await told(app.page, "Invite your family");
  await app.page.unrouteAll();
  await comeBack();
  await told(app.page, "Learn a signal");
});

it("closes the news once, however fast its button is tapped", async () => {
  app = await start();
  await fetch(`${app.simulator.url}/panel/api/news`, { method: "POST" });
  await comeBack();
  await app.panel.fault({ method: "POST", path: "/1/news/read", delay: 250 });
  await button(app.page, "Close").dblclick();
  await app.page.getByText("Matter comes to more rooms").waitFor({ state: "detached" });
  expect(await sent(app.panel, "POST /1/news/read")).toHaveLength(1);
});

it("hears the hubs again when the phone changes its network under a dead stream", async () => {
  app = await start();
  await app.panel.phone({ network: { type: "wifi" } });
  await app.panel.stream({ cut: "freeze" });
  await app.panel.phone({ network: { type: "cellular" } });
  await press(app.page, /^Fan/, "Speed");
  await told(app.page, "Successfully Sent");
});
