import { expect, it } from "vitest";

import { answer, button, press, told } from "../support/steps";
import { app, expectNoAlert, page, requested, startFamilyForEach } from "./steps";

startFamilyForEach();

const LAMP = "POST /1/ble/appliances/ble-desk-lamp";
const PAGES = "https://github.com/sato-home/macros/blob/main";

const fill = (name: string, text: string) => page.getByRole("textbox", { name, exact: true }).fill(text);
const isIdle = () => page.getByRole("progressbar").waitFor({ state: "detached" });

// What wobbles is never still enough for an ordinary click.
async function choose(name: string, choice: string) {
  await button(page, name).click({ force: true });
  await page.getByRole("dialog").getByRole("button", { name: choice, exact: true }).click();
}

async function drag(name: string, dx: number) {
  const { x, y } = (await button(page, name).boundingBox())!;
  await page.mouse.move(x + 32, y + 32);
  await page.mouse.down();
  await page.clock.runFor(700);
  await page.mouse.move(x + 32 + dx, y + 40, { steps: 8 });
  await page.mouse.up();
}

it("adds, tests, runs, re-orders, edits and deletes a macro button", async () => {
  await press(page, "Desk lamp", "Add", "Save");
  await told(page, "PUBLIC GITHUB URL must not be empty");
  await answer(page, "OK");
  await fill("NAME", "Night");
  await fill("PUBLIC GITHUB URL", `${PAGES}/missing.json`);
  await press(page, "Save");
  await told(page, /HTTP 404/);
  await answer(page, "OK");

  await fill("PUBLIC GITHUB URL", `${PAGES}/night.json`);
  await app.panel.household({ refuseNextCommand: true });
  await press(page, "Test Run");
  await told(page, "Request failed. connection failed:13");
  await answer(page, "OK");
  await press(page, "Select Icon", "off", "Save");
  const macro = expect.stringContaining("/sato-home/macros/main/night.json");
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

  await press(page, "Edit");
  await drag("Night", -250);
  const templates = [
    { label: "Night" },
    { label: "Power" },
    { label: "Bright" },
    { type: "template" },
    { label: "Dim" },
  ];
  await requested(`${LAMP}/layout`, [{ layout: { x_size: 3, templates } }]);
  await isIdle();

  await choose("Dim", "Edit");
  await fill("NAME", "Dusk");
  await press(page, "Save");
  await requested("POST /1/ble/private_macros/macro-lamp-dim", [
    { template: { label: "Dusk", image: "ico_lightdown" } },
  ]);
  await told(page, "Desk lamp");
  await button(page, "Save").waitFor({ state: "detached" });

  for (const name of ["Night", "Power", "Bright", "Dusk"]) {
    await choose(name, "Delete");
    await answer(page, "Yes, delete");
    await button(page, name).waitFor({ state: "detached" });
    await isIdle();
  }
  await told(page, "Let's add a button");
  // The "+" has been pressed before, which hides its hint for good.
  expect(await button(page, "Add a button").count()).toBe(0);
  await press(page, "Close");
});
