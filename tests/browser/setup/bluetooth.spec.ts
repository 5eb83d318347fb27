import { expect, it } from "vitest";

import { hurryTo, leap } from "../support/clock";
import { asked, openLink, pressBackKey, setPhone } from "../support/phone";
import { alerted, answer, glimpsed, gone, leaveBy, press, sent, text, told } from "../support/steps";
import { chooseModel, findHub, finish, sendPassword, unbox, watchLeaks } from "./steps";

it("takes a current model from its box to the Control tab, after a look at the second hub", async () => {
  // An earlier set-up was given up when the hub had joined the Wi-Fi.
  const navy = { model: "Ovra-mini2", color: "navy", onWifi: true };
  const app = await unbox([{ model: "Ovra-mini2" }, navy]);
  const { page, panel } = app;
  const expectNoLeaks = watchLeaks(app);
  await chooseModel(page, "Tavelo Ovra mini 2");
  await findHub(page);

  await press(page, "Select other devices");
  await Promise.all([
    glimpsed(page, /Connecting to the device/),
    page.getByRole("radio", { checked: false }).click(),
  ]);
  await hurryTo(text(page, "Device found"));
  await press(page, "Set this device", "Device MAC address");
  await told(page, /^10:52:1c:0d:5a:\w\w$/);
  await press(page, "Back");

  await page.getByPlaceholder("Password").fill("for another network");
  await press(page, /Network SSID\s*Sato-Home/, "Rescan Wi-Fi Networks", "Balcony Café");
  await expect.poll(() => page.getByPlaceholder("Password").inputValue()).toBe("");
  await press(page, "Next");
  await answer(page, "Cancel");
  await sendPassword(page);
  await hurryTo(text(page, "Congratulations!"));

  await pressBackKey(page);
  await press(page, "Ovra mini");
  await page.getByRole("textbox", { name: "Name" }).fill("The room under the roof");
  await press(page, "Save");
  const refusal = { code: 40001, message: "That name is taken" };
  const devices = await panel.hubs();
  expect(devices).toMatchObject([{ serial_number: expect.stringMatching(/^8N2/) }]);
  await panel.fault({ method: "POST", path: `/1/devices/${devices[0]?.id}`, status: 400, body: refusal });
  await press(page, "Save and finish Setup");
  await told(page, "That name is taken");
  await answer(page, "OK");
  await finish(app, "The room under the r");
  await expectNoLeaks();
});

it("updates the firmware on the way, with the small frames of a hub that speaks the published form", async () => {
  const app = await unbox(
    { model: "Ovra3", firmware: "old", fragments: "published" },
    { query: "maker=Samsung" },
  );
  const { page, panel } = app;
  await panel.household({ setupEnds: "updateFails" });
  await chooseModel(page, "Tavelo Ovra 3");
  await findHub(page);
  await press(page, "Set this device");
  await sendPassword(page, "wrong-password");
  await hurryTo(text(page, "Timeout occurred while connecting to Wi-Fi"), 1000);
  await told(page, /check the password/);
  await answer(page, "OK");

  await sendPassword(page);
  await hurryTo(text(page, "An error occurred while updating software. Error code: 30003"));
  await answer(page, "OK");

  await panel.household({ setupEnds: "registered" });
  await press(page, "Next");
  await Promise.all([glimpsed(page, /Downloading \d+%/), finish(app, "Ovra")]);
  expect(await panel.hubs()).toMatchObject([{ firmware_version: "Ovra/1.16.0" }]);
});

