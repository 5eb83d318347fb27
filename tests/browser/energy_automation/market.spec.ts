/*
 * Covers the automations that follow the market price of electricity: the one for air
 * conditioners, the switches in the list's cells and the price notification. A fixed price curve
 * for the day makes each estimate predictable, so a test can tell from the hours shown which
 * threshold was used. Requests are held, refused or counted to check that estimates keep up with
 * the edits without piling up. Saved values are read back from the cloud or taken from the
 * requests that were sent.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";

import { askCloud, refused, refuseNext, stored } from "../support/cloud";
import { saveAtSecondTry } from "../support/flows";
import {
  alerted,
  answer,
  button,
  choose,
  flickDrum,
  gone,
  leaveBy,
  press,
  sent,
  stands,
  toggle,
  told,
  turnDrum,
} from "../support/steps";
import { holdAnswer, quiet } from "../support/traffic";
import { startOnList, storedAutomation } from "./steps";

const SEM = "POST /1/homes/home-tokyo/jepx_sem";
const NOTIFICATION = "POST /1/homes/home-tokyo/notifications/jepx";
const TITLE = "Market Linked Automation for AC";

// The price is 10, but 22 from 17:00 and 30 from 18:00 to 20:00.
const today = Array.from({ length: 48 }, (_, half) => (half < 34 || half >= 40 ? 10 : half < 36 ? 22 : 30));

/** The drum of an unset trigger stands on its first row, which a tap picks. */
async function pickFirstTrigger(page: Page) {
  await press(page, "+ Trigger");
  // A click that is retried while the sheet slides in would scroll the drum.
  await button(page, "Close").hover();
  await page.getByRole("option", { name: "(Price is) High in the day" }).click();
  // The button goes away once a trigger is set, so callers can rely on the choice having been
  // made.
  await page.getByText("+ Trigger").waitFor({ state: "detached" });
}

it("sets the air conditioners' automation up from its entry card", async () => {
  const app = await startOnList({ forgetEnergyAutomations: true, marketPrices: { today } });
  const { page, panel } = app;
  // Neither a trigger nor an AC has been chosen, so the save is turned down on the page.
  await press(page, /^Market Linked Automation for AC/, "Save");
  await told(page, "Invalid input");
  await answer(page, "OK");

  await pickFirstTrigger(page);
  await told(page, /is during 18:00-20:00/);
  // Row 1 switches from the day's highest prices to a fixed limit, which starts at 16 yen. The 22
  // yen from 17:00 exceed it too, so the period grows by an hour.
  await turnDrum(page, "Trigger", 1);
  await told(page, /is during 17:00-20:00/);
  await leaveBy(page, "Close");
  await press(page, "16yen/kWh");
  // Row n is n + 1 yen, so row 24 is 25. Now 22 is too low and 30 is still above, which leaves
  // 18:00 to 20:00.
  await turnDrum(page, "Price", 24);
  await told(page, /is during 18:00-20:00/);
  await leaveBy(page, "Close");

  // A change made while an estimate is on its way is estimated after that one has arrived.
  await quiet(page);
  // Earlier estimates must have settled first, or the hold would catch one of them instead of the
  // one for the first added AC.
  const release = await holdAnswer(page, "**/jepx_sem/estimate");
  await press(page, "Add AC", "Add AC", "Add AC");
  await expect.poll(() => button(page, "Add AC").isDisabled()).toBe(true);
  await page.getByRole("group", { name: "Kids' AC" }).getByRole("button", { name: "Remove action" }).click();
  release();
  await told(page, "288");
  await press(page, "Bedroom AC");
  await expect.poll(() => page.getByRole("radio", { name: "Air conditioner" }).isDisabled()).toBe(true);
  // Choosing the AC that is already selected takes it out again. The figure falls from 288 for two
  // ACs to 144 for one.
  await choose(page, "Bedroom AC");
  await told(page, "144");
  await press(page, "adjust by 1°");
  await turnDrum(page, "Action", 2);
  await leaveBy(page, "Close");
  await toggle(page, "Notification").click();

  await saveAtSecondTry(app, SEM);
  await told(page, "Higher than 25 yen/kWh");
  expect(await storedAutomation(app, "jepx_sem")).toMatchObject({
    trigger: { type: "manual", manual: { threshold: 25 } },
    actions: [{ appliance: { id: "aircon-living-room" }, adjust_type: "stop" }],
    notification: "always",
  });
  const estimates = (await sent(panel, `${SEM}/estimate`)) as { actions: unknown[] }[];
  // Four estimates precede the first AC. The held one has 1 action; the two further additions and
  // the removal are gathered into a single estimate with 2. Taking out the bedroom's AC and
  // changing the action give the last two, with 1 each, and the notification switch causes none.
  expect(estimates.map(({ actions }) => actions.length)).toEqual([0, 0, 0, 0, 1, 2, 1, 1]);
});

