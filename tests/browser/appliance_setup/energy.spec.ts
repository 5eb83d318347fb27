/*
 * Adds energy appliances by two routes, a scan of the home network and a connection to the smart
 * meter with an ID and a password. The simulated hub can be told to refuse, delay or stay silent,
 * and the tests then check which requests were repeated and which were not. Scan tests compare the
 * addresses that were sent. Meter tests follow the ID and password through typing, storing and
 * offering them again, and check that they leave no readable trace.
 */
import { expect, it } from "vitest";

import { comeBack, recorded, setPhone } from "../support/phone";
import { button, leaveBy, tick } from "../support/steps";
import { type Adding, startAdding } from "./steps";

const CREATE = "POST /1/appliances";
const ID = "00112233445566778899aabbccddeeff";

it("scans the home network, and after a failure creates only what is still missing", async () => {
  const app = await startAdding();
  // What an earlier flow has left doesn't matter.
  await app.addAppliance("Cleaner");
  await leaveBy(app.page, "Back");
  await leaveBy(app.page, "Close");
  await app.press("Add", "Add new ECHONET Lite device", "Garage");
  await tick(app.page, "EneFarm");
  await tick(app.page, "Power Distribution Board");
  await tick(app.page, "Solar");
  await app.alerted("This appliance is already registered. Do you want to register again?", "Cancel");
  await tick(app.page, "EcoCute");
  // The rows arrive while the scan runs, so the list is complete only once the progress bar is
  // gone.
  await app.page.getByRole("progressbar").waitFor({ state: "detached" });
  const rows = await app.page
    .getByRole("checkbox")
    .evaluateAll((cells) => cells.map((cell) => cell.ariaLabel ?? ""));
  // Sorting makes the check independent of the order in which devices answer. The default sort
  // puts capitals before small letters, hence "ELIIY" ahead of "EcoCute".
  expect(rows.toSorted()).toEqual([
    "Battery",
    "ELIIY Power Battery",
    "EcoCute",
    "EneFarm",
    "Power Distribution Board",
    "Solar",
    "V2H",
  ]);

  await app.press("2 appliances", "EcoCute");
  await app.name("Annexe heater");
  await app.press("Save");
  // Only the plain appliance request is refused. The group goes to another address and is created
  // in the first round.
  await app.refuseNext("POST /1/appliances");
  await app.press("Done");
  await app.alerted("Not now");
  await app.told("EneFarm");
  // What was created has left the list of things still to be made, so the second Done can't create
  // it again.
  await expect.poll(() => button(app.page, "EneFarm").count()).toBe(0);
  await app.press("Done");
  await app.closed();
  expect(await app.sent(/appliance_groups$/)).toMatchObject([
    { nickname: "EneFarm", model_type: "EL_ENE_FARM" },
  ]);
  const heater = { nickname: "Annexe heater", instance: "026b01", ip: "192.168.1.63", route_type: "udp" };
  // The heater appears twice, once refused and once accepted, while the group above appears once.
  // Both tries carry the new name.
  expect(await app.sent(CREATE)).toMatchObject([heater, heater]);
  // The new tile stands at the end of the list and has to be scrolled into view.
  await app.page.mouse.wheel(0, 3000);
  await app.press(/^Annexe heater/);
  // The id begins with "appliance-", so this read belongs to the newly created heater and not to
  // one the family already had.
  await expect.poll(() => app.sent(/appliance-.*echonetlite\/get$/)).not.toHaveLength(0);
});

