/*
 * Drives the Discover tab in a real browser: its checklist, its cards and a news list that loads
 * in pages. The hook starts a new application before each test and leaves it in `app`, which the
 * helper and the tests share. The tests then compare what the page shows with the requests the
 * panel has recorded, or replace an answer on its way to the page.
 */
import { beforeEach, expect, test } from "vitest";

import { changeElsewhere } from "../support/cloud";
import { startApp } from "../support/journey";
import { comeBack } from "../support/phone";
import type { App } from "../support/start";
import { alerted, button, openTab, press } from "../support/steps";
import { quiet } from "../support/traffic";

const HOME = "/1/homes/home-tokyo";

let app: App;

beforeEach(async () => {
  app = await startApp();
});

/**
 * The query is recorded apart from the path, so all pages of the news are found under the one
 * path.
 */
const received = async (path: string) =>
  (await app.panel.requests()).filter((request) => request.path === HOME + path);

test("the checklist leads to a step, and shows it done afterwards", async () => {
  await openTab(app.page, "Discover");
  await app.page.getByText("Supported devices").waitFor();
  // The button has to be absent first, or finding it later would say nothing about the deleted
  // location.
  await expect.poll(() => button(app.page, /GETTING STARTED/).count()).toBe(0);

  await changeElsewhere(app, `${HOME}/location/delete`);
  await comeBack(app.page);
  // With the location gone, four of the five steps are done. The `s` flag lets `.*` cross a line
  // break between the title and the count.
  await button(app.page, /GETTING STARTED.*4\/5/s).click();
  await button(app.page, /^Home Location/).click();
  await app.page.getByRole("heading", { name: "Home related automatic operations" }).waitFor();

  await changeElsewhere(app, `${HOME}/location`, { latitude: "35.6", longitude: "139.7", radius: "200" });
  await button(app.page, "Close").click();
  await button(app.page, "View home location").waitFor();
  await expect.poll(() => button(app.page, /^Home Location/).count()).toBe(0);
});

test("a card opens its page with the tracking code, and the news arrive page by page", async () => {
  await openTab(app.page, "Discover");
  await button(app.page, "MORE").click();
  const first = app.page.getByRole("link", { name: /^TIPS Five ways/ });
  await first.click();
  // The `$` makes the tracking code the very end of the address, so nothing may follow it.
  await expect
    .poll(() => app.panel.phone())
    .toContainEqual(
      expect.objectContaining({
        facility: "links",
        data: expect.stringMatching(/five-ways.*\?utm_source=app&utm_medium=referral&utm_campaign=discover$/),
      }),
    );
  // The list may fetch one page ahead, but opening it must not load all three.
  expect((await received("/discover/news")).length).toBeLessThan(3);

  // The wheel acts on what is under the pointer, so the pointer has to rest on the list first.
  await first.hover();
  const scrollToLast = async () => {
    await app.page.mouse.wheel(0, 10_000);
    return app.page.getByRole("link", { name: /^HOW TO Looking after/ }).isVisible();
  };
  // One turn of the wheel isn't enough, because the list grows when a further page arrives. The
  // poll therefore scrolls again on each try.
  await expect.poll(scrollToLast).toBe(true);
  // The exact list also proves the order, and that no page was asked for twice.
  expect((await received("/discover/news")).map(({ query }) => query)).toEqual([
    { next_cursor: "" },
    { next_cursor: "5" },
    { next_cursor: "10" },
  ]);
});

test("news that did not arrive are asked for once, and again by the button", async () => {
  const { page } = app;
  let asked = 0;
  const nextPage = /discover\/news\?next_cursor=5/;
  // The first page has an empty cursor and passes, so the failure hits a list that already shows
  // something.
  await page.route(nextPage, (route) => {
    asked++;
    return route.fulfill({ status: 400, json: { code: 1, message: "No more today" } });
  });
  await openTab(page, "Discover");
  await button(page, "MORE").click();
  await alerted(page, "No more today");
  await button(page, "Reload").waitFor();
  // A repeated request would need a moment to appear, so the count is read after the traffic has
  // settled.
  await quiet(page);
  expect(asked).toBe(1);
  await page.unroute(nextPage);
  await press(page, "Reload");
  await page.getByRole("link", { name: /^ENERGY What your smart meter/ }).waitFor();
});
