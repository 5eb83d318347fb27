import { beforeEach, expect, it } from "vitest";

import { scenes } from "../../../simulator/world/samples";
import { askCloud, changeElsewhere } from "../support/cloud";
import { startApp } from "../support/journey";
import { comeBack } from "../support/phone";
import { pressRocking } from "../support/pointer";
import type { App } from "../support/start";
import { button, gone, press, told } from "../support/steps";
import { loseAnswer, loseNetwork, quiet } from "../support/traffic";

let app: App;

beforeEach(async () => {
  app = await startApp();
});

const nameField = () => app.page.getByRole("textbox", { name: "Scene Name" });

async function openNewScene(name: string) {
  await press(app.page, "Add", "Add new scene");
  await nameField().fill(name);
}

async function openStoredScene(name: string) {
  await pressRocking(app.page, name);
  await told(app.page, "Edit Scene");
}

async function addAction(appliance: string | RegExp, ...presses: string[]) {
  await press(app.page, "Add action");
  await told(app.page, "Select Appliance");
  await press(app.page, appliance, ...presses);
  await button(app.page, "Add action").waitFor();
}

interface SentAction {
  id: string;
  type: string;
  action: { appliance: { id: string }; [command: string]: unknown };
}

/** Lists the POST requests whose paths begin with `path`. */
async function written(path: string) {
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
  await expect.poll(() => button(app.page, "Save").isDisabled()).toBe(true);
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

  const [created] = await written("/1/scenes");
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
  await expect.poll(async () => (await written("/1/scenes/")).length).toBe(1);

  await press(app.page, "Edit");
  await openStoredScene("Evening");
  await press(app.page, /^TV Mute/, "Power");
  await press(app.page, "Edit action");
  await app.page
    .getByRole("button", { name: /^Delete / })
    .nth(2)
    .click();
  await press(app.page, "Save");
  await gone(app.page, "Edit Scene");
  const changed = (await written("/1/scenes/")).at(-1);
  expect(changed?.to).toMatch(/^\/1\/scenes\/[^/]+\/update$/);
  expect(changed?.interval_level).toBe(2);
  expect(changed?.actions.slice(1, 3).map(summary)).toEqual([
    ["tv", "tv-living-room", { params: { button: "power" } }],
    ["light", "light-living-room", { params: { button: "night" } }],
  ]);

  await openStoredScene("Evening");
  await press(app.page, "Remove", "Yes, delete");
  await button(app.page, "Evening").waitFor({ state: "detached" });
});

it("leaves a stored scene as it was when the changes are not saved", async () => {
  await press(app.page, "Edit");
  await openStoredScene("Good morning");
  await nameField().fill("");
  await expect.poll(() => button(app.page, "Save").isDisabled()).toBe(true);
  await press(app.page, "Edit action", /^Delete /, /^Delete /, "Close");
  await gone(app.page, "Edit Scene");

  await openStoredScene("Good morning");
  await expect.poll(() => nameField().inputValue()).toBe("Good morning");
  await app.page.getByRole("button", { name: /^TV/ }).last().waitFor();
  expect(await written("/1/scenes")).toEqual([]);
});

it("shows what another phone has saved since, but not over the user's own changes", async () => {
  const path = `/1/scenes/${scenes.morning.id}/update`;
  const renameElsewhere = async (name: string) => {
    await askCloud(app, path, { ...scenes.morning, name });
    await comeBack(app.page);
    await quiet(app.page);
  };
  await press(app.page, "Edit");
  await openStoredScene("Good morning");
  await renameElsewhere("Early morning");
  await expect.poll(() => nameField().inputValue()).toBe("Early morning");
  await nameField().fill("Breakfast");
  await renameElsewhere("Late morning");
  expect(await nameField().inputValue()).toBe("Breakfast");

  // The cloud has the new name although its answer was lost, so the old one is a change now.
  await loseAnswer(app.page, "**/api/1/scenes/**");
  await press(app.page, "Save", "OK");
  await comeBack(app.page);
  await quiet(app.page);
  await nameField().fill("Early morning");
  // Nobody has told this phone of the other one's newest change.
  await askCloud(app, path, { ...scenes.morning, name: "Breakfast", interval_level: 2 });
  await press(app.page, "Save");
  await button(app.page, "Early morning").waitFor();
  expect((await written(path)).at(-1)).toMatchObject({ name: "Early morning", interval_level: 2 });
});

it.each([
  ["found no network", () => app.context.setOffline(true)],
  ["lost answer and network", () => loseNetwork(app.page, "**/api/1/scenes")],
])("makes one scene although the first try %s and the next one is pressed twice", async (_, fail) => {
  await openNewScene("Evening");
  await addAction("Coffee machine");
  await fail();
  await press(app.page, "Save");
  await app.page.getByRole("alertdialog", { name: /Network Error/ }).waitFor();
  await app.context.setOffline(false);
  await press(app.page, "OK");

  await button(app.page, "Save").evaluate((save: HTMLElement) => {
    save.click();
    save.click();
  });
  await gone(app.page, "Add New Scene");
  await expect.poll(() => app.page.getByRole("button", { name: "Evening", exact: true }).count()).toBe(1);
  expect((await written("/1/scenes")).filter(({ to }) => to === "/1/scenes")).toHaveLength(1);
});

it("closes the tutorial together with the form that was opened from it", async () => {
  const { page } = app;
  for (const scene of ["morning", "movie-night", "everything"])
    await changeElsewhere(app, `/1/scenes/scene-${scene}/delete`);
  await app.restart();
  await page.getByRole("tab", { name: "Discover" }).click();
  await press(app.page, /GETTING STARTED/, /^Scene/, "Add new scene");
  await addAction("Coffee machine");
  await press(app.page, "Save");
  await gone(app.page, "Add New Scene");
  await expect.poll(() => page.getByText("Multiple operations at once").count()).toBe(0);
  expect(await written("/1/scenes")).toHaveLength(4);
});