it("scans one address, for that scan only, and refuses a battery that the firmware cannot drive", async () => {
  // Version 1.9.3 is below 1.10.0 only if the parts are compared as numbers, since 9 is less than
  // 10. Compared as text, "1.9.3" would come out higher and the battery would be accepted.
  const app = await startAdding({}, ({ panel }) =>
    panel.household({ hub: { id: "hub-9w123080004402", firmware_version: "Ovra-E/1.9.3" } }),
  );
  await app.press("Add", "Add new ECHONET Lite device", "Garage");
  await app.role("checkbox", "ELIIY Power Battery").click();
  await app.alerted(/has to be 1\.10\.0 or above/);
  await app.page.getByRole("progressbar").waitFor({ state: "detached" });
  await app.press("Help", "Add by specifying IP address");
  await app.role("textbox", "IP Address").fill("192.168.1.64");
  await app.press("Next");
  // The result for one address replaces the earlier list, so a device found by the full scan has
  // to disappear.
  await app.role("checkbox", "EcoCute").waitFor({ state: "detached" });
  await app.role("checkbox", "V2H").click();
  await app.press("1 appliance");
  // Going back from the next screen starts another scan, and this is the request that gets
  // refused.
  await app.refuseNext("POST /1/devices/hub-9w123080004402/echonetlite/scan");
  await button(app.page, "Done").waitFor();
  await app.press("Back");
  await app.alerted("Not now");
  await app.told("Select device");
  // A scan of the whole network has no ip, and a null body also gives undefined here. The typed
  // address shows up in the second scan only, so it wasn't kept for the third.
  expect((await app.sent(/echonetlite\/scan$/)).map((body) => (body as { ip?: string } | null)?.ip)).toEqual([
    undefined,
    "192.168.1.64",
    undefined,
  ]);
});

it("scans the address that was typed while the first scan was still being asked for", async () => {
  const app = await startAdding();
  const path = "/1/devices/hub-9w123080004402/echonetlite/scan";
  // Holds the answer to the first scan for a minute, so the address is typed while that request is
  // still open.
  await app.panel.fault({ method: "POST", path, delay: 60_000 });
  await app.press("Add", "Add new ECHONET Lite device", "Garage", "Help", "Add by specifying IP address");
  await app.role("textbox", "IP Address").fill("192.168.1.64");
  await app.press("Next");
  await app.role("checkbox", "V2H").waitFor();
  // The second request must go out without waiting for the first. Its position in the list isn't
  // checked.
  expect(await app.sent(`POST ${path}`)).toContainEqual({ ip: "192.168.1.64" });
});

it("asks the hub once more if its results came while nobody listened", async () => {
  const app = await startAdding();
  await app.panel.household({ echonetScan: "silent" });
  await app.press("Add", "Add new ECHONET Lite device", "Garage", "Help", "Add by specifying IP address");
  await app.role("textbox", "IP Address").fill("192.168.1.64");
  await app.press("Next");
  await app.told("Looking for appliances");
  // The hub must have been asked before its behaviour changes. Otherwise the first request would
  // already find something and the repeat would go untested.
  await expect.poll(() => app.sent(/echonetlite\/scan$/)).toContainEqual({ ip: "192.168.1.64" });
  await app.panel.household({ echonetScan: "found" });
  await comeBack(app.page);
  await app.role("checkbox", "V2H").waitFor();
  // The repeated question has to keep the typed address and not fall back to the whole network.
  expect((await app.sent(/echonetlite\/scan$/)).at(-1)).toEqual({ ip: "192.168.1.64" });
  await leaveBy(app.page, "Back");
  await leaveBy(app.page, "Close");

  await setPhone(app.page, { routeBPair: { id: ID, password: "ROUTEB123456" } });
  // The meter search has to recover in the same way, by asking again when the application comes
  // back.
  await app.panel.household({ smartMeterScan: "silent" });
  await app.press("Add", "Connect to smart meter", "Garage");
  await app.role("textbox", "Route B Auth. ID 1").click();
  await app.press(/eeff/, "Next");
  await app.told("Looking for a smart meter");
  await app.panel.household({ smartMeterScan: "found" });
  await comeBack(app.page);
  await app.told("Confirm New Appliance");
});

/**
 * Fills a row of numbered boxes, four characters to each: "WRONG1234567" becomes "WRON", "G123"
 * and "4567" in boxes 1 to 3. A remainder shorter than four would be dropped, so the text's length
 * must be a multiple of four. Each box is cleared first because an earlier try may have left its
 * text there.
 */
async function type(app: Adding, field: string, text: string) {
  for (const [index, piece] of (text.match(/.{4}/g) ?? []).entries()) {
    const box = app.role("textbox", `${field} ${index + 1}`);
    await box.clear();
    await box.pressSequentially(piece);
  }
}

