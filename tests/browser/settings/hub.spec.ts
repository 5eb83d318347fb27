/*
 * Drives the screens of a hub: its name and offsets, its Matter pairing, and its removal. Each
 * test opens the devices of Tokyo, acts through the page and then compares the requests that the
 * panel has recorded, since it often matters what was sent and what was not. Failures are arranged
 * before the press that meets them, either as a request that does not get through or as an answer
 * that is lost on its way back. Within a test, later steps build on what the earlier ones have
 * saved.
 */
import type { Page } from "playwright-core";
import { beforeEach, expect, it } from "vitest";

import { changeElsewhere, refused, refuseNext } from "../support/cloud";
import { openHome } from "../support/flows";
import { startApp } from "../support/journey";
import { asked } from "../support/phone";
import type { App } from "../support/start";
import { alerted, answer, button, leaveBy, press, sent, standsOn, told, turnDrum } from "../support/steps";
import { loseAnswer, quiet } from "../support/traffic";

let app: App;
beforeEach(async () => {
  app = await startApp();
  await openHome(app.page, "Tokyo");
});

/**
 * After the name only ` Status` with more text or ` 1` may follow, so `Study` does not open a
 * `Study 2`. The name goes into the pattern unescaped and must hold no special characters.
 */
const openHub = (page: Page, name: string) => press(page, new RegExp(`^${name}( Status.*| 1)?$`));

const REMOVAL = "POST /1/devices/hub-7w223010093312/delete";
const LIVING_ROOM = "/1/devices/hub-7w325110004217";

/** A busy phone holds the drum up in the middle of its next turn. */
function standStillWhileTurning(drum: Element) {
  let movements = 0;
  drum.addEventListener("scroll", () => {
    movements += 1;
    // Blocks for 300 ms at the third scroll event and not at the others. It has to be a busy loop,
    // because a timer would let the drum scroll on.
    const end = performance.now() + (movements === 3 ? 300 : 0);
    while (performance.now() < end);
  });
}

it("renames a hub and sets its offsets, sending only what has changed", async () => {
  const { page, panel } = app;
  // Prepared for the last part of this test, which opens a hub without offsets.
  await panel.household({
    hub: { id: "hub-0w125030002956", temperature_offset: null, humidity_offset: null },
  });
  await openHub(page, "Living room");
  await page.getByRole("textbox", { name: "Device name" }).fill("Lounge");
  await press(page, /^Temperature Offset/);
  await turnDrum(page, "Temperature Offset", 65);
  await told(page, "+1.5");
  await press(page, /^Humidity Offset/);
  const humidity = page.getByRole("listbox", { name: "Humidity Offset" });
  await humidity.evaluate(standStillWhileTurning);
  await humidity.press("PageDown");
  // Nothing waits for the drum between the two keys, so this one can arrive in the middle of the
  // first turn.
  await humidity.press("ArrowUp");
  await button(page, /^Humidity Offset ?15/).waitFor();
  await panel.fault({ method: "POST", path: `${LIVING_ROOM}/temperature_offset`, drop: true });
  await press(page, "Save");
  await answer(page, "OK");
  // Leaving asks for confirmation, because the failed save has left changes behind.
  await press(page, "Back");
  await answer(page, "Keep editing");
  await press(page, "Save");
  await standsOn(page, "DEVICES");
  // The first 1.5 was dropped, so the second save sends it again. The humidity goes out once, and
  // so does the name, as the list of names further down shows.
  expect(await sent(panel, `POST ${LIVING_ROOM}/temperature_offset`)).toEqual([
    { offset: "1.5" },
    { offset: "1.5" },
  ]);
  expect(await sent(panel, /humidity_offset/)).toEqual([{ offset: "15" }]);

  await openHub(page, "Lounge");
  await told(page, "+1.5");
  await press(page, /^Humidity Offset/);
  await turnDrum(page, "Humidity Offset", 4);
  await press(page, "Save");
  await standsOn(page, "DEVICES");
  expect(await sent(panel, /humidity_offset/)).toEqual([{ offset: "15" }, { offset: "0" }]);

  // The cloud has the new name although its answer was lost, so the old one is a change now.
  await openHub(page, "Lounge");
  await loseAnswer(page, `**/api${LIVING_ROOM}`);
  for (const name of ["Attic", "Lounge"]) {
    await page.getByRole("textbox", { name: "Device name" }).fill(name);
    await press(page, "Save");
    // Only the save of `Attic` loses its answer and ends in an alert; the next one goes through.
    if (name === "Attic") await answer(page, "OK");
  }
  await standsOn(page, "DEVICES");
  // The list reaches back to the start of the test, so its first `Lounge` comes from the opening
  // save.
  expect(await sent(panel, `POST ${LIVING_ROOM}`)).toEqual([
    { name: "Lounge" },
    { name: "Attic" },
    { name: "Lounge" },
  ]);

  await openHub(page, "Lounge");
  await press(page, "Copy serial number");
  await answer(page, "OK");
  // The serial number is the id without `hub-`, in capitals: `hub-7w325110004217` gives
  // `7W325110004217`.
  await expect.poll(() => asked(app.page, "setString")).toEqual(["7W325110004217"]);

  // This fetches the dashboard, in which the nano has no offsets.
  await press(page, "Delete");
  await standsOn(page, "APPLIANCES");
  await press(page, "Back", "Back");
  await openHub(page, "Entrance");
  await standsOn(page, "MATTER LINKED DEVICES");
  await expect.poll(() => page.getByRole("heading", { name: "SENSORS" }).count()).toBe(0);
  // A request still under way would be taken for one of the save, which must send nothing here.
  await quiet(page);
  const requests = await panel.requests();
  await press(page, "Save");
  await standsOn(page, "DEVICES");
  expect(await panel.requests()).toEqual(requests);
});

