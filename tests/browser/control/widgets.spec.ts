/*
 * Checks the cards of the home screen against a simulated cloud, from live readings to the order
 * the user gives them. Each test starts its own app and puts it in the shared `app`, which the
 * helpers read when they are called, so they work only after that assignment. A card is found by
 * its accessible name and compared as a list of its visible lines. Tests that need other data or
 * pending news start signed out, prepare the cloud's side, and then open the household's link.
 */
import { expect, it } from "vitest";

import { refuseNext } from "../support/cloud";
import { startApp } from "../support/journey";
import { recorded } from "../support/phone";
import { drag } from "../support/pointer";
import type { App } from "../support/start";
import { press, sent } from "../support/steps";
import { changeAnswers } from "../support/traffic";

let app: App;

const card = (name: string) => app.page.getByRole("group", { name, exact: true });
/**
 * Splitting at runs of line breaks drops blank lines, so a layout gap never shows up as an empty
 * entry.
 */
const lines = async (name: string) => (await card(name).innerText()).split(/\n+/);

it("shows what the hubs measure, at the moment when they measure it", async () => {
  app = await startApp();
  await expect
    .poll(() => lines("Living room"))
    .toEqual(["Living room", "23.4°", "Humidity", "46%", "Illumination", "142"]);
  // Kept from before the readings, to prove later that a reading for one hub leaves the other card
  // alone.
  const kidsRoom = await lines("Kids' room");

  const hubs = await app.panel.hubs();
  const device = hubs.find(({ name }) => name === "Living room")?.id;
  await app.panel.reading({ device, metric: "te", val: 25 });
  await app.panel.reading({ device, metric: "hu", val: 80 });
  await card("Living room").getByText(">80%").waitFor();
  await expect.poll(() => lines("Living room")).toContain("25.0°");
  await expect.poll(() => lines("Kids' room")).toEqual(kidsRoom);
});

interface Widget {
  type: string;
  payload: { device?: Record<string, unknown> };
}

/** Opens the home with other widgets than the cloud holds. */
async function openWith(change: (widget: Widget) => void) {
  app = await startApp({ signedOut: true });
  // The rewrite has to be in place before the link opens, because the dashboard is fetched as a
  // result of that. The callback alters the widgets in place and returns nothing.
  await changeAnswers(app.page, "**/api/3/dashboard?*", ({ homes }) => {
    for (const { dashboard } of homes) dashboard.widgets.forEach(change);
  });
  await app.open(app.household.link);
  await card("Energy Saved").waitFor();
}

it("says only what is known, and explains a heatstroke alert", async () => {
  // Zero is a real temperature and must appear as "0.0°", not as the "--" of a missing one. A
  // humidity of 20 is the low limit and reads "<20%".
  const newest_events = { te: { val: 0 }, hu: { val: 20 } };
  const changes: Record<string, object> = {
    "Living room": { newest_events: {}, heatstroke_alert: { level: "later level" } },
    "Kids' room": { newest_events, heatstroke_alert: { level: "danger" } },
    // This model measures no humidity.
    Bedroom: { newest_events },
    "Guest room": { newest_events, online: false },
  };
  await openWith(({ payload }) => {
    // A device whose name is not in `changes` keeps its data, since Object.assign ignores an
    // undefined source. The widget without a device loses its monthly saving instead.
    if (payload.device) Object.assign(payload.device, changes[String(payload.device.name)]);
    else Object.assign(payload, { current_month_saved_cost: undefined });
  });

  // A level that the app does not know adds no line to the card.
  await expect.poll(() => lines("Living room")).toEqual(["Living room", "--"]);
  await expect.poll(() => lines("Kids' room")).toEqual(["Kids' room", "Danger", "0.0°", "Humidity", "<20%"]);
  await expect.poll(() => lines("Bedroom")).toEqual(["Bedroom", "0.0°"]);
  await expect.poll(() => lines("Guest room")).toContain("Device is offline");
  expect((await lines("Energy Saved")).join(" ")).toMatch(/^Energy Saved yest ¥ ?\d+$/);

  await press(app.page, "Danger");
  await app.page.getByText(/heat index \(WBGT\)/).waitFor();
});

it("saves the order of the cards at the end of each drag, and keeps it on the screen when that fails", async () => {
  app = await startApp();
  const { page } = app;
  const order = async () => {
    const names = page.getByText(/^(Living room|Kids' room)$/).filter({ visible: true });
    // The names may also stand on the screen underneath, so the last two matches are taken.
    return (await names.allInnerTexts()).slice(-2);
  };
  await press(app.page, "Reorder status");
  // The locator is resolved anew at each drag, so it grips whichever row is on top by then.
  // Dragging twice therefore swaps the two rows and swaps them back.
  const handle = page.getByRole("button", { name: "Re-order" }).first();
  const dragFirst = () => drag(handle, { x: 0, y: 85 });

  await dragFirst();
  await expect.poll(order).toEqual(["Kids' room", "Living room"]);
  // The first save must be over before a refusal is set up, or the refusal could hit the wrong
  // request.
  await page.getByRole("progressbar", { name: "Loading" }).waitFor({ state: "detached" });

  await refuseNext(app.panel, "POST /1/widget_orders");
  await dragFirst();
  await page.getByText("Not now").waitFor();
  await press(app.page, "OK");
  await expect.poll(order).toEqual(["Living room", "Kids' room"]);

  await press(app.page, "Close");
  await card("Living room").waitFor();
  const cards = page.getByRole("group");
  // The refused order stayed in the list while it was open, but the cards follow the last order
  // that was saved.
  expect(await cards.evaluateAll((all) => all.map((shown) => shown.getAttribute("aria-label")))).toEqual([
    "Kids' room",
    "Living room",
    "Bedroom",
    "Energy Saved",
    "Guest room",
  ]);
});

it("shows unread news until they are closed", async () => {
  app = await startApp({ signedOut: true });
  await app.panel.news();
  await app.open(app.household.link);
  await press(app.page, "See where your power goes →");
  await press(app.page, "Read more");
  await press(app.page, "Winter saving →");
  await app.page.getByRole("button", { name: "Close", exact: true }).last().click();
  await app.page.getByText("Winter saving").waitFor({ state: "detached" });

  expect(JSON.stringify(await recorded(app.page))).toContain(
    "/updates/see-where-your-power-goes?utm_source=app&utm_medium=referral&utm_campaign=launch_news",
  );
  // Two news items were shown, yet they are reported as read in a single request.
  expect(await sent(app.panel, "POST /1/news/read")).toHaveLength(1);
});
