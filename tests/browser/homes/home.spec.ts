/*
 * Takes homes through their whole life in the settings: creating, renaming and deleting them,
 * placing them on the map, choosing their region and area, and moving hubs between them. Each test
 * gets a fresh app, and `nameField` looks in whichever page is current. Answers are lost, requests
 * refused and data changed from elsewhere, because the page must end up showing what the cloud
 * holds. The phone's position, permissions and geofences are simulated by `setPhone`, and its
 * calls are read back to check what the app asked of it.
 */
import { beforeEach, expect, it } from "vitest";

import { linger } from "../support/clock";
import { changeElsewhere, refuseNext, stored } from "../support/cloud";
import { openHome } from "../support/flows";
import { startApp } from "../support/journey";
import { asked, comeBack, recorded, setPhone } from "../support/phone";
import type { App } from "../support/start";
import {
  alerted,
  answer,
  button,
  choose,
  gone,
  leaveBy,
  press,
  sent,
  standsOn,
  told,
} from "../support/steps";
import { loseAnswer, quiet } from "../support/traffic";

let app: App;
// `void` keeps the assigned app from becoming the hook's result, as Vitest takes a returned
// function for a cleanup.
beforeEach(async () => void (app = await startApp()));

const nameField = () => app.page.getByRole("textbox", { name: "HOME NAME" });

it("creates a home, renames it and deletes it", async () => {
  const { page, panel } = app;
  await press(page, "Settings", "Set up new Home");
  await expect.poll(() => button(page, "Create Home").isDisabled()).toBe(true);
  await nameField().fill("Studio");
  // The cloud creates the home, but the app never hears of it. The new home must be found in the
  // list all the same, without a second attempt.
  await loseAnswer(page, "**/api/1/homes");
  await press(page, "Create Home", "Studio Owner / 1 member", "Transfer Ovra to Another Home");
  await told(page, /^Please add a Ovra to this Home/);
  await answer(page, "OK");

  await nameField().fill("");
  await press(page, "Save");
  await told(page, "Home name is empty");
  await answer(page, "OK");
  await nameField().fill("Atelier");
  await press(page, "Back");
  await answer(page, "Keep editing");
  await press(page, "Save", /^Atelier Owner/, "Delete Home");
  await answer(page, "Yes, delete");
  // One confirmed deletion must lead to exactly one request, and the home may leave the list after
  // that.
  await expect.poll(() => sent(panel, /^POST \/1\/homes\/.*\/delete/)).toHaveLength(1);
  await button(page, /^Atelier Owner/).waitFor({ state: "detached" });

  await press(page, /^Tokyo Owner/, "Delete Home");
  await answer(page, "Yes, delete");
  // A home that still has hubs can't be deleted, so Tokyo must still be listed after the message.
  await told(page, "Remove or move the home's Ovras first");
  await answer(page, "OK");
  await button(page, /^Tokyo Owner/).waitFor();
});