it("connects the smart meter after a mistyped and a wrong Route B pair, and offers the pair again", async () => {
  const app = await startAdding({ os: "ios" });
  const logged: string[] = [];
  app.page.on("console", (message) => logged.push(message.text()));
  await app.press("Add", "Connect to smart meter", "Garage");
  // The clipboard holds the ID in groups of four with spaces between, "0011 2233" and so on, so
  // pasting has to cope with the spaces.
  await setPhone(app.page, { clipboard: ID.replaceAll(/.{4}/g, "$& ") });
  await app.role("textbox", "Route B Auth. ID 1").fill(ID);
  await app.alerted("Do you want to paste from the clipboard?");
  await type(app, "Password", "WRONG-234567");
  await app.press("Next");
  await app.alerted("The Route B password entered contains invalid character(s)");
  // These characters are all allowed, so the form lets them pass and the failure comes from the
  // authentication.
  await type(app, "Password", "WRONG1234567");
  await app.press("Next");
  await app.told(/^Smart meter authentication failed/);
  await app.press("Try Again");
  // Trying again keeps the ID. Its 32 characters fill eight boxes, the last of which holds "eeff".
  await expect.poll(() => app.role("textbox", "Route B Auth. ID 8").inputValue()).toBe("eeff");
  await type(app, "Password", "routeb123456");
  await app.press("Next");

  await app.told("Confirm New Appliance");
  await leaveBy(app.page, "Back");
  // Back from the confirmation leads to the filled form, and Next must reach the confirmation
  // again without anything being typed.
  await app.press("Next");
  await app.told("Confirm New Appliance");
  await app.name("Garage meter");
  await app.refuseNext("POST /1/appliances");
  await app.press("Save");
  await app.alerted("Not now");
  await app.press("Save");
  await app.closed();
  const meter = {
    nickname: "Garage meter",
    model_type: "EL_SMART_METER",
    route_type: "wisun",
    image: "ico_smartmeter",
  };
  // One refused and one accepted request. Saving again doesn't require a new connection to the
  // meter.
  expect(await app.sent(CREATE)).toMatchObject([meter, meter]);
  await app.page.mouse.wheel(0, 3000);
  await app.told("Garage meter");

  await app.press("Add", "Connect to smart meter", "Garage");
  await app.alerted(/can only connect to one smart meter at a time/);
  await app.role("textbox", "Route B Auth. ID 1").click();
  await button(app.page, /eeff\s+\*{4} \*{4} 3456$/).waitFor();
  // Repeated tries with the same ID must leave one stored pair, not one for each try.
  expect(await app.page.getByRole("button", { name: /eeff/ }).count()).toBe(1);
  await app.press(/eeff/, "Next");
  await app.told("Setup may take 5~10 minutes");
  await app.press("Back");
  await app.alerted("Do you want to interrupt and return to the input screen?", "Back");
  // Leaving the setup gives the form back as it was filled: "rout" is the first quarter of the
  // password.
  await expect.poll(() => app.role("textbox", "Password 1").inputValue()).toBe("rout");

  // Collects every place where the pair could have been left readable: console output, requests,
  // what the phone recorded, and browser storage including IndexedDB.
  const traces = JSON.stringify([
    logged,
    await app.panel.requests(),
    await recorded(app.page),
    await app.context.storageState({ indexedDB: true }),
  ]);
  // Ignores case, because the password occurs in both spellings. The ID is looked for by a middle
  // part, as its ending "eeff" is shown on purpose.
  expect(traces).not.toMatch(/routeb123456|aabbccdd/i);
});

it("offers a stored pair on Android too, and says so when the hub is out of reach", async () => {
  const app = await startAdding({ os: "android" });
  await setPhone(app.page, { routeBPair: { id: ID, password: "ROUTEB123456" } });
  await app.panel.household({ bluetoothRange: false });
  await app.press("Add", "Connect to smart meter", "Garage");
  await app.role("textbox", "Route B Auth. ID 1").click();
  await app.press(/eeff\s+\*{4} \*{4} 3456$/, "Next");
  await app.alerted(/^The target device was not found/);
  // The stored password has been filled in and survives the failed search: box 3 holds characters
  // 9 to 12 of twelve.
  await expect.poll(() => app.role("textbox", "Password 3").inputValue()).toBe("3456");
});
