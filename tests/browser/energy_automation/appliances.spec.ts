/*
 * Edits the automations of the heat pump, the car charger and the battery through their editors,
 * and compares what the cloud then holds with what was chosen. Each test starts its own app on the
 * energy automation list, with the existing automations forgotten where the entry card is to be
 * used. A typical path is to open an editor, change it, save against a refusal, save again and
 * read the result with `storedAutomation`. Clock times are chosen in Japan time but stored nine
 * hours earlier, in UTC.
 */
import { expect, it } from "vitest";

import { askCloud, refused } from "../support/cloud";
import { saveAtSecondTry } from "../support/flows";
import { pressBackKey } from "../support/phone";
import { doubleTap } from "../support/pointer";
import {
  answer,
  button,
  choose,
  gone,
  leaveBy,
  openTab,
  press,
  sent,
  stands,
  toggle,
  told,
  turnDrum,
} from "../support/steps";
import { startOnList, storedAutomation } from "./steps";

const ECOCUTE = "POST /2/appliances/ecocute/electric_water_heater/automation";
const BATTERY = "POST /1/appliances/storage-battery/battery/automation";

it("takes the heat pump's automation from its entry card and edits it, the advanced settings too", async () => {
  const app = await startOnList({ forgetEnergyAutomations: true });
  const { page } = app;
  await press(page, /^Ecocute Automation/, /^EcoCute ?Shift/);
  await told(page, "EcoCute is activated from 01:00 to 05:00");
  // Nothing has been changed yet, so there is nothing to save, although the automation is new.
  await expect.poll(() => button(page, "Save").isDisabled()).toBe(true);

  const chooseHour = async (label: string, hour: number) => {
    // Without `exact`, "Start time" would also match "Monitoring start time", since role names are
    // otherwise matched as substrings regardless of case.
    const time = page.getByRole("group", { name: label, exact: true }).last();
    await time.getByRole("button", { name: /^Hour/ }).click();
    await press(page, `Set ${hour} o'clock`);
  };
  await press(page, "Advanced Settings", "Set hot water level 3");
  await chooseHour("Start time", 11);
  await chooseHour("Monitoring start time", 12);
  await chooseHour("Monitoring end time", 16);
  // The second value is a row of the drum, and row n stands for (n + 1) * 100: row 10 is stored as
  // 1100 and row 19 as 2000. The pattern is anchored at the start, so "Threshold" doesn't find
  // "Sell Threshold".
  for (const [label, index] of [
    ["Summer", 10],
    ["Winter", 19],
    ["Sell Threshold", 20],
    ["Threshold", 5],
  ] as const) {
    await press(page, new RegExp(`^${label}`));
    await turnDrum(page, label, index);
  }
  await press(page, "Buy");
  await choose(page, "V2H");
  await gone(page, "Battery");
  await leaveBy(page, "Save");
  // What the advanced settings have handed back is not sent yet.
  await press(page, "Back");
  await answer(page, "Keep editing");

  // The two tabs keep separate hours. This changes the night's start, while the 11:00 picked in
  // the advanced settings shows up under "Aggressive shift".
  await press(page, "Hour 01", "Set 23 o'clock");
  await told(page, "EcoCute is activated from 23:00 to 03:00");
  await openTab(page, "Aggressive shift");
  await told(page, "EcoCute is activated from 11:00 to 15:00");
  await saveAtSecondTry(app, ECOCUTE);
  await told(page, "23:00");
  // The hours are the chosen ones less nine: 23:00 became "14:00", 11:00 became "02:00", and the
  // monitoring from 12:00 to 16:00 became "03:00" to "07:00".
  expect(await storedAutomation(app, "ecocute")).toMatchObject({
    is_saved: true,
    params: {
      shift_aggressiveness: 1,
      max_water: 3,
      night_boil_start_time: "14:00",
      noon_boil_start_time: "02:00",
      seasonal_energy_use: { summer: 1100, winter: 2000 },
      half_shift: {
        invoke_start_time: "03:00",
        invoke_end_time: "07:00",
        invoke_threshold: { value: 2100 },
        abort_threshold: { type: "evps_discharge", value: 600 },
      },
    },
  });
  await press(page, /^EcoCute ?Shift/, "Advanced Settings");
  await button(page, /^Winter ?2000/).waitFor();
  await told(page, "V2H");
  // Switching the monitoring off hides its fields, and the stored counterpart is
  // `half_shift_enabled: false`.
  await toggle(page, "Rainy day monitoring").click();
  await gone(page, "V2H");
  await leaveBy(page, "Save");
  // The same label sets another value here than in the advanced settings: there it ended up in
  // `max_water`, here it goes to `morning_use`.
  await press(page, "Set hot water level 2");
  for (const name of ["Enable this automation", "Notification"]) await toggle(page, name).click();
  await leaveBy(page, "Save");
  expect(await storedAutomation(app, "ecocute")).toMatchObject({
    params: { half_shift_enabled: false, morning_use: 2, is_active: false, notification: "never" },
  });
});

