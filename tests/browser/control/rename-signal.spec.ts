import { beforeEach, expect, it } from "vitest";

import { changeElsewhere, refuseNext } from "../support/cloud";
import { openControl } from "../support/flows";
import { startApp } from "../support/journey";
import { comeBack } from "../support/phone";
import { pressRocking } from "../support/pointer";
import type { App } from "../support/start";
import { alerted, button, gone, press, sent, told } from "../support/steps";
import { quiet } from "../support/traffic";

let app: App;

beforeEach(async () => {
  app = await startApp();
});

const PATH = "/1/signals/signal-fan-speed";

const updates = () => sent(app.panel, `POST ${PATH}`);

async function editSpeed() {
  await openControl(app.page, /^Fan/);
  await press(app.page, "Edit");
  await told(app.page, "Edit Fan");
  await pressRocking(app.page, "Speed");
  await button(app.page, "Cancel").waitFor();
  await press(app.page, "Edit");
  await told(app.page, "Edit Button");
}

it("gives a learned signal another name and icon", async () => {
  await editSpeed();
  await press(app.page, "Icon");
  await press(app.page, "All icons");
  await press(app.page, "plus");
  await told(app.page, "Edit Button");
  const name = app.page.getByRole("textbox", { name: "Name" });
  await name.fill("");
  await press(app.page, "Save");
  await quiet(app.page);
  expect(await updates()).toHaveLength(0);

  await name.fill("Faster");
  await press(app.page, "Save");
  await name.waitFor({ state: "detached" });
  await button(app.page, "Faster").waitFor();
  await expect.poll(updates).toEqual([{ name: "Faster", image: "ico_plus" }]);

  await app.restart();
  await openControl(app.page, /^Fan/);
  await button(app.page, "Faster").waitFor();
  await expect.poll(() => button(app.page, "Speed").count()).toBe(0);
});

it("keeps what was typed when the cloud refuses it, and the icon that another member has chosen meanwhile", async () => {
  await refuseNext(app.panel, `POST ${PATH}`);
  await editSpeed();
  const name = app.page.getByRole("textbox", { name: "Name" });
  await name.fill("Faster");
  await press(app.page, "Save");
  await told(app.page, "Not now");
  await press(app.page, "OK");
  await expect.poll(() => name.inputValue()).toBe("Faster");
  const elsewhere = { name: "Speed", image: "ico_plus" };
  await changeElsewhere(app, PATH, elsewhere);
  await press(app.page, "Save");
  await button(app.page, "Faster").waitFor();
  expect((await updates()).slice(1)).toEqual([elsewhere, { ...elsewhere, name: "Faster" }]);
});

it("closes once it has learned that another phone has deleted the signal", async () => {
  await editSpeed();
  await changeElsewhere(app, `${PATH}/delete`);
  await press(app.page, "Save");
  await alerted(app.page, "The signal was not found");
  await gone(app.page, "Edit Button");
});

it("catches up on the home once the editor over two windows has closed", async () => {
  const loads = async () => (await sent(app.panel, "GET /3/dashboard")).length;
  await editSpeed();
  await quiet(app.page);
  const before = await loads();
  await comeBack(app.page);
  await comeBack(app.page);
  await quiet(app.page);
  expect(await loads()).toBe(before);
  await press(app.page, "Close");
  await expect.poll(loads).toBe(before + 1);
});
