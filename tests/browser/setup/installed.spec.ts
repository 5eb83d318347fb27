import { expect, it, onTestFinished } from "vitest";

import { start } from "../support/start";
import { answer, press, told } from "../support/steps";
import { findHub, hurryTo, sendPassword, text } from "./steps";

async function openHub(name: string) {
  const app = await start();
  onTestFinished(() => app.close());
  await press(app.page, /^Settings/);
  await app.page.clock.install();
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
  await text(page, "Updating").waitFor({ state: "detached" });

  await press(page, "UPDATE");
  await told(page, "Updating to the latest version");
  await told(page, "Software has been updated successfully.");
  await answer(page, "OK");
  await told(page, /1\.16\.0/);
});

it("renews the Wi-Fi of an energy hub, keeps it listed once, and goes on to its smart meter", async () => {
  const { page, panel, simulator } = await openHub("Utility room");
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
  const hubs: { name: string }[] = await (await fetch(`${simulator.url}/panel/api/hubs`)).json();
  expect(hubs.filter(({ name }) => name === "Utility room")).toHaveLength(1);
});
