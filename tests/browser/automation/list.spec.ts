/*
 * Drives the Automations tab through its list, its editors and the heatstroke alert. The tests
 * change the household from outside while the app is open, refuse chosen requests, and compare the
 * recorded requests with the screen. A recurring rule is that a save starts from the cloud's
 * newest data and adds the user's own edits. Each test starts the app for itself.
 */
import { expect, it } from "vitest";

import { automations, devices } from "../../../simulator/world/samples";
import { askCloud, refused, refuseNext } from "../support/cloud";
import { startApp } from "../support/journey";
import { comeBack, openLink, pressBackKey } from "../support/phone";
import { drag } from "../support/pointer";
import {
  alerted,
  answer,
  button,
  choose,
  field,
  gone,
  openTab,
  press,
  sent,
  standsOn,
  toggle,
  told,
} from "../support/steps";
import { quiet } from "../support/traffic";
import { leave, openAutomations, startOnTab, TRIGGER_EDITOR, updated } from "./steps";

it("switches an automation off, re-orders the list and deletes one", async () => {
  const app = await startOnTab();
  const { page } = app;
  const welcome = toggle(app.page, "Welcome home");
  // The panel sets this after the list was loaded. Both updates below must carry interval_level 3,
  // so switching may not send back the copy read at the start.
  const changedElsewhere = { id: "automation-location-enter-home", interval_level: 3 };
  await app.panel.household({ automation: changedElsewhere });
  await refuseNext(app.panel, "POST /1/rules/automation-location-enter-home/update");
  await welcome.click();
  await told(page, "Not now");
  await answer(page, "OK");
  await expect.poll(() => welcome.isChecked()).toBe(true);

  // This time the update goes through, but reading the rules back is refused twice. The switch
  // must stay off all the same, which is checked again after the re-ordering.
  await refuseNext(app.panel, "GET /2/rules", 2);
  await welcome.click();
  const switched = { ...changedElsewhere, is_active: false };
  // The refused request is recorded as well, so two clicks give two equal bodies.
  await expect.poll(() => updated(app)).toMatchObject([switched, switched]);

  await press(page, "Reorder automation");
  await drag(button(page, "Everybody out Re-order"), { x: 0, y: -70 });
  // Dragging up by 70 pixels puts the exit automation before the enter one. The trailing comma in
  // the pattern requires further ids, so the request must hold more than the moved pair.
  await expect
    .poll(() => sent(app.panel, "POST /1/rule_orders"))
    .toMatchObject([
      { orders: expect.stringMatching(/^automation-location-exit-home,automation-location-enter-home,/) },
    ]);
  await leave(app, "Re-order", "Close");
  await expect.poll(() => page.getByRole("switch").first().getAttribute("aria-label")).toBe("Everybody out");
  await expect.poll(() => welcome.isChecked()).toBe(false);

  await press(page, /^Everybody out/, "Delete automation");
  await told(page, "Delete Everybody out?");
  await refuseNext(app.panel, "POST /1/rules/automation-location-exit-home/delete");
  await answer(page, "OK");
  await alerted(page, "Failed to delete automation");
  // The editor is still open after the refused deletion, so the button can be pressed again. The
  // second deletion succeeds but the reload after it is refused, and the entry must vanish
  // regardless.
  await press(page, "Delete automation");
  await refuseNext(app.panel, "GET /2/rules");
  await answer(page, "OK");
  await gone(app.page, "Edit Automation");
  await gone(app.page, "Everybody out");
});

it("shows what others save while it is open, but changes nothing below an open editor", async () => {
  const app = await startOnTab();
  const { page, panel } = app;
  const { id, actions } = automations.location_exit_home;
  await press(page, /^Everybody out/);
  await panel.household({ automation: { id, name: "Nobody home" } });
  await comeBack(page);
  await expect.poll(() => field(page, "Name").inputValue()).toBe("Nobody home");

  await press(page, /^Curtains/);
  await standsOn(page, "Curtains");
  // One action is dropped while the Curtains editor lies on top, so coming back must leave the
  // draft below alone.
  await panel.household({ automation: { id, actions: actions.slice(1) } });
  await comeBack(page);
  await quiet(page);
  await press(page, "Close", "Save");
  await told(page, "Edit Automation");
  // Nobody has told this phone of the other one's newest change.
  await panel.household({ automation: { id, interval_level: 2 } });
  await leave(app, "Edit Automation");
  // The saved body mixes both sides: interval_level 2 comes from the cloud, while the full action
  // list comes from the draft, although the panel had removed the first action.
  expect(await updated(app)).toMatchObject([
    { interval_level: 2, actions: actions.map((action) => ({ id: action.id })) },
  ]);
});

