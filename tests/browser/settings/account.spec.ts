import { afterEach, beforeEach, expect, it } from "vitest";

import { asked } from "../homes/support";
import { start } from "../support/start";
import { press } from "../support/steps";

let app: Awaited<ReturnType<typeof start>>;
afterEach(() => app.close());

const choose = (name: string) => app.page.getByRole("radio", { name, exact: true }).click();
const nameField = () => app.page.getByRole("textbox", { name: "NAME" });

async function openAccount(nickname: string) {
  await press(app.page, "Settings");
  await press(app.page, new RegExp(`^${nickname}`));
  await nameField().waitFor();
}

const profilesSent = async () =>
  (await app.panel.requests()).filter(({ path }) => path === "/1/users/me").map(({ body }) => body);

beforeEach(async () => void (app = await start()));

it("saves name, units and country together, and keeps the edits when the cloud refuses", async () => {
  await openAccount("Haruka");
  await nameField().fill("");
  await press(app.page, "Save");
  await app.page.getByText("Name is empty").waitFor();
  await press(app.page, "OK");

  await nameField().fill("Haru");
  await choose("Fahrenheit");
  await choose("Canada");
  await app.panel.fault({
    method: "POST",
    path: "/1/users/me",
    status: 400,
    body: { code: 400001, message: "Not that name" },
  });
  await press(app.page, "Save");
  await app.page.getByText("Not that name").waitFor();
  await press(app.page, "OK");
  expect(await nameField().inputValue()).toBe("Haru");

  await press(app.page, "Save");
  await app.page.getByRole("button", { name: /^Haru/ }).waitFor();
  const saved = { nickname: "Haru", temp_unit: "f", distance_unit: "metric", country: "CA" };
  expect(await profilesSent()).toEqual([saved, saved]);

  await app.page.reload();
  await openAccount("Haru");
  expect(await app.page.getByRole("radio", { name: "Fahrenheit" }).isChecked()).toBe(true);
});

it("asks before it gives up changes, and only then", async () => {
  await openAccount("Haruka");
  await choose("Feet/Miles");
  await press(app.page, "Back");
  await app.page.getByText("Unsaved Changes").waitFor();
  await press(app.page, "Keep editing");
  await choose("Meters");
  await press(app.page, "Back");
  await nameField().waitFor({ state: "detached" });
  expect(await profilesSent()).toEqual([]);
});

it("deletes no account that owns a hub", async () => {
  await openAccount("Haruka");
  await press(app.page, "Delete Account");
  await app.page.getByText("all the Ovra devices must be deleted").waitFor();
});

it("deletes the account of a guest who has understood, and says goodbye", async () => {
  await app.close();
  app = await start({ world: "guest" });
  await openAccount("Mio");
  await press(app.page, "Delete Account");
  const confirmation = app.page.getByRole("checkbox", { name: /permanently deleted/ });
  await confirmation.waitFor();
  expect(await app.page.getByRole("button", { name: "Delete Account" }).last().isDisabled()).toBe(true);
  await confirmation.click();
  await press(app.page, "Delete Account");
  await app.page.getByText("Account deleted").waitFor();
  await press(app.page, "OK");
  await app.page.getByRole("button", { name: "Create Account" }).waitFor();
  // The cloud no longer tells what the phone watches, so the stored list must.
  await expect
    .poll(async () => (await asked(app, "removeGeofenceList")).flat())
    .toContain("home-shared-flat");
});
