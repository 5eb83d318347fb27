/*
 * Goes through the edit mode of the appliance tiles: renaming, moving to another hub, deleting,
 * and changes made elsewhere at the same moment. Each step opens a tile through edit, acts on its
 * form and waits for the tabs to return. The test is one long story in which later steps rely on
 * earlier ones, such as the new name by which the tile is found after editing ends.
 */
import { expect, it } from "vitest";

import { changeElsewhere } from "../support/cloud";
import { comeBack } from "../support/phone";
import { pressRocking } from "../support/pointer";
import { button } from "../support/steps";
import { type Adding, startAdding } from "./steps";

/**
 * Waits until the tabs are in front before pressing, since the tile can't be reached while an
 * earlier form is still closing.
 */
async function edit(app: Adding, tile: RegExp) {
  await app.closed();
  await pressRocking(app.page, tile);
  await app.told("Edit Appliance");
}

it("renames an appliance, moves it to another hub and deletes another", async () => {
  const app = await startAdding({ size: "tablet" });
  await app.press("Edit");
  await edit(app, /^TV/);
  await app.told("Mirador x55");
  // Nothing was changed, so this save sends no request. The list checked below starts with the
  // later, refused one.
  await app.press("Save");
  await edit(app, /^TV/);
  await app.name("Big screen");
  await app.press("Living room");
  await app.role("radio", "Study").click();
  await button(app.page, "Study").waitFor();
  await app.refuseNext("POST /1/appliances/tv-living-room");
  await app.press("Save");
  await app.alerted("Not now");
  const elsewhere = { nickname: "Television", image: "ico_projector" };
  await changeElsewhere(app, "/1/appliances/tv-living-room", elsewhere);
  await app.press("Save");
  await app.closed();
  // The second save merges field by field. The name changed here wins over "Television", while the
  // untouched picture follows the change from elsewhere, from ico_tv to ico_projector.
  expect(await app.sent("POST /1/appliances/tv-living-room")).toEqual([
    { nickname: "Big screen", image: "ico_tv" },
    elsewhere,
    { nickname: "Big screen", image: "ico_projector" },
  ]);
  // Save was pressed twice with the new hub chosen, yet the move was requested once.
  expect(await app.sent(/transfer_device\/hub-7w223010093312$/)).toHaveLength(1);

  await edit(app, /^Smart meter/);
  await app.press("Utility room");
  await app.role("radio", "Garage").click();
  await app.alerted(/^Power data will be carried over/, "Cancel");
  await app.press("Back");
  // A double click must still lead to one question and one deletion.
  await button(app.page, "Remove").dblclick();
  await app.alerted(/no longer be able to view past energy data/, "Yes, delete");
  await app.closed();
  // The count is still 1, so the cancelled move to the garage sent nothing.
  expect(await app.sent(/transfer_device/)).toHaveLength(1);
  await expect.poll(() => button(app.page, /^Smart meter/).count()).toBe(0);

  // An ENE-FARM is a group of appliances, which the cloud can't move.
  await edit(app, /^ENE-FARM/);
  await app.told("Utility room");
  expect(await button(app.page, "Utility room").count()).toBe(0);
  await app.press("Save");
  await app.closed();

  await app.press("Exit editing");
  await app.operate("Big screen", "Mute", /tv-living-room\/tv$/);
  await app.closeControl();

  await app.press("Edit");
  await edit(app, /^Ceiling light/);
  await changeElsewhere(app, "/1/appliances/light-living-room/delete");
  // The application notices the deletion when it comes back to the front, and closes the form of
  // the appliance that is gone.
  await comeBack(app.page);
  await app.closed();
});
