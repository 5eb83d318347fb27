/*
 * Takes hubs through their Wi-Fi setup over the access point, on Android, on iOS and on an older
 * iPhone, and renews the Wi-Fi of a hub already in use. `setPhone` changes the state of the phone
 * and the panel that of the hub, and the tests follow the alerts, help pages and retries until the
 * setup succeeds. The clock is moved on only for a failure and for a long stay in the background,
 * because the hub itself needs real time.
 */
import { expect, it } from "vitest";

import { hurryTo, leap } from "../support/clock";
import { startApp } from "../support/journey";
import { asked, comeBack, setPhone } from "../support/phone";
import { doubleTap } from "../support/pointer";
import type { App } from "../support/start";
import { alerted, answer, button, glimpsed, gone, leaveBy, press, sent, text, told } from "../support/steps";
import { holdAnswer } from "../support/traffic";
import { chooseModel, finish, sendPassword, unbox, watchLeaks } from "./steps";

/** The hub takes real seconds to join, and a hurried clock would reach the application's time-out first. */
async function finishUnhurried(app: App, name: string) {
  await told(app.page, "Congratulations!");
  await finish(app, name);
}

it("sets a mini 1 up through its access point on Android, at the second try", async () => {
  const app = await unbox("Ovra-mini1", { touch: true });
  const { page, panel } = app;
  // The watch begins before the first password is entered, and its result is read at the very end.
  const expectNoLeaks = watchLeaks(app);
  await press(page, "Tavelo Ovra Series");
  // A double tap must lead one screen on and not two, for the next screen is where the model is
  // chosen.
  await doubleTap(button(page, "Next"));
  await press(page, "Tavelo Ovra mini 1");
  await setPhone(page, { wifi: { network: "hub" } });
  await press(page, "Next");
  await alerted(page, "Connect to your home Wi-Fi first", "Help");
  await told(page, "Connect to home Wi-Fi to begin setup");
  await leaveBy(page, "Close");
  // On the wrong network the setup stops before it asks the cloud for a device code.
  expect(await sent(panel, "POST /1/device_codes")).toEqual([]);

  await setPhone(page, { wifi: { network: "home" } });
  await press(page, "Next");
  await button(page, "Start Scan").waitFor();
  // The application also scans when it notices the access point. After the failure, that would cover the alert.
  const release = await holdAnswer(page, "**/hub/scan", (reply) => (reply.aps = []));
  // The status request is the sign that the access point has been noticed. The empty scan stays
  // held until then.
  const isNoticed = page.waitForRequest("**/hub/status");
  await press(page, "Start Scan");
  await isNoticed;
  release();
  await alerted(page, "Failed to scan networks", "Help");
  await told(page, "Please reboot your devices");
  await leaveBy(page, "Close");
  await press(page, "Start Scan");
  // The watch starts before the password is sent, since the screen may be gone again soon.
  const isSettingUp = glimpsed(page, /Setting up Ovra/);
  await sendPassword(page, "wrong-password");
  await isSettingUp;
  // Only a failure is awaited here, so the clock may be hurried, unlike for the successful join at
  // the end.
  await hurryTo(text(page, "Failed to connect to Wi-Fi"), 5000);
  await answer(page, "Help");
  await told(page, "Check Ovra’s LED status");
  await leaveBy(page, "Close");

  await press(page, "Start Scan");
  await told(page, "Connect to Wi-Fi");
  await press(page, /Network SSID/, "Connect to other Wi-Fi Network");
  // The spaces belong to the name and have to reach the hub untrimmed.
  await page.getByPlaceholder("Home Wi-Fi").fill(" Attic ");
  await press(page, "Next");
  await gone(page, "Select Wi-Fi Network");
  await sendPassword(page);
  await finishUnhurried(app, "Ovra mini");

  // Takes the newest attempt, the one for the network typed in by hand.
  expect((await sent(panel, "POST /hub/keys")).at(-1)).toMatchObject({
    ssid: " Attic ",
    password: "(not recorded)",
  });
  await expectNoLeaks();
});

it("sets an Ovra 2 up on iOS, which asks for the local network and waits for the touch", async () => {
  const app = await unbox("Ovra2", { os: "ios" });
  const { page, panel } = app;
  await chooseModel(page, "Tavelo Ovra 1 / 2");
  await setPhone(page, { permissions: { LOCATION_WHEN_IN_USE: "blocked", LOCATION_ALWAYS: "blocked" } });
  await press(page, "Next");
  await told(page, "Please accept to use phone location to set up WiFi for Tavelo Ovra");
  await answer(page, "OK");

  // The empty permissions lift the block. From here each scan meets another obstacle: join error
  // 11 is told as a hub not found, 13 as an unknown error with the code 50013, and the closed
  // local network as a question to continue.
  await setPhone(page, { permissions: {}, wifi: { joinError: "11" } });
  await press(page, "Next", "Start Scan");
  await alerted(page, "Tavelo Ovra not found.", "Help");
  await expect.poll(() => asked(page, "openURL")).toEqual([expect.stringContaining("5670593116569")]);
  await setPhone(page, { wifi: { joinError: "13" } });
  await press(page, "Start Scan");
  await told(page, "Unknown error. Please try again. Error Code: 50013");
  await answer(page, "OK");
  await setPhone(page, { wifi: { localNetwork: false } });
  await press(page, "Start Scan");
  await answer(page, "Continue");
  await sendPassword(page);
  await told(page, "Tap the Ovra!");
  // The password has been entered, but the hub gets no keys before it is touched.
  expect(await sent(panel, "POST /hub/keys")).toEqual([]);
  await panel.household({ touchHub: true });
  await finishUnhurried(app, "Ovra");
});