it("switches automations in their cells, which never show what the cloud doesn't have", async () => {
  const app = await startOnList();
  const { page } = app;
  // The write itself is refused here, so the switch must go back to on. On the next line the write
  // succeeds and just the fetches fail, so it must stay off.
  await refused(app, SEM, () => toggle(page, TITLE).click());
  await stands(page, TITLE, true);
  await refused(app, "GET /2/rules", () => toggle(page, TITLE).click(), 2);
  await stands(page, TITLE, false);
  expect(await storedAutomation(app, "jepx_sem")).toMatchObject({ is_active: false });

  for (const name of ["EcoCute", "Market Linked Automation for battery", "Discharging"]) {
    // Each switch waits until the traffic of the one before has ended, so the writes don't
    // overlap.
    await quiet(page);
    await toggle(page, name).click();
  }
  await quiet(page);
  await told(page, "17:00-21:00");
  // Next to the flipped `is_active`, the other settings must be unchanged. For the car,
  // "Discharging" is switched on and the charging schedule is left as it was.
  expect(await storedAutomation(app, "ecocute")).toMatchObject({
    params: { is_active: false, morning_use: 1 },
  });
  expect(await storedAutomation(app, "storage_battery")).toMatchObject({
    is_active: false,
    reserved_charging_rate: 30,
  });
  expect(await storedAutomation(app, "evcd")).toMatchObject({
    charging: { is_active: true },
    discharging: { is_active: true },
  });
  // Tapping a switch inside a cell must not open that cell's editor, which would show a "Save"
  // button.
  await expect.poll(() => page.getByRole("button", { name: "Save" }).count()).toBe(0);
});

it("sets a price notification, and its estimate moves with every change", async () => {
  const app = await startOnList({ marketPrices: { today }, electricityArea: 0 });
  const { page, panel } = app;
  await press(page, /^Market linked notifications/, /^Price higher than/);
  // The price first passes the limit at 17:00, and the default notice comes an hour ahead. "At the
  // time" therefore moves it to 17:00, and a limit of 25 yen later moves it to 18:00.
  await told(page, "We notify you at 16:00");
  await choose(page, "At the time");
  await told(page, "We notify you at 17:00");
  await toggle(page, "Notification").click();
  await toggle(page, "Notification").click();
  await press(page, /^Price higher than/);
  await flickDrum(page, "Price", 60);
  await turnDrum(page, "Price", 24);
  await told(page, "We notify you at 18:00");
  await leaveBy(page, "Close");
  // The prices that the drum only passes aren't estimated.
  const estimates = (await sent(panel, `${NOTIFICATION}/estimate`)).length;
  expect(estimates).toBeLessThan(9);

  await press(page, "Tokyo");
  await choose(page, "Kansai");
  await leaveBy(page, "Save");
  await button(page, "Kansai").waitFor();
  // The count must rise by exactly one: the new area needs one estimate, and none was still under
  // way from the drum.
  await expect.poll(() => sent(panel, `${NOTIFICATION}/estimate`)).toHaveLength(estimates + 1);

  await saveAtSecondTry(app, NOTIFICATION);
  expect((await sent(panel, NOTIFICATION)).at(-1)).toMatchObject({
    manual: { threshold: 25 },
    minutes_before: 0,
  });

  // A failed estimate closes the editor, unless something would be lost.
  await refused(app, `${NOTIFICATION}/estimate`, () => press(page, /^Price higher than ?25/));
  await gone(page, "NOTIFY ME");
  await refuseNext(panel, `${NOTIFICATION}/estimate`);
  // The refused estimate is held back until a switch has been changed. There is then something to
  // lose, so the editor stays open with an alert, and leaving it has to be confirmed.
  const release = await holdAnswer(page, "**/jepx/estimate");
  await press(page, /^Price higher than ?25/);
  await toggle(page, "Notification").click();
  release();
  await alerted(page, "Not now");
  await press(page, "Back");
  await answer(page, "Leave");
  await gone(page, "NOTIFY ME");
  await press(page, /^Price higher than ?25/);
  await told(page, "We notify you at 18:00");
  await refused(app, `${NOTIFICATION}/estimate`, () => choose(page, "30 mins before"));
  await toggle(page, "Notification").click();
  const [, path = ""] = NOTIFICATION.split(" ");
  const up = (await stored(app, path)).find(({ direction }: { direction: string }) => direction === "up");
  // Someone else lowers the limit to 20 while this editor still has 25. Saving must send the
  // fields changed here, the notice and the switch, and take the limit from the cloud.
  await askCloud(app, path, { ...up, manual: { threshold: 20 } });
  await leaveBy(page, "Save");
  expect((await sent(panel, NOTIFICATION)).at(-1)).toMatchObject({
    manual: { threshold: 20 },
    minutes_before: 30,
    is_active: false,
  });
  await leaveBy(page, "Back");
  await gone(page, "25 yen/kWh");
});

it("lets a guest edit and save, but not change the area", async () => {
  const { page } = await startOnList({ offerMarketAutomations: true }, { world: "guest" });
  await press(page, /^Market Linked Automation for AC/, "Tokyo");
  await told(page, "Please ask owner to change this area.");
  await answer(page, "OK");
  // The added AC is thrown away with "Leave". The count of one at the end shows that it didn't
  // slip into the automation saved later.
  await press(page, "Add AC", "Back");
  await answer(page, "Leave");
  await gone(page, "Add AC");

  await press(page, /^Market Linked Automation for AC/, "Add AC");
  await pickFirstTrigger(page);
  await leaveBy(page, "Close");
  await press(page, "2 hours");
  // Row n stands for n + 1 hours, so row 2 is the "3 hours" seen when the editor is reopened.
  await turnDrum(page, "Period", 2);
  await leaveBy(page, "Close");
  await leaveBy(page, "Save");
  await told(page, "High in the day(3 hours)");
  await press(page, /^Market Linked Automation for AC/);
  await button(page, "3 hours").waitFor();
  await expect.poll(() => button(page, "Remove action").count()).toBe(1);
});
