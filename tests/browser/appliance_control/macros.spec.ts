/*
 * Takes macro buttons on a lamp's remote through their whole life in one test, so each step builds
 * on the buttons that the last one left. The screen is driven through failures on purpose (an
 * empty address, a missing file, a refusal, a lost answer, a silence) before or between the
 * successful steps, and the recorded requests show what reached the cloud.
 */
import { expect, it } from "vitest";

import { hurryTo } from "../support/clock";
import { refused } from "../support/cloud";
import { drag, pressRocking } from "../support/pointer";
import { answer, button, field, pickInSheet, press, text, told } from "../support/steps";
import { loseAnswer } from "../support/traffic";
import { app, expectNoAlert, page, requested, startFamilyForEach } from "./steps";

startFamilyForEach();

const LAMP = "POST /1/ble/appliances/ble-desk-lamp";
const PAGES = "https://github.com/sato-home/macros/blob/main";

/**
 * Also passes at once when no progress bar has appeared yet, so it comes after a check that the
 * action has taken effect.
 */
const isIdle = () => page.getByRole("progressbar").waitFor({ state: "detached" });

async function pickFor(name: string, choice: string) {
  await pressRocking(page, name);
  await pickInSheet(page, choice);
}

it("adds, tests, runs, re-orders, edits and deletes a macro button", async () => {
  await press(page, "Desk lamp", "Add", "Save");
  await told(page, "PUBLIC GITHUB URL must not be empty");
  await answer(page, "OK");
  await field(page, "NAME").fill("Night");
  await field(page, "PUBLIC GITHUB URL").fill(`${PAGES}/missing.json`);
  await press(page, "Save");
  await told(page, /HTTP 404/);
  await answer(page, "OK");

  await field(page, "PUBLIC GITHUB URL").fill(`${PAGES}/night.json`);
  await app.panel.household({ refuseNextCommand: true });
  await press(page, "Test Run");
  await told(page, "Request failed. connection failed:13");
  await answer(page, "OK");
  // The save's answer is lost on the way back, yet the new button has to appear, as "Night" is
  // pressed below.
  await loseAnswer(page, "**/ble-desk-lamp/private_macros");
  await press(page, "Select Icon", "off", "Save");
  const macro = expect.stringContaining("/sato-home/macros/main/night.json");
  // A single entry each: the address that gave a 404 led to neither a test run nor a save.
  await requested(`${LAMP}/private_macros/exec_verify`, [{ macro }]);
  await requested(`${LAMP}/private_macros`, [
    {
      url: `${PAGES}/night.json`,
      macro,
      template: { type: "button", label: "Night", image: "ico_off", x_size: 1 },
    },
  ]);

  await app.panel.stream({ ack: "early" });
  await press(page, "Night");
  await requested(/private_macros\/macro-.*\/exec$/, [{}]);
  await isIdle();
  await expectNoAlert();

  await refused(app, "POST /1/ble/private_macros/macro-lamp-dim/exec", () => press(page, "Dim"));
  await app.panel.stream({ ack: "none" });
  await press(page, "Dim");
  await hurryTo(text(page, "Request timed out"), 5000);
  await answer(page, "OK");

  await press(page, "Edit");
  // The negative x drags the new button left to the front of the row, which puts it first in
  // `templates`.
  await drag(button(page, "Night"), { x: -250, y: 8 }, { lifts: true });
  const templates = [
    { label: "Night" },
    { label: "Power" },
    { label: "Bright" },
    { type: "template" },
    { label: "Dim" },
  ];
  await requested(`${LAMP}/layout`, [{ layout: { x_size: 3, templates } }]);
  await isIdle();

  await pickFor("Dim", "Edit");
  await field(page, "NAME").fill("Dusk");
  await press(page, "Save");
  await requested("POST /1/ble/private_macros/macro-lamp-dim", [
    { template: { label: "Dusk", image: "ico_lightdown" } },
  ]);
  await told(page, "Desk lamp");
  await button(page, "Save").waitFor({ state: "detached" });

  // "Dim" goes by "Dusk" since the edit. Each deletion finishes before the next starts, so the
  // empty remote is reached one button at a time.
  for (const name of ["Night", "Power", "Bright", "Dusk"]) {
    await pickFor(name, "Delete");
    await answer(page, "Yes, delete");
    await button(page, name).waitFor({ state: "detached" });
    await isIdle();
  }
  await told(page, "Let's add a button");
  // The "+" has been pressed before, which hides its hint for good.
  await expect.poll(() => button(page, "Add a button").count()).toBe(0);
  await press(page, "Close");
});
