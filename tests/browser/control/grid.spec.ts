import { expect, it } from "vitest";

import { linger } from "../support/clock";
import { changeElsewhere } from "../support/cloud";
import { openControl } from "../support/flows";
import { startApp } from "../support/journey";
import { asked, comeBack, setPhone } from "../support/phone";
import { dragByFinger, middleOf, type Point } from "../support/pointer";
import type { App } from "../support/start";
import { button, leaveBy, press, sent, told } from "../support/steps";
import { holdAnswer } from "../support/traffic";

let app: App;

const tile = (name: string) => app.page.getByRole("button", { name, exact: true });

async function placeOf(name: string) {
  const box = await tile(name).boundingBox();
  if (!box) throw new Error(`there is no tile ${name}`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Sorts the tiles' names as they stand on the screen, row by row. */
async function order(...names: string[]) {
  const places = await Promise.all(names.map(async (name) => ({ name, ...(await placeOf(name)) })));
  return places
    .toSorted((one, other) => (Math.abs(one.y - other.y) < 20 ? one.x - other.x : one.y - other.y))
    .map(({ name }) => name);
}

const FIRST = ["TV", "Good morning", "Movie night"];
const TV_LAST = ["Good morning", "Movie night", "TV"];

/** Without a long press the first move is sent along with the touch, so that no delay can lift the tile. */
async function dragByMouse(from: Point, to: Point, lifts = true) {
  const { mouse } = app.page;
  await mouse.move(from.x, from.y);
  const down = mouse.down();
  if (lifts) await down.then(() => linger(app.page));
  await Promise.all([down, mouse.move(to.x, to.y, { steps: 8 })]);
  await mouse.up();
}

const byFinger = (from: Point, to: Point, lifts = true) => dragByFinger(app.page, from, to, lifts);

it.each([
  { pointer: "the mouse", drag: dragByMouse, context: {} },
  { pointer: "a finger", drag: byFinger, context: { hasTouch: true, isMobile: true } },
])("puts tiles into another order with $pointer, for good", async ({ drag, context }) => {
  app = await startApp({ context });
  await expect.poll(() => order(...FIRST)).toEqual(FIRST);
  await press(app.page, "Edit");

  // A tile that was lifted but not moved must not follow the next touch.
  const still = await middleOf(tile("TV"));
  await drag(still, still);
  await drag(still, await placeOf("Movie night"), false);
  await expect.poll(() => order(...FIRST)).toEqual(FIRST);

  await drag(await middleOf(tile("TV")), await placeOf("Movie night"));
  await expect.poll(() => order(...FIRST)).toEqual(TV_LAST);
  await press(app.page, "Exit editing");

  await expect
    .poll(async () => (await sent(app.panel, "POST /1/control_orders")).at(-1))
    .toMatchObject({
      orders: expect.stringContaining("scene:scene-morning,scene:scene-movie-night,appliance:tv-living-room"),
    });
  await app.restart();
  await expect.poll(() => order(...FIRST)).toEqual(TV_LAST);
});

it("scrolls on while a tile is held at the lower edge, as far as the grid goes", async () => {
  app = await startApp({ size: "small" });
  const { mouse } = app.page;
  await press(app.page, "Edit");
  const from = await middleOf(tile("TV"));
  await mouse.move(from.x, from.y);
  await mouse.down();
  await linger(app.page);
  await mouse.move(from.x, 505, { steps: 8 });
  await expect.poll(async () => (await placeOf("Storage battery")).y).toBeLessThan(460);
  await mouse.up();
  await expect.poll(() => order("TV", "Solar panels")).toEqual(["Solar panels", "TV"]);
});

it("edits until the back key ends it, and only then leaves", async () => {
  app = await startApp({ os: "android" });
  const exits = async () => (await asked(app.page, "exitApp")).length;
  await press(app.page, "Edit");
  await expect.poll(() => tile("Add").count()).toBe(0);
  await app.page.keyboard.press("Escape");
  await tile("Edit").waitFor();
  await tile("Add").waitFor();
  expect(await exits()).toBe(0);
  await app.page.keyboard.press("Escape");
  await expect.poll(exits).toBe(1);
});

it("opens the first of two tiles that are tapped at once, and not the second above it", async () => {
  app = await startApp();
  const [first, second] = [await placeOf("TV"), await placeOf("Curtains")];
  await app.page.mouse.click(first.x, first.y);
  await app.page.mouse.click(second.x, second.y);
  await leaveBy(app.page, "Close");
  await expect.poll(() => button(app.page, "Close").count()).toBe(0);
});

it("says of an open appliance that another member has removed it", async () => {
  app = await startApp();
  const { page } = app;
  await openControl(page, "TV");
  await changeElsewhere(app, "/1/appliances/tv-living-room/delete");
  await comeBack(page);
  await told(page, "This is no longer in the home.");
  await leaveBy(page, "Close");
});

it("runs a scene until the home has been read anew, even if it can't be", async () => {
  app = await startApp();
  const { page, panel } = app;
  const spinner = tile("Movie night").getByRole("progressbar");
  const reads = async () => (await sent(panel, "GET /3/dashboard")).length;
  const before = await reads();
  await panel.fault({ method: "GET", path: "/3/dashboard", status: 400 });
  const release = await holdAnswer(page, "**/api/3/dashboard?*");
  await press(page, "Movie night");
  await expect.poll(reads).toBe(before + 1);
  await spinner.waitFor();
  release();
  await spinner.waitFor({ state: "detached" });
  const sends = (await panel.requests()).filter(({ path }) => path.endsWith("/send"));
  expect(sends.map(({ path }) => path)).toEqual(["/1/scenes/scene-movie-night/send"]);
});

it("tells why a scene was refused, with the cloud's way out", async () => {
  app = await startApp();
  await app.panel.fault({
    method: "POST",
    path: "/1/scenes/scene-movie-night/send",
    status: 400,
    body: {
      code: 400100,
      message: "The hub is offline",
      detail: { action_title: "Read more", action_url: "https://help.tavelo.example/offline" },
    },
  });
  await press(app.page, "Movie night");
  await app.page.getByText("The hub is offline").waitFor();
  await expect.poll(() => tile("Movie night").getByRole("progressbar").count()).toBe(0);
  await press(app.page, "Read more");
  await expect
    .poll(async () => JSON.stringify(await app.panel.phone()))
    .toContain("https://help.tavelo.example/offline");
});

it("invites to add a hub to a home without one", async () => {
  app = await startApp({ world: "newcomer" });
  const { page } = app;
  // Right after the login the set-up opens by itself.
  await page.getByRole("button", { name: "Close" }).click();
  await page.getByText("Welcome home").waitFor();
  await expect.poll(() => page.getByRole("tab").count()).toBe(0);
  // No tab bar keeps the link clear of a phone's own buttons.
  await setPhone(page, { insets: { bottom: 48 } });
  const link = async () => (await page.getByText("Tavelo Store").boundingBox())!;
  const free = page.viewportSize()!.height - 48;
  await expect.poll(async () => (await link()).y + (await link()).height).toBeLessThan(free);
  await press(app.page, "Add a Ovra");
  await page.getByRole("button", { name: "Close" }).waitFor();
});
