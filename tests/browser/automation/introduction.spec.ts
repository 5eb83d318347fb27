/*
 * Starts a guest household, deletes its air conditioner from outside the app, adds a new one, and
 * follows the automation prompt to the selected Automation tab.
 */
import { it } from "vitest";

import { startAdding } from "../appliance_setup/steps";
import { changeElsewhere } from "../support/cloud";
import { gone } from "../support/steps";

it("leads from a home's first air conditioner to the Automations tab", async () => {
  const app = await startAdding({ world: "guest" }, (guest) =>
    changeElsewhere(guest, "/1/appliances/aircon-living-room/delete"),
  );
  // The app has to notice the outside deletion first, or the new air conditioner would not be the
  // home's first.
  await app.page.getByText("Air conditioner").waitFor({ state: "detached" });
  await app.addAppliance("Split AC");
  await app.pressRemote();
  await app.role("switch", "Power").click();
  await app.press("Working", "Save");

  await app.told("Let's set up automation");
  await app.press("Set up automation on this AC");
  await gone(app.page, "Let's set up automation");
  await app.page.getByRole("tab", { name: "Automation", selected: true }).waitFor();
  await app.told("It gets dark");
  await app.page.getByRole("tab", { name: "ENERGY", exact: true }).click();
  await app.told("There is nothing here yet.");
});