it("resets the heat pump by the wizard, which closes the editors below it", async () => {
  const app = await startOnList(undefined, { touch: true });
  const { page } = app;
  await press(page, /^EcoCute/, "Advanced Settings", "Set hot water level 4");
  const start = page.getByRole("group", { name: "Monitoring start time", exact: true });
  await start.getByRole("button", { name: /^Hour/ }).click();
  // The second tap comes when the list may already be closing. The hour must be 17 and no listbox
  // may be left open behind it.
  await doubleTap(button(page, "Set 17 o'clock"));
  await start.getByRole("button", { name: "Hour 17" }).waitFor();
  expect(await page.getByRole("listbox").count()).toBe(0);
  await press(page, "Reset settings", "Set up later");
  await answer(page, "Keep settings");
  // Two quick taps must count as one step, or the wizard would be past the page with the tabs that
  // the next line uses.
  await doubleTap(button(page, "Next"));
  await openTab(page, "Aggressive shift");
  await press(page, "Next", "Next");
  // The back key goes back one page of the wizard instead of closing it, which is why "Next" is
  // pressed once more.
  await pressBackKey(page);
  await press(page, "Next");
  await choose(page, "2");
  await refused(app, ECOCUTE, () => press(page, "Save"));
  await press(page, "Save");
  await told(page, /^Configuration completed/);
  // Leaving the finished wizard has to close the editor and its advanced settings as well, so that
  // the list is in view with the new mode.
  await pressBackKey(page);
  await gone(page, "SHIFT MODE");
  await told(page, "Aggressive shift");
  // "16:00" is 01:00 in Japan, the night's start.
  expect(await storedAutomation(app, "ecocute")).toMatchObject({
    params: { shift_aggressiveness: 1, morning_use: 2, max_water: 4, night_boil_start_time: "16:00" },
  });
});

it("edits both schedules of the car, and keeps what another member has changed meanwhile", async () => {
  const app = await startOnList();
  const { page } = app;
  await press(page, "Car charger");
  await press(page, /^Start Time/);
  await turnDrum(page, "Hour", 7);
  await press(page, /^End Time/);
  await turnDrum(page, "Hour", 6);
  await page.getByRole("checkbox", { name: "Sunday" }).click();
  await openTab(page, "DISCHARGING");
  await toggle(page, "Notification").click();
  await openTab(page, "CHARGING");
  // The new start must still be there after a visit to the other tab, since both schedules belong
  // to one unsaved edit.
  await button(page, /^Start Time ?07:00/).waitFor();
  const { charging, discharging } = (await storedAutomation(app, "evcd"))!;
  // The other member's change touches the discharging start alone. The charging schedule is sent
  // back as it was stored, so this request doesn't contain the edits still open in the app.
  const later = { ...(discharging as object), invoke_start_time: "09:00" };
  await askCloud(app, "/1/appliances/car-charger/evcd/automation", { charging, discharging: later });
  await saveAtSecondTry(app, "POST /1/appliances/car-charger/evcd/automation");
  await told(page, "07:00-06:00");
  await told(page, "Mon Tue Wed Thu Fri Sat");
  // Both sides survive. The charging hours 07:00 and 06:00 are stored as "22:00" and "21:00", and
  // the discharging schedule has the other member's "09:00" together with the notification
  // switched on in this editor.
  expect(await storedAutomation(app, "evcd")).toMatchObject({
    charging: {
      invoke_start_time: "22:00",
      invoke_end_time: "21:00",
      sunday: false,
      saturday: true,
      notification: "never",
    },
    discharging: { invoke_start_time: "09:00", sunday: true, notification: "always" },
  });
});

it("sets the battery's automation up, with no reserve but a percentage", async () => {
  const app = await startOnList({ forgetEnergyAutomations: true });
  const { page, panel } = app;
  await press(page, /^Market Linked Automation for battery/);
  await toggle(page, "Enable this automation").click();
  const reserve = page.getByRole("textbox", { name: "Reserve Capacity" });
  // One value is out of range and one is no number. Each is turned down twice, on Enter and on
  // "Save", and no request may have been sent by the end of the loop.
  for (const text of ["101", "x"]) {
    await reserve.fill(text);
    await reserve.press("Enter");
    await answer(page, "OK");
    await press(page, "Save");
    await told(page, "Please enter a number between 0 and 100");
    await answer(page, "OK");
  }
  expect(await sent(panel, BATTERY)).toEqual([]);
  // Zero is a valid reserve. It has to be stored, listed as "0%" and put back into the field, and
  // not be taken for a missing value.
  await reserve.fill("0");
  await press(page, "Back");
  await told(page, "Are you sure you want to discard this automation?");
  await answer(page, "Keep editing");
  await saveAtSecondTry(app, BATTERY);
  await told(page, "0%");
  expect(await storedAutomation(app, "storage_battery")).toMatchObject({
    is_active: true,
    reserved_charging_rate: 0,
  });
  await press(page, /^Market Linked Automation for battery/);
  await expect.poll(() => reserve.inputValue()).toBe("0");

  await reserve.fill("");
  await reserve.press("Enter");
  await answer(page, "OK");
  await pressBackKey(page);
  await answer(page, "Keep editing");
  await toggle(page, "Enable this automation").click();
  // With the automation switched off, "Save" goes through although the cleared field was turned
  // down before, and the stored reserve stays 0.
  await leaveBy(page, "Save");
  expect(await storedAutomation(app, "storage_battery")).toMatchObject({
    is_active: false,
    reserved_charging_rate: 0,
  });
});

it("lists what was written although the fetches before and after it fail", async () => {
  const app = await startOnList();
  const { page } = app;
  await press(page, "Car charger");
  await toggle(page, "Enable this automation").click();
  // Two refusals cover the fetch before the write and the one after it. The list must then show
  // the new state from the write itself.
  await refused(app, "GET /2/rules", () => press(page, "Save"), 2);
  await gone(page, "Enable this automation");
  await stands(page, "Charging", false);

  await press(page, /^Market Linked Automation for battery/);
  await toggle(page, "Enable this automation").click();
  await refused(app, "GET /2/rules", () => press(page, "Save"), 2);
  await stands(page, "Market Linked Automation for battery", false);
  expect(await storedAutomation(app, "storage_battery")).toMatchObject({ is_active: false });
});
