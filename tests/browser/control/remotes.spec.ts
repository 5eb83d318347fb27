import { beforeEach, expect, it } from "vitest";

import { changeElsewhere, refuseNext } from "../support/cloud";
import { openControl } from "../support/flows";
import { startApp } from "../support/journey";
import { drag, pressRocking } from "../support/pointer";
import type { App } from "../support/start";
import { button, leaveBy, press, sent, told } from "../support/steps";
import { holdAnswer, quiet } from "../support/traffic";

let app: App;

beforeEach(async () => {
  app = await startApp();
});

const received = (path: string) => sent(app.panel, new RegExp(`^POST .*${path}$`));

/** Sorts the signals' names as they stand from left to right. */
async function order(names: string[]) {
  const boxes = await Promise.all(
    names.map(async (name) => ({ name, x: (await button(app.page, name).boundingBox())?.x ?? 0 })),
  );
  return boxes.toSorted((one, other) => one.x - other.x).map(({ name }) => name);
}

const dragToThirdPlace = (name: string) => drag(button(app.page, name), { x: 165, y: 7 }, { lifts: true });

async function openSheet(name: string) {
  await quiet(app.page);
  await pressRocking(app.page, name);
  await button(app.page, "Cancel").waitFor();
}

async function deleteSignal(name: string) {
  await openSheet(name);
  await press(app.page, "Delete");
  await press(app.page, "Yes, delete");
  await button(app.page, name).waitFor({ state: "detached" });
}

it.each([
  [/^TV/, ["Mute", "Volume up", "OK", "3"], "/tv-living-room/tv", ["mute", "vol-up", "ok", "ch-3"]],
  [/^Ceiling light/, ["Off", "Brighter"], "/light-living-room/light", ["off", "bright-up"]],
  [
    /^Ceiling projector/,
    ["Power", "Darker", "Left"],
    "/projector-bedroom/light_projector",
    ["io", "bright-down", "left"],
  ],
])("sends the buttons of the remote control %s", async (tile, labels, path, names) => {
  await openControl(app.page, tile);
  for (const [index, label] of labels.entries()) {
    await press(app.page, label);
    await expect.poll(() => received(path)).toHaveLength(index + 1);
  }
  await told(app.page, "Successfully Sent");
  await expect.poll(() => received(path)).toEqual(names.map((name) => ({ button: name })));
});

it("sends learned signals, and shows a light as it now is", async () => {
  await openControl(app.page, /^Fan/);
  await press(app.page, "Speed");
  await told(app.page, "Successfully Sent");
  await expect.poll(() => received("/signals/signal-fan-speed/send")).toHaveLength(1);
  await leaveBy(app.page, "Close");

  const tile = button(app.page, /^Ceiling light/);
  await tile.getByRole("img", { name: "On" }).waitFor();
  await tile.click();
  await press(app.page, "Off");
  await told(app.page, "Successfully Sent");
  await leaveBy(app.page, "Close");
  await tile.getByRole("img", { name: "Off" }).waitFor();
});

it("keeps the order and the deletion of learned signals", async () => {
  await openControl(app.page, /^Fan/);
  await press(app.page, "Edit");
  await told(app.page, "Edit Fan");
  const release = await holdAnswer(app.page, "**/signal_orders");
  await dragToThirdPlace("On/Off");
  await expect.poll(() => received("/fan-living-room/signal_orders")).toHaveLength(1);
  await expect.poll(() => order(["On/Off", "Swing"])).toEqual(["Swing", "On/Off"]);
  release();
  await deleteSignal("Speed");

  await app.restart();
  await openControl(app.page, /^Fan/);
  await button(app.page, "On/Off").waitFor();
  await expect.poll(() => button(app.page, "Speed").count()).toBe(0);
  await expect.poll(() => order(["On/Off", "Swing"])).toEqual(["Swing", "On/Off"]);

  // An appliance that has only learned signals must keep the last one.
  await press(app.page, "Edit");
  await deleteSignal("Swing");
  await openSheet("On/Off");
  expect(await button(app.page, "Delete").count()).toBe(0);
});

it("orders the signals that stand after another phone has learned one and deleted one", async () => {
  await openControl(app.page, /^Fan/);
  await press(app.page, "Edit");
  await told(app.page, "Edit Fan");
  const message = JSON.stringify({ format: "us", freq: 38, data: Array.from({ length: 40 }, () => 500) });
  const timer = { name: "Timer", image: "ico_on", message };
  await changeElsewhere(app, "/1/appliances/fan-living-room/signals", timer);
  await changeElsewhere(app, "/1/signals/signal-fan-speed/delete");
  await dragToThirdPlace("On/Off");
  await button(app.page, "Timer").waitFor();
  await expect.poll(() => order(["On/Off", "Swing", "Timer"])).toEqual(["Swing", "On/Off", "Timer"]);
});

it("brings the empty page back when a TV has lost its last learned signal", async () => {
  await openControl(app.page, /^TV/);
  await press(app.page, "Edit");
  await deleteSignal("Sound bar");
  await deleteSignal("Cinema mode");
  const hint = app.page.getByText("Add your button from the top-right + button");
  await hint.waitFor();
  const left = async () => (await hint.boundingBox())?.x ?? 0;
  await expect.poll(async () => (await left()) > 0 && (await left()) < 390).toBe(true);
  // The hint speaks of this button.
  await button(app.page, "Add").waitFor();
});

it("says how to teach a remote control that has no button at all", async () => {
  await app.panel.household({ appliance: { id: "fan-living-room", signals: [] } });
  await app.restart();
  await openControl(app.page, /^Fan/);
  await told(app.page, "Add your button from the top-right + button");
});

it("turns the page at a click on its dots, for a mouse cannot swipe", async () => {
  await openControl(app.page, /^TV/);
  await button(app.page, "Mute").hover();
  const signal = async () => (await button(app.page, "Sound bar").boundingBox())?.x ?? 0;
  expect(await signal()).toBeGreaterThan(390);
  await app.page.mouse.click(195, 832);
  await expect.poll(signal).toBeLessThan(390);
});

it("returns to the stored order when a new one is refused", async () => {
  const path = "/1/appliances/fan-living-room/signal_orders";
  await refuseNext(app.panel, `POST ${path}`);
  await openControl(app.page, /^Fan/);
  await press(app.page, "Edit");
  await dragToThirdPlace("On/Off");
  await told(app.page, "Not now");
  await press(app.page, "OK");
  const names = ["On/Off", "Speed", "Swing"];
  await expect.poll(() => order(names)).toEqual(names);
});

it("sends a second press while the first is under way", async () => {
  const path = "/1/appliances/tv-living-room/tv";
  await app.panel.fault({ method: "POST", path, delay: 800 });
  await openControl(app.page, /^TV/);
  await press(app.page, "Volume up");
  await press(app.page, "Volume up");
  await told(app.page, "Successfully Sent");
  await expect.poll(() => received(path)).toEqual([{ button: "vol-up" }, { button: "vol-up" }]);
});

it("tells that a command was refused, or found no network", async () => {
  // The stereo's hub is offline.
  await openControl(app.page, /^Stereo/);
  await press(app.page, "Radio");
  await told(app.page, "Sending Error");
  await leaveBy(app.page, "Close");

  await openControl(app.page, /^TV/);
  await button(app.page, "Mute").waitFor();
  await app.context.setOffline(true);
  await press(app.page, "Mute");
  await told(app.page, "Sending Error");
});
