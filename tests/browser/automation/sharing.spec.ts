import { expect, it } from "vitest";

import type { App } from "../support/start";
import { answer, button, press, sent, told } from "../support/steps";
import { asked, closed, created, leave, nameField, startOnTab } from "./steps";

const openLink = ({ page }: App, link: string) =>
  page.evaluate((url) => globalThis.__phone?.send("link", url), link);

it("shares an automation, which another household adds as far as it can", async () => {
  const sender = await startOnTab();
  await press(sender.page, /^Everybody out/);
  await nameField(sender).fill("All off");
  await press(sender.page, "Share automation");
  await told(sender.page, "What is shared");
  await press(sender.page, "Share automation");
  await answer(sender.page, "OK");
  await closed(sender, "What is shared");
  const { message } = (await asked(sender, "share"))[0]!.data as { message: string };
  expect(message).toContain("adding 'All off' automation");

  // Its own link must not wipe out the name that was typed.
  await openLink(sender, message.split("\n").at(-1)!);
  await press(sender.page, "Show Automation");
  await told(sender.page, "Unsaved Changes");
  await answer(sender.page, "Keep editing");
  await leave(sender, "Let's add automation", "Close");
  expect(await nameField(sender).inputValue()).toBe("All off");

  const app = await startOnTab({ world: "guest" });
  const { page, simulator, household } = app;
  const linkTo = (id: string) => `${simulator.url}/app/1/shared_automations?id=${id}`;
  await openLink(app, linkTo("gone"));
  await told(page, "Link is incorrect");
  await leave(app, "Link is incorrect", "OK");

  // Each household has a cloud of its own here, so this one is handed what the other has got.
  const [shared] = await sent(sender.panel, "POST /1/automation_share");
  const reply = await page.request.post(`${simulator.url}/api/1/automation_share`, {
    headers: { Authorization: `Bearer ${household.token}` },
    data: shared,
  });
  const { url } = await reply.json();
  await openLink(app, url);
  await told(page, /^Some actions were left out/);
  await leave(app, "Let's add automation", "Show Automation");
  await told(page, /^Some actions were left out/);
  await press(page, "Back");
  await told(page, "Discard Editing");
  await answer(page, "Keep editing");
  await leave(app, "Add automation");
  await button(page, /^All off/).waitFor();

  const [made] = await created(app);
  expect(made).toMatchObject({
    home: "home-shared-flat",
    shared_automation_id: url.split("=")[1],
    actions: [{ type: "light" }],
  });
  expect(made).not.toHaveProperty("recommend_automation_id");
});

const withoutAutomations = ({ panel }: App) => panel.household({ removeAutomations: true });

it("takes a suggestion", async () => {
  const app = await startOnTab({}, withoutAutomations);
  await press(app.page, "Come home to a comfortable room");
  await told(app.page, "Add automation");
  await leave(app, "Add automation");
  await button(app.page, "Welcome home").waitFor();
  expect(await created(app)).toMatchObject([
    { shared_automation_id: "cool-welcome", recommend_automation_id: "recommendation-cool-welcome" },
  ]);
  const events = JSON.stringify(await asked(app, "analytics"));
  expect(events).toMatch(/click_recommendation.*create_automation/);
});

it("dismisses a suggestion and explains how automations work", async () => {
  const app = await startOnTab({}, withoutAutomations);
  await press(app.page, "Delete automation recommendation");
  await told(app.page, /^Let's make your life more convenient/);
  await press(app.page, "How it works");
  await told(app.page, /^3\. To add actions/);
  await app.page.evaluate(() => globalThis.__phone?.set("refusals", ["links"]));
  await press(app.page, "Discover useful automation recipes >");
  await expect.poll(() => asked(app, "links")).toMatchObject([{ name: "openURL" }]);
});
