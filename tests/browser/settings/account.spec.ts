import { expect, it } from "vitest";

import { changeElsewhere } from "../support/cloud";
import { startApp } from "../support/journey";
import { asked } from "../support/phone";
import type { App } from "../support/start";
import { alerted, choose, press, sent, told } from "../support/steps";

let app: App;

const nameField = () => app.page.getByRole("textbox", { name: "NAME" });

async function openAccount(nickname: string) {
  await press(app.page, "Settings");
  await press(app.page, new RegExp(`^${nickname}`));
  await nameField().waitFor();
}

it("saves name, units and country together, and keeps the edits when the cloud refuses", async () => {
  app = await startApp();
  await openAccount("Haruka");
  await nameField().fill("");
  await press(app.page, "Save");
  await app.page.getByText("Name is empty").waitFor();
  await press(app.page, "OK");

  await nameField().fill("Haru");
  await choose(app.page, "Fahrenheit");
  await choose(app.page, "Canada");
  await app.panel.fault({
    method: "POST",
    path: "/1/users/me",
    status: 400,
    body: { code: 400001, message: "Not that name" },
  });
  await press(app.page, "Save");
  await app.page.getByText("Not that name").waitFor();
  await press(app.page, "OK");
  await expect.poll(() => nameField().inputValue()).toBe("Haru");

  await changeElsewhere(app, "/1/users/me", { distance_unit: "imperial" });
  await press(app.page, "Save");
  await app.page.getByRole("button", { name: /^Haru/ }).waitFor();
  const refused = { nickname: "Haru", temp_unit: "f", distance_unit: "metric", country: "CA" };
  expect(await sent(app.panel, "POST /1/users/me")).toEqual([
    refused,
    { distance_unit: "imperial" },
    { ...refused, distance_unit: "imperial" },
  ]);
  // The cloud tells temperatures in the unit that it is asked in, so the home is fetched once more.
  const askedIn = async () =>
    (await app.panel.requests()).findLast(({ path }) => path === "/3/dashboard")?.headers;
  await expect.poll(askedIn).toMatchObject({ "x-tavelo-temp-unit": "f" });

  await app.restart();
  // The air conditioner is told to keep 22.5 °C.
  await told(app.page, "72.5°");
  await openAccount("Haru");
  await expect.poll(() => app.page.getByRole("radio", { name: "Fahrenheit" }).isChecked()).toBe(true);
});

it("asks before it gives up changes, and only then", async () => {
  app = await startApp();
  await openAccount("Haruka");
  await choose(app.page, "Feet/Miles");
  await press(app.page, "Back");
  await app.page.getByText("Unsaved Changes").waitFor();
  await press(app.page, "Keep editing");
  await choose(app.page, "Meters");
  await press(app.page, "Back");
  await nameField().waitFor({ state: "detached" });
  expect(await sent(app.panel, "POST /1/users/me")).toEqual([]);
});

it("deletes no account that owns a hub", async () => {
  app = await startApp();
  await openAccount("Haruka");
  await press(app.page, "Delete Account");
  await alerted(app.page, /all the Ovra devices must be deleted/, "Help");
  await expect.poll(() => asked(app.page, "openURL")).toEqual([expect.stringContaining("7293782817689")]);
});

it("deletes the account of a guest who has understood, and says goodbye", async () => {
  app = await startApp({ world: "guest" });
  await openAccount("Mio");
  await press(app.page, "Delete Account");
  const confirmation = app.page.getByRole("checkbox", { name: /permanently deleted/ });
  await confirmation.waitFor();
  await expect
    .poll(() => app.page.getByRole("button", { name: "Delete Account" }).last().isDisabled())
    .toBe(true);
  await confirmation.click();
  await press(app.page, "Delete Account");
  await app.page.getByText("Account deleted").waitFor();
  await press(app.page, "OK");
  await app.page.getByRole("button", { name: "Create Account" }).waitFor();
  await expect
    .poll(async () => (await asked(app.page, "removeGeofenceList")).flat())
    .toContain("home-shared-flat");
});
