import { afterEach, beforeEach, expect, it } from "vitest";

import { start } from "../support/start";
import { button, press } from "../support/steps";

let app: Awaited<ReturnType<typeof start>>;

beforeEach(async () => {
  app = await start();
});
afterEach(() => app.close());

// The screens beneath stay in the page.
const title = (text: string) => app.page.getByText(text, { exact: true });
const nameField = () => app.page.getByRole("textbox", { name: "Scene Name" });

async function openNewScene(name: string) {
  await press(app.page, "Add", "Add new scene");
  await nameField().fill(name);
}

/** Also leaves the grid in its edit mode. */
async function openStoredScene(name: string) {
  const edit = app.page.getByRole("button", { name: "Edit", exact: true });
  if (await edit.isVisible()) await edit.click();
  // What rocks is never still enough for an ordinary click.
  await button(app.page, name).click({ force: true });
  await title("Edit Scene").waitFor();
}

async function addAction(appliance: string | RegExp, ...presses: string[]) {
  await press(app.page, "Add action");
  await title("Select Appliance").waitFor();
  await press(app.page, appliance, ...presses);
  await button(app.page, "Add action").waitFor();
}

interface SentAction {
  id: string;
  type: string;
  action: { appliance: { id: string }; [command: string]: unknown };
}

/** What was sent to paths that begin so. */
async function sent(path: string) {
  const requests = await app.panel.requests();
  return requests
    .filter((request) => request.method === "POST" && request.path.startsWith(path))
    .map(({ path: to, body }) => ({
      to,
      ...(body as { id?: string; name: string; interval_level: number; actions: SentAction[] }),
    }));
}

const summary = ({ type, action: { appliance, ...command } }: SentAction) => [type, appliance.id, command];

it("makes a scene of every kind of action, runs it, changes it and deletes it", async () => {
  await openNewScene("Evening");
  expect(await button(app.page, "Save").isDisabled()).toBe(true);
  await addAction(/^Air conditioner/, "Power Switch ON", "Save");
  await addAction("TV", "Mute");
  await addAction("TV", "Cinema mode");
  await addAction(/^Ceiling light/, "Night light");
  await addAction(/^Study light/, "Off in 30 min");
  await addAction("Ceiling projector", "Focus");
  await addAction("Fan", "Swing");
  await addAction("Curtains", "ico_living_yellow", "Close", "Save");
  await addAction("Coffee machine");
  await addAction("Desk lamp", "Dim");
  await press(app.page, /^Interval/);
  await app.page.getByRole("radio", { name: "Long" }).click();
  await press(app.page, "Save");
  await button(app.page, "Evening").waitFor();

  const [created] = await sent("/1/scenes");
  expect(created).toMatchObject({ to: "/1/scenes", name: "Evening", interval_level: 2 });
  expect(created?.actions.map(summary)).toEqual([
    ["aircon", "aircon-living-room", { params: expect.objectContaining({ button: "power-off" }) }],
    ["tv", "tv-living-room", { params: { button: "mute" } }],
    ["signal", "tv-living-room", { signal: expect.objectContaining({ name: "Cinema mode" }) }],
    ["light", "light-living-room", { params: { button: "night" } }],
    ["signal", "light-study", { signal: expect.objectContaining({ name: "Off in 30 min" }) }],
    ["light_projector", "projector-bedroom", { params: { button: "focus" } }],
    ["signal", "fan-living-room", { signal: expect.objectContaining({ name: "Swing" }) }],
    [
      "mornin_plus",
      "curtain-living-room",
      {
        params: {
          command: "close",
          hi_speed_mode: "off",
          mornin_plus_ids: "curtain-left,curtain-right,curtain-balcony",
        },
      },
    ],
    ["sesame_bot", "bot-coffee-machine", { params: { control_type: "click" } }],
    ["ble_private_macro", "ble-desk-lamp", { ble_private_macro: { id: "macro-lamp-dim" } }],
  ]);

  await press(app.page, "Evening");
  await expect.poll(async () => (await sent("/1/scenes/")).length).toBe(1);

  await openStoredScene("Evening");
  await press(app.page, /^TV Mute/, "Power");
  await press(app.page, "Edit action");
  await app.page
    .getByRole("button", { name: /^Delete / })
    .nth(2)
    .click();
  await press(app.page, "Save");
  await title("Edit Scene").waitFor({ state: "detached" });
  const changed = (await sent("/1/scenes/")).at(-1);
  expect(changed?.to).toMatch(/^\/1\/scenes\/[^/]+\/update$/);
  expect(changed?.actions.slice(1, 3).map(summary)).toEqual([
    ["tv", "tv-living-room", { params: { button: "power" } }],
    ["light", "light-living-room", { params: { button: "night" } }],
  ]);

  await openStoredScene("Evening");
  await press(app.page, "Remove", "Yes, delete");
  await button(app.page, "Evening").waitFor({ state: "detached" });
});

it("leaves a stored scene as it was when the changes are not saved", async () => {
  await openStoredScene("Good morning");
  await nameField().fill("");
  expect(await button(app.page, "Save").isDisabled()).toBe(true);
  await press(app.page, "Edit action", /^Delete /, /^Delete /, "Close");
  await title("Edit Scene").waitFor({ state: "detached" });

  await openStoredScene("Good morning");
  expect(await nameField().inputValue()).toBe("Good morning");
  await app.page.getByRole("button", { name: /^TV/ }).last().waitFor();
  expect(await sent("/1/scenes")).toEqual([]);
});

it.each([
  ["found no network", () => app.context.setOffline(true), () => app.context.setOffline(false)],
  [
    "lost the answer",
    () =>
      app.page.route("**/api/1/scenes", async (route) => {
        await route.fetch();
        await route.abort();
      }),
    () => app.page.unroute("**/api/1/scenes"),
  ],
])("makes one scene although the first try %s and the next one is pressed twice", async (_, fail, mend) => {
  await openNewScene("Evening");
  await addAction("Coffee machine");
  await fail();
  await press(app.page, "Save");
  await app.page.getByRole("alertdialog", { name: /Network Error/ }).waitFor();
  await mend();
  await press(app.page, "OK");

  await button(app.page, "Save").evaluate((save: HTMLElement) => {
    save.click();
    save.click();
  });
  await title("Add New Scene").waitFor({ state: "detached" });
  expect(await app.page.getByRole("button", { name: "Evening", exact: true }).count()).toBe(1);
  expect((await sent("/1/scenes")).filter(({ to }) => to === "/1/scenes")).toHaveLength(1);
});

it("closes the tutorial together with the form that was opened from it", async () => {
  const { page, household, simulator } = app;
  for (const scene of ["morning", "movie-night", "everything"])
    await fetch(`${simulator.url}/api/1/scenes/scene-${scene}/delete`, {
      method: "POST",
      headers: { Authorization: `Bearer ${household.token}` },
    });
  await app.open();
  await page.getByRole("tab", { name: "Discover" }).click();
  await press(app.page, /GETTING STARTED/, /^Scene/, "Add new scene");
  await addAction("Coffee machine");
  await press(app.page, "Save");
  await title("Add New Scene").waitFor({ state: "detached" });
  expect(await page.getByText("Multiple operations at once").count()).toBe(0);
  expect(await sent("/1/scenes")).toHaveLength(4);
});
