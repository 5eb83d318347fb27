import { expect, it } from "vitest";

import { chooseModel, findHub, finish, sendPassword, unbox } from "../setup/steps";
import { press, sent, told } from "../support/steps";

it("leads a newcomer from the first hub to a working air conditioner", async () => {
  const app = await unbox({ model: "Ovra-mini2" });
  const { page, panel } = app;
  await chooseModel(page, "Tavelo Ovra mini 2");
  await findHub(page);
  await press(page, "Set this device");
  await sendPassword(page);
  await finish(app, "Ovra mini");

  await told(page, "Let's start by registering the AC.");
  await page.waitForTimeout(3000); await page.screenshot({path:"/tmp/team/shots/adding/fr.png"}); console.log(await page.locator("body").ariaSnapshot()); //DBG
  await press(page, "Next");
  await told(page, "Place the Tavelo Ovra in the room");
  await press(page, "Next");
  await told(page, "Waiting for a signal...");
  await panel.household({ remoteKey: {} });
  await page.getByRole("switch", { name: "Power" }).click();
  await press(page, "Working", "Save");
  await page.getByText("Confirm New Appliance").waitFor({ state: "detached" });

  await press(page, /^Split AC/);
  await page.getByRole("tab", { name: "Cool" }).click();
  await expect.poll(() => sent(panel, /aircon_settings$/)).toHaveLength(1);
});
