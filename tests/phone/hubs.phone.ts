import { appState } from "@/platform/appState";
import { wifi } from "@/platform/wifi";

import {
  device,
  fill,
  gone,
  leftFor,
  native,
  os,
  panel,
  press,
  screen,
  sent,
  settle,
  start,
  told,
  until,
} from "./support";
import { playHubRadio } from "./support/hubRadio";

const LONGEST_PAUSE = 5000;
const NEVER = 2 ** 31 - 1;

/**
 * The set-up's pauses and scans pass five times as fast, but not while a hub owes an answer. Its limits never pass,
 * however busy the machine is.
 */
function shortenPauses(isAsked = () => false) {
  const wait = globalThis.setTimeout;
  const sooner = (action: () => void, delay = 0) => {
    if (delay < 200) return wait(action, delay);
    if (delay > LONGEST_PAUSE) return wait(action, NEVER);
    const timer = setInterval(() => {
      if (isAsked()) return;
      clearInterval(timer);
      action();
    }, delay / 5);
    return timer;
  };
  return jest.spyOn(globalThis, "setTimeout").mockImplementation(sooner as never);
}

it("sets a hub up over Bluetooth, through the phone's own library", async () => {
  const radio = await playHubRadio();
  const plugHub = { model: "Ovra-mini2", color: "navy", fragments: "published" };
  await start({ world: "newcomer", prepare: () => panel("household", { plugHub }) });

  await press("Tavelo Ovra Series");
  await press("Next");
  await press("Tavelo Ovra mini 2");
  await told("Is the light blinking?");

  await press("See the help");
  await press("Contact Us");
  await leftFor("/hc/ja/requests/new");
  await panel("faults", { method: "GET", path: "/1/zendesk/sso", status: 400 });
  await press("See the help");
  await press("Contact Us");
  await leftFor("mailto:support@tavelo.example");

  const pauses = shortenPauses(radio.isAsked);
  await press("Next");
  await press("Set this device");
  await fill("Password", "correct horse battery staple");
  await press("Next");
  await told("Congratulations!");
  pauses.mockRestore();
  await press("Save and finish Setup");

  const [hub] = await panel("hubs");
  expect(hub.serial_number).toMatch(/^8N2/);
  expect((await sent(`/1/devices/${hub.id}`)).body).toEqual({ name: "Ovra mini" });
  expect(native("BlePlx", "requestMTUForDevice")).toHaveBeenCalledTimes(os === "android" ? 1 : 0);
  expect(native("BlePlx", "cancelDeviceConnection")).toHaveBeenCalled();
  radio.stop();
});

it("asks for a review after the first appliance, as soon as nothing else is in front", async () => {
  for (const step of ["Let's start by registering the AC.", "Place the Tavelo Ovra in the room"]) {
    await told(step);
    await press("Next");
  }
  await told("Waiting for a signal...");
  await panel("household", { remoteKey: {} });
  await press("Power", "switch");
  await press("Working");
  await press("Save");
  await told("Let's set up automation");
  await settle();
  // The card would be rendered inside the covered tab, which counts as hidden.
  const includeHiddenElements = true;
  expect(screen.queryByText("Did the appliance linking go well?", { includeHiddenElements })).toBeNull();
  await press("Close");
  await told("Did the appliance linking go well?");
  await press("Maybe next time");
  await gone("Did the appliance linking go well?");
});

it("joins the nearest hub's access point, however long people look at the system's dialog", async () => {
  const accessPoint = { prefix: "Ovra-", password: "open sesame" };
  const pauses = shortenPauses();
  device.accessPoints = { Home: -30, "Ovra-0000FA": -80, "Ovra-0A1B2C": -45 };
  // Android answers a text when it refuses another scan.
  if (os === "android")
    native("WifiManager", "reScanAndLoadWifiList").mockResolvedValueOnce("too many scans");
  await wifi.join(accessPoint);
  expect(device.wifi).toBe(os === "android" ? "Ovra-0A1B2C" : "Ovra-0000FA");
  if (os === "android") await wifi.unbindCurrentNetwork();
  expect(device.isBoundToWifi).toBe(false);
  await wifi.leave(device.wifi);
  expect(device.wifi).toBe("Home network");

  device.joinDialog.answer = "Cancel";
  await expect(wifi.join(accessPoint)).rejects.toMatchObject({ code: "7" });
  device.joinDialog.answer = "Connect";
  device.accessPoints = {};
  device.wifi = "";
  await expect(wifi.join(accessPoint)).rejects.toMatchObject({ code: "11" });
  if (os === "ios") {
    // The user is told to restart the phone.
    native("WifiManager", "connectToProtectedSSIDPrefix").mockRejectedValueOnce({ code: "8" });
    await expect(wifi.join(accessPoint)).rejects.toMatchObject({ code: "8" });
  }
  pauses.mockRestore();
});

it("gives an iPhone's user time to allow the local network, and notices a refusal", async () => {
  const pauses = shortenPauses();
  const state = jest.spyOn(appState, "current").mockReturnValue("inactive");
  const reach = jest.fn().mockRejectedValue(new Error("offline"));
  const asked = wifi.requestLocalNetwork(reach);
  // This is more often than the application would ask in vain while it is in front.
  await until(() => reach.mock.calls.length > 12);
  reach.mockResolvedValueOnce("the hub's status");
  await asked;
  state.mockReturnValue("active");
  await expect(wifi.requestLocalNetwork(reach)).rejects.toThrow("offline");
  state.mockRestore();
  pauses.mockRestore();
});
