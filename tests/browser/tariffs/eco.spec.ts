import { expect, it } from "vitest";

import { changeElsewhere, refused } from "../support/cloud";
import { saveAtSecondTry } from "../support/flows";
import { startWith } from "../support/journey";
import { pressBackKey } from "../support/phone";
import {
  answer,
  button,
  choose,
  gone,
  leaveBy,
  press,
  sent,
  stands,
  toggle,
  told,
  turnDrum,
} from "../support/steps";
import { quiet } from "../support/traffic";

const AUTO_ECO = "POST /1/appliances/aircon-kids-room/aircon/auto_sem";

it("introduces Auto Eco, and from then on opens its settings", async () => {
  const app = await startWith({ forgetAutoEco: true, electricityArea: 0 });
  const { page, panel } = app;
  await press(page, /^Kids' AC/, "Auto Eco function", "Next");
  await page.getByRole("slider", { name: "ENERGY-SAVING INTENSITY" }).press("ArrowRight");
  await told(page, "2,300");
  await refused(app, AUTO_ECO, () => press(page, "Set"));
  await leaveBy(page, "Set");

  await press(page, "Auto Eco function");
  await told(page, "3: Saving");
  await expect.poll(() => page.getByText(/current selected area/).count()).toBe(0);
  await page.getByRole("slider", { name: "ENERGY-SAVING INTENSITY" }).press("ArrowLeft");
  await toggle(page, "Notification").click();
  await press(page, "Close");
  await answer(page, "Keep editing");
  await saveAtSecondTry(app, AUTO_ECO);
  const first = { is_active: true, level: 3, notification: "never" };
  const second = { is_active: true, level: 2, notification: "always" };
  expect(await sent(panel, AUTO_ECO)).toEqual([first, first, second, second]);

  await press(page, "Auto Eco function");
  await stands(page, "Notification", true);
  await leaveBy(page, "Save");
  expect(await sent(panel, AUTO_ECO)).toHaveLength(4);

  await press(page, "Auto Eco function");
  await toggle(page, "Auto Eco function").click();
  await gone(page, "Notification");
  await leaveBy(page, "Save");
  expect((await sent(panel, AUTO_ECO)).at(-1)).toEqual({ ...second, is_active: false });
});

it("judges an adjustment of the history", async () => {
  const RESULT = "POST /1/auto_sem_history/saving-2/result";
  const app = await startWith();
  const { page, panel } = app;
  const adjustment = /^\d+\/\d+ 07:10 ?warm 20.5°/;
  await press(page, /^Kids' AC/, "Auto Eco function", adjustment);
  await refused(app, RESULT, () => choose(page, "I couldn't resist"));
  await choose(page, "I couldn't resist");
  await gone(page, "How was it?");
  await press(page, adjustment);
  await page.getByRole("radio", { name: "I couldn't resist", checked: true }).click();
  await gone(page, "How was it?");
  expect(await sent(panel, RESULT)).toEqual([{ result: "poor" }, { result: "poor" }]);
});

it("explains an air conditioner's smart eco mode once, and saves each change of it", async () => {
  const MODE = "POST /1/appliances/aircon-bedroom/aircon/dr_smart_eco_mode";
  const app = await startWith();
  const { page, panel } = app;
  await press(page, /^Bedroom AC/);
  await told(page, "Participated in Winter Saving Programme!");
  for (const title of [
    "Air conditioner operation screen",
    "Settings screen options",
    "DR Banner",
    /^Enjoy/,
  ]) {
    await press(page, "Next");
    await page.locator('[aria-hidden="true"]').getByText(title).waitFor({ state: "detached" });
  }
  await leaveBy(page, "Close");
  await leaveBy(page, "Close");
  await press(page, /^Bedroom AC/, "Tavelo Smart Eco Mode", "Chubu", "adjust by 1°");
  await expect.poll(() => page.getByRole("option").count()).toBe(3);
  await turnDrum(page, "Action", 2);
  await leaveBy(page, "Close");
  await button(page, "turn off").waitFor();
  const joined = { enabled: "true", area: "4", apply_all: "false", campaign_slug: "winter-2026" };
  const elsewhere = { ...joined, adjust_type: "fan" };
  await changeElsewhere(app, MODE.replace("POST ", ""), elsewhere);
  await toggle(page, "Applicable to all air conditioners").click();
  await stands(page, "Applicable to all air conditioners", true);
  await quiet(page);

  await refused(app, MODE, () => toggle(page, "Enable this mode").click());
  await stands(page, "Enable this mode", true);
  // The cloud has the change although the refresh fails, and so the switch keeps it.
  await refused(app, "GET /3/dashboard", () => toggle(page, "Enable this mode").click(), 2);
  await stands(page, "Enable this mode", false);

  // The campaign ends, and the application learns of it only while it saves.
  await panel.household({ appliance: { id: "aircon-bedroom", aircon_smart_eco_mode: null } });
  await toggle(page, "Enable this mode").click();
  await page.getByRole("switch", { name: "Enable this mode", disabled: true }).waitFor();
  const left = { enabled: "false", area: "4", campaign_slug: "winter-2026" };
  expect(await sent(panel, MODE)).toEqual([
    { ...joined, adjust_type: "adjust1" },
    { ...joined, adjust_type: "stop" },
    elsewhere,
    { ...elsewhere, apply_all: "true" },
    left,
    left,
  ]);
});

it("keeps a battery's reserve between 0 and 100", async () => {
  const MODE = "POST /1/appliances/storage-battery/battery/dr_smart_eco_mode";
  const app = await startWith();
  const { page, panel } = app;
  await press(page, /^Storage battery/);
  await told(page, "You are part of the Battery Saving Programme!");
  // The back key doesn't mark the tutorial as seen. The saves below must not open it over the settings.
  await pressBackKey(page);
  await gone(page, "You are part of the Battery Saving Programme!");
  await press(page, "Tavelo Smart Eco Mode");
  await toggle(page, "Enable this mode").click();

  const reserve = page.getByRole("textbox", { name: "Reserve Capacity" });
  const enter = async (text: string) => {
    await reserve.click();
    await reserve.fill(text);
    await reserve.press("Enter");
  };
  for (const text of ["101", "", "x"]) {
    await enter(text);
    await told(page, "Please enter a number between 0 and 100");
    await answer(page, "OK");
    await expect.poll(() => reserve.inputValue()).toBe("30");
  }
  await refused(app, MODE, () => enter("100"));
  await expect.poll(() => reserve.inputValue()).toBe("30");
  await enter("05");
  await leaveBy(page, "Back");
  await press(page, "Tavelo Smart Eco Mode");
  await expect.poll(() => reserve.inputValue()).toBe("5");
  const whole = { enabled: "true", campaign_slug: "battery-2026", "contract_areas[0]": "3" };
  expect(await sent(panel, MODE)).toMatchObject(
    ["30", "100", "5"].map((safe_minimum) => ({ ...whole, safe_minimum })),
  );
  await leaveBy(page, "Back");
  await leaveBy(page, "Close");
  await press(page, /^Storage battery/);
  await told(page, "You are part of the Battery Saving Programme!");
});
