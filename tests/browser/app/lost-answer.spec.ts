/*
 * Runs one scenario over many editors: a change is saved but its answer is lost, and the user then
 * takes the change back. The application believes the first save failed while the cloud has
 * already stored it, so the old value must be sent although it looks unchanged. Each row of the
 * table says how to open an editor, change it and restore it, and the shared test at the end does
 * the saving and counts the requests.
 */
import type { Page } from "playwright-core";
import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import { pressRocking } from "../support/pointer";
import {
  alerted,
  button,
  field,
  openTab,
  pickInSheet,
  press,
  sent,
  toggle,
  told,
  turnDrum,
} from "../support/steps";
import { loseAnswer, quiet } from "../support/traffic";

/**
 * The names are pressed in the given order, which lets a caller go through a list before the
 * editor. Waiting for the switch's label makes sure that the editor is there.
 */
async function openEnergyEditor(page: Page, ...names: RegExp[]) {
  await openTab(page, "Automation");
  await openTab(page, "ENERGY");
  await press(page, ...names);
  await told(page, "Notification");
}

/**
 * Serves both as change and as way back, since a second click restores the switch.
 */
const switchNotification = (page: Page) => toggle(page, "Notification").click();

// In each row `path` is both the address whose answer gets lost and the one whose requests are
// counted. `first` is the part of the request body that holds the value from before the change.
it.each([
  {
    what: "an appliance's name",
    async open(page: Page) {
      await press(page, "Edit");
      await pressRocking(page, /^TV/);
    },
    change: (page: Page) => field(page, "Name").fill("Big screen"),
    takeBack: (page: Page) => field(page, "Name").fill("TV"),
    path: "/1/appliances/tv-living-room",
    first: { nickname: "TV" },
  },
  {
    what: "a learned button's name",
    async open(page: Page) {
      await press(page, /^Fan/, "Edit");
      await told(page, "Edit Fan");
      await pressRocking(page, "Speed");
      await pickInSheet(page, "Edit");
    },
    change: (page: Page) => field(page, "Name").fill("Faster"),
    takeBack: (page: Page) => field(page, "Name").fill("Speed"),
    path: "/1/signals/signal-fan-speed",
    first: { name: "Speed" },
  },
  {
    what: "a macro button's name",
    async open(page: Page) {
      await press(page, "Desk lamp", "Edit");
      await pressRocking(page, "Dim");
      await pickInSheet(page, "Edit");
    },
    change: (page: Page) => field(page, "NAME").fill("Dusk"),
    takeBack: (page: Page) => field(page, "NAME").fill("Dim"),
    path: "/1/ble/private_macros/macro-lamp-dim",
    first: { template: { label: "Dim" } },
  },
  {
    what: "an automation's name",
    async open(page: Page) {
      await openTab(page, "Automation");
      await press(page, /^Everybody out/);
    },
    change: (page: Page) => field(page, "Name").fill("Nobody home"),
    takeBack: (page: Page) => field(page, "Name").fill("Everybody out"),
    path: "/1/rules/automation-location-exit-home/update",
    first: { name: "Everybody out" },
  },
  {
    what: "an energy automation's switch",
    open: (page: Page) => openEnergyEditor(page, /^Market Linked Automation for AC/),
    change: switchNotification,
    takeBack: switchNotification,
    path: "/1/homes/home-tokyo/jepx_sem",
    first: { notification: "never" },
  },
  {
    what: "a price notification's switch",
    open: (page: Page) => openEnergyEditor(page, /^Market linked notifications/, /^Price higher than/),
    change: switchNotification,
    takeBack: switchNotification,
    path: "/1/homes/home-tokyo/notifications/jepx",
    first: { is_active: true },
  },
  {
    what: "the meter-reading day",
    async open(page: Page) {
      await openTab(page, "Energy");
      await press(page, /^Utility room/, "1W", "Select Rate Plan", "Setting up buying power", /^Every month/);
    },
    change: (page: Page) => turnDrum(page, "Every month", 19),
    // The drum counts from zero, so position 11 is day 12, the day that the last request has to
    // carry.
    takeBack: (page: Page) => turnDrum(page, "Every month", 11),
    path: "/2/devices/hub-9w225020001187/electricity_charges/plan_settings",
    first: { buy: { simple_kenshin_day: 12 } },
  },
  {
    what: "the battery's reserve",
    async open(page: Page) {
      await openTab(page, "Automation");
      await openTab(page, "ENERGY");
      await press(page, /^Market Linked Automation for battery/);
    },
    change: (page: Page) => field(page, "Reserve Capacity").fill("77"),
    takeBack: (page: Page) => field(page, "Reserve Capacity").fill("30"),
    path: "/1/appliances/storage-battery/battery/automation",
    first: { reserved_charging_rate: 30 },
  },
  {
    what: "a circuit's room",
    async open(page: Page) {
      await openTab(page, "Energy");
      await press(page, /^All/, "Edit", "DISTRIBUTION BOARD CHANNEL 3, Room, Kitchen");
    },
    change: (page: Page) => field(page, "Room").fill("Pantry"),
    takeBack: (page: Page) => field(page, "Room").fill("Kitchen"),
    path: "/1/appliances/distribution-board/power_dist_board/channel",
    first: { room_name: "Kitchen" },
  },
])("takes back $what that was saved although the answer was lost", async (editor) => {
  const { page, panel } = await startApp();
  await editor.open(page);
  // The request itself gets through, so the cloud has the new value while the application sees a
  // network error.
  await loseAnswer(page, `**/api${editor.path}`);
  await editor.change(page);
  await press(page, "Save");
  await alerted(page, /^Network Error/);
  await quiet(page);
  // The form now equals what the application loaded at the start. If it compared with that alone,
  // it would find nothing to save and the cloud would keep the unwanted value.
  await editor.takeBack(page);
  // The next try never arrives, and must not let the first one be forgotten.
  await panel.fault({ method: "POST", path: editor.path, drop: true });
  await press(page, "Save");
  await alerted(page, /^Network Error/);
  // The failed try has to be over before Save is pressed again, or the third request could be
  // confused with it.
  await quiet(page);
  await press(page, "Save");
  // The button goes when the editor closes, which shows that this save was accepted.
  await button(page, "Save").waitFor({ state: "detached" });
  const saves = await sent(panel, `POST ${editor.path}`);
  // The dropped request is counted as well: one whose answer was lost, one that was dropped and
  // one that succeeded.
  expect(saves).toHaveLength(3);
  // For the TV's name the first request carries "Big screen" and the third "TV". The check on the
  // first makes sure that there was a change to take back.
  expect(saves[0]).not.toMatchObject(editor.first);
  expect(saves[2]).toMatchObject(editor.first);
});
