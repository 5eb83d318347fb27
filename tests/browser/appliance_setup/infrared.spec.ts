/*
 * Adds appliances that are worked by infrared: by a captured signal, by a similar remote, by maker
 * and model, or by learning single buttons. The tests break requests at chosen moments and then
 * count what reached the cloud, since a repeated save must not create a second appliance. A signal
 * is given only while the detection screen waits for it, which pressRemote takes care of. Most
 * flows end by operating the new tile, so the appliance is known to work and not merely to be
 * listed.
 */
import { expect, it } from "vitest";

import { asked } from "../support/phone";
import { button } from "../support/steps";
import { loseAnswer, loseNetwork } from "../support/traffic";
import { startAdding } from "./steps";

const CREATE = "POST /1/appliances";

it("adds an air conditioner from its remote's signal, once, whatever fails on the way", async () => {
  const app = await startAdding();
  await app.addAppliance("Split AC");
  // The refusal concerns the detection, not the capture, so the same signal succeeds at the second
  // try.
  await app.refuseNext("POST /1/detectappliance");
  await app.pressRemote();
  await app.alerted("Failed to detect signal");
  await app.pressRemote();
  await app.told("Found a Kazenami AC");

  // Aborts the request inside the browser, once. It never reaches the simulated cloud and is
  // missing from the requests counted below.
  await app.page.route("**/acpower", (route) => route.abort(), { times: 1 });
  await app.role("switch", "Power").click();
  await app.alerted("Failed to send");
  // Nobody can judge a signal that wasn't sent, so the answer "Working" must not be offered yet.
  await expect.poll(() => button(app.page, "Working").count()).toBe(0);
  await app.role("switch", "Power").click();
  await app.press("Working");
  expect(await app.sent(/acpower$/)).toMatchObject([{ power: "0" }]);

  await app.name("");
  await app.press("Save");
  await app.alerted("Name is empty");
  await app.name("Attic AC");
  await app.press("Split AC");
  await app.role("radio", "Window AC").click();
  await app.refuseNext("POST /1/appliances");
  await app.press("Save");
  await app.alerted("Not now");
  // This time the request arrives and only its answer is lost, so the application can't tell at
  // first that the appliance exists.
  await loseAnswer(app.page, "**/api/1/appliances");
  await button(app.page, "Save").dblclick();
  await app.closed();
  const attempt = { nickname: "Attic AC", image: "ico_ac_0", model_type: "AC", device: "hub-7w325110004217" };
  // Two requests in all: the one refused with "Not now" and the one whose answer was lost. Neither
  // the double click nor the recovery may add a third.
  expect(await app.sent(CREATE)).toMatchObject([attempt, attempt]);

  await app.press(/^Attic AC/);
  await app.page.getByRole("tab", { name: "Cool" }).click();
  await app.told("Successfully Sent");
});

it("adds a TV by a similar remote, and a light after a detour through learning", async () => {
  const app = await startAdding();
  await app.addAppliance();
  // Of two rows that are pressed at once, only the first counts.
  const rows = await Promise.all(["TV", "Light"].map((name) => button(app.page, name).elementHandle()));
  // Both clicks happen within one script call, so the screen has no chance to react between them.
  // Two separate clicks by the test would leave it time to move on.
  await app.page.evaluate((pressed) => pressed.forEach((row) => (row as HTMLElement).click()), rows);
  await app.pressRemote();
  await app.told("Found a Mirador TV");
  await app.press("Power", "Not working", "Send", "Try Similar Remote Signals", /^Kagami K32/);
  await app.told("Check Appliance");
  await app.press("Power", "Working");
  await app.name("Den TV");
  await app.press("Save");
  await app.operate("Den TV", "Mute", /\/tv$/);
  // The one signal was sent by the "Send" step. Operating the finished appliance uses another
  // address, ending in /tv.
  expect(await app.sent(/\/send$/)).toHaveLength(1);
  await app.closeControl();

  await app.addAppliance("Light");
  await app.pressRemote({ length: 4 });
  await expect.poll(() => app.sent(/detectappliance\/light/)).toHaveLength(1);
  // A second signal would be dropped while the first is still being looked up, so the lookup has
  // to finish first.
  await app.page.getByRole("progressbar", { name: "Loading" }).waitFor({ state: "detached" });
  await app.pressRemote({ length: 4 });
  await app.alerted("Couldn't identify the light. Let's manually register the appliance!");
  await button(app.page, "Next").waitFor();
  // A signal that comes while the screen is covered is not handled later.
  await app.panel.household({ remoteKey: { length: 4 } });
  await app.press("Back");
  // After Back the screen listens again, and this full-length signal is recognised where the short
  // ones weren't.
  await app.pressRemote();
  await app.role("switch", "Power").click();
  await app.press("Working");
  await app.name("Porch light");
  await app.press("Save");
  await app.operate("Porch light", "Off", /appliances\/.*\/light$/);
  // Two short signals and the last full one make three. The signal that came while the screen was
  // covered would have made a fourth.
  expect(await app.sent(/detectappliance\/light/)).toHaveLength(3);
  expect(await app.sent(CREATE)).toMatchObject([{ model: "model-kagami-k32" }, { model_type: "LIGHT" }]);
});

