import { afterEach, beforeEach, expect, it } from "vitest";

import { start } from "../support/start";
import { told } from "../support/steps";

let app: Awaited<ReturnType<typeof start>>;

beforeEach(async () => {
  app = await start();
});
afterEach(() => app.close());

const button = (name: string | RegExp) => app.page.getByRole("button", { name, exact: true });

const PATH = "/1/signals/signal-fan-speed";

const updates = async () => (await app.panel.requests()).filter(({ path }) => path.endsWith(PATH));

async function openFan() {
  await button(/^Fan/).click();
  await button("Close").waitFor();
}

async function editSpeed() {
  await openFan();
  await button("Edit").click();
  await told(app.page, "Edit Fan");
  // What rocks is never still enough for an ordinary click.
  await button("Speed").click({ force: true });
  await button("Edit").last().click();
  await told(app.page, "Edit Button");
}

it("gives a learned signal another name and icon", async () => {
  await editSpeed();
  await button("Icon").click();
  await button("All icons").click();
  await button("plus").click();
  await told(app.page, "Edit Button");
  const name = app.page.getByRole("textbox", { name: "Name" });
  await name.fill("");
  await button("Save").click();
  expect(await updates()).toHaveLength(0);

  await name.fill("Faster");
  await button("Save").click();
  await name.waitFor({ state: "detached" });
  await button("Faster").waitFor();
  expect((await updates()).map(({ body }) => body)).toEqual([{ name: "Faster", image: "ico_plus" }]);

  await app.page.reload();
  await openFan();
  await button("Faster").waitFor();
  expect(await button("Speed").count()).toBe(0);
});

it("keeps what was typed when the cloud refuses it", async () => {
  await app.panel.fault({ method: "POST", path: PATH, status: 400, body: { code: 1, message: "Not now" } });
  await editSpeed();
  const name = app.page.getByRole("textbox", { name: "Name" });
  await name.fill("Faster");
  await button("Save").click();
  await told(app.page, "Not now");
  await button("OK").click();
  expect(await name.inputValue()).toBe("Faster");
  await button("Save").click();
  await button("Faster").waitFor();
});
