/*
 * Follows a new user from setting up the first hub to operating an air conditioner, and then to
 * two places where the hub's model isn't enough. The steps build on each other: the hub must be
 * set up before a remote's signal can be captured, and the appliance saved before its tile can be
 * pressed. The pages opened outside the application are checked together at the end.
 */
import { expect, it } from "vitest";

import { chooseModel, findHub, sendPassword, unbox } from "../setup/steps";
import { hurryTo } from "../support/clock";
import { asked } from "../support/phone";
import { alerted, leaveBy, onTabs, press, sent, text, told } from "../support/steps";

it("leads a newcomer from the first hub to a working air conditioner, and twice to the shop", async () => {
  const { page, panel } = await unbox({ model: "Ovra-mini2" }, { os: "ios" });
  await chooseModel(page, "Tavelo Ovra mini 2");
  await findHub(page);
  await press(page, "Set this device");
  await sendPassword(page);
  await hurryTo(text(page, "Congratulations!"));
  await press(page, "Save and finish Setup");

  await told(page, "Let's start by registering the AC.");
  await press(page, "Next");
  await told(page, "Place the Tavelo Ovra in the room");
  await press(page, "Next");
  await told(page, "Waiting for a signal...");
  // The signal is sent only once the screen is waiting for it, as an earlier one would be lost.
  await panel.household({ remoteKey: {} });
  await page.getByRole("switch", { name: "Power" }).click();
  await press(page, "Working", "Save");

  // A first air conditioner brings two offers of the Control tab, one after the other.
  await told(page, "Let's set up automation");
  await press(page, "Close", "Write a review");
  await told(page, "Thank you for the review");
  await press(page, "Close");
  // The second offer must be gone completely, because a dialog still closing would cover the tile.
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await press(page, /^Split AC/);
  await page.getByRole("tab", { name: "Cool" }).click();
  await expect.poll(() => sent(panel, /aircon_settings$/)).toHaveLength(1);
  await leaveBy(page, "Close");

  // This hub can neither drive a curtain nor be paired over Matter.
  await press(page, "Add", "Add new appliance", "Curtain", "mornin' plus");
  await alerted(page, "Tavelo Ovra3 is required to register this appliance", "Visit our shop");
  await press(page, "Back", "Close");
  await onTabs(page);
  await press(page, "Settings", "Apple Siri", "Matter", "Purchase Tavelo Ovra nano");
  // The list holds the opened pages in order: the review, the shop from the curtain's alert, and
  // the product from the Matter screen. An extra or missing call fails the comparison.
  await expect
    .poll(() => asked(page, "openURL"))
    .toEqual([
      expect.stringContaining("/review/create-review/"),
      expect.stringMatching(/shop.*country=JP/),
      expect.stringMatching(/\/dp\/\w+\?country=JP$/),
    ]);
});
