import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { start } from "../support/start";
import { told } from "../support/steps";

let app: Awaited<ReturnType<typeof start>>;

beforeEach(async () => {
  app = await start();
});
afterEach(() => app.close());

const button = (name: string | RegExp) => app.page.getByRole("button", { name, exact: true });

/** Waits for the remote control: the tab beneath has an "Edit" of its own. */
async function open(tile: RegExp) {
  await button(tile).click();
  await button("Close").waitFor();
}

async function close() {
  await button("Close").last().click();
  await button("Close").waitFor({ state: "detached" });
}

async function received(path: string) {
  const requests = await app.panel.requests();
  return requests.filter((request) => request.method === "POST" && request.path.endsWith(path));
}

const sentButtons = async (path: string) => (await received(path)).map(({ body }) => body);

/** The learned signals as they stand from left to right. */
async function order(names: string[]) {
  const boxes = await Promise.all(
    names.map(async (name) => ({ name, x: (await button(name).boundingBox())?.x ?? 0 })),
  );
  return boxes.toSorted((one, other) => one.x - other.x).map(({ name }) => name);
}

async function drag(name: string, dx: number, dy: number) {
  const box = await button(name).boundingBox();
  if (!box) throw new Error(`there is no ${name}`);
  const { mouse } = app.page;
  const [x, y] = [box.x + box.width / 2, box.y + 32];
  await mouse.move(x, y);
  await mouse.down();
  await app.page.waitForTimeout(700);
  await mouse.move(x + dx, y + dy, { steps: 8 });
  await mouse.up();
}

/** What rocks is never still enough for an ordinary click; a forced one may hit the spinner of the last change. */
const openSheet = (name: string) =>
  vi.waitFor(
    async () => {
      await button(name).click({ force: true });
      await button("Cancel").waitFor({ timeout: 2000 });
    },
    { timeout: 20_000 },
  );

async function deleteSignal(name: string) {
  await openSheet(name);
  await button("Delete").click();
  await button("Yes, delete").click();
  await button(name).waitFor({ state: "detached" });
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
  await open(tile);
  for (const [index, label] of labels.entries()) {
    await button(label).click();
    await expect.poll(() => received(path)).toHaveLength(index + 1);
  }
  await told(app.page, "Successfully Sent");
  expect(await sentButtons(path)).toEqual(names.map((name) => ({ button: name })));
});

it("sends learned signals, and shows a light as it now is", async () => {
  await open(/^Fan/);
  await button("Speed").click();
  await told(app.page, "Successfully Sent");
  expect(await received("/signals/signal-fan-speed/send")).toHaveLength(1);
  await close();

  const tile = button(/^Ceiling light/);
  await tile.getByRole("img", { name: "On" }).waitFor();
  await tile.click();
  await button("Off").click();
  await told(app.page, "Successfully Sent");
  await close();
  await tile.getByRole("img", { name: "Off" }).waitFor();
});

it("keeps the order and the deletion of learned signals", async () => {
  await open(/^Fan/);
  await button("Edit").click();
  await told(app.page, "Edit Fan");
  await drag("On/Off", 165, 7);
  await expect.poll(() => received("/fan-living-room/signal_orders")).toHaveLength(1);
  await deleteSignal("Speed");

  await app.page.reload();
  await open(/^Fan/);
  await button("On/Off").waitFor();
  expect(await button("Speed").count()).toBe(0);
  expect(await order(["On/Off", "Swing"])).toEqual(["Swing", "On/Off"]);

  // The last signal of an appliance that has nothing else stays.
  await button("Edit").click();
  await deleteSignal("Swing");
  await openSheet("On/Off");
  expect(await button("Delete").count()).toBe(0);
});

it("brings the empty page back when a TV has lost its last learned signal", async () => {
  await open(/^TV/);
  await button("Edit").click();
  await deleteSignal("Sound bar");
  await deleteSignal("Cinema mode");
  const hint = app.page.getByText("Add your button from the top-right + button");
  await hint.waitFor();
  expect((await hint.boundingBox())?.x).toBeGreaterThan(0);
  expect((await hint.boundingBox())?.x).toBeLessThan(390);
  // The button that the hint speaks of.
  await button("Add").last().waitFor();
});

it("turns the page at a click on its dots, for a mouse cannot swipe", async () => {
  await open(/^TV/);
  await button("Mute").waitFor();
  const signal = async () => (await button("Sound bar").boundingBox())?.x ?? 0;
  expect(await signal()).toBeGreaterThan(390);
  await app.page.mouse.click(195, 832);
  await expect.poll(signal).toBeLessThan(390);
});

it("returns to the stored order when a new one is refused", async () => {
  const path = "/1/appliances/fan-living-room/signal_orders";
  await app.panel.fault({ method: "POST", path, status: 400, body: { code: 1, message: "Not now" } });
  await open(/^Fan/);
  await button("Edit").click();
  await drag("On/Off", 165, 7);
  await told(app.page, "Not now");
  await button("OK").click();
  const names = ["On/Off", "Speed", "Swing"];
  await expect.poll(() => order(names)).toEqual(names);
});

it("sends a second press while the first is under way", async () => {
  const path = "/1/appliances/tv-living-room/tv";
  await app.panel.fault({ method: "POST", path, delay: 800 });
  await open(/^TV/);
  await button("Volume up").click();
  await button("Volume up").click();
  await told(app.page, "Successfully Sent");
  await expect.poll(() => sentButtons(path)).toEqual([{ button: "vol-up" }, { button: "vol-up" }]);
});

it("tells that a command was refused, or found no network", async () => {
  // Its hub is offline.
  await open(/^Stereo/);
  await button("Radio").click();
  await told(app.page, "Sending Error");
  await close();

  await open(/^TV/);
  await button("Mute").waitFor();
  await app.context.setOffline(true);
  await button("Mute").click();
  await told(app.page, "Sending Error");
});
