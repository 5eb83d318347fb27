import { afterEach, expect, it } from "vitest";

import { start } from "../support/start";
import { press } from "../support/steps";

let app: Awaited<ReturnType<typeof start>>;
afterEach(() => app.close());

const card = (name: string) => app.page.getByRole("group", { name, exact: true });
const lines = async (name: string) => (await card(name).innerText()).split(/\n+/);

interface Hub {
  id: string;
  name: string;
}

const panel = async (path: string, body?: object) => {
  const reply = await fetch(`${app.simulator.url}/panel/api/${path}`, {
    method: body ? "POST" : "GET",
    headers: { "content-type": "application/json" },
    body: body && JSON.stringify(body),
  });
  return reply.text();
};

it("shows what the hubs measure, at the moment when they measure it", async () => {
  app = await start();
  expect(await lines("Living room")).toEqual([
    "Living room",
    "23.4°",
    "Humidity",
    "46%",
    "Illumination",
    "142",
  ]);
  const kidsRoom = await lines("Kids' room");

  const hubs: Hub[] = JSON.parse(await panel("hubs"));
  const device = hubs.find(({ name }) => name === "Living room")?.id;
  await panel("reading", { device, metric: "te", val: 25 });
  await panel("reading", { device, metric: "hu", val: 80 });
  await card("Living room").getByText(">80%").waitFor();
  expect(await lines("Living room")).toContain("25.0°");
  expect(await lines("Kids' room")).toEqual(kidsRoom);
});

interface Widget {
  type: string;
  payload: { device?: Record<string, unknown> };
}

/** Opens the home with other widgets than the cloud holds. */
async function openWith(change: (widget: Widget) => void) {
  app = await start({ signedOut: true });
  await app.page.route("**/api/3/dashboard?*", async (route) => {
    const reply = await route.fetch();
    const json = await reply.json();
    for (const { dashboard } of json.homes) dashboard.widgets.forEach(change);
    await route.fulfill({ response: reply, json });
  });
  await app.open(app.household.link);
  await card("Energy Saved").waitFor();
}

it("says only what is known, and explains a heatstroke alert", async () => {
  const newest_events = { te: { val: 0 }, hu: { val: 20 } };
  const changes: Record<string, object> = {
    "Living room": { newest_events: {}, heatstroke_alert: { level: "later level" } },
    "Kids' room": { newest_events, heatstroke_alert: { level: "danger" } },
    // This model measures no humidity.
    Bedroom: { newest_events },
    "Guest room": { newest_events, online: false },
  };
  await openWith(({ payload }) => {
    if (payload.device) Object.assign(payload.device, changes[String(payload.device.name)]);
    else Object.assign(payload, { current_month_saved_cost: undefined });
  });

  expect(await lines("Living room")).toEqual(["Living room", "--"]);
  expect(await lines("Kids' room")).toEqual(["Kids' room", "Danger", "0.0°", "Humidity", "<20%"]);
  expect(await lines("Bedroom")).toEqual(["Bedroom", "0.0°"]);
  expect(await lines("Guest room")).toContain("Device is offline");
  expect((await lines("Energy Saved")).join(" ")).toMatch(/^Energy Saved yest ¥ ?\d+$/);

  await press(app.page, "Danger");
  await app.page.getByText(/heat index \(WBGT\)/).waitFor();
});

it("saves the order of the cards at the end of each drag, and keeps it on the screen when that fails", async () => {
  app = await start();
  const { page } = app;
  const order = async () => {
    const names = page.getByText(/^(Living room|Kids' room)$/).filter({ visible: true });
    return (await names.allInnerTexts()).slice(-2);
  };
  await press(app.page, "Reorder status");
  const handle = page.getByRole("button", { name: "Re-order" }).first();
  const dragFirst = async () => {
    // The sheet has come to rest.
    await handle.click({ trial: true });
    const box = await handle.boundingBox();
    if (!box) throw new Error("there is nothing to drag by");
    const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x, y + 85, { steps: 5 });
    await page.mouse.up();
  };

  await dragFirst();
  await expect.poll(order).toEqual(["Kids' room", "Living room"]);
  await page.getByRole("progressbar", { name: "Loading" }).waitFor({ state: "detached" });

  const body = { code: 400_000, message: "Not now" };
  await app.panel.fault({ method: "POST", path: "/1/widget_orders", status: 400, body });
  await dragFirst();
  await page.getByText("Not now").waitFor();
  await press(app.page, "OK");
  expect(await order()).toEqual(["Living room", "Kids' room"]);

  await press(app.page, "Close");
  await card("Living room").waitFor();
  const cards = page.getByRole("group");
  expect(await cards.evaluateAll((all) => all.map((shown) => shown.getAttribute("aria-label")))).toEqual([
    "Kids' room",
    "Living room",
    "Bedroom",
    "Energy Saved",
    "Guest room",
  ]);
});

it("shows unread news until they are closed", async () => {
  app = await start({ signedOut: true });
  await panel("news", {});
  await app.open(app.household.link);
  await press(app.page, "See where your power goes →");
  await press(app.page, "Read more");
  await press(app.page, "Winter saving →");
  await app.page.getByRole("button", { name: "Close", exact: true }).last().click();
  await app.page.getByText("Winter saving").waitFor({ state: "detached" });

  const opened = (await app.panel.phone()) as { what: string }[];
  expect(JSON.stringify(opened)).toContain(
    "/updates/see-where-your-power-goes?utm_source=app&utm_medium=referral&utm_campaign=launch_news",
  );
  const paths = (await app.panel.requests()).map(({ path }) => path);
  expect(paths).toContain("/1/news/read");
});
