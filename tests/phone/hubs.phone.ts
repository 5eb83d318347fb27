import { wifi } from "@/platform/wifi";

import { device, fill, native, os, panel, press, sent, start, told } from "./support";
import { playHubRadio } from "./support/hubRadio";

/** The set-up's pauses and scans pass five times as fast; its limits stay as they are. */
function shortenPauses() {
  const wait = globalThis.setTimeout;
  const sooner = (action: () => void, delay = 0) =>
    wait(action, delay >= 200 && delay <= 5000 ? delay / 5 : delay);
  return jest.spyOn(globalThis, "setTimeout").mockImplementation(sooner as never);
}

it("sets a hub up over Bluetooth, through the phone's own library", async () => {
  const stopRadio = await playHubRadio();
  const plugHub = { model: "Ovra-mini2", color: "navy", fragments: "published" };
  await start({ world: "newcomer", prepare: () => panel("household", { plugHub }) });

  await press("Tavelo Ovra Series");
  await press("Next");
  await press("Tavelo Ovra mini 2");
  await told("Is the light blinking?");
  const pauses = shortenPauses();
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
  stopRadio();
}, 120_000);

it("joins the nearest hub's access point, and tells a refusal by the system's number", async () => {
  const accessPoint = { prefix: "Ovra-", password: "open sesame" };
  const levels = { Home: -30, "Ovra-0000FA": -80, "Ovra-0A1B2C": -45 };
  // Android answers a text when it refuses another scan.
  native("WifiManager", "reScanAndLoadWifiList").mockResolvedValue("too many scans");
  native("WifiManager", "loadWifiList").mockResolvedValue(
    Object.entries(levels).map(([SSID, level]) => ({ SSID, level })),
  );
  await wifi.join(accessPoint);
  expect(device.wifi).toBe(os === "android" ? "Ovra-0A1B2C" : "Ovra-");

  const join = os === "android" ? "connectToProtectedWifiSSID" : "connectToProtectedSSIDPrefix";
  native("WifiManager", join).mockRejectedValue({ code: "userDenied" });
  await expect(wifi.join(accessPoint)).rejects.toMatchObject({ code: "7" });
});