it("offers a nano that stands nearby, skips the Wi-Fi it has, and finds it again after its update", async () => {
  const app = await unbox({ model: "Ovra-nano1", firmware: "factory", onWifi: true }, { os: "ios" });
  const { page, panel } = app;
  await press(page, "Tavelo Ovra Series", "Next");
  await told(page, "Tap the Tavelo Ovra you wish to set up.");
  await press(page, "Tavelo Ovra nano");
  await hurryTo(text(page, "Device found"));
  await press(page, "Set this device");
  // The set-up ends beneath the page of a link that the user has tapped.
  await told(page, "Almost there!");
  await openLink(page, `${app.simulator.url}/app/1/shared_automations?id=gone`);
  await hurryTo(text(page, "Link is incorrect"));
  const isRegistered = async () => (await leap(page, 500), (await panel.hubs()).length);
  await expect.poll(isRegistered).toBe(1);
  await leap(page, 5000);
  await leaveBy(page, "OK");
  await finish(app, "Ovra nano");
  const asked = (await panel.requests()).find(({ path }) => path === "/1/firmware/latest_info");
  expect(asked?.query).toEqual({ skip_if_at_least_min_version: "1", model: "Ovra-nano1" });
});

it("registers an energy model at the second try, also from the background, and goes on to the retailer", async () => {
  const app = await unbox("Ovra-E-lite1");
  const { page, panel } = app;
  await panel.household({ setupEnds: "cloudSilent" });
  await chooseModel(page, "Tavelo Ovra E lite");
  await findHub(page);
  await press(page, "Set this device");
  await sendPassword(page);
  await hurryTo(text(page, "Registering this Tavelo Ovra E lite"));
  await hurryTo(text(page, "Timeout occurred while registering Tavelo Ovra E lite."), 2000);
  await answer(page, "OK");

  await panel.household({ setupEnds: "codeNeedsTwoTries" });
  await press(page, "Next");
  await setPhone(page, { appState: "background" });
  await hurryTo(text(page, "Registering this Tavelo Ovra E lite"));
  await setPhone(page, { appState: "active" });
  await hurryTo(text(page, "Congratulations!"));
  await press(page, "Save and finish Setup");
  await told(page, "Linking with ze Denki");
  expect(await sent(panel, "POST /1/device_codes")).toHaveLength(2);
});

it("completes a set-up of whose success the phone has heard nothing", async () => {
  const app = await unbox({ model: "Ovra3", hearsNetworks: false });
  const { page, panel } = app;
  await panel.household({ setupEnds: "unheard" });
  await chooseModel(page, "Tavelo Ovra 3");
  await findHub(page);
  await press(page, "Set this device");
  await sendPassword(page);
  await press(page, "Connect to other Wi-Fi Network");
  await page.getByPlaceholder("Home Wi-Fi").fill("Attic");
  await press(page, "Next");
  await gone(page, "Select Wi-Fi Network");
  await press(page, /Network SSID\s*Attic/, "Back");
  await gone(page, "Select Wi-Fi Network");

  await sendPassword(page);
  await told(page, "Connecting to Wi-Fi");
  await pressBackKey(page);
  await setPhone(page, { appState: "background" });
  await leap(page, 45_000);
  await setPhone(page, { appState: "active" });
  await hurryTo(text(page, "Registering this Tavelo Ovra"));
  await panel.fault({ method: "GET", path: "/3/dashboard", status: 500, times: 2 });
  await hurryTo(text(page, "Timeout occurred while registering Tavelo Ovra."), 2000);
  await answer(page, "OK");

  // The hub has its token by now, and says so.
  await gone(page, "Almost there!");
  await press(page, "Next");
  await finish(app, "Ovra");
});

it("lists a hub that has registered although its set-up was given up", async () => {
  const { page, panel } = await unbox("Ovra3");
  await panel.household({ setupEnds: "unheard" });
  await chooseModel(page, "Tavelo Ovra 3");
  await findHub(page);
  await press(page, "Set this device");
  await sendPassword(page);
  await hurryTo(text(page, "Registering this Tavelo Ovra"));
  await panel.fault({ method: "GET", path: "/3/dashboard", status: 500, times: 2 });
  await hurryTo(text(page, "Timeout occurred while registering Tavelo Ovra."), 2000);
  await answer(page, "OK");
  await gone(page, "Almost there!");
  for (const title of [
    "Connect to Wi-Fi",
    "Device found",
    "Is the light blinking?",
    "Select Ovra Model",
    "Plug In",
  ]) {
    await press(page, "Back");
    await gone(page, title);
  }
  await press(page, "Close");
  await gone(page, "Which device are you setting up?");
  await told(page, "Ovra");
});

