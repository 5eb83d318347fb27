import { expect, it } from "vitest";

import { hurryTo, leap } from "../support/clock";
import { refused } from "../support/cloud";
import { startApp } from "../support/journey";
import { setPhone } from "../support/phone";
import { answer, gone, press, sent, text, told } from "../support/steps";
import { findHub, sendPassword } from "./steps";

async function openHub(name: string) {
  const app = await startApp({ clock: true });
  await press(app.page, /^Settings/);
  await press(app.page, /^Tokyo/, new RegExp(`^${name}`));
  return app;
}

it("updates a hub through the cloud, after a try of which nothing was heard", async () => {
  const { page, panel } = await openHub("Study");
  await panel.fault({
    method: "POST",
    path: "/1/devices/hub-7w223010093312/fota_to_latest",
    status: 200,
    body: {},
  });
  await press(page, "UPDATE");
  await told(page, "Downloading 0%");
  await hurryTo(text(page, "Timeout"), 10_000);
  await answer(page, "OK");
  await gone(page, "Updating");

  // The hub is updated while nobody listens.
  await press(page, "UPDATE");
  await told(page, /^Downloading/);
  await setPhone(page, { appState: "background" });
  await leap(page, 110_000);
  await setPhone(page, { appState: "active" });
  await told(page, "Software has been updated successfully.");
  await answer(page, "OK");
  await gone(page, "Updating");
  // The hub's settings show it as it was when they opened.
  await press(page, "Back");
  await gone(page, "Version");
  await press(page, /^Study/);
  await told(page, /1\.16\.0/);
});

it("renews the Wi-Fi of an energy hub, keeps it listed once, and goes on to its smart meter", async () => {
  const app = await openHub("Utility room");
  const { page, panel } = app;
  await press(page, "Update Wireless LAN settings");
  await told(page, "Reset device");
  await panel.household({ resetHub: "hub-9w225020001187" });
  await findHub(page);
  await press(page, "Set this device");
  await sendPassword(page);
  await hurryTo(text(page, "Congratulations!"));
  await told(page, "Utility room");
  await press(page, "Save and finish Setup");
  await told(page, /^To continue retrieving data from the smart meter/);
  await answer(page, "OK");
  await told(page, /^Tavelo Ovra E can only connect to one smart meter/);
  expect((await panel.hubs()).filter(({ name }) => name === "Utility room")).toHaveLength(1);
});

it("asks before it renews the Wi-Fi of a hub that is paired over Matter, and keeps the hub's name", async () => {
  const app = await openHub("Kids' room");
  const { page, panel } = app;
  await press(page, "Update Wireless LAN settings");
  await told(page, /^If you update the wireless LAN, you will have to pair again/);
  await answer(page, "Cancel");
  await gone(page, "Wireless LAN reconfiguration");

  await press(page, "Update Wireless LAN settings");
  await answer(page, "Continue");
  await panel.household({ resetHub: "hub-8w325060007741" });
  await findHub(page);
  await press(page, "Set this device");
  await sendPassword(page);
  await hurryTo(text(page, "Congratulations!"));
  // The hub has its name, so the set-up is over although the home can't be read.
  await refused(app, "GET /3/dashboard", () => press(page, "Save and finish Setup"));
  await gone(page, "Setup Completed");
  expect(await sent(panel, "POST /1/devices/hub-8w325060007741")).toEqual([{ name: "Kids' room" }]);
});

it("offers a new hub that stands nearby, but none that is installed", async () => {
  const app = await startApp({ clock: true });
  const { page, panel } = app;
  await press(page, /^Settings/);
  await press(page, /^Tokyo/, "Set up new ovra", "Tavelo Ovra Series", "Next");
  await told(page, "Select Ovra Model");
  await leap(page, 2000);
  await press(page, "Tavelo Ovra Tivan");
  await told(page, "Is the light blinking?");

  await panel.household({ plugHub: "Ovra-nano1" });
  await press(page, "Back");
  await gone(page, "Is the light blinking?");
  await press(page, "Back");
  await gone(page, "Select Ovra Model");
  await press(page, "Next");
  const sheet = page.getByRole("dialog");
  await hurryTo(sheet.getByText("Tap the Tavelo Ovra you wish to set up."));
  expect(await sheet.getByRole("button", { name: /^Tavelo Ovra/ }).count()).toBe(1);
});
