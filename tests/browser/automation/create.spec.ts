/*
 * Builds automations through their form and compares the saved requests with what was chosen on
 * the screen. Most tests go the same way: begin opens the form and picks a trigger, leave closes
 * each nested screen, and created or updated then returns the bodies that were sent. Times are
 * chosen in Japanese time but sent in UTC, which can also move the weekday. The remaining tests
 * cover the order and number of actions, and saves that fail or are pressed twice.
 */
import { expect, it } from "vitest";

import { automationActions, automations } from "../../../simulator/world/samples";
import { refused, refuseNext } from "../support/cloud";
import { startApp } from "../support/journey";
import type { App } from "../support/start";
import {
  answer,
  button,
  choose,
  field,
  gone,
  leaveBy,
  press,
  sent,
  tick,
  toggle,
  told,
  turnDrum,
} from "../support/steps";
import { loseNetwork } from "../support/traffic";
import { addCoffee, created, leave, openAutomations, startOnTab, TRIGGER_EDITOR, updated } from "./steps";

const TEST = "POST /1/rule_actions_test";

/**
 * Ends with the trigger's editor in front. The caller has to leave that editor before using the
 * form again.
 */
async function begin(app: App, name: string, kind: RegExp) {
  await press(app.page, "Add");
  await field(app.page, "Name").fill(name);
  await press(app.page, "Add trigger", kind);
  await told(app.page, TRIGGER_EDITOR);
}