it("sets a home's location on the map, joins it and clears it", async () => {
  const { page, panel } = app;
  await setPhone(page, { refusals: ["position"], position: { latitude: 36.34, longitude: 138.63 } });
  await openHome(page, "Cabin");
  const join = page.getByRole("switch", { name: "Join home location" });
  await expect.poll(() => join.isDisabled()).toBe(true);
  await press(page, "Set up home location");
  await told(page, "Location is not available");
  // The phone's own question about its location sends the application to the background, too.
  await comeBack(page);
  // Coming back to the foreground must not ask for the position again. Otherwise the phone's
  // question, which itself sends the app to the background, would come up in a loop.
  expect(await recorded(page, "position")).toHaveLength(1);
  await setPhone(page, { refusals: [] });
  await leaveBy(page, "Back");
  await press(page, "Set up home location", "Zoom out");
  await told(page, "300m");
  // The energy fetch that goes with the save fails, but the location has been stored and the page
  // must carry on with it.
  await refuseNext(panel, "GET /1/homes/home-karuizawa/energy");
  await press(page, "Save", "Cabin's location");
  expect(await sent(panel, "POST /1/homes/home-karuizawa/location")).toEqual([
    { latitude: "36.34", longitude: "138.63", radius: "300" },
  ]);

  // A map that was only looked at has not changed.
  await page.locator(".leaflet-tile").first().waitFor();
  await press(page, "Back", "Cabin's location");
  const map = page.getByRole("application", { name: "Home location" });
  await map.locator(".leaflet-tile").first().waitFor();
  // The start is measured from the map's corner, while the later move uses page coordinates.
  await map.hover({ position: { x: 60, y: 200 } });
  await page.mouse.down();
  await page.mouse.move(160, 480, { steps: 5 });
  // The finger rests before it lifts, so that the map doesn't glide on.
  await linger(page, 100);
  await page.mouse.up();
  // The home has moved, although this phone can't watch its new place.
  await setPhone(page, { refusals: ["geofences"] });
  await press(page, "Save");
  await alerted(page, "Failed to register location");
  await gone(page, "LOCATION");
  await setPhone(page, { refusals: [] });
  // The second location reached the cloud even though the phone couldn't register its geofence.
  await expect.poll(() => sent(panel, "POST /1/homes/home-karuizawa/location")).toHaveLength(2);
  const [, moved] = (await sent(panel, "POST /1/homes/home-karuizawa/location")) as Record<string, string>[];
  // Dragging the map right and down brings the land to the north-west under the centre. The
  // latitude must therefore have grown and the longitude shrunk.
  expect([Number(moved?.latitude) > 36.34, Number(moved?.longitude) < 138.63]).toEqual([true, true]);

  await join.click();
  await button(page, "Haruka Me / Owner: Location Permission Off").waitFor();
  // The home was joined, and the click before this one has left it. Joining again fails because
  // the connection is dropped, so the switch has to fall back to off.
  await panel.fault({ method: "POST", path: "/1/homes/home-karuizawa/location_state/update", drop: true });
  await join.click();
  await answer(page, "OK");
  await expect.poll(() => join.isChecked()).toBe(false);
  // The phone is placed at the home's new centre, so that joining finds it inside the circle.
  await setPhone(page, {
    position: { latitude: Number(moved?.latitude), longitude: Number(moved?.longitude) },
  });
  await join.click();
  await button(page, "Haruka Me / Owner: At home").waitFor();

  const STATE = "/1/homes/home-karuizawa/location_state/update";
  await changeElsewhere(app, STATE, { location_state: "no_permission" });
  await comeBack(page);
  await button(page, "Haruka Me / Owner: Location Permission Off").waitFor();
  await expect.poll(() => join.isChecked()).toBe(false);
  // Both clicks run in one go inside the page, with no time to redraw between them. If the second
  // counted, it would undo the first, but the switch must end up on.
  await join.evaluate((tapped: HTMLElement) => [tapped.click(), tapped.click()]);
  await button(page, "Haruka Me / Owner: At home").waitFor();
  await expect.poll(() => join.isChecked()).toBe(true);

  // This position is several degrees from the home, so it is outside any radius used here. The
  // first attempt can't read it at all; the second can, and must ask before it changes the status.
  await setPhone(page, { position: { latitude: 35, longitude: 135 }, refusals: ["position"] });
  await press(page, "Update location status");
  await alerted(page, "Your location couldn't be determined. Please try again.");
  await setPhone(page, { refusals: [] });
  await press(page, "Update location status");
  await alerted(page, /^Your actual location status is "Away from home"/, "Update");
  await button(page, "Haruka Me / Owner: Away from home").waitFor();
  expect((await sent(panel, "POST /1/homes/home-karuizawa/location_state/update")).at(-1)).toEqual({
    location_state: "away_from_home",
  });

  await press(page, "Cabin's location");
  // "Save" would take back what the owner's other phone has set, if the map still showed the old circle.
  const elsewhere = { latitude: "36.5", longitude: "138.8", radius: "500" };
  await changeElsewhere(app, "/1/homes/home-karuizawa/location", elsewhere);
  await comeBack(page);
  await told(page, "500m");
  // The cloud has the new circle although its answer was lost, so there is nothing to ask about.
  await loseAnswer(page, "**/api/1/homes/home-karuizawa/location");
  await press(page, "Zoom out", "Save");
  await answer(page, "OK");
  await quiet(page);
  await leaveBy(page, "Back");
  await quiet(page);

  // Earlier steps may have removed geofences too. Slicing from this count leaves the removals
  // caused by clearing, which must be one call for this home.
  const removals = (await asked(app.page, "removeGeofenceList")).length;
  await press(page, "Cabin's location", "Clear location");
  await told(page, "Clearing the home location will disable Home locations");
  await answer(page, "Yes, clear");
  await button(page, "Set up home location").waitFor();
  await expect
    .poll(async () => (await asked(app.page, "removeGeofenceList")).slice(removals))
    .toEqual([["home-karuizawa"]]);
});

