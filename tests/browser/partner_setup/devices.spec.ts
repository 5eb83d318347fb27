import { expect, it } from "vitest";

import { startAdding } from "../appliance_setup/steps";
import { hurryTo } from "../support/clock";
import { askCloud } from "../support/cloud";
import { comeBack, pressBackKey, setPhone } from "../support/phone";
import type { App } from "../support/start";
import { button, text } from "../support/steps";
import { quiet } from "../support/traffic";

it("adds mornin' plus from a copied code, also when the hub is faster than the cloud's reply", async () => {
  const app = await startAdding();
  const code = "0123456789abcDEF";
  await app.addAppliance("Curtain", "mornin' plus", "Living room", "Next");
  await app.told("2. Tap [Copy to clipboard].");
  await app.press("Next", "Open the mornin' plus app");
  await app.panel.household({ curtainScan: "refused" });
  await setPhone(app.page, { appState: "background", clipboard: code });
  await setPhone(app.page, { appState: "active" });
  await app.alerted("Send link code");
  await app.told("Failed to authenticate. Please create the link code again.");

  await app.panel.household({ curtainScan: "silent" });
  await app.alerted("Failed to connect mornin' plus");
  await app.alerted("Send link code");
  await app.told("Right");
  await expect.poll(() => button(app.page, "Next").isDisabled()).toBe(true);

  await app.press("Back");
  await app.alerted("Send link code");
  await app.told("Right");
  await app.panel.household({ curtainScan: "oneMissing" });
  await comeBack(app.page);
  await app.told("Please scan again");

  await app.panel.household({ curtainScan: "found" });
  await app.panel.stream({ ack: "early" });
  await app.alerted("Please scan again");
  await app.alerted("Send link code");
  await app.told("Right");
  await app.press("Next");
  await app.name("Study blinds");
  await app.press("Save");
  await app.closed();
  expect(await app.sent("POST /1/zarovuroru_appliances")).toMatchObject([
    {
      integration_code: code,
      sharing_version: 1,
      mornin_pluses: [{ bt_address: "c0:84:7d:20:11:00" }, { bt_address: "c0:84:7d:20:11:01" }],
    },
  ]);
  await app.page.mouse.wheel(0, 3000);
  await app.operate("Study blinds", "Open", /appliance-.*mornin_plus$/);
  await app.told("Successfully Sent");
});

/** Lets the cloud hold three devices that are paired with the hub in the bedroom. */
async function fillBonds(app: App) {
  for (const nickname of ["Mat", "Scale", "Clock"]) {
    const device = {
      ble: {},
      device: "hub-8n224090018233",
      nickname,
      image: "ico_ble_device",
      model_type: "BLE_PRIVATE",
    };
    const { id } = await (await askCloud(app, "/1/ble/appliances", device)).json();
    await askCloud(app, `/1/ble/appliances/${id}/exec_bond`, { tracking_id: nickname });
  }
}

it("adds a Bluetooth device and pairs it in place of another", async () => {
  const app = await startAdding({ clock: true }, fillBonds);
  await app.addAppliance("Bluetooth® Low Energy Device", "Start Configuration", "Bedroom");
  await app.told("D0:2A:5E:31:08:C4, Tomoshibi, fff0, -52dBm");
  await app.told("N/A");
  const search = app.role("textbox", "Name or MAC address");
  const searchWhen = async (bluetoothScan: string) => {
    await app.panel.household({ bluetoothScan });
    await search.fill(bluetoothScan);
    await search.press("Enter");
  };
  await searchWhen("nothing");
  await app.told("Couldn't find the device");
  await searchWhen("error");
  await app.told("Scan fail with error. error code: 12");
  await searchWhen("silent");
  await hurryTo(text(app.page, "Timeout occurred while scanning."), 5000);
  await app.refuseNext("POST /1/devices/hub-8n224090018233/ble_macro/scan_raw");
  await searchWhen("found");
  await app.alerted("Not now");
  await search.fill("7C:9E:BD:44:12:0A");
  await search.press("Enter");
  await button(app.page, /^Thermometer/).waitFor();
  const { tracking_id } = (await app.sent(/scan_raw$/)).at(-1) as { tracking_id: string };
  const secondEnd = { metadata: { tracking_id }, error: { code: 12 } };
  await app.panel.event({ type: "ble_macro.scan.res", payload: secondEnd });
  await app.press(/^Thermometer/, "Next", "Pairing");
  await app.alerted("Cannot pair", "Select Now");
  await app.press("Scale", "Unpairing");
  await app.page.getByText("Unpair the Scale").waitFor({ state: "detached" });

  await pressBackKey(app.page);
  await app.panel.household({ bluetoothLink: "error" });
  await app.press("Pairing");
  await app.alerted("Request failed. connection lost:33");
  await app.panel.household({ bluetoothLink: "done" });
  await app.press("Pairing");
  await app.closed();
  expect((await app.sent("POST /1/ble/appliances")).slice(3)).toMatchObject([
    { nickname: "Thermometer", ble: { addr: "7c:9e:bd:44:12:0a", addr_type: 0 } },
  ]);
  expect(await app.sent(/scan_raw$/)).toHaveLength(6);

  await app.page.mouse.wheel(0, 3000);
  await app.press(/^Thermometer/);
  await button(app.page, "Close").waitFor();
  await app.press("Add");
  await app.role("textbox", "NAME").fill("Measure");
  await app
    .role("textbox", "PUBLIC GITHUB URL")
    .fill("https://github.com/sato-home/macros/blob/main/night.json");
  await app.press("Save", "Measure");
  await expect.poll(() => app.sent(/private_macros\/macro-.*\/exec$/)).toHaveLength(1);
});

it("unpairs a Bluetooth device in its hub's settings, and pairs it again after a silence", async () => {
  const app = await startAdding({ clock: true }, fillBonds);
  await app.press("Settings", /^Tokyo/, /^Bedroom/, "Scale", "Unpairing");
  await app.page.getByText("Unpair the Scale").waitFor({ state: "detached" });
  await expect.poll(() => button(app.page, "Scale").count()).toBe(0);
  await app.press("Pairing", "Mat");
  await app.alerted("This appliance is already paired. To pair it again, please unpair it first.");
  await app.press("Scale");
  await app.told(/^After setting the Bluetooth/);

  await app.panel.household({ bluetoothLink: "silent" });
  await app.press("Pairing");
  await hurryTo(text(app.page, "Request timed out"), 5000);
  await app.alerted("Request timed out");
  await app.press("Pairing");
  await quiet(app.page);
  await app.panel.household({ bluetoothLink: "done" });
  await comeBack(app.page);
  await app.page.getByText("Select Appliance", { exact: true }).waitFor({ state: "detached" });
  await button(app.page, "Scale").waitFor();
});
