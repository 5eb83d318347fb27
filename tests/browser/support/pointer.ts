import { setTimeout as wait } from "node:timers/promises";

import type { Locator, Page } from "playwright-core";

import { linger } from "./clock";
import { button } from "./steps";
import { until } from "./traffic";

export interface Point {
  x: number;
  y: number;
}

/** This runs in the page, and gives nothing while the element slides or is covered. Rocking moves no middle. */
async function restingMiddle(element: Element): Promise<Point | undefined> {
  const middle = () => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  };
  const before = middle();
  for (let frame = 0; frame < 4; frame++) await new Promise(requestAnimationFrame);
  const { x, y } = middle();
  if (Math.hypot(x - before.x, y - before.y) > 1) return undefined;
  const hit = document.elementFromPoint(x, y);
  if (!hit) element.scrollIntoView({ block: "nearest", inline: "nearest" });
  return element.contains(hit) ? { x, y } : undefined;
}

/** Waits until a finger could hit this, and tells where. */
export async function middleOf(target: Locator): Promise<Point> {
  let middle: Point | undefined;
  await until(`${String(target)} at rest`, async () =>
    Boolean((middle = await target.evaluate(restingMiddle))),
  );
  return middle!;
}

/** What rocks in an edit mode is never still enough for an ordinary click. */
export async function pressRocking(page: Page, name: string | RegExp): Promise<void> {
  const { x, y } = await middleOf(button(page, name));
  await page.mouse.click(x, y);
}

/** Gives a finger that touches these points, which needs a page with touch. */
async function fingerOn(page: Page) {
  const session = await page.context().newCDPSession(page);
  return (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: Point[]) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints });
}

/**
 * The second tap hits whatever the first one has brought to the same place. Screens slide in from the right, so it
 * is the button's right end that they cover first.
 */
export async function doubleTap(target: Locator, pause = 250): Promise<void> {
  const { x, y } = await middleOf(target);
  const { width } = (await target.boundingBox())!;
  const touch = await fingerOn(target.page());
  const tap = () => Promise.all([touch("touchStart", { x: x + width / 2 - 24, y }), touch("touchEnd")]);
  // A busy page answers late, and must not hold the second tap back.
  await Promise.all([tap(), wait(pause).then(tap)]);
}

interface Drag {
  /** A tile or a button is lifted by a long press first. */
  lifts?: boolean;
  /** A finger that rests before it lets go gives a map no swing. */
  rests?: boolean;
}

/** Drags this with the mouse, from its middle by that distance. */
export async function drag(target: Locator, by: Point, { lifts, rests }: Drag = {}): Promise<void> {
  const page = target.page();
  const { x, y } = await middleOf(target);
  await page.mouse.move(x, y);
  await page.mouse.down();
  if (lifts) await linger(page);
  await page.mouse.move(x + by.x, y + by.y, { steps: 8 });
  if (rests) await linger(page, 200);
  await page.mouse.up();
}

/** Drags a finger from one place to another. */
export async function dragByFinger(page: Page, from: Point, to: Point, lifts: boolean): Promise<void> {
  const touch = await fingerOn(page);
  const down = touch("touchStart", from);
  if (lifts) await down.then(() => linger(page));
  for (let step = 1; step <= 8; step++) {
    const along = (axis: "x" | "y") => from[axis] + ((to[axis] - from[axis]) * step) / 8;
    await Promise.all([down, touch("touchMove", { x: along("x"), y: along("y") })]);
  }
  await touch("touchEnd");
}