it("chooses the weather region and the electricity area", async () => {
  const { page, panel } = app;
  await press(page, "Switch Home", "Cabin");
  await openHome(page, "Tokyo");
  await press(page, "東京都中央区", "Change region", "Nagano");
  // A prefecture alone is not a region yet; "Save" has to wait for the city.
  await expect.poll(() => button(page, "Save").isDisabled()).toBe(true);
  await choose(page, "佐久市");
  await press(page, "Back");
  await answer(page, "Keep editing");
  await refuseNext(panel, "GET /1/homes/home-tokyo/energy");
  await press(page, "Save");
  await button(page, "長野県佐久市").waitFor();
  await told(page, "Used to display accurate weather.");

  await press(page, "Tokyo");
  await choose(page, "Kansai");
  // Ending on the area that was set at the start is no change, so this save goes back without a
  // request.
  await choose(page, "Tokyo");
  await press(page, "Save");
  await standsOn(page, "AREA");
  await press(page, "Tokyo");
  // The cloud takes Kansai, but the app can't know that. Tokyo must then be sent although it was
  // the last area the app had confirmed, or the cloud would stay on Kansai.
  await loseAnswer(page, "**/api/1/homes/home-tokyo/area");
  await choose(page, "Kansai");
  await press(page, "Save");
  await alerted(page, /^Network Error/);
  await choose(page, "Tokyo");
  await press(page, "Save");
  await standsOn(page, "AREA");
  await press(page, "Tokyo");
  await choose(page, "Kansai");
  await press(page, "Save");
  await button(page, "Kansai").waitFor();
  // Four saves followed the first, unchanged one, if the lost one is counted: Kansai ("6") with
  // its answer lost, Tokyo ("3") to take it back, and Kansai again.
  expect(await sent(panel, "POST /1/homes/home-tokyo/area")).toEqual([
    { area: "6" },
    { area: "3" },
    { area: "6" },
  ]);
});

it("moves hubs to another home, with their appliances, scenes and automations", async () => {
  const { page, panel } = app;
  await openHome(page, "Tokyo");
  await press(page, "Transfer Ovra to Another Home");
  await standsOn(page, "Select Ovras to transfer");
  await expect.poll(() => button(page, "Next: Select Home").isDisabled()).toBe(true);
  for (const name of [/^Entrance/, /^Living room/]) await page.getByRole("checkbox", { name }).click();
  await press(page, "Next: Select Home");
  await choose(page, "Cabin Status: No Ovras");
  await press(page, "Next: Confirm");

  const counts: Record<string, number> = {};
  for (const [kind, shown] of [
    ["Automation", "Automations"],
    ["Scene", "Scenes"],
    ["Appliance", "Appliances"],
  ] as const) {
    const rows = page.getByRole("button", { name: new RegExp(`^${kind} \\d+$`) });
    await rows.first().waitFor();
    // The row's text is the kind followed by its number, so cutting off the kind leaves the count:
    // "Scene 4" gives 4. `Number` ignores a space in front.
    counts[kind] = Number((await rows.first().textContent())?.slice(kind.length));
    await rows.first().click();
    await standsOn(page, shown);
    await press(page, "Back");
  }

  await press(page, "Complete transfer");
  await answer(page, "Yes, transfer");
  await told(
    page,
    "The transfers of “Living room” and “Entrance” from “Tokyo” to “Cabin” have been completed.",
  );
  await answer(page, "Close");
  await standsOn(page, "DEVICES");
  await expect.poll(() => page.getByRole("button", { name: /^Living room/ }).count()).toBe(0);
  // Both hubs travel in a single request as a comma-separated list, so they can't be split over
  // two transfers.
  expect(await sent(panel, /\/transfer\//)).toEqual([{ devices: "hub-0w125030002956,hub-7w325110004217" }]);

  const rules = await stored(app, "/2/rules?home=home-karuizawa");
  // The cabin may have had automations of its own, hence at least the number announced before the
  // transfer. The loop above has filled in the count.
  expect(rules.home_appliances.length).toBeGreaterThanOrEqual(counts.Automation!);
  await press(page, "Back", "Close", "Switch Home", "Cabin");
  await button(page, /^Air conditioner/).waitFor();
  await told(page, "Movie night");
  await page.getByText("Projector").waitFor({ state: "detached" });
});
