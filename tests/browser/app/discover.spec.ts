import { afterEach, beforeEach, expect, test } from "vitest";

import { start } from "../support/start";

const HOME = "/1/homes/home-tokyo";

let app: Awaited<ReturnType<typeof start>>;

beforeEach(async () => {
  app = await start();
});
afterEach(() => app.close());

const button = (name: string | RegExp) => app.page.getByRole("button", { name });
const openDiscover = () => app.page.getByRole("tab", { name: "Discover" }).click();

/** Another member of the family may change the home at any time. */
const changeHome = (path: string, form: Record<string, string> = {}) =>
  fetch(`${app.simulator.url}/api${HOME}${path}`, {
    method: "POST",
    headers: { authorization: `Bearer ${app.household.token}` },
    body: new URLSearchParams(form),
  }).then(({ ok }) => expect(ok).toBe(true));

async function comeBack() {
  await app.panel.phone({ appState: "background" });
  await app.panel.phone({ appState: "active" });
}

const received = async (path: string) =>
  (await app.panel.requests()).filter((request) => request.path === HOME + path);

test("the checklist leads to a step, and shows it done afterwards", async () => {
  await openDiscover();
  await app.page.getByText("Supported devices").waitFor();
  expect(await button(/GETTING STARTED/).count()).toBe(0);

  await changeHome("/location/delete");
  await comeBack();
  await button(/GETTING STARTED.*4\/5/s).click();
  await button(/^Home Location/).click();
  await app.page.getByRole("heading", { name: "Home related automatic operations" }).waitFor();

  await changeHome("/location", { latitude: "35.6", longitude: "139.7", radius: "200" });
  await button("Close").last().click();
  await button("View home location").waitFor();
  expect(await button(/^Home Location/).count()).toBe(0);
});

test("a card opens its page with the tracking code, and the news arrive page by page", async () => {
  await openDiscover();
  await button("MORE").click();
  const first = app.page.getByRole("link", { name: /^TIPS Five ways/ });
  await first.click();
  await expect
    .poll(() => app.panel.phone())
    .toContainEqual(
      expect.objectContaining({
        facility: "links",
        data: expect.stringMatching(/five-ways.*\?utm_source=app&utm_medium=referral&utm_campaign=discover$/),
      }),
    );
  expect((await received("/discover/news")).length).toBeLessThan(3);

  await first.hover();
  await app.page.mouse.wheel(0, 10_000);
  await app.page.mouse.wheel(0, 10_000);
  await app.page.getByRole("link", { name: /^HOW TO Looking after/ }).waitFor();
  expect((await received("/discover/news")).map(({ query }) => query)).toEqual([
    { next_cursor: "" },
    { next_cursor: "5" },
    { next_cursor: "10" },
  ]);
});
