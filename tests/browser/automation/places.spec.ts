/*
 * Moves a simulated phone around and follows what location automations do: placing a fence on the
 * map, reporting crossings to the cloud, and explaining missing permissions on Android and iOS.
 * The tests set the phone's position, permissions or refusals, then read what reached the cloud or
 * the phone. A crossing depends on where the phone was before, so the moves cannot be reordered
 * freely.
 */
import { expect, it } from "vitest";

import { leap } from "../support/clock";
import { askCloud, stored } from "../support/cloud";
import { openHome } from "../support/flows";
import { startApp } from "../support/journey";
import { comeBack, recorded, setPhone } from "../support/phone";
import { drag } from "../support/pointer";
import { alerted, button, choose, gone, press, sent, toggle, told } from "../support/steps";
import { quiet } from "../support/traffic";
import { addCoffee, created, leave, openAutomations, startOnTab, TRIGGER_EDITOR, updated } from "./steps";

/**
 * PARK is about 7 km from HOME and FAR_AWAY about 70 km, so moving between home and either of them
 * crosses the home's border.
 */
const PARK = { latitude: 35.7, longitude: 139.7 };
const HOME = { latitude: 35.6466, longitude: 139.6532 };
const FAR_AWAY = { latitude: 36, longitude: 139 };

it.each(["android", "ios"] as const)(
  "places a fence on the map and tells the cloud of crossings on %s",
  async (os) => {
    const app = await startOnTab({ os });
    const { page, panel } = app;
    const invoked = () => sent(panel, /actions\/invoke$/);
    await setPhone(page, { position: PARK });
    await expect.poll(() => sent(panel, /location_exited$/)).toHaveLength(1);

    await press(page, "Add", "Add trigger", /^Location Eg/);
    await told(page, "300m");
    await press(page, "Zoom in", "Zoom in", "Zoom in");
    await told(page, "100m");
    // Three steps bring the radius from 300 m down to 100 m, the smallest on offer. One step out
    // then gives the 150 m expected below.
    await expect.poll(() => button(page, "Zoom in").isDisabled()).toBe(true);
    await press(page, "Zoom out");
    await button(page, "Zoom out").click({ trial: true });
    await drag(page.getByRole("application", { name: "Map" }), { x: -77, y: 0 }, { rests: true });
    await choose(app.page, "Leaving");
    await leave(app, TRIGGER_EDITOR);
    await addCoffee(app);
    await leave(app, "New Automation");

    // The pan was as long as the circle's radius, so the centre lies 150 m east of the phone.
    const [trigger] = (await created(app))[0]!.triggers;
    // At latitude 35.7 a degree of longitude spans about 90.4 km, so 150 m is roughly 0.00166
    // degrees, added to 139.7. Four digits of precision allow an error below 0.00005 degrees,
    // about 5 m.
    const centre = { latitude: expect.closeTo(35.7, 4), longitude: expect.closeTo(139.70166, 4) };
    expect(trigger).toMatchObject({ type: "location_exit", trigger: { ...centre, radius: 150, users: [] } });

    // PARK lies on the edge of the new circle. Moving to 139.7016, about 5 m from its centre, puts
    // the phone well inside, so that going home afterwards counts as leaving.
    await setPhone(page, { position: { ...PARK, longitude: 139.7016 } });
    await setPhone(page, { position: HOME });
    await expect.poll(() => sent(panel, /location_entered$/)).toHaveLength(1);
    await expect.poll(invoked).toHaveLength(1);

    await setPhone(page, { position: { latitude: 35.6812, longitude: 139.7671 } });
    // The second action comes from arriving near the station. The count must still be 2 after the
    // phone has left it and returned home.
    await expect.poll(invoked).toHaveLength(2);
    // The family's automation for leaving the station is switched off.
    await setPhone(page, { position: FAR_AWAY });
    await setPhone(page, { position: HOME });
    await expect.poll(() => sent(panel, /location_entered$/)).toHaveLength(2);
    await quiet(page);
    expect(await invoked()).toHaveLength(2);
  },
);

it("switches the lamp off after a departure whose request was lost, and nothing on after a late arrival", async () => {
  const { page, panel } = await startApp({ clock: true });
  const lampIs = (state: string) =>
    button(page, /^Ceiling light/)
      .getByRole("img", { name: state })
      .waitFor();
  await lampIs("On");
  // A dropped request is still recorded, so the count reaches 1 although the request is lost.
  // Moving the clock on by 6000 ms brings the retry, after which the lamp must be off.
  await panel.fault({ method: "POST", path: "/1/homes/home-tokyo/location_exited", drop: true });
  await setPhone(page, { position: FAR_AWAY });
  await expect.poll(() => sent(panel, /location_exited$/)).toHaveLength(1);
  await leap(page, 6000);
  await expect.poll(() => sent(panel, /location_exited$/)).toHaveLength(2);
  await comeBack(page);
  await lampIs("Off");

  await openHome(page, "Tokyo");
  await button(page, "Haruka Me / Owner: Away from home").waitFor();
  // The arrival is handed to the app directly, without moving the phone. The member is then shown
  // at home, yet no location_entered request may have been sent.
  await page.evaluate(() =>
    globalThis.__phone!.send("geofence", { ids: ["home-tokyo"], transition: "ENTER", since: 0 }),
  );
  await button(page, "Haruka Me / Owner: At home").waitFor();
  expect(await sent(panel, /location_entered$/)).toEqual([]);
});