it("tells of a refused permission, of Bluetooth that is off and of no hub, and finds it at the next try", async () => {
  const { page, panel } = await unbox([]);
  await chooseModel(page, "Tavelo Ovra Tivan");
  await setPhone(page, { permissions: { USE_LOCATION: "denied" } });
  await press(page, "Next");
  await alerted(page, /location is required to connect Ovra/, "Help");
  await setPhone(page, { permissions: { ACCESS_FINE_LOCATION: "denied" } });
  await press(page, "Next");
  await alerted(page, /location is required to connect Ovra/, "Cancel");

  await setPhone(page, { permissions: { BLUETOOTH_SCAN: "blocked" } });
  await press(page, "Next");
  await told(page, /Nearby devices/);
  await page.getByRole("alertdialog").getByRole("button").first().click();

  await setPhone(page, { permissions: {}, bluetooth: "off" });
  await press(page, "Next");
  await told(page, "Please activate Bluetooth on your phone.\nError code: 40000");
  await answer(page, "OK");
  await gone(page, "Looking for a device");

  await setPhone(page, { bluetooth: "on" });
  await press(page, "Next");
  await hurryTo(text(page, /^Device could not be detected/));
  expect(await page.getByText(/^Device could not be detected/).count()).toBe(1);
  await answer(page, "Help");
  await told(page, "Connecting Error");
  const articles = ["4403264778521", "900005242886"].map((id) => expect.stringContaining(id));
  await expect.poll(() => asked(page, "openURL")).toEqual(articles);
  await panel.household({ plugHub: "Ovra-Tivan1" });
  await press(page, "Try Again");
  await hurryTo(text(page, "Device found"));
});

it("finds a hub again from which the phone went away, and lets it join a network without a password", async () => {
  const app = await unbox("Ovra-E2");
  const { page, panel } = app;
  await panel.household({ setupEnds: "outOfRange" });
  await chooseModel(page, "Tavelo Ovra E");
  await findHub(page);
  // The password hangs on the wall of another room.
  await panel.household({ bluetoothRange: false });
  await panel.household({ bluetoothRange: true });
  await press(page, "Set this device");
  await sendPassword(page);
  await hurryTo(text(page, "Timeout occurred while connecting to Wi-Fi"), 1000);
  await answer(page, "OK");

  await panel.household({ setupEnds: "registered", bluetoothRange: false });
  await gone(page, "Almost there!");
  await press(page, "Next");
  await told(page, "Looking for a device");
  await panel.household({ bluetoothRange: true });
  await hurryTo(text(page, "Device found"));
  await press(page, "Set this device");
  await sendPassword(page, "");
  await alerted(page, "Connect to Wi-Fi without password?");
  await finish(app, "Ovra E");
});

it("tells an iPhone whose Bluetooth is off, at the start or half way, and offers the way out", async () => {
  const { page } = await unbox("Ovra3", { os: "ios" });
  await setPhone(page, { bluetooth: "unauthorized" });
  await chooseModel(page, "Tavelo Ovra 3");
  await press(page, "Next");
  await told(page, /allow Bluetooth/);
  await answer(page, "Settings");
  await expect.poll(async () => asked(page, "openSettings")).toHaveLength(1);
  await gone(page, "Looking for a device");

  await setPhone(page, { bluetooth: "off" });
  await press(page, "Next");
  await told(page, "Please activate Bluetooth on your phone.\nError code: 40001");
  await answer(page, "OK");
  await gone(page, "Looking for a device");

  await setPhone(page, { bluetooth: "on" });
  await findHub(page);
  await press(page, "Set this device");
  await setPhone(page, { bluetooth: "off" });
  await sendPassword(page);
  await told(page, "Connecting Error");
  await answer(page, "OK");
  await gone(page, "Almost there!");
  await press(page, "Next");
  await told(page, "Please activate Bluetooth on your phone.\nError code: 40001");
  await answer(page, "OK");

  await press(page, "See the help", "Delete Account");
  await told(page, "Are you sure?");
});
