/*
 * Tests the sheets of two batteries, a car charger and a water heater against commands that
 * succeed, are refused or stay unanswered. The tests set the panel's behaviour, work the sheet,
 * then compare the recorded requests; `requested` matches the full list since the test began, so
 * its length and order count while extra fields in a body don't. Where timers matter, a test holds
 * the page's clock and uses `dispatchEvent`, which skips Playwright's usual waits before a click.
 */
import { expect, it } from "vitest";

import { hurryTo, leap } from "../support/clock";
import { changeElsewhere, refused } from "../support/cloud";
import { dragByFinger, middleOf } from "../support/pointer";
import { alerted, answer, button, press, sent, text, told, turnDrum } from "../support/steps";
import { quiet } from "../support/traffic";
import { app, close, expectNoAlert, page, refresh, requested, startFamilyForEach } from "./steps";

startFamilyForEach();

const EL = (id: string, what: string) => `POST /1/appliances/${id}/echonetlite/${what}`;

it("shows the battery's tutorial once, sets its mode, and reads only while it is open", async () => {
  const reads = async () => (await sent(app.panel, EL("storage-battery", "get"))).length;
  await app.panel.fault({
    method: "POST",
    path: "/1/appliances/storage-battery/echonetlite/get",
    status: 500,
  });
  await press(page, "Storage battery");
  await answer(page, "OK");
  // Two reads: the one that met the 500, and the one that follows the OK.
  await expect.poll(reads).toBe(2);
  await press(page, "Close");
  await told(page, "6.3 kWh");

  await press(page, "Automatic", "Discharge");
  await told(page, "Discharging");
  await requested(EL("storage-battery", "setget"), [{ operation_mode_setting: "discharging" }]);
  await app.panel.household({ refuseNextCommand: true });
  await press(page, "Discharge", "Standby");
  await alerted(page, "Operation failed");
  // The button is named after the present mode. That it still reads "Discharge" shows that the
  // refused "Standby" was not taken over, here and again at the end of the test.
  await refused(app, EL("storage-battery", "setget"), () => press(page, "Discharge", "Standby"));
  await close();
  await quiet(page);
  const before = await reads();
  await expectNoAlert();
  // `expectNoAlert` has put the clock forward by 65 seconds, thirteen leaps of five, so a read
  // loop left running by the closed screen would show here.
  expect(await reads()).toBe(before);

  // With the clock held, only an answer that restarted the loop could cause a second read.
  await app.panel.household({
    appliance: { id: "storage-battery", echonetlite: { state: { remaining_stored_electricity: 100 } } },
  });
  // The page's own clock is asked, and the target lies ahead of it, because `pauseAt` can't go
  // back in time.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
  await button(page, "Storage battery").dispatchEvent("click");
  await told(page, "9.8 kWh");
  await quiet(page);
  expect(await reads()).toBe(before + 1);
  await page.clock.resume();
  await press(page, "Discharge", "Cancel");
  await expect.poll(() => button(page, "Close").count()).toBe(1);
});

it("unlocks, locks and charges with the EV charger, and gives up on a silent one", async () => {
  await press(page, "Car charger", "Unlock charger");
  await button(page, "Lock charger").waitFor();
  await close();
  await press(page, "Car charger");
  await told(page, "Check connection");
  await answer(page, "OK");
  // Charging stays barred while the charger is unlocked; the press on "Charge" below therefore
  // comes after "Lock charger".
  await expect.poll(() => button(page, "Charge").isDisabled()).toBe(true);

  await press(page, "Lock charger");
  await told(page, "28.4 kWh");
  await press(page, "Charge");
  await page.getByRole("button", { name: "Charge", exact: true, pressed: true }).waitFor();
  await requested(EL("car-charger", "set"), [{ vehicle_connection_confirmation: "16" }]);
  await requested(EL("car-charger", "setget"), [
    { operation_mode_setting: "idle" },
    { operation_mode_setting: "charging" },
  ]);

  await app.panel.household({ refuseNextCommand: true });
  await press(page, "Standby");
  await alerted(page, "Operation failed");

  await app.panel.stream({ ack: "none" });
  await press(page, "Standby");
  await hurryTo(text(page, "Please check that your EV connector is connected, then try again."), 5000);
  await answer(page, "OK");

  await press(page, "Standby");
  // Closing before the time-out has to end the wait for an answer: the alert seen above must not
  // come up over the tabs.
  await close();
  await expectNoAlert();
});