it("explains each missing permission on Android, and saves once it is given", async () => {
  const app = await startOnTab();
  const { page } = app;
  const office = toggle(app.page, "Haruka leaves the office");
  const undecided = { ACCESS_FINE_LOCATION: "denied", ACCESS_BACKGROUND_LOCATION: "denied" };

  // Both permissions are denied in the first round, and background location is blocked in the
  // second. Either way the switch falls back to off and the settings open once, hence the two
  // intents counted afterwards.
  for (const permissions of [undecided, { ACCESS_BACKGROUND_LOCATION: "blocked" }]) {
    await setPhone(page, { permissions });
    await office.click();
    await alerted(page, /Turn on Location Services/, "Settings");
    await expect.poll(() => office.isChecked()).toBe(false);
  }
  await expect
    .poll(() => recorded(app.page, "intents"))
    .toMatchObject(Array(2).fill({ data: { data: "package:com.tavelo.ovra" } }));
  expect(await updated(app)).toEqual([]);
  await page.getByRole("img", { name: "Location is not available" }).first().waitFor();

  await setPhone(page, { permissions: { USE_LOCATION: "denied", ...undecided } });
  await press(page, /^Haruka near the station/, /^Location Arriving/);
  await alerted(page, /Please enable "Use location"/);
  await told(page, /^Please enable location services on your device/);

  await setPhone(page, { permissions: undecided });
  await setPhone(page, {
    permissionAnswers: { ACCESS_FINE_LOCATION: "granted", ACCESS_BACKGROUND_LOCATION: "granted" },
  });
  // Permission will be granted, but the phone refuses the fence. The save must fail before an
  // update is sent, otherwise the cloud would hold a change whose crossings the phone does not
  // watch.
  await setPhone(page, { refusals: ["geofences"] });
  await press(page, "Save");
  await alerted(page, /location data even while the app is closed/, "Continue");
  await alerted(page, /Failed to update automation/);
  expect(await updated(app)).toEqual([]);

  await setPhone(page, { refusals: [] });
  await leave(app, "Edit Automation");
  await expect.poll(() => page.getByRole("img", { name: "Location is not available" }).count()).toBe(0);
});

it("leaves the place of another member to that member's phone", async () => {
  const app = await startOnTab();
  const { page, panel } = app;
  const trigger = { ...PARK, radius: 300, identifier: "park", users: ["user-kenji"] };
  const [{ actions }] = (await stored(app, "/2/rules?home=home-tokyo")).home_appliances;
  const triggers = [{ type: "location_enter", trigger }];
  await askCloud(app, "/1/rules", {
    name: "Kenji's run",
    home: "home-tokyo",
    is_active: true,
    triggers,
    actions,
  });
  await app.restart();
  await openAutomations(page);

  await setPhone(page, {
    permissions: { ACCESS_FINE_LOCATION: "denied", ACCESS_BACKGROUND_LOCATION: "denied" },
  });
  const run = toggle(page, "Kenji's run");
  // The automation starts switched on, so the first click must give false and the second true,
  // although location is denied.
  for (const isOn of [false, true]) {
    await run.click();
    await expect.poll(() => run.isChecked()).toBe(isOn);
    await quiet(page);
  }
  await press(page, /^Kenji's run/, /^Location Arriving/);
  await told(page, "300m");
  expect(JSON.stringify(await recorded(page, "permissions"))).not.toContain("LOCATION");

  await setPhone(page, { permissions: {}, position: PARK });
  // The home exit shows that this phone does report crossings. The same move ended at the centre
  // of the park fence, so an empty list of invoked actions means the other member's place was
  // ignored.
  await expect.poll(() => sent(panel, /location_exited$/)).toHaveLength(1);
  await quiet(page);
  expect(await sent(panel, /actions\/invoke$/)).toEqual([]);
});

it("explains each missing permission on iOS, and a missing home location", async () => {
  const app = await startOnTab({ os: "ios" }, { removeHomeLocation: true });
  const { page } = app;
  await press(page, /^Welcome home/);
  await alerted(page, /Home location not set/, "Later");
  await press(page, /^Home Location When/);
  await told(page, /^Home location has not been set up. Please set/);
  await expect.poll(() => button(page, "Save").isDisabled()).toBe(true);
  await leave(app, TRIGGER_EDITOR, "Back");
  await press(page, "Edit trigger", "Delete Home Location", "Add trigger");

  // Denied and blocked share one message, whereas an unavailable permission gets its own. Each
  // round opens the phone's settings once, which gives the four openSettings entries.
  for (const [permissions, message] of [
    [{ LOCATION_ALWAYS: "denied" }, /Always and Precise Location/],
    [{ LOCATION_ALWAYS: "blocked" }, /Always and Precise Location/],
    [{ PRECISE_LOCATION: "denied" }, /Always and Precise Location/],
    [{ LOCATION_ALWAYS: "unavailable" }, /Privacy & Security/],
  ] as const) {
    await setPhone(page, { permissions });
    await press(page, /^Location Eg/);
    await alerted(page, message, "Settings");
  }
  const opened = (await recorded(app.page, "links")).map(({ name }) => name);
  expect(opened).toEqual(Array(4).fill("openSettings"));
  await gone(app.page, TRIGGER_EDITOR);

  await setPhone(page, { permissions: {} });
  await press(page, /^Home Location Eg/);
  // Here the missing home location is what stops the trigger, and Settings leads to a page of the
  // app instead of the phone's settings.
  await alerted(page, /Please set the home location in the settings page/, "Settings");
  await button(page, "Set up home location").waitFor();
});