it("pairs a Matter controller after the video, and removes it again", async () => {
  const { page, panel } = app;
  await openHub(page, "Entrance");
  await press(page, "Pairing");
  const video = page.locator("video");
  await expect
    .poll(() => video.evaluate((player: HTMLVideoElement) => player.currentTime))
    .toBeGreaterThan(0);
  // At 16 times the speed, a minute of video is over in less than four seconds.
  await video.evaluate((player: HTMLVideoElement) => void (player.playbackRate = 16));
  await button(page, "Play the video").waitFor();
  await press(page, "Start pairing");
  await told(page, /^Your device is ready/);
  await answer(page, "OK");
  // The wait begins before the pairing, or a dashboard that is fetched at once would be missed.
  const dashboard = page.waitForResponse(/\/3\/dashboard/);
  await panel.household({ pairMatterController: "Lantern" });
  await dashboard;

  await press(page, "Back", "Lantern Device Lantern Home,Speaker");
  await page.getByRole("link", { name: "here" }).click();
  await press(page, "Delete pairing");
  await standsOn(page, "ACCOUNT");
  await press(page, /^Tokyo Owner/);
  await openHub(page, "Entrance");
  await standsOn(page, "MATTER LINKED DEVICES");
  await expect.poll(() => page.getByText("Lantern Device").count()).toBe(0);

  await press(page, "Back");
  await openHub(page, "Kids' room");
  await press(page, "Edit action");
  await loseAnswer(page, "**/matter_bridged_devices");
  // Takes away the only tick, which leaves an empty choice to save. The second click below sets it
  // again.
  await page.getByRole("checkbox", { name: "Kids' AC" }).click();
  await press(page, "Save");
  await alerted(page, /^Network Error/);
  await quiet(page);
  await page.getByRole("checkbox", { name: "Kids' AC" }).click();
  // Meanwhile somebody else adds an appliance, which the hub exposes by itself.
  const added = {
    device: "hub-8w325060007741",
    model_type: "TV",
    model: "model-kagami-k32",
    nickname: "Kids' TV",
    image: "ico_tv",
  };
  const { id } = await (await changeElsewhere(app, "/1/appliances", added)).json();
  // The choice itself shows the new appliance, too, before anything is saved.
  await leaveBy(page, "Save");
  await told(page, "Kids' TV");
  // The first save carries the emptied choice, the second the air conditioner together with the
  // appliance added elsewhere.
  const choices = await sent(panel, /matter_bridged_devices$/);
  expect(choices).toEqual([{ appliances: "" }, { appliances: `aircon-kids-room,${id}` }]);
});

it("removes a hub after everything that hangs on it", async () => {
  const { page, panel } = app;
  await openHub(page, "Study");
  await told(page, "Software Update");
  await press(page, "Delete");
  await standsOn(page, "Remove Study");
  // What is deleted leaves the list, although the refresh after it fails.
  await refuseNext(panel, "GET /2/rules");

  for (const [section, confirmation] of [
    ["AUTOMATIONS", "OK"],
    ["SCENES", "Yes, delete"],
    ["APPLIANCES", "Yes, delete"],
  ] as const) {
    // `../..` climbs from the heading to the block of its section. The rows are looked up anew at
    // each use, so the count follows the list.
    const rows = page.getByRole("heading", { name: section }).locator("../..").getByRole("button");
    await rows.first().waitFor();
    // Counts down from the rows seen at first: with two of them, the list has to show 1 and then
    // 0. While a row is left, the hub's own Delete stays hidden.
    for (let left = await rows.count(); left > 0; left--) {
      expect(await button(page, "Delete").count()).toBe(0);
      await rows.first().click();
      // The scene also acts on an air conditioner of another hub.
      if (section === "SCENES") await told(page, /^warm, 22°/);
      await press(page, "Remove");
      await answer(page, confirmation);
      await standsOn(page, "Remove Study");
      await expect.poll(() => rows.count(), { message: section }).toBe(left - 1);
    }
  }

  await press(page, "Delete");
  // The cloud refuses the first removal and accepts the second, which makes two requests in the
  // end.
  await refused(app, REMOVAL, () => answer(page, "Remove"));
  await press(page, "Delete");
  await answer(page, "Remove");
  await told(page, "Study has been removed from the Home.");
  await answer(page, "Close");
  await standsOn(page, "DEVICES");
  await expect.poll(() => page.getByRole("button", { name: /^Study/ }).count()).toBe(0);
  expect(await sent(panel, REMOVAL)).toHaveLength(2);
});