it("edits the ELIIY Power battery's windows, keeps them through a refusal, and saves them", async () => {
  await press(page, "Garage battery", "⇒ Normal", /^End of charging/);
  await turnDrum(page, "Hour", 18);
  await told(page, "Charging and discharging times overlap.");
  await turnDrum(page, "Hour", 6);
  // Drums take a row number, not a value: row 1 of the minutes is 15.
  await turnDrum(page, "Minute", 1);
  await press(page, "Close");
  await answer(page, "Keep editing");

  await app.panel.household({ refuseNextCommand: true });
  await press(page, "Save");
  await told(page, "Operation failed");
  await answer(page, "OK");

  const depth = page.getByRole("slider", { name: "DEPTH-OF-DISCHARGE" });
  const middle = await middleOf(depth);
  await dragByFinger(page, middle, { x: 380, y: middle.y }, false);
  await told(page, "50%");
  // Each arrow key takes off ten points; waiting for 40% makes sure that the second press starts
  // from there.
  for (const percent of ["40%", "30%"]) {
    await depth.press("ArrowLeft");
    await told(page, percent);
  }
  // What the sheet has left alone follows the battery, so that the save doesn't undo what another phone has set.
  await app.panel.household({
    appliance: {
      id: "eliiy-power-battery",
      echonetlite: { state: { discharging_time_setting: "0b000c00" } },
    },
  });
  await leap(page, 10_000);
  await button(page, /^Start of discharge ?11:00/).waitFor();
  await app.panel.stream({ ack: "early" });
  await press(page, "Save");
  await button(page, "Save").waitFor({ state: "detached" });
  await told(page, /Charge：23:30-06:15 .*\s+Depth-of-discharge：30%/);
  const window = { charging_time_setting: "0x171e060f" };
  // The refused save sent the first window. The second save sends it again, and the depth in a
  // request of its own. The window is in hexadecimal, 17 1e for 23:30 and 06 0f for 06:15, as the
  // sheet shows it.
  await requested(EL("eliiy-power-battery", "setget"), [window, window, { runaway_setting: "3" }]);
  await expectNoAlert();
});

it("saves the rows that its drums are still turning to", async () => {
  await press(page, "Garage battery", "⇒ Normal", /^End of charging/);
  const row = (drum: string, name: string) =>
    page.getByRole("listbox", { name: drum }).getByRole("option", { name, exact: true });
  await row("Hour", "8").waitFor();
  // With the clock held, no drum comes to rest.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await row("Hour", "8").dispatchEvent("click");
  const minute = page.getByRole("listbox", { name: "Minute" });
  await minute.dispatchEvent("touchstart");
  await minute.dispatchEvent("touchend");
  // Scrolling by one row's height selects the second row, 15, while the held clock keeps the drum
  // from coming to rest.
  await minute.evaluate((list) => void (list.scrollTop = list.querySelector("[role=option]")!.clientHeight));
  await page.getByRole("option", { name: "15", selected: true }).waitFor();
  await button(page, "Save").dispatchEvent("click");
  await requested(EL("eliiy-power-battery", "setget"), [{ charging_time_setting: "0x171e080f" }]);
});

it("can be closed without a network, although every retry fails at once", async () => {
  await press(page, "Garage battery");
  await button(page, "⇒ Normal").waitFor();
  await quiet(page);
  await app.context.setOffline(true);
  await leap(page, 10_000);
  await answer(page, "OK");
  await quiet(page);
  await leap(page, 1000);
  await close();
  await expectNoAlert();
});

it("brings a drum into view that opens low in the sheet of a small phone", async () => {
  await page.setViewportSize({ width: 320, height: 568 });
  await press(page, "Garage battery", "⇒ Normal", /^End of charging/);
  const drum = page.getByRole("listbox", { name: "Hour" });
  const lowerEdge = () => drum.evaluate((list) => list.getBoundingClientRect().bottom);
  // Measured from the top of the viewport, so 568 is its lower edge; the poll gives the sheet time
  // to scroll.
  await expect.poll(lowerEdge).toBeLessThanOrEqual(568);
});

it("leaves a screen that can be closed when its appliance is removed during a command", async () => {
  await app.panel.stream({ ack: "none" });
  await press(page, "EcoCute", "Heat water");
  await page.getByRole("progressbar").waitFor();
  await changeElsewhere(app, "/1/appliances/ecocute/delete");
  // The page learns of the removal only when it fetches the household again; the command is still
  // unanswered then.
  await refresh();
  await button(page, "Heat water").waitFor({ state: "detached" });
  await expectNoAlert();
  await close();
});
