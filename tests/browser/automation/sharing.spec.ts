/*
 * Passes an automation from one household to another by a share link, and takes or dismisses the
 * suggestions shown to a household without automations. The sharing test runs two apps with
 * separate simulators: the first produces a link and must keep its typed draft, the second opens a
 * matching link and saves the actions it can use. On both sides, opening the shared automation
 * over unsaved edits has to ask first.
 */
import { expect, it } from "vitest";

import { askCloud, refused } from "../support/cloud";
import { openLink, recorded, setPhone } from "../support/phone";
import { alerted, answer, button, field, gone, openTab, press, sent, told } from "../support/steps";
import { created, leave, startOnTab } from "./steps";

const SHARE = "POST /1/automation_share";

it("shares an automation, which another household adds as far as it can", async () => {
  const sender = await startOnTab();
  await press(sender.page, /^Everybody out/);
  await field(sender.page, "Name").fill("All off");
  await press(sender.page, "Share automation");
  await told(sender.page, "What is shared");
  // The refused request closes the explanation too, so the sender has to open it again before the
  // second try.
  await refused(sender, SHARE, () => press(sender.page, "Share automation"));
  await gone(sender.page, "What is shared");
  await press(sender.page, "Share automation");
  await told(sender.page, "What is shared");
  await press(sender.page, "Share automation");
  await answer(sender.page, "OK");
  await gone(sender.page, "What is shared");
  // The message must carry the typed name, although it has not been saved. Its last line is the
  // link, which is opened further down.
  const { message } = (await recorded(sender.page, "share"))[0]!.data as { message: string };
  expect(message).toContain("adding 'All off' automation");

  // Opening the automation's own link must not wipe out the name that was typed, nor leave an empty page over it.
  await sender.panel.household({ invitation: "Beach house" });
  await told(sender.page, "Join Home");
  await openLink(sender.page, message.split("\n").at(-1)!);
  await told(sender.page, "Show Automation");
  // Both clicks run in one script without a pause, like a quick double tap, yet the question below
  // is answered just once.
  await button(sender.page, "Show Automation").evaluate((show: HTMLElement) => [show.click(), show.click()]);
  await told(sender.page, "Unsaved Changes");
  await answer(sender.page, "Keep editing");
  await leave(sender, "Let's add automation", "Close");
  await field(sender.page, "Name").click();
  expect(await field(sender.page, "Name").inputValue()).toBe("All off");

  const app = await startOnTab({ world: "guest" });
  const { page, simulator } = app;
  const linkTo = (id: string) => `${simulator.url}/app/1/shared_automations?id=${id}`;
  await openLink(app.page, linkTo("gone"));
  await told(page, "Link is incorrect");
  await leave(app, "Link is incorrect", "OK");

  // Each household has its own simulator here, so the sender's request is repeated against the receiver's.
  const [shared] = await sent(sender.panel, SHARE);
  const reply = await askCloud(app, "/1/automation_share", shared as object);
  const { url } = await reply.json();
  await openTab(page, "Control");
  await press(page, "Settings", /^Shared flat/);
  await field(page, "HOME NAME").fill("Half typed");
  await openLink(app.page, url);
  await told(page, /^Some actions were left out/);
  await press(page, "Show Automation");
  await alerted(page, "Unsaved Changes", "Leave");
  await gone(page, "Let's add automation");
  // Once the home settings are given up, the shared automation opens as a draft of its own, so
  // Back asks again although nothing was typed into it.
  await told(page, /^Some actions were left out/);
  await press(page, "Back");
  await told(page, "Discard Editing");
  await answer(page, "Keep editing");
  await leave(app, "Add automation");
  await button(page, /^All off/).waitFor();

  const [made] = await created(app);
  // The id is what follows the equals sign in the link. toMatchObject also compares array lengths,
  // so exactly one action, the light, may remain.
  expect(made).toMatchObject({
    home: "home-shared-flat",
    shared_automation_id: url.split("=")[1],
    actions: [{ type: "light" }],
  });
  expect(made).not.toHaveProperty("recommend_automation_id");
});

const withoutAutomations = { removeAutomations: true };

it("takes a suggestion", async () => {
  const app = await startOnTab({}, withoutAutomations);
  await press(app.page, "Come home to a comfortable room");
  await told(app.page, "Add automation");
  await leave(app, "Add automation");
  await button(app.page, "Welcome home").waitFor();
  // A suggestion is saved with both ids, while the automation added from a link above must lack
  // the second.
  expect(await created(app)).toMatchObject([
    { shared_automation_id: "cool-welcome", recommend_automation_id: "recommendation-cool-welcome" },
  ]);
  const events = async () => JSON.stringify(await recorded(app.page, "analytics"));
  await expect.poll(events).toMatch(/click_recommendation.*create_automation/);
});

it("dismisses a suggestion and explains how automations work", async () => {
  const app = await startOnTab({}, withoutAutomations);
  await press(app.page, "Delete automation recommendation");
  await told(app.page, /^Let's make your life more convenient/);
  await press(app.page, "How it works");
  await told(app.page, /^3\. To add actions/);
  // The phone will refuse to open the link, but the attempt is still recorded and can be checked.
  await setPhone(app.page, { refusals: ["links"] });
  await press(app.page, "Discover useful automation recipes >");
  await expect.poll(() => recorded(app.page, "links")).toMatchObject([{ name: "openURL" }]);
});
