import { afterEach, expect, it } from "vitest";

import { start } from "../support/start";

let app: Awaited<ReturnType<typeof start>>;
afterEach(() => app.close());

const tile = (name: string) => app.page.getByRole("button", { name, exact: true });
const press = (name: string) => tile(name).click();

async function middleOf(name: string) {
  const box = await tile(name).boundingBox();
  if (!box) throw new Error(`there is no tile ${name}`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** The tiles as they stand on the screen, row by row. */
async function order(...names: string[]) {
  const places = await Promise.all(names.map(async (name) => ({ name, ...(await middleOf(name)) })));
  return places
    .toSorted((one, other) => (Math.abs(one.y - other.y) < 20 ? one.x - other.x : one.y - other.y))
    .map(({ name }) => name);
}

const FIRST = ["TV", "Good morning", "Movie night"];
const TV_LAST = ["Good morning", "Movie night", "TV"];

interface Point {
  x: number;
  y: number;
}

const LONG_PRESS = 700;

async function dragByMouse(from: Point, to: Point, hold = LONG_PRESS) {
  const { mouse } = app.page;
  await mouse.move(from.x, from.y);
  await mouse.down();
  await app.page.waitForTimeout(hold);
  await mouse.move(to.x, to.y, { steps: 8 });
  await mouse.up();
}

async function dragByFinger(from: Point, to: Point, hold = LONG_PRESS) {
  const touch = await app.context.newCDPSession(app.page);
  const send = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: Point[]) =>
    touch.send("Input.dispatchTouchEvent", { type, touchPoints });
  await send("touchStart", from);
  await app.page.waitForTimeout(hold);
  for (let step = 1; step <= 8; step++) {
    const along = (axis: "x" | "y") => from[axis] + ((to[axis] - from[axis]) * step) / 8;
    await send("touchMove", { x: along("x"), y: along("y") });
  }
  await send("touchEnd");
}

it.each([
  { pointer: "the mouse", drag: dragByMouse, context: {} },
  { pointer: "a finger", drag: dragByFinger, context: { hasTouch: true, isMobile: true } },
])("puts tiles into another order with $pointer, for good", async ({ drag, context }) => {
  app = await start({ context });
  expect(await order(...FIRST)).toEqual(FIRST);
  await press("Edit");

  // A tile that was lifted but not moved must not hang on the next movement.
  const still = await middleOf("TV");
  await drag(still, still);
  await drag(still, await middleOf("Movie night"), 0);
  expect(await order(...FIRST)).toEqual(FIRST);

  await drag(await middleOf("TV"), await middleOf("Movie night"));
  await expect.poll(() => order(...FIRST)).toEqual(TV_LAST);
  await press("Exit editing");

  const saved = (await app.panel.requests()).filter(({ path }) => path === "/1/control_orders");
  expect(saved.at(-1)?.body).toMatchObject({
    orders: expect.stringContaining("scene:scene-morning,scene:scene-movie-night,appliance:tv-living-room"),
  });
  await app.page.reload();
  await tile("TV").waitFor();
  expect(await order(...FIRST)).toEqual(TV_LAST);
});

it("scrolls on while a tile is held at the lower edge, as far as the grid goes", async () => {
  app = await start({ size: "small" });
  const { mouse } = app.page;
  await press("Edit");
  const from = await middleOf("TV");
  await mouse.move(from.x, from.y);
  await mouse.down();
  await app.page.waitForTimeout(LONG_PRESS);
  await mouse.move(from.x, 505, { steps: 8 });
  await expect.poll(async () => (await middleOf("Storage battery")).y, { timeout: 20_000 }).toBeLessThan(460);
  await mouse.up();
  await expect.poll(() => order("TV", "Solar panels")).toEqual(["Solar panels", "TV"]);
});

it("edits until the back key ends it, and only then leaves", async () => {
  app = await start({ os: "android" });
  const exits = async () => JSON.stringify(await app.panel.phone()).split("exitApp").length - 1;
  await press("Edit");
  expect(await tile("Add").count()).toBe(0);
  await app.page.keyboard.press("Escape");
  await tile("Edit").waitFor();
  await tile("Add").waitFor();
  expect(await exits()).toBe(0);
  await app.page.keyboard.press("Escape");
  await expect.poll(exits).toBe(1);
});

it("runs a scene until the home has been read anew, even if it can't be", async () => {
  app = await start();
  const spinner = tile("Movie night").getByRole("progressbar");
  await press("Movie night");
  await spinner.waitFor();
  await app.panel.fault({ method: "GET", path: "/3/dashboard", status: 500 });
  await spinner.waitFor({ state: "detached", timeout: 5000 });
  const sent = (await app.panel.requests()).filter(({ path }) => path.endsWith("/send"));
  expect(sent.map(({ path }) => path)).toEqual(["/1/scenes/scene-movie-night/send"]);
});

it("tells why a scene was refused, with the cloud's way out", async () => {
  app = await start();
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
  await press("Movie night");
  await app.page.getByText("The hub is offline").waitFor();
  expect(await tile("Movie night").getByRole("progressbar").count()).toBe(0);
  await press("Read more");
  await expect
    .poll(async () => JSON.stringify(await app.panel.phone()))
    .toContain("https://help.tavelo.example/offline");
});

it("invites to add a hub to a home without one", async () => {
  app = await start({ world: "newcomer" });
  const { page } = app;
  // Right after the login the set-up opens by itself.
  await page.getByRole("button", { name: "Close" }).click();
  await page.getByText("Welcome home").waitFor();
  expect(await page.getByRole("tab").count()).toBe(0);
  await press("Add a Ovra");
  await page.getByRole("button", { name: "Close" }).waitFor();
});
