/*
 * Drives the Energy tab in a browser and checks the chart's readout, the renaming of a
 * distribution board channel and the download of a month's figures. Before each test the app is
 * started anew and brought to the view behind the "All" button, so the shared `app` carries
 * nothing over from the test before. The readout is compared with the figures that `stored`
 * fetches from the cloud. Faults are set up before the tap that runs into them, and a later
 * attempt shows that the page has recovered.
 */
import { readFile } from "node:fs/promises";
import { inflateRawSync } from "node:zlib";

import { beforeEach, expect, it } from "vitest";

import { changeElsewhere, refused, refuseNext, stored } from "../support/cloud";
import { startApp } from "../support/journey";
import { pressBackKey } from "../support/phone";
import type { App } from "../support/start";
import { alerted, answer, button, openTab, press, sent, told, turnDrum } from "../support/steps";
import { holdAnswer } from "../support/traffic";
import { stepBack, swipe, textOf, todayOf, worded } from "./steps";

let app: App;
beforeEach(async () => {
  app = await startApp();
  await openTab(app.page, "Energy");
  await press(app.page, /^All/);
  await app.page.getByTestId("energy-readout").waitFor();
});

const ENERGY = "/1/homes/home-tokyo/energy";

/** The label is written "YYYYMM". The month counts from 0 and may be out of range. */
const labelOf = (year: number, month: number) =>
  new Date(Date.UTC(year, month)).toISOString().slice(0, 7).replace("-", "");

it("reads bars out under the finger, and changes the period only when its data has come", async () => {
  const { page, panel } = app;
  const { year, month } = await todayOf(page);
  const lastMonth = `${ENERGY}/monthly/${labelOf(year, month - 1)}`;
  const readout = () => textOf(page, "energy-readout");

  await press(page, "1M");
  // The refusal has to be armed before the step back that fetches the month. The label must then
  // still name the present month, and it moves on after the second step back, whose fetch
  // succeeds.
  await refuseNext(panel, `GET ${lastMonth}`);
  await stepBack(page).click();
  await answer(page, "OK");
  await told(page, worded(year, month, 1, { month: "long", year: "numeric" }));
  await stepBack(page).click();
  await told(page, worded(year, month - 1, 1, { month: "long", year: "numeric" }));

  await press(page, "Bought");
  await page.getByRole("radio", { name: "Bought", checked: true }).waitFor();
  await page.getByRole("radio", { name: "Kitchen Refrigerator" }).click();
  await button(page, "Kitchen Refrigerator").waitFor();
  await swipe(page, "energy-scrub", 200, 1);
  const { columns } = await stored(app, lastMonth);
  const hours: number[] = columns.find(
    ({ title }: { title: string }) => title === "Kitchen Refrigerator",
  ).values;
  // The values are hourly watt-hours from the first of the month on, so the first 24 make up day
  // 1. Twenty-four values of 500 add up to 12000, which the readout shows as "1st12.000kWh".
  const firstDay = hours.slice(0, 24).reduce((sum, wattHours) => sum + wattHours) / 1000;
  await expect.poll(readout).toBe(`1st${firstDay.toFixed(3)}kWh`);

  await button(page, "Next").click();
  await press(page, "1Y");
  const thisMonth = new RegExp(`^${worded(year, month, 1, { month: "long" })}`);
  await expect.poll(readout).toMatch(thisMonth);
  await expect.poll(() => button(page, "Next").isDisabled()).toBe(true);
  await swipe(page, "energy-scrub", 100, 1);
  await expect.poll(readout).toMatch(/^January/);
  // The months that lie ahead can't be selected, so the finger leaves the selection behind.
  await swipe(page, "energy-scrub", 1, 280);
  // `month` counts from 0, so in March (2) the list has three names, January to March. Which of
  // them the finger ends on is left open.
  const months = Array.from({ length: month + 1 }, (_, index) => worded(year, index, 1, { month: "long" }));
  expect(months).toContain((await readout()).replace(/[\d.]+kWh/, ""));
});

