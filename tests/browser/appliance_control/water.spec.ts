/*
 * Works the control screens of water heaters and a fuel cell, and checks what the screen shows as
 * well as the commands that were sent. A press sends a command, isSet looks for it among the
 * requests and moves the clock on, and the following read brings the new value to the screen.
 * Faults and changed answers have to be in place before the press or refresh they are meant for.
 * The tests share the imported app and page, so those are used only inside test bodies and isSet.
 */
import { expect, it } from "vitest";

import { hurryTo, leap } from "../support/clock";
import { refused } from "../support/cloud";
import { comeBack, setPhone } from "../support/phone";
import { doubleTap } from "../support/pointer";
import { alerted, answer, button, press, sent, text, told } from "../support/steps";
import { changeAnswers, quiet, type Reply } from "../support/traffic";
import { app, close, page, refresh, requested, startFamilyForEach } from "./steps";

startFamilyForEach();

/** A written value shows only with the next read, ten seconds later. */
async function isSet(id: string, ...bodies: object[]) {
  // The request is confirmed before the clock moves. Leaping first could bring a read that still
  // carries the old value.
  await requested(`POST /1/appliances/${id}/echonetlite/set`, bodies);
  await leap(page, 10_000);
}

it("heats water with both heaters", async () => {
  // The first read fails in silence; the command must bring the reads back.
  await app.panel.fault({ method: "POST", path: "/1/appliances/ecocute/echonetlite/get", status: 500 });
  await press(page, "EcoCute", "Heat water");
  await told(page, "Heating");
  await app.panel.household({ refuseNextCommand: true });
  await press(page, "Daytime inactivity");
  await told(page, /^Make sure the daytime inactivity/);
  await answer(page, "OK");
  // One call covers both presses: manual heating from the first and the permission from the
  // second. The permission travels as the string "false", not as a boolean.
  await isSet(
    "ecocute",
    { automatic_water_heating: "manual_heating" },
    { daytime_reheating_permission: "false" },
  );

  await setPhone(page, { refusals: ["clipboard"] });
  await press(page, "Copy debug information");
  await answer(page, "Copy");
  await alerted(page, "Copying failed");
  // An empty list lifts the refusal, so the same two presses now succeed.
  await setPhone(page, { refusals: [] });
  await press(page, "Copy debug information");
  await answer(page, "Copy");
  await alerted(page, /^Debug information has been copied/);
  // The copied text must hold the value set above, which shows that it describes the current
  // state.
  await expect.poll(async () => JSON.stringify(await app.panel.phone())).toContain("manual_heating");
  await close();

  await press(page, "Bath", "Reheating");
  await isSet("gas-water-heater", { target_bath_additional_boilup_operation: "reheating" });
  await page.getByRole("status").getByText("Reheating").waitFor();
  // While the bath is reheating, the screen has to keep the filling button locked.
  await expect.poll(() => button(page, "Fill bath").isDisabled()).toBe(true);
});

it("ends the wait with a refusal, and goes on waiting for a command without an answer", async () => {
  const command = "/1/appliances/ecocute/echonetlite/set";
  await press(page, "EcoCute");
  await refused(app, `POST ${command}`, () => press(page, "Heat water"));
  // This press gets through only if the refusal has ended the wait and freed the screen.
  await press(page, "Copy debug information");
  await answer(page, "Cancel");

  // A 504 leaves open whether the command arrived. So the progress bar must outlast the network
  // alert, until the wait ends with its own timeout message.
  await app.panel.fault({ method: "POST", path: command, status: 504 });
  await press(page, "Heat water");
  await alerted(page, /^Network Error/);
  await page.getByRole("progressbar").waitFor();
  await hurryTo(text(page, "Response Timeout"), 5000);
  await answer(page, "OK");
  await close();
});

it("reads on once the application is back, and frees the screen when a command can't have left the phone", async () => {
  const path = "/1/appliances/ecocute/echonetlite/get";
  const reads = async () => (await sent(app.panel, `POST ${path}`)).length;
  await app.panel.fault({ method: "POST", path, status: 500 });
  await press(page, "EcoCute");
  await button(page, "Heat water").waitFor();
  // Thirty seconds would hold three reads at the usual ten-second pace. The count stays at 1
  // because a failed read stops the polling.
  await leap(page, 30_000);
  expect(await reads()).toBe(1);
  await comeBack(page);
  // Coming back causes the second read at once, and the third after ten more seconds proves that
  // the regular pace has resumed.
  await expect.poll(reads).toBe(2);
  await leap(page, 10_000);
  await expect.poll(reads).toBe(3);

  // Expects the error and then no progress bar, the opposite of the 504 case, because here the
  // command can't have been carried out.
  const frees = async () => {
    await press(page, "Heat water");
    await alerted(page, /^Network Error/);
    await expect.poll(() => page.getByRole("progressbar").count()).toBe(0);
  };
  await app.context.setOffline(true);
  await frees();
  await app.context.setOffline(false);
  // Being online again must restart the reads too. Only a lower bound is checked, as the exact
  // number doesn't matter here.
  await expect.poll(reads).toBeGreaterThan(3);

  await setPhone(page, { network: { type: "wifi", isConnected: true, isInternetReachable: false } });
  // The browser itself is online this time. The dropped request counts as never sent because the
  // phone reports that the internet can't be reached.
  await app.panel.fault({ method: "POST", path: "/1/appliances/ecocute/echonetlite/set", drop: true });
  await frees();
});

it("fills the bath with the fuel cell, always after asking about the plug, and suspends it", async () => {
  const heater = "ene-farm-water-heater";
  // An operation value the application doesn't know must not keep the screen from showing the
  // temperature or filling the bath.
  const state = { automatic_bath_operation: "unheard_of", target_bath_water_temperature: 43 };
  await app.panel.household({ appliance: { id: heater, echonetlite: { state } } });
  await press(page, "ENE-FARM");
  await told(page, "43°");
  // Two quick taps may raise the question only once: a single Cancel has to lead straight to the
  // cancellation message.
  await doubleTap(button(page, "Fill bath"), 150);
  await answer(page, "Cancel");
  await told(page, "Filling the bathtub with hot water was cancelled.");
  await answer(page, "OK");
  await press(page, "Fill bath");
  await answer(page, "OK");
  await isSet(heater, { automatic_bath_operation: "auto_on" });
  await page.getByRole("button", { name: "Fill bath", pressed: true }).waitFor();

  await press(page, "Energy generation mode");
  await page.getByRole("radio", { name: "Suspend mode" }).click();
  // The command goes to the fuel cell's own id, although the water heater is worked from the same
  // tile.
  await isSet("ene-farm-fuel-cell", { power_generation_setting: "power_generation_off" });
  await told(page, "Suspend mode has been set.");
  await answer(page, "OK");
  await told(page, "Stopped");
  await close();

  await changeAnswers(page, "**/api/3/dashboard*", ({ homes }) => {
    const group = homes[0].dashboard.controls.find(({ type }: Reply) => type === "appliance_group");
    // Takes the last appliance out of the group in the dashboard's answer. The open application
    // learns of it only through the refresh that follows.
    group.payload.appliances.pop();
  });
  await refresh();
  await quiet(page);
  await press(page, "ENE-FARM");
  await told(page, /^A part of this ENE-FARM is missing/);
});