it("adds a TV by maker and model, and a light projector from its list", async () => {
  const app = await startAdding();
  await app.addAppliance(
    "TV",
    "Without a remote control",
    "Bedroom",
    "Kagami",
    /^Kagami K55 Pro/,
    "Power",
    "Working",
  );
  await app.name("Small TV");
  await app.press("Save");
  await app.operate("Small TV", "Mute", /appliances\/.*\/tv$/);
  await app.closeControl();

  // The suggested projector is reported as not working, which opens the way to the list of makers.
  await app.addAppliance("Projector", "Hoshizora Beam 2", "Study", "Power", "Not working");
  await app.press("Select Appliance Manufacturer", "Hoshizora", /^Beam 2/);
  await app.told("Check Appliance");
  await app.press("Power", "Working", "Save");
  await app.operate("Projector", /^Power/, /appliances\/.*\/light_projector$/);
  // The hub follows the room chosen in each flow, the bedroom for the first and the study for the
  // second.
  expect(await app.sent(CREATE)).toMatchObject([
    { model: "model-kagami-k55-pro", device: "hub-8n224090018233" },
    { model_type: "LIGHT_PROJECTOR", image: "ico_light_projector", device: "hub-7w223010093312" },
  ]);
});

it("learns an unknown remote button by button, while somebody uses another one in the cabin", async () => {
  const app = await startAdding({}, ({ panel }) =>
    panel.household({ energyHub: { home: "home-karuizawa" } }),
  );
  await app.addAppliance("Cleaner");
  // This hub stands in the other home. Its signal must have no effect here, so no alert is
  // expected before the next press.
  await app.pressRemote({ hub: "Meter box" });
  await app.pressRemote({ hub: "Study", length: 1024 });
  await app.alerted("Failed to detect signal", "Help");
  await expect.poll(() => asked(app.page, "openURL")).toEqual([expect.stringContaining("900005582926")]);
  // One less than the length that failed above. This is the longest signal that is taken, and it
  // is taken only after a warning.
  await app.pressRemote({ hub: "Study", length: 1023 });
  await app.alerted("This signal might not work. Do you still want to register this signal?", "Register");
  await app.press("Next");
  await app.told("Create Button");

  // Goes back to the name form, changes the name and returns. The button form must be gone before
  // the name is filled in, because the textbox is found by its label and both forms could be on
  // the page during the transition.
  const rename = async (name: string) => {
    await app.press("Back");
    await app.role("textbox", "Name").waitFor();
    await app.page.getByText("Create Button").waitFor({ state: "detached" });
    await app.name(name);
    await app.press("Next");
  };
  // Whether the appliance is created remains unknown, then it is and its button is not: no try makes a second one.
  await loseNetwork(app.page, "**/api/1/appliances");
  await app.press("Save");
  await app.alerted(/^Network Error/);
  await app.context.setOffline(false);
  await rename("Vacuum");
  // Refuses the request for the button once, after the appliance itself has been created.
  await app.page.route(
    "**/signals",
    (route) => route.fulfill({ status: 400, json: { code: 1, message: "Not now" } }),
    { times: 1 },
  );
  // The listener is set up before Save. Afterwards, the dashboard's answer could arrive unnoticed
  // and the wait would never end.
  const tiles = app.page.waitForResponse(/\/3\/dashboard/);
  await app.press("Save");
  await app.alerted("Not now");
  // The fresh dashboard includes the half-finished appliance. Renaming after it has arrived shows
  // that the flow still treats the appliance as its own.
  await tiles;
  await rename("Robot");
  await app.press("Save");
  await app.operate("Robot", "on", /signals\/.*\/send$/);
  // Save was pressed three times, yet the list must hold exactly one creation.
  expect(await app.sent(CREATE)).toMatchObject([{ model_type: "IR", model: "", image: "ico_robot" }]);

  await app.press("Add");
  await app.told("Add New Button");
  await app.pressRemote();
  await app.press("Icon", "Amazon Alexa compatible icons", "off", "Save");
  await app.page.getByText("Create Button").waitFor({ state: "detached" });
  await app.press("off");
  // The first of the two was "on", sent by operate. The second is the button just added.
  await expect.poll(() => app.sent(/signals\/.*\/send$/)).toHaveLength(2);
});

it("offers the Matter choice on a full hub, and makes no second appliance after Back and Save", async () => {
  const kidsRoom = "hub-8w325060007741";
  const app = await startAdding({}, ({ panel }) =>
    panel.household({ hub: { id: kidsRoom, bridged_devices_limit: 1 } }),
  );
  const offer = /can operate up to 1 appliances per unit via Matter/;
  await app.addAppliance("TV");
  await app.pressRemote({ hub: kidsRoom });
  await app.press("Power", "Working");
  await app.name("Kids' TV");
  // The refresh after the save fails, and the offer about Matter must appear all the same.
  await app.refuseNext("GET /3/dashboard");
  await app.press("Save");
  await app.alerted(offer, "Select Now");
  await app.role("checkbox", "Kids' AC").click();
  // Leaving here discards the unticked box, so the hub counts as full again when the choice is
  // opened for the second time.
  await app.press("Back");
  await app.alerted("Unsaved Changes", "Leave");
  await app.page.getByText("Select Appliances").waitFor({ state: "detached" });

  await app.press("Save");
  await app.alerted(offer, "Select Now");
  await app.role("checkbox", "Kids' TV").click();
  // The limit is 1 and the air conditioner still holds that place. It has to be unticked before
  // the TV can be ticked.
  await app.alerted("Number of selections exceeded");
  await app.role("checkbox", "Kids' AC").click();
  await app.role("checkbox", "Kids' TV").click();
  await app.press("Save");
  await app.operate("Kids' TV", "Mute", /appliances\/.*\/tv$/);
  // Save on the appliance form was pressed twice, but the second press only brought the offer
  // back.
  expect(await app.sent(CREATE)).toHaveLength(1);
  // One request with one id. The pattern leaves no room for a comma, so a list of several ids
  // would fail.
  expect(await app.sent(/matter_bridged_devices$/)).toEqual([
    { appliances: expect.stringMatching(/^appliance-\w+$/) },
  ]);
});