it("sends an older iPhone to its settings, where it hears of a wrong password from the hub", async () => {
  const app = await unbox("Ovra-mini1", { os: "ios", query: "osVersion=13.1" });
  const { page } = app;
  await chooseModel(page, "Tavelo Ovra mini 1");
  await setPhone(page, { wifi: { network: "hub" } });
  await press(page, "Next");
  await told(page, "Connect to your home Wi-Fi first");
  await told(page, "Choose the network in Settings > Wi-Fi.");
  await answer(page, "OK");
  await expect.poll(() => asked(page, "openSettings")).toHaveLength(1);
  await setPhone(page, { wifi: { network: "home" } });
  await press(page, "Next", "Open Wi-Fi Settings");
  await told(page, "Choose the network in Settings > Wi-Fi.");
  await told(page, /please reboot your iOS device and try again$/);
  await answer(page, "OK");
  // The settings were opened once for the home network and now for the hub's, which makes two.
  await expect.poll(() => asked(page, "openSettings")).toHaveLength(2);
  // Plays the user, who has to choose the hub's network in the settings by hand.
  await setPhone(page, { wifi: { network: "hub" } });
  await sendPassword(page, "wrong-password");
  await told(page, "Password incorrect");
  await answer(page, "Help");
  await told(page, /is not “bilkoxaspy”/);
  // Both answers to the alert, Help here and Retry below, have to lead back to the choice of a
  // network.
  await press(page, "Close");
  await gone(page, "Almost there!");
  await told(page, "Connect to Wi-Fi");
  await sendPassword(page, "wrong-password");
  await told(page, "Password incorrect");
  await answer(page, "Retry");
  await gone(page, "Almost there!");
  await told(page, "Connect to Wi-Fi");
  await sendPassword(page);
  await finishUnhurried(app, "Ovra mini");
});

it("renews the Wi-Fi of an older hub, whose access point gets lost and whose success nobody hears", async () => {
  // The test needs a clock of its own for the leap of 90 seconds near the end.
  const { page, panel } = await startApp({ clock: true });
  await press(page, /^Settings/);
  await press(page, /^Tokyo/, /^Study/, "Update Wireless LAN settings");
  await told(page, "Wireless LAN reconfiguration");
  await panel.household({ resetHub: "hub-7w223010093312" });
  const body = { aps: [{ ssid: "Too late", rssi: -40 }] };
  // The delay of 20 seconds leaves time to take the hub out of range while the scan is still
  // running.
  await panel.fault({ method: "POST", path: "/hub/scan", body, delay: 20_000 });
  await press(page, "Next", "Start Scan");
  await told(page, "Connected, scanning for Wi-Fi networks");
  // Waits until the hub has been asked for its status, so that the range is lost during the scan.
  await expect.poll(() => sent(panel, "GET /hub/status")).not.toEqual([]);
  await panel.household({ bluetoothRange: false });
  await told(page, "Failed to scan networks");

  await panel.household({ bluetoothRange: true });
  await answer(page, "Retry");
  await told(page, "Connect to Wi-Fi");
  // This time the hub is lost while a network is being chosen. Retry then leads back to the start
  // of the scan, not to the list.
  await panel.household({ bluetoothRange: false });
  await told(page, "Setup failed");
  await panel.household({ bluetoothRange: true });
  await comeBack(page);
  await answer(page, "Retry");
  await gone(page, "Connect to Wi-Fi");
  await press(page, "Start Scan");
  await sendPassword(page);
  await told(page, "Tap the Ovra!");
  await panel.household({ touchHub: true });
  await told(page, "Setting up Ovra");
  await setPhone(page, { appState: "background" });
  const isOnline = async () => (await panel.hubs()).find(({ name }) => name === "Study")?.online;
  // The panel is asked directly, because success has to come while the application is in the
  // background.
  await expect.poll(isOnline).toBe(true);
  // The hub is online before these 90 seconds pass. On its return the application has to find that
  // out and must not report a time-out.
  await leap(page, 90_000);
  await setPhone(page, { appState: "active" });
  await told(page, "Congratulations!");
  await told(page, "Study");
});