it("renames a channel", async () => {
  const { page, panel } = app;
  const path = "/1/appliances/distribution-board/power_dist_board/channel";
  await refused(app, "GET /1/appliances/distribution-board/power_dist_board", () => press(page, "Edit"));
  await press(page, "Reload", "DISTRIBUTION BOARD CHANNEL 3, Room, Kitchen");
  await told(page, "Edit Channel 3 Room");
  await press(page, "Study");
  await press(page, "Back");
  await answer(page, "Keep editing");

  await page.getByRole("textbox", { name: "Room" }).fill("Pantry");
  await panel.fault({ method: "POST", path, status: 400, body: {} });
  await press(page, "Save");
  await told(page, "Save failed");
  await answer(page, "OK");
  const elsewhere = { number: "3", room_name: "Hall", appliance_name: "Oven" };
  await changeElsewhere(app, path, elsewhere);
  const release = await holdAnswer(page, `**${path}`);
  await press(page, "Save");
  // The back key does nothing while the name is being saved.
  await pressBackKey(page);
  release();
  await press(page, "DISTRIBUTION BOARD CHANNEL 3, Device, Oven", "Save");
  await button(page, "DISTRIBUTION BOARD CHANNEL 3, Room, Pantry").waitFor();
  const names = { number: "3", room_name: "Pantry", appliance_name: "Induction hob" };
  // The refused save is recorded too, with the device name as first loaded. The second entry is
  // the change from elsewhere, and the third is the repeated save, which keeps the typed "Pantry"
  // but takes over "Oven". Saving the untouched device name afterwards adds no fourth request.
  expect(await sent(panel, `POST ${path}`)).toEqual([names, elsewhere, { ...names, appliance_name: "Oven" }]);

  await press(page, "Back");
  await press(page, "Bought");
  await page.getByRole("radio", { name: "Pantry Oven" }).waitFor();
});

/** Only the archive's first file is unpacked. */
function unzip(archive: Buffer) {
  // A ZIP entry begins with 30 fixed bytes, then its name, an extra field and the data. For
  // "202403.csv" the name has 10 bytes, so it ends at 40, and without an extra field the data
  // starts there as well.
  const nameEnd = 30 + archive.readUInt16LE(26);
  const start = nameEnd + archive.readUInt16LE(28);
  // This needs the compressed size to be in the entry's own header, not in a descriptor after the
  // data.
  const data = archive.subarray(start, start + archive.readUInt32LE(18));
  const isDeflated = archive.readUInt16LE(8) === 8;
  return {
    name: archive.toString("utf8", 30, nameEnd),
    text: String(isDeflated ? inflateRawSync(data) : data),
  };
}

it("downloads a month as a file that opens", async () => {
  const { page, panel } = app;
  const { year, month } = await todayOf(page);
  const label = labelOf(year, month);
  await press(page, "Download");
  await told(page, "Download Energy Data");

  await panel.fault({ method: "GET", path: `${ENERGY}/monthly/${label}.csv.zip`, status: 400, body: {} });
  await press(page, "Download");
  await told(page, "Download failed");
  await answer(page, "OK");
  for (const body of ["", "<html>Sign in to this Wi-Fi</html>", "PK\u0003\u0004 and no more"]) {
    // Each body arrives with status 200, so the page has to judge the content itself: nothing, a
    // web page, and a ZIP signature with no archive behind it. `times: 1` lets the next download
    // through again.
    await page.route("**/monthly/*.zip", (route) => route.fulfill({ body }), { times: 1 });
    await press(page, "Download");
    await alerted(page, "Downloaded data is incorrect.");
  }

  // The hubs were set up 405 days ago, so the first year offered has at least this month of a year ago.
  await press(page, /^Month and year/);
  const years = await page.getByRole("listbox", { name: "Year" }).getByRole("option").count();
  // The last row is the present year, so `years - 2` is the year before. In March 2025 the hubs
  // date from January 2024 and the index is 0; in mid-January 2025 they date from December 2023
  // and it is 1.
  await turnDrum(page, "Year", years - 2);
  // The wait begins before the tap and is awaited after it, otherwise a quick download could be
  // missed.
  const download = page.waitForEvent("download");
  await press(page, "Download");
  const file = await download;
  const yearAgo = labelOf(year - 1, month);
  expect(file.suggestedFilename()).toBe(`${yearAgo}.csv.zip`);
  const { name, text } = unzip(await readFile(await file.path()));
  expect(name).toBe(`${yearAgo}.csv`);
  expect(text).toMatch(new RegExp(`^"time","Bought".*\\r\\n"${yearAgo}0100","\\d+"`));

  // Neither a month before the first hub nor one after the present can be downloaded.
  await turnDrum(page, "Year", month < 6 ? years - 1 : 0);
  // Up to June the drums go to December of the present year, which still lies ahead. From July on
  // they go to January of last year, which is before the first hub, as 405 days reach back to May
  // at the earliest.
  await turnDrum(page, "Month", month < 6 ? 11 : 0);
  await expect.poll(() => button(page, "Download").isDisabled()).toBe(true);
});