it("asks before changes are given up, on the back key and by a link, too", async () => {
  const app = await startOnTab();
  const { page } = app;
  await press(page, "Add");
  await leave(app, "New Automation", "Back");
  await press(page, "Add");
  await page.getByRole("textbox", { name: "Name" }).fill("Half done");
  await press(page, "Back");
  await answer(page, "Discard");
  await gone(app.page, "New Automation");

  await press(page, /^Weekday mornings/, /^Time & Day 06:30/);
  await told(page, "Every Weekdays");
  // Saving a trigger without altering it must not count as a change, or Back on the next line
  // would ask and the screen would stay.
  await leave(app, TRIGGER_EDITOR);
  await leave(app, "Edit Automation", "Back");

  await press(page, /^Weekday mornings/, /^Time & Day 06:30/);
  await page.getByRole("checkbox", { name: "Sunday" }).click();
  await leave(app, TRIGGER_EDITOR);
  await pressBackKey(page);
  await told(page, "Unsaved Changes");
  await answer(page, "Keep editing");

  const { url } = app.simulator;
  await press(page, "Add action");
  await openLink(page, `${url}/launch/energy_saving_result?sn=${devices["Ovra-E2"].serial_number}`);
  await alerted(page, "Unsaved Changes", "Keep editing");
  await press(page, "Back");
  await openLink(page, `${url}/alexa/link?code=stolen&state=forged`);
  await alerted(page, "invalid state");
  await gone(page, "Amazon Alexa");
  await app.panel.household({ invitation: "Beach house" });
  await told(page, "Join Home");
  await press(page, "Cancel");
  await alerted(page, "Unsaved Changes", "Keep editing");
  await app.panel.household({ invitation: "Lake house" });
  // Joining goes through even though the user keeps editing. The household on show must still be
  // Tokyo at the end of the test.
  await press(page, "Join", "Get started");
  await alerted(page, "Unsaved Changes", "Keep editing");

  await press(page, /^Bedroom AC/, /^Power Switch/, "Save");
  await told(page, /^Slow Start function is only available/);
  await answer(page, "Save");
  await press(page, "Edit action", "Delete Coffee machine", "Exit action editing", "Back");
  await answer(page, "Leave");
  await gone(app.page, "Edit Automation");
  await button(page, "Switch Home").getByText("Tokyo").waitFor();
  expect(await updated(app)).toEqual([]);
});

it("sets the heatstroke alert", async () => {
  const { id, triggers } = automations.heatstroke_alert;
  const watched = [devices["Ovra-Tivan1"], devices.Ovra3].map((device) => ({ device, is_active: true }));
  const app = await startOnTab(
    { context: { viewport: { width: 390, height: 1400 } } },
    { automation: { id, triggers: [{ ...triggers[0], trigger: { devices: watched } }] } },
  );
  const { page } = app;
  const ALERT = "/1/homes/home-tokyo/heatstroke_alert";
  const saves = () => sent(app.panel, `POST ${ALERT}`);
  await press(page, /^Heatstroke alert/);
  for (const hub of ["Living room", "Kids' room"]) await toggle(page, hub).click();
  await press(page, "Save");
  await told(page, /^Please select at least one Tavelo Ovra Tivan/);
  await answer(page, "OK");
  await toggle(app.page, "Kids' room").click();
  await press(page, "Always");
  await choose(app.page, "Triggered when at home");
  await gone(app.page, "Stay-at-home Setting");
  await leave(app, "DEVICES");

  await press(page, /^Heatstroke alert/, "Triggered when at home");
  await choose(app.page, "Always");
  await gone(app.page, "Stay-at-home Setting");
  await toggle(app.page, "Enable this automation").click();
  const elsewhere = {
    is_active: true,
    devices: watched.map(({ device: { id } }) => ({ id, is_active: true })),
  };
  // This request comes from outside the app but lands in the same record, so it stands second
  // among the expected saves. The app's last save must keep both devices on, as set here, and
  // change just is_active.
  await askCloud(app, ALERT, elsewhere);
  await leave(app, "DEVICES");
  // Kids' room was switched back on and is the first watched device, so index 0 gives true and
  // index 1 false.
  const chosen = watched.map(({ device }, index) => ({ id: device.id, is_active: index === 0 }));
  expect(await saves()).toEqual([
    { is_active: true, devices: chosen, filters: [{ type: "location_at_least_one_in" }] },
    elsewhere,
    { ...elsewhere, is_active: false },
  ]);
});

it("loads again when it comes back after a failure, and shows the energy automations", async () => {
  const app = await startApp();
  const { page } = app;
  // The first load fails here; leaving the tab and opening it again must bring a new one.
  await refused(app, "GET /2/rules", () => openTab(page, "Automation"));
  await openTab(page, "Control");
  await openAutomations(page);
  await page.getByRole("tab", { name: "ENERGY", exact: true }).click();
  await told(page, /EcoCute/);
});