it("makes “at 7:00 on weekdays, air conditioner on”, tests it and saves it", async () => {
  // Reads the whole text of the tile, which includes the set temperature. It is read before and
  // after to see what the test run did.
  const tile = ({ page }: App) => button(page, /^Kids' AC/).textContent();
  const app = await startApp({ touch: true });
  const { page } = app;
  expect(await tile(app)).not.toContain("23°");
  await openAutomations(page);
  await begin(app, "Cool mornings", /^Time & Day Eg/);
  await press(page, "Time 08:00");
  await turnDrum(page, "Hour", 7);
  // All days start out ticked, so these two ticks take the weekend away and leave the weekdays.
  await tick(page, "Saturday");
  await tick(page, "Sunday");
  await told(page, "Every Weekdays");
  await leave(app, TRIGGER_EDITOR);
  await told(page, "07:00, Weekdays");
  await told(page, "There must be at least one operation of the appliance");
  // A time trigger without an action can't be saved, so the button stays locked until one is
  // added.
  await expect.poll(() => button(page, "Save").isDisabled()).toBe(true);

  await press(page, "Add action");
  await told(page, "Select appliance/scene");
  await press(page, /^Kids' AC/);
  await page.getByRole("tab", { name: /dry/i }).last().click();
  await leave(app, "Select appliance/scene");
  // The drying mode was chosen on purpose: the function must refuse it and explain why. It is
  // switched on further down, after the mode has become cooling.
  await toggle(app.page, "Kids' AC Eco Start function").click();
  await told(page, "This function is only available for warm and cool start-up.");
  await answer(page, "OK");

  await press(page, /^Kids' AC dry/);
  // The form may still hold the tabs of a screen opened earlier, so the last match is taken.
  await page.getByRole("tab", { name: /cool/i }).last().click();
  await press(page, /^Fan Speed/);
  await choose(page, "3");
  await press(page, /^Direction vertical/);
  await choose(page, "1 (Top)");
  await press(page, /^Direction horizontal/);
  await choose(page, "Swing");
  await press(page, "Save");
  await button(page, /^Kids' AC cool/).waitFor();
  await press(page, "Eco Start function");
  await told(page, /gradually bringing AC closer to the set temperature/);
  await leaveBy(page, "Close");
  await toggle(app.page, "Kids' AC Eco Start function").click();
  await refused(app, TEST, () => press(page, "Test automation"));
  await press(page, "Test automation");
  // One refused and one accepted run. Both happen before the automation is saved, so testing
  // doesn't depend on a stored automation.
  await expect.poll(() => sent(app.panel, TEST)).toHaveLength(2);
  await leave(app, "New Automation");

  // Seven in the morning in Japan is ten at night on the UTC day before.
  const days = { sunday: true, thursday: true, friday: false, saturday: false };
  // Monday 07:00 becomes Sunday 22:00, so Sunday is set. Friday 07:00 becomes Thursday 22:00, so
  // Friday is not.
  const params = { mode: "cool", vol: "3", dir: "1", dirh: "swing", button: "" };
  const payload = { duration: 1800, params };
  expect(await created(app)).toMatchObject([
    {
      name: "Cool mornings",
      home: "home-tokyo",
      triggers: [{ type: "datetime", trigger: { fire_time: "22:00", ...days } }],
      actions: [{ type: "slowstart_aircon", action: { payload } }],
    },
  ]);
  await page.getByRole("tab", { name: "Control" }).click();
  // The temperature was missing at the start. It is there now because the test run really worked
  // the air conditioner.
  await expect.poll(() => tile(app)).toContain("23°");
});

it("makes a threshold, a motion and a power automation", async () => {
  // With a second meter in the home and the first one renamed, the power trigger has two devices
  // to choose between.
  const secondMeter = { home: "home-tokyo", equipment: ["EL_SMART_METER"] };
  const renamed = { id: "smart-meter", nickname: "Old meter" };
  const app = await startOnTab({ os: "ios" }, { appliance: renamed, energyHub: secondMeter });
  const { page } = app;
  await begin(app, "Dark", /^Illumination Eg/);
  await press(page, /^Device/);
  await choose(app.page, "Study");
  await gone(app.page, "Select Ovra");
  await choose(app.page, "Falls below or equal");
  await press(page, "Illumination Low dark");
  await turnDrum(page, "Illumination", 0);
  // The drum's first entry reads "Dark" and is saved as the value 50, as the comparison at the end
  // shows.
  await button(page, "Illumination Dark").waitFor();
  await press(page, "Time & Day Always");
  await choose(app.page, "Custom");
  await toggle(app.page, "All day").click();
  await press(page, "Start Time 00:00");
  // The end time still stands at 01:00, so this makes both times equal, which the form must
  // refuse.
  await turnDrum(page, "Hour", 1);
  await press(page, "Save");
  await told(page, "Start time and end time must be different");
  await answer(page, "OK");
  await turnDrum(page, "Hour", 18);
  await press(page, "End Time 01:00");
  await turnDrum(page, "Hour", 2);
  // Takes Monday out of a full week. The summary then runs from Tuesday to Sunday.
  await tick(page, "Monday");
  await leave(app, "TIME");
  await told(page, /^18:00 - 02:00: Every Tuesday, .*Sunday$/);
  await leave(app, TRIGGER_EDITOR);
  await press(page, "Always");
  await choose(app.page, "Triggered when at home");
  await gone(app.page, "Stay-at-home Setting");
  await leave(app, "New Automation");

  await begin(app, "Still", /^Motion Eg/);
  await choose(app.page, "No Motion Detected");
  await press(page, /^Run after/);
  // Picks by position on the drum. The entry stands for two hours and is saved as 7200 seconds.
  await turnDrum(page, "Run after", 20);
  await told(page, /^Trigger will reactivate 2 hrs after/);
  await leave(app, TRIGGER_EDITOR);
  await press(page, "Add action");
  await told(page, "Select appliance/scene");
  await press(page, "Movie night");
  await leave(app, "Select appliance/scene");
  await addCoffee(app);
  await press(page, /^Interval/);
  await choose(app.page, "Long");
  await button(page, "Interval Long").waitFor();
  await toggle(app.page, "Notification").click();
  await leave(app, "New Automation");

  await begin(app, "Sun", /^Sell Power Eg/);
  await choose(app.page, "Falls below or equal");
  await press(page, "Device Old meter");
  await choose(page, "Smart meter");
  await press(page, /^Selling power/);
  // Again a position and not a number of watts: the entry is saved as 1500.
  await turnDrum(page, "Selling power", 14);
  await leave(app, TRIGGER_EDITOR);
  await told(page, "Once the condition is met, it will not be activated for 30 minutes.");
  await leave(app, "New Automation");

  // 18:00 and 02:00 in Japan are 09:00 and 17:00 on one UTC day. Unlike at 7:00 in the morning,
  // the weekday doesn't shift, so Monday stays the one that is off. The empty actions show that
  // this trigger, unlike the time trigger, can be saved without one.
  expect(await created(app)).toMatchObject([
    {
      triggers: [{ type: "illumination_under", trigger: { value: 50, device: { name: "Study" } } }],
      filters: [{ type: "location_at_least_one_in" }],
      filter_datetime: {
        all_day: false,
        start_time: "09:00",
        end_time: "17:00",
        monday: false,
        sunday: true,
      },
      actions: [],
    },
    {
      triggers: [{ type: "nonmovement", trigger: { duration: 7200 } }],
      actions: [{ type: "scene", action: { scene: { name: "Movie night" } } }, { type: "sesame_bot" }],
      interval_level: 2,
      notification: "never",
    },
    {
      triggers: [
        {
          type: "smartmeter_instantaneous_sell_under",
          trigger: { value: 1500, appliance: { nickname: "Smart meter" } },
        },
      ],
    },
  ]);
});

it("keeps the actions in their order, and runs an air conditioner for which a temperature was chosen", async () => {
  const { aircon, scene, sesame_bot } = automationActions;
  // Copies the sample action and replaces only its appliance, so the shared sample stays unchanged
  // for other tests.
  const kids = { ...aircon, action: { ...aircon.action, appliance: { id: "aircon-kids-room", type: "AC" } } };
  const mornings = { id: automations.datetime.id, actions: [kids, scene, sesame_bot] };
  const app = await startOnTab({}, { automation: mornings });
  const { page } = app;
  const addBedroom = async (choice: () => Promise<unknown>) => {
    await press(page, "Add action");
    await told(page, "Select appliance/scene");
    await press(page, /^Bedroom AC/);
    await choice();
    await leave(app, "Select appliance/scene");
  };
  await press(page, /^Weekday mornings/);
  // Changes the type of the first action to slowstart_aircon. It must keep its place and not move
  // behind the others.
  await toggle(page, "Kids' AC Eco Start function").click();
  // This air conditioner is off now.
  await addBedroom(async () => {});
  // One step up from 24 gives 25. Because a temperature was chosen, the saved button is empty and
  // no longer "power-off", so this action runs the air conditioner.
  await addBedroom(() => page.getByRole("slider", { name: "Target temp" }).press("ArrowUp"));
  await leave(app, "Edit Automation");

  const [saved] = await updated(app);
  // The untouched bedroom action keeps the present state, switched off at 24. The same appliance
  // may appear twice with different settings.
  expect(saved?.actions).toMatchObject([
    { type: "slowstart_aircon" },
    { type: "scene" },
    { type: "sesame_bot" },
    { type: "aircon", action: { params: { temp: "24", button: "power-off" } } },
    { type: "aircon", action: { params: { temp: "25", button: "" } } },
  ]);
});

it("adds actions from the remotes, one for each visit, until there are five", async () => {
  const app = await startOnTab();
  const { page } = app;
  const PICKER = "Select appliance/scene";
  const open = async (tile: RegExp) => {
    await press(page, "Add action");
    await told(page, PICKER);
    await press(page, tile);
  };
  // This automation already has two actions, so three more fill it up to the limit of five.
  await press(page, /^Everybody out/);
  await toggle(page, "Enable this automation").click();

  await open(/^TV/);
  // Both clicks come within one script call, before the picker can close. Only one of them may add
  // an action.
  await button(page, "Power").evaluate((key: HTMLElement) => [key.click(), key.click()]);
  await gone(app.page, PICKER);
  await open(/^Curtains/);
  await told(page, "Hi-Speed mode");
  // A curtain has no default command, so the action can't be saved before one is chosen.
  await expect.poll(() => button(page, "Save").isDisabled()).toBe(true);
  await press(page, "Stop");
  await leave(app, PICKER);
  await open(/^Desk lamp/);
  await leave(app, PICKER, "Power");
  // The fifth action has been added, and the form must not offer a sixth.
  await expect.poll(() => button(page, "Add action").isDisabled()).toBe(true);
  await leave(app, "Edit Automation");

  const [saved] = await updated(app);
  expect(saved?.is_active).toBe(false);
  // Skips the two actions that were there before. New ones are sent with an empty id and stand in
  // the order of the visits.
  expect(saved?.actions.slice(2)).toMatchObject([
    { id: "", type: "tv", action: { params: { button: "power" } } },
    { id: "", type: "mornin_plus", action: { params: { command: "stop" } } },
    { id: "", type: "ble_private_macro", action: { ble_private_macro: { id: "macro-lamp-power" } } },
  ]);
});

// Both cases look the same to the user, but they differ in what the cloud may know. In the first
// the request never leaves, in the second it may have been carried out without the application
// hearing of it.
it.each([
  ["found no network", ({ context }: App) => context.setOffline(true)],
  ["lost answer and network", ({ page }: App) => loseNetwork(page, "**/api/1/rules")],
])("makes one automation although the first try %s and the next one is pressed twice", async (_, fail) => {
  const app = await startOnTab({ world: "guest" });
  await begin(app, "Damp", /^Humidity Eg/);
  await leave(app, TRIGGER_EDITOR);
  await fail(app);
  await press(app.page, "Save");
  await told(app.page, "Failed to save automation");
  await app.context.setOffline(false);
  await answer(app.page, "OK");
  // The two clicks come in one script call, so the second arrives before the screen can lock the
  // button.
  await button(app.page, "Save").evaluate((save: HTMLElement) => [save.click(), save.click()]);
  await gone(app.page, "New Automation");
  await expect.poll(() => app.page.getByRole("button", { name: "Damp" }).count()).toBe(1);
  // Exactly one creation in both cases, counting the failed try as well. The list above must agree
  // with it.
  expect(await created(app)).toHaveLength(1);
});

it("closes the tutorial's form and lists the automation, although the refresh after the save fails", async () => {
  const app = await startOnTab({}, { removeAutomations: true });
  const { page } = app;
  await page.getByRole("tab", { name: "Discover" }).click();
  await press(page, /GETTING STARTED/, /^Automation/, "Add new automation", "Add trigger", /^Humidity Eg/);
  await told(page, TRIGGER_EDITOR);
  await leave(app, TRIGGER_EDITOR);
  // Set after the form has been filled in, so that it hits the reload of the list that follows the
  // save and not an earlier one.
  await refuseNext(app.panel, "GET /2/rules");
  await leave(app, "New Automation");
  await told(page, "Not now");
  await answer(page, "OK");
  // The save itself succeeded, so the tutorial has to close even though the reload was refused.
  await expect.poll(() => page.getByText("More convenience in everyday life").count()).toBe(0);
  // No name was typed, so the automation is listed under the default one. Being attached is enough
  // here, as the list may lie on a tab that isn't in front.
  await page.getByText("Untitled Automation").waitFor({ state: "attached" });
});
