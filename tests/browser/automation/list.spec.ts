import { expect, it } from "vitest";

import type { App } from "../support/start";
import { answer, button, press, sent, told } from "../support/steps";
import { choose, closed, leave, startOnTab, toggle, TRIGGER_EDITOR, updated } from "./steps";

const refuse = ({ panel }: App, method: string, path: string) =>
  panel.fault({ method, path, status: 400, body: { code: 1, message: "Not now" } });

const pressBackKey = ({ page }: App) => page.evaluate(() => globalThis.__phone?.send("back", undefined));

it("switches an automation off, re-orders the list and deletes one", async () => {
  const app = await startOnTab();
  const { page } = app;
  const welcome = toggle(app, "Welcome home");
  await refuse(app, "POST", "/1/rules/automation-location-enter-home/update");
  await welcome.click();
  await told(page, "Not now");
  await answer(page, "OK");
  expect(await welcome.isChecked()).toBe(true);

  await refuse(app, "GET", "/2/rules");
  await welcome.click();
  await expect
    .poll(async () => (await updated(app)).map(({ is_active }) => is_active))
    .toEqual([false, false]);

  await press(page, "Reorder automation");
  const handle = button(page, "Everybody out Re-order");
  await handle.hover();
  const { x, y } = (await handle.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x + 20, y - 50, { steps: 5 });
  await page.mouse.up();
  await expect
    .poll(() => sent(app.panel, "POST /1/rule_orders"))
    .toMatchObject([
      { orders: expect.stringMatching(/^automation-location-exit-home,automation-location-enter-home,/) },
    ]);
  await leave(app, "Re-order", "Close");
  expect(await page.getByRole("switch").first().getAttribute("aria-label")).toBe("Everybody out");
  expect(await welcome.isChecked()).toBe(false);

  await press(page, /^Everybody out/, "Delete automation");
  await told(page, "Delete Everybody out?");
  await refuse(app, "GET", "/2/rules");
  await answer(page, "OK");
  await closed(app, "Edit Automation");
  await closed(app, "Everybody out");
});

it("asks before changes are given up, on the back key too", async () => {
  const app = await startOnTab();
  const { page } = app;
  await press(page, "Edit");
  await leave(app, "New Automation", "Back");
  await press(page, "Edit");
  await page.getByRole("textbox", { name: "Name" }).fill("Half done");
  await press(page, "Back");
  await answer(page, "Discard");
  await closed(app, "New Automation");

  await press(page, /^Weekday mornings/, /^Time & Day 06:30/);
  await told(page, "Every Weekdays");
  await leave(app, TRIGGER_EDITOR);
  await leave(app, "Edit Automation", "Back");

  await press(page, /^Weekday mornings/, /^Time & Day 06:30/);
  await page.getByRole("checkbox", { name: "Sunday" }).click();
  await leave(app, TRIGGER_EDITOR);
  await pressBackKey(app);
  await told(page, "Unsaved Changes");
  await answer(page, "Keep editing");

  await press(page, /^Bedroom AC/, /^Power Switch/, "Save");
  await told(page, /^Slow Start function is only available/);
  await answer(page, "Save");
  await press(page, "Edit action", "Delete Coffee machine", "Exit action editing", "Back");
  await answer(page, "Leave");
  await closed(app, "Edit Automation");
  expect(await updated(app)).toEqual([]);
});

it("sets the heatstroke alert", async () => {
  const app = await startOnTab({ context: { viewport: { width: 390, height: 1400 } } });
  const { page } = app;
  const saves = () => sent(app.panel, "POST /1/homes/home-tokyo/heatstroke_alert");
  await press(page, /^Heatstroke alert/);
  await toggle(app, "Kids' room").click();
  await press(page, "Save");
  await told(page, /^Please select at least one Tavelo Ovra Tivan/);
  await answer(page, "OK");
  await toggle(app, "Kids' room").click();
  await press(page, "Always");
  await choose(app, "Triggered when at home");
  await closed(app, "Stay-at-home Setting");
  await leave(app, "DEVICES");

  await press(page, /^Heatstroke alert/, "Triggered when at home");
  await choose(app, "Always");
  await closed(app, "Stay-at-home Setting");
  await toggle(app, "Enable this automation").click();
  await leave(app, "DEVICES");
  const devices = [{ id: expect.any(String), is_active: true }];
  expect(await saves()).toEqual([
    { is_active: true, devices, filters: [{ type: "location_at_least_one_in" }] },
    { is_active: false, devices },
  ]);
});

it("loads again when it comes back after a failure, and shows the energy automations", async () => {
  const { page } = await startOnTab({}, async (app) => {
    await refuse(app, "GET", "/2/rules");
    await app.page.getByRole("tab", { name: "Automation" }).click();
    await answer(app.page, "OK");
    await app.page.getByRole("tab", { name: "Control" }).click();
  });
  await page.getByRole("tab", { name: "ENERGY", exact: true }).click();
  await told(page, /EcoCute/);
});
