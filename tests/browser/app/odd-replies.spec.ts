/*
 * Feeds the application answers and connections that don't behave: values of the wrong type, a
 * missing list, a slow reply and a stream that falls silent. The tests change answers on their way
 * to the page or set faults in the panel, then usually make the application refresh by bringing it
 * back to the front. They expect it to stay usable and to recover once things are sound.
 */
import { expect, it } from "vitest";

import { leap } from "../support/clock";
import { startApp } from "../support/journey";
import { comeBack, setPhone } from "../support/phone";
import type { App } from "../support/start";
import { button, leaveBy, press, sent, told } from "../support/steps";
import { changeAnswers, holdAnswer, quiet, type Reply } from "../support/traffic";

let app: App;

/**
 * The change applies to answers from now on, so what is already on the screen stays until the next
 * refresh.
 */
const spoil = (path: string, change: (reply: Reply) => void) =>
  changeAnswers(app.page, `**/api${path}`, change);

async function refresh() {
  // The wait has to begin before the refresh is set off, or a quick answer could pass unnoticed.
  const fetched = app.page.waitForResponse(/\/energy$/);
  await comeBack(app.page);
  await fetched;
}

it("goes on after a strange unit and a name that is no text, and while the banner comes and goes", async () => {
  app = await startApp();
  await spoil("/3/dashboard?*", ({ user }) => Object.assign(user, { temp_unit: "℃", nickname: { a: 1 } }));
  await refresh();
  // The second refresh starts from what the strange answer left behind, not from sound data.
  await refresh();
  await press(app.page, "Settings");
  await told(app.page, /^Refer a friend/);
  await quiet(app.page);
  // While this answer is held the banner known so far is still shown. The answer then arrives
  // without banners, so the banner vanishes while the screen is open.
  const release = await holdAnswer(app.page, "**/api/1/settings", (settings) => delete settings.banners);
  await leaveBy(app.page, "Close");
  await press(app.page, "Settings");
  await told(app.page, /^Refer a friend/);
  release();
  await app.page.getByText(/^Refer a friend/).waitFor({ state: "detached" });
  await button(app.page, "Licenses").waitFor();
});

it("leaves out only the broken item of Discover, and shows it once it is sound", async () => {
  app = await startApp();
  await app.page.getByRole("tab", { name: "Discover" }).click();
  await told(app.page, "Learn a signal");
  // Just the first tip gets an object where a text belongs, so its neighbours must remain visible.
  await spoil("/1/homes/*/discover", ({ tips }) => (tips[0].description = { a: 1 }));
  await refresh();
  await app.page.getByText("Learn a signal").waitFor({ state: "detached" });
  await told(app.page, "Invite your family");
  await app.page.unrouteAll();
  await refresh();
  await told(app.page, "Learn a signal");
});

it("closes the news once, however fast its button is tapped", async () => {
  app = await startApp();
  await app.panel.news();
  await refresh();
  // The delay keeps the first request unanswered while the second click comes, which is when a
  // duplicate could be sent.
  await app.panel.fault({ method: "POST", path: "/1/news/read", delay: 250 });
  await button(app.page, "Close").dblclick();
  await app.page.getByText("Matter comes to more rooms").waitFor({ state: "detached" });
  expect(await sent(app.panel, "POST /1/news/read")).toHaveLength(1);
});

// Each row names a reason to doubt the stream and the step that brings it about. The second moves
// the clock by three minutes and then by another six seconds.
it.each([
  ["the phone changes its network", () => setPhone(app.page, { network: { type: "cellular" } })],
  ["no ping comes for long", () => leap(app.page, 180_000).then(() => leap(app.page, 6000))],
])("hears the hubs again after its stream has died, when %s", async (_, notice) => {
  app = await startApp({ clock: true });
  // The phone has to be on wifi first, so that going over to cellular is a real change.
  await setPhone(app.page, { network: { type: "wifi" } });
  await quiet(app.page);
  await expect.poll(app.panel.listeners).toBe(1);
  // From here on the stream is frozen, and the application has to notice that through the row's
  // step.
  await app.panel.stream({ cut: "freeze" });
  await notice();
  await expect.poll(app.panel.listeners).toBe(1);
  await press(app.page, /^Fan/, "Speed");
  await told(app.page, "Successfully Sent");
});
